/*
 * Asks the SARNET service for the NOC status of the user and returns the raw result.
 */
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';

export const NOCNetworkHelper = {
  getNOCStatus: (): Promise<RestResult> =>
    NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/user/noc/status`),
};
