/*
 * Sends the POST requests that several device flows share and hands back their promises unread;
 * the flows' base provider reaches the merchant lookup through SmartDeviceDataSource.
 */
import { apiPath } from '../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../net/NetworkApiService';

/** The requests that flows of every kind of device share. */
export const SmartDeviceNetworkHelper = {
  // Both ids travel in the path and query, so the body stays empty.
  getMerchantDetails: (merchantId: string, storeId: string) =>
    NetworkApiService.post(
      apiPath`${ServicePrefixes.MERCHANT_ONBOARDING}/v2/merchants/${merchantId}?zvBuild=true&storeId=${storeId}`,
      {},
    ),

  getWorkFlowCatalogueOptions: (body: object, headers: Record<string, string> = {}) =>
    NetworkApiService.post('apis/meridel/v1/catalogue/options', body, headers),

  validateStep: (serviceType: string, body: object) =>
    NetworkApiService.post(apiPath`apis/meridel/v1/service/${serviceType}/step/context`, body),
};

export const SmartDeviceDataSource = { getMerchantDetails: SmartDeviceNetworkHelper.getMerchantDetails };
