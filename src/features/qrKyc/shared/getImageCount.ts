import { AppConstants } from '../../../constants/AppConstants';
import type { ImageGroup } from '../../../store/reducers/onboardingSlices';

/** The number of photos in the first group of a type; without a type, in all groups. */
export const getImageCount = (groups: readonly ImageGroup[], type?: string): number =>
  type
    ? (groups.find((group) => group.type === type)?.images.length ?? 0)
    : groups.reduce((count, { images }) => count + images.length, 0);

const { BRANDING, DOCUMENTS_TYPE } = AppConstants;

/** The least number of each kind of shop photo; other kinds have none. */
export const MINIMUM_SHOP_PHOTOS = {
  [DOCUMENTS_TYPE.INTERIOR_PHOTOS]: BRANDING.INTERIOR_IMAGE_COUNT,
  [DOCUMENTS_TYPE.EXTERIOR_PHOTOS]: BRANDING.EXTERIOR_IMAGE_COUNT,
  [DOCUMENTS_TYPE.BUSINESS_PROOF]: BRANDING.BUSINESS_PROOF_COUNT,
};

/** Whether a shop has the least number of each kind of photo, once one of the type `adding` has joined them. */
export const hasMinimumShopPhotos = (groups: readonly ImageGroup[], adding?: string): boolean =>
  Object.entries(MINIMUM_SHOP_PHOTOS).every(
    ([type, least]) => getImageCount(groups, type) + (type === adding ? 1 : 0) >= least,
  );
