/*
 * Holds the scorecard's texts, its date format and two icon addresses.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

/**
 * The freeze is shallow: the nested IMAGE_URL is kept read-only by the type alone.
 */
export const ScorecardTexts = Object.freeze({
  YOUR_SCORECARD_ERROR: 'Error while fetching your scorecard details. Please try again.',
  NO_AGENTS_AVAILABLE: 'No results found',
  LAST_UPDATED_AT: 'Last Updated at : ',
  LAST_UPDATED_AT_FORMAT: 'DD/MM/YYYY',
  IMAGE_URL: {
    KYC_MO_RATIO: imageUrl('/images/zub/scorecard/kyc-mo-ratio.png'),
    MERCHANT_ONBOARDING: imageUrl('/images/zub/scorecard/merchant-onboarding.png'),
  },
} as const);
