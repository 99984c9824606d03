/*
 * Builds the requests of a card-machine sale: the merchant's PAN check, the vendor and plan
 * lookups, the address directory, and the registration with its consent, order, payment and
 * fulfillment. Calls about a running registration put its id in the path, while the lookups go by
 * merchant, store or place. Slow operations go through `longPoll`, the rest are plain gets and
 * posts.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { deviceFlowPaths, longPoll } from '../../shared/deviceRequests';
import { PosFlowConstants } from '../shared/PosFlowConstants';

/**
 * Takes the operation and, for a registration that already exists, its id; `plans` and `init` are
 * called without one.
 */
const path = deviceFlowPaths('v2', 'edc', 'registration');

/**
 * Fixes the operation and leaves the body and the id to the caller: `createOrder({ merchantId },
 * flowId)` posts that body to `path('service/request', flowId)`.
 */
const step = (operation: string) => (body: object, registrationId: string) =>
  NetworkApiService.post(path(operation, registrationId), body);

/**
 * `merchantId` is required because it goes into the URL as well as the body; other fields pass
 * through untouched.
 */
interface MerchantBody {
  merchantId: string;
  [field: string]: unknown;
}

/** The requests of a sale, which the device service keeps as a registration. */
export const PosRegistrationNetworkHelper = {
  getMerchantPanDetails: (merchantId: string) =>
    NetworkApiService.get(apiPath`${ServicePrefixes.MERCHANT_ONBOARDING}/v1/fetch/pan/${merchantId}`),
  verifyPanDetails: (body: MerchantBody) =>
    longPoll(
      apiPath`${ServicePrefixes.MERCHANT_ONBOARDING}/v1/capture/pan/dob/${body.merchantId}`,
      body,
      PosFlowConstants.PAN_CAPTURE_MAIL_BOX_TIMEOUT,
    ),

  /** Its body has no `success`, and `tenant` at the top. */
  fetchVendor: (merchantId: string, storeId: string) =>
    NetworkApiService.get(apiPath`apis/tms/v1/selection/onboarding/${merchantId}/${storeId}`),
  fetchVendorAndValidation: (body: MerchantBody & { storeId: string }) =>
    NetworkApiService.post(
      apiPath`apis/tms/v2/onboarding/zub/merchant/${body.merchantId}/${body.storeId}/validate`,
      body,
    ),
  fetchEligibilePlans: (query: object) => NetworkApiService.get(path('plans'), query),

  fetchStateDistrictData: (merchantId: string, storeId: string, vendor: string) =>
    NetworkApiService.get(apiPath`apis/tms/v1/address/${merchantId}/${storeId}`, { vendor }),
  fetchCityData: (state: string, cityFilter: string, vendor: string, pinCode: string) =>
    NetworkApiService.get('apis/tms/v1/address/findCity', { state, cityFilter, vendor, pinCode }),
  fetchLocalityData: (state: string, city: string, locationFilter: string, vendor: string, pinCode: string) =>
    NetworkApiService.get('apis/tms/v1/address/findLocation', {
      state,
      city,
      locationFilter,
      vendor,
      pinCode,
    }),

  initRegistration: (body: object) => NetworkApiService.post(path('init'), body),
  initConsent: step('consent/init'),
  verifyConsent: step('consent/verify'),
  createOrder: step('service/request'),

  // The id comes first here but second in `step`. Both arguments are strings, so the compiler
  // won't notice a swap.
  initPayment: (registrationId: string, merchantId: string) =>
    step('payment/init')({ merchantId }, registrationId),
  // The caller sets the wait and whether the mailbox is used, unlike the PAN check with its fixed
  // timeout.
  orderSubscriptionFulfillment: (
    registrationId: string,
    merchantId: string,
    isMailbox: boolean,
    wait: number,
  ) => longPoll(path('fulfillment/poll/init', registrationId), { merchantId }, wait, isMailbox),
  checkOrderStatus: (registrationId: string, merchantId: string) =>
    NetworkApiService.get(path('status', registrationId), { merchantId }),
};

/**
 * Offers the same requests, with the fulfillment poll also under a second name; both names call
 * one function.
 */
export const PosRegistrationDataSource = {
  ...PosRegistrationNetworkHelper,
  initOrderFulfillment: PosRegistrationNetworkHelper.orderSubscriptionFulfillment,
};
