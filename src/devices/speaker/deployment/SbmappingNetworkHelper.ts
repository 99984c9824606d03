import { encodeValue } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { deviceFlowPaths, longPoll } from '../../shared/deviceRequests';
import { SbNetworkhelper } from '../core/SbNetworkhelper';
import { DEVICE_TYPE } from '../shared/constants/SbFlowConstants';

const path = deviceFlowPaths('v2', DEVICE_TYPE.dazezadi, 'registration');

const step = (operation: string) => (body: object, registrationId: string) =>
  NetworkApiService.post(path(operation, registrationId), body);

/** The registration's id also stands for its order. */
const orderPath = (operation: string, registrationId: string) =>
  path(`order/${encodeValue(registrationId)}/${operation}`, registrationId);

/** The requests of a deployment, which the service keeps as a registration. */
export const SbmappingNetworkHelper = {
  fetchVariants: (merchantId: string, storeId: string) =>
    NetworkApiService.get(path('catalog'), { merchantId, storeId }),
  fetchSupportedLanguages: (merchantId: string, deviceVariantType: string) =>
    NetworkApiService.get(path('languages'), { deviceVariantType, merchantId }),
  fetchEligibilePlans: (query: object) => NetworkApiService.get(path('plans'), query),
  fetchSimProviders: (merchantId: string) => NetworkApiService.get(path('sim/providers'), { merchantId }),

  initRegistration: (body: object) => NetworkApiService.post(path('init'), body),
  initConsent: step('consent/init'),
  verifyConsent: step('consent/verify'),
  validateDevice: step('validate/device'),
  validateSim: step('validate/sim'),
  deviceLoginInit: (body: object, registrationId: string, isMailbox: boolean, wait: number) =>
    longPoll(path('login/init', registrationId), body, wait, isMailbox),

  createOrder: step('order/create'),
  initPayment: (registrationId: string, merchantId: string) =>
    NetworkApiService.post(path('payment/init', registrationId), { merchantId }),
  orderSubscriptionFulfillment: (
    registrationId: string,
    merchantId: string,
    isMailbox: boolean,
    wait: number,
  ) => longPoll(orderPath('fulfillment/poll/init', registrationId), { merchantId }, wait, isMailbox),
  checkOrderStatus: (registrationId: string, merchantId: string) =>
    NetworkApiService.get(orderPath('status', registrationId), { merchantId }),

  setSessionToken: SbNetworkhelper.setSessionToken,
};

const { orderSubscriptionFulfillment, ...sameNames } = SbmappingNetworkHelper;

export const SbMappingDataSource = { ...sameNames, initOrderFulfillment: orderSubscriptionFulfillment };
