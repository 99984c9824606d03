/*
 * Builds the two calls of the setup page: one fetches a store's pending terminals, the other posts
 * the digits of a demo payment for one of them.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';

/** The requests that connect a store's card machines to its billing system. */
export const PosSetUpNetworkHepler = {
  getDemoableTerminalList: (merchantId: string, storeId: string) =>
    NetworkApiService.get(apiPath`apis/tms/v2/onboarding/${merchantId}/${storeId}/integration?pending=true`),
  verifyDemoTransaction: (merchantId: string, terminalId: string, body: { last4Digit: string }) =>
    NetworkApiService.post(
      apiPath`apis/tms/v2/onboarding/${merchantId}/${terminalId}/integration/verify`,
      body,
    ),
};

/**
 * A second name for the same object; the provider imports this one.
 */
export const PosSetUpDataSource = PosSetUpNetworkHepler;
