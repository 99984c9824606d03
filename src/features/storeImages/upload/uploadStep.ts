/*
 * Defines what a step of the photo journey is: its texts, its workflow names and the reading of
 * its loosely typed props into an UploadStep. Screens and navigation helpers work with that result
 * instead of the raw props. It also holds the rule for when a photo may be deleted.
 */
import { readFlag, readList, readRecord, readText } from '../../../utils/read';
import type { AssistedReviewParams } from '../../onboarding/shared/assistedReview';

export const ImageUploadTexts = {
  PHOTO_VERIFICATION_FAILED: 'Photo Verification Failed',
  RETAKE_PHOTOS: 'RETAKE PHOTOS',
  DEFAULT_MESSAGE: 'Please retake clear, complete photos of the shop’s interior and exterior to continue.',
  DEFAULT_ERROR_MESSAGE: 'Something went wrong. Please try again later.',
  JOURNEY_ERROR_MESSAGE: 'Something went wrong, please try again later',
  WARNING_HEADER: 'Go back?',
  WARNING:
    'Please upload at least 1 image before going back. This increases the chances of verification of the merchant.',
  GO_BACK: 'GO BACK',
  UPLOAD_IMAGES: 'UPLOAD IMAGES',
} as const;

export const ImageWorkflows = {
  ONBOARDING: 'ONBOARDING_IMAGE_UPLOAD',
  SERVICING_BRAND: 'SERVICING_BRAND_IMAGE_UPLOAD',
  PREVIEW: 'SHOP_IMAGE_PREVIEW',
} as const;

/**
 * The fields are unknown because nothing here vouches for their types; readUploadStep is where
 * they get one.
 */
export interface ImageUploadStepParams {
  title?: unknown;
  categoryTypes?: unknown;
  instruction?: unknown;
  workFlowType?: unknown;
  stepName?: unknown;
  /** One category's id, or several joined by ",". */
  categoryEnum?: unknown;
  fromReviewFlow?: unknown;
  isAddNewStore?: unknown;
  /** Handed on to every later step. */
  params?: AssistedReviewParams;
}

/**
 * A missing params becomes an empty object, so later steps can be handed it without a check.
 */
export const readUploadStep = (props: ImageUploadStepParams) => ({
  title: readText(props, 'title'),
  categoryTypes: readList(props, 'categoryTypes'),
  instruction: readRecord(props, 'instruction'),
  workFlowType: readText(props, 'workFlowType'),
  stepName: readText(props, 'stepName'),
  categoryEnum: readText(props, 'categoryEnum'),
  fromReviewFlow: readFlag(props, 'fromReviewFlow'),
  isAddNewStore: readFlag(props, 'isAddNewStore'),
  params: props.params ?? {},
  isPreview: props.workFlowType === ImageWorkflows.PREVIEW,
});

/**
 * Derived from the reader, so a field added there appears in the type by itself.
 */
export type UploadStep = ReturnType<typeof readUploadStep>;

export const getImageCTAValue = (facts: {
  isPreview: boolean;
  isLoading: boolean;
  isProceedLoading: boolean;
  imageState: string;
  isDeleteImageAllowed: boolean;
}): 'delete' | 'none' => {
  // An approved photo stays locked whatever the settings say: APPROVED with isDeleteImageAllowed
  // true still gives 'none', while PENDING gives 'delete' when nothing is loading and it is no
  // preview.
  const isLocked =
    facts.imageState === 'APPROVED' || facts.isPreview || facts.isLoading || facts.isProceedLoading;
  return facts.isDeleteImageAllowed && !isLocked ? 'delete' : 'none';
};
