import { AppConstants } from '../../../constants/AppConstants';
import type { CurrentMerchantDetails } from '../../../store/reducers/currentMerchantSlices';
import { ownEntry } from '../../../utils/object';
import { readFlag } from '../../../utils/read';

const STAGE = AppConstants.MO_STAGES_MAP;
const REVIEW = AppConstants.ASSISTED_REVIEW_STAGES_MAP;

export type ReviewStage = keyof typeof REVIEW;

/** A stage's place in their order; -1 for one that this version of the app doesn't know. */
export const stagePosition = (stage: string): number =>
  Object.keys(AppConstants.ONBOARDING_STAGES).indexOf(stage);

export const hasReachedStage = (stage: string, step: string): boolean =>
  stage !== STAGE.DROPPED && stagePosition(stage) >= stagePosition(step);

/** The sections that a merchant at this stage has behind it, in the order in which they are reviewed. */
const sectionsToReview = (stage: string): ReviewStage[] => {
  const details = [REVIEW.BUSINESS_DETAILS, REVIEW.ADDRESS_DETAILS];
  if (stage === STAGE.CREATED) return details;
  if (stage === STAGE.MAPPED) return [...details, REVIEW.BRANDING_ADDED, REVIEW.MAPPED];
  return stage === STAGE.QR_DOC_ADDED ? Object.values(REVIEW) : [...details, REVIEW.BRANDING_ADDED];
};

/** Nothing when the review ends with this section. */
export const nextReviewStage = (reviewed: string, stage: string): ReviewStage | undefined =>
  sectionsToReview(stage).find((_section, place, all) => all[place - 1] === reviewed);

/** The stage that the button serves: one reached on this phone goes before the service's. */
export const stageToServe = ({ localOnboardingStage, onboardingStage }: CurrentMerchantDetails): string =>
  onboardingStage === STAGE.DROPPED ? STAGE.CREATED : localOnboardingStage || onboardingStage;

/** Nothing for a stage that has no step. */
export const buttonTextOf = (
  merchant: CurrentMerchantDetails,
  hasSession: boolean,
  reviewStage?: ReviewStage,
): string | undefined => {
  if (merchant.onboardingStage === STAGE.ACTIVE) return AppConstants.BUTTON_PROCEED;
  if (!hasSession) return AppConstants.GENERATE_OTP;
  if (reviewStage) return AppConstants.BUTTON_TEXT_TO_REVIEW[reviewStage];
  const stage = stageToServe(merchant);
  const skipsBank = stage === STAGE.ACCOUNT_LINKED && !readFlag(merchant.merchantDetails, 'impsAllowed');
  return ownEntry(AppConstants.BUTTON_TEXT, skipsBank ? STAGE.PENNY_INIT : stage);
};
