/*
 * Sends the help desk's requests and hands back the raw `RestResult` of each, leaving it to the
 * caller to check for success and find the error text.
 */
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';

export const HelpDeskNetworkHelper = {
  getAgentHashId: (): Promise<RestResult> =>
    NetworkApiService.get(`${ServicePrefixes.MERCHANT_ONBOARDING}/v1/agent/ticket/hash`),

  getTicketToken: (): Promise<RestResult> => NetworkApiService.post('apis/vuzozu/v1/auth/init'),

  calloutSOS: (latitude: number, longitude: number): Promise<RestResult> =>
    NetworkApiService.post(`${ServicePrefixes.MERCHANT_ONBOARDING}/v1/fos-app/helpdesk/sos`, {
      latitude,
      longitude,
    }),
};
