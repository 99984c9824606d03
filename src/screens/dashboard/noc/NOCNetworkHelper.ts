import { NetworkApiService } from '../../../net/NetworkApiService';
import { ServicePrefixes } from '../../../net/ServicePrefixes';
import type { RestResult } from '../../../net/types';

export const NOCNetworkHelper = {
  getNOCStatus: (): Promise<RestResult> =>
    NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/user/noc/status`),
};
