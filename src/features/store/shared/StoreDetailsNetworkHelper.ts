import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { readText } from '../../../utils/read';

const { SARNET, HOLVERN, MERCHANT_ONBOARDING, VULD_MERCHANT } = ServicePrefixes;

export interface StoreIds {
  merchantId: string;
  storeId: string;
}

export const readStoreIds = (record: unknown): StoreIds => ({
  merchantId: readText(record, 'merchantId'),
  storeId: readText(record, 'storeId'),
});

/** What the task service calls a store. */
export const entityIdOf = ({ merchantId, storeId }: StoreIds): string => `${merchantId}_${storeId}`;

/** Position and context go along only when the phone has not tested the distance itself. */
export interface StoreCheckInRequest extends StoreIds {
  qrCodeId: string;
  qrIntent: string;
  latitude?: number;
  longitude?: number;
  clientContext?: string;
}

export interface StoreStatusRequest extends StoreIds {
  displayState: string;
  userId?: unknown;
}

/** The requests of the store page and of the pages below it. */
export const StoreDetailsNetworkHelper = {
  getMerchantDetails: (merchantId: string, storeId: string) =>
    NetworkApiService.get(apiPath`${SARNET}/v1/merchantDetails/merchants/${merchantId}/${storeId}`),

  getAllProducts: () => NetworkApiService.get(`${SARNET}/v1/merchantDetails/productSummary`),

  getProductDetails: (serviceEndPoint: string, merchantId: string, storeId: string) =>
    NetworkApiService.get(
      apiPath`${SARNET}/v1/merchantDetails/${serviceEndPoint}/details/${merchantId}/${storeId}`,
    ),

  /** With a scanned code (`StoreCheckInRequest`), or with the merchant's passcode. */
  storeCheckIn: (request: object) =>
    NetworkApiService.post(`${MERCHANT_ONBOARDING}/v3/fos-app/checkin/servicer`, request),

  getStoresOpenTasks: (entityId: string) =>
    NetworkApiService.get(apiPath`${HOLVERN}/v1/task/stats/${entityId}`),

  rejectStore: (request: StoreStatusRequest) =>
    NetworkApiService.put(`${MERCHANT_ONBOARDING}/v3/merchants/store/status`, request),

  getMerchantTickets: (request: { merchantId: string; pageNo: number; pageSize: number }) =>
    NetworkApiService.post(`${SARNET}/v1/merchantDetails/mhdTicket/details`, request),
};

export const StoreDetailsDataSource = StoreDetailsNetworkHelper;

/** The second version of the page reads the store from the merchant data service; the rest is the same. */
export const StoreDetailsRepository = {
  getStoreDetails: (merchantId: string, storeId: string) =>
    NetworkApiService.get(apiPath`${VULD_MERCHANT}/v2/merchant/${merchantId}/${storeId}`),

  getStoreProductDetails: (merchantId: string, storeId: string, productTypes: string) =>
    NetworkApiService.get(apiPath`${VULD_MERCHANT}/v2/merchant/${merchantId}/${storeId}/product/details`, {
      productTypes,
    }),

  getStoresOpenTasks: StoreDetailsNetworkHelper.getStoresOpenTasks,
  rejectStore: StoreDetailsNetworkHelper.rejectStore,
  storeCheckin: StoreDetailsNetworkHelper.storeCheckIn,
};
