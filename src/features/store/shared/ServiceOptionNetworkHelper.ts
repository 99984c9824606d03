import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { ResultCallback } from '../../../net/resultHandlers';
import { DataSourceCallbackBind, dataSourceCallbackBindPlainResp } from '../../../net/resultHandlers';
import type { StoreIds } from './StoreDetailsNetworkHelper';
import { StoreDetailsNetworkHelper } from './StoreDetailsNetworkHelper';

const { MERCHANT_ONBOARDING } = ServicePrefixes;

export interface KycUpgradeRequest {
  merchantId: string;
  type: string;
  appVersion: string;
  workflowClient: string;
}

/** The requests of the service menu. */
export const ServiceOptionNetworkHelper = {
  getKycUpgradeInfo: (merchantId: string) =>
    NetworkApiService.get(apiPath`${MERCHANT_ONBOARDING}/v1/merchant/kyc/upgrade/info/${merchantId}`),

  initiateKycUpgrade: (request: KycUpgradeRequest) =>
    NetworkApiService.post(`${MERCHANT_ONBOARDING}/v1/zv/workflow/fos/kyc/upgrade/init`, request),

  getMerchantDetails: (merchantId: string, flags: object) =>
    NetworkApiService.post(apiPath`${MERCHANT_ONBOARDING}/v2/merchants/${merchantId}?zvBuild=true`, flags),

  /** The store's id comes first. Its name and address lie under `data.storeDetails`. */
  getStoreDetails: (storeId: string, merchantId: string) =>
    NetworkApiService.get(
      apiPath`${MERCHANT_ONBOARDING}/v2/fos-app/service/merchants/${merchantId}/store/${storeId}`,
    ),

  getMerchantDetailsFromSarnet: ({ storeId, merchantId }: StoreIds) =>
    StoreDetailsNetworkHelper.getMerchantDetails(merchantId, storeId),
};

const requests = ServiceOptionNetworkHelper;

/** The same requests for callers that want the body and the error record in a callback. */
export const ServiceOptionDataSource = {
  getKycUpgradeInfo: (merchantId: string, callback: ResultCallback) =>
    dataSourceCallbackBindPlainResp(requests.getKycUpgradeInfo(merchantId), callback),

  initiateKycUpgrade: (request: KycUpgradeRequest, callback: ResultCallback) =>
    dataSourceCallbackBindPlainResp(requests.initiateKycUpgrade(request), callback),

  getMerchantDetails: (merchantId: string, flags: object, callback: ResultCallback) =>
    dataSourceCallbackBindPlainResp(requests.getMerchantDetails(merchantId, flags), callback),

  getStoreDetails: (storeId: string, merchantId: string, callback: ResultCallback) =>
    dataSourceCallbackBindPlainResp(requests.getStoreDetails(storeId, merchantId), callback),

  getMerchantDetailsFromSarnet: (ids: StoreIds, callback: ResultCallback) =>
    DataSourceCallbackBind(requests.getMerchantDetailsFromSarnet(ids), callback),
};
