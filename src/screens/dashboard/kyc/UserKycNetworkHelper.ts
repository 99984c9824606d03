/*
 * Holds the single KYC request; a rejected promise is left to the caller.
 */
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';

export const UserKycNetworkHelper = {
  getUserKYCInitMeta: (): Promise<RestResult> =>
    NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/user/kyc/init`),
};
