import { NetworkApiService } from '../../../net/NetworkApiService';
import { ServicePrefixes } from '../../../net/ServicePrefixes';
import type { RestResult } from '../../../net/types';

export const UserKycNetworkHelper = {
  getUserKYCInitMeta: (): Promise<RestResult> =>
    NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/user/kyc/init`),
};
