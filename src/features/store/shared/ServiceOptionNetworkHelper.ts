import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { ResultCallback } from '../../../net/resultHandlers';
import { dataSourceCallbackBindPlainResp } from '../../../net/resultHandlers';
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

/** For the flows that want a store's record as a body and an error record. */
export const ServiceOptionDataSource = {
  getStoreDetails: (storeId: string, merchantId: string, callback: ResultCallback) =>
    dataSourceCallbackBindPlainResp(
      ServiceOptionNetworkHelper.getStoreDetails(storeId, merchantId),
      callback,
    ),
};
