import { ServicePrefixes } from '../../../../net/NetworkApiService';

/** What the paths of the merchant-onboarding service begin with; each can open an `apiPath` template. */
export const ONBOARDING = ServicePrefixes.MERCHANT_ONBOARDING;
export const FOS_APP = `${ONBOARDING}/v3/fos-app`;
