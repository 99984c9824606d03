/*
 * Maps each request of the journey's steps to a verb, a path and a body, and returns the pending
 * result without reading it. All but two share the MERIDEL prefix; the checkout status and the
 * plan details have paths of their own. Two calls go through longPoll with a timeout.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { longPoll } from '../../shared/deviceRequests';
import { ClientType, ServiceType } from '../shared/DevicesJourneyEnums';

const MERIDEL = 'apis/meridel/v1';
const DAMAGE_POLL_TIMEOUT = 90000;

/**
 * The three functions are taken off the service and called without it, so they must not rely on
 * `this`.
 */
const { get, post, upload } = NetworkApiService;

/** The requests of the steps, save those that go through the checkout. */
export const JourneyNetworkHelper = {
  fetchDeviceDetails: (deviceTypeAlias: string, body: { qrType: string; qrValue: string }) =>
    post(apiPath`${MERIDEL}/device/${deviceTypeAlias}/qr/device/details/fetch`, body),

  // Reverse pickup has a path of its own that starts with its name; any other service type becomes
  // a segment of the general path.
  getReasonsForReversePickup: (serviceType: string, deviceType: string) =>
    get(
      serviceType === ServiceType.REVERSE_PICKUP
        ? apiPath`${MERIDEL}/reverse_pickup/${deviceType}/reasons`
        : apiPath`${MERIDEL}/service/${serviceType}/${deviceType}/reasons`,
    ),

  activationServiceInit: (workFlowId: string, body: object) =>
    post(apiPath`${MERIDEL}/device/pre_fulfillment/${ClientType.ZUB}/${workFlowId}/init`, body),

  getDamageDegreePF: (workFlowId: string) =>
    get(apiPath`${MERIDEL}/step/damage_analysis/damage/params/${workFlowId}`),

  // Reading the parameters is a plain get, but saving them goes through longPoll with the fixed
  // timeout above.
  updateDamageDegree: (workFlowId: string, body: object) =>
    longPoll(
      apiPath`${MERIDEL}/step/damage_analysis/flow/${workFlowId}/damage/params`,
      body,
      DAMAGE_POLL_TIMEOUT,
    ),

  getPickupItems: (workFlowId: string) =>
    get(apiPath`${MERIDEL}/step/accessory_pickup/fetch/items/${workFlowId}`),

  addPickUpItems: (workFlowId: string, body: object) =>
    post(apiPath`${MERIDEL}/step/accessory_pickup/${workFlowId}/items`, body),

  getImageCategories: () => get(`${MERIDEL}/step/image_upload/image/categories`),

  uploadImage: (workFlowId: string, file: { uri: string }, payload: object) =>
    upload(apiPath`${MERIDEL}/step/image_upload/${workFlowId}/image/upload`, file, payload),

  confirmImageUpload: (workFlowId: string, body: object) =>
    post(apiPath`${MERIDEL}/step/image_upload/${workFlowId}/confirm`, body),

  // A post without a body: the reference in the path is all that it passes.
  checkoutOrderStatus: (fulfilmentReferenceId: string) =>
    post(apiPath`apis/cadra/v2/checkout/product/fulfilment/status/${fulfilmentReferenceId}`),

  fetchPlanDetails: (merchantId: string, subscriptionId: string) =>
    get(apiPath`apis/ombrile/v1/subscription/pricingDetails/${merchantId}/${subscriptionId}`),

  fetchServiceMetaData: (serviceType: string, flowId: string) =>
    post(apiPath`${MERIDEL}/service/${serviceType}/metadata`, { type: 'MERIDEL_BASED', flowId }),

  // The caller chooses the timeout here, unlike in updateDamageDegree, and the body is an empty
  // object.
  deviceLoginInit: (serviceType: string, serviceId: string, mailBoxTimeout: number) =>
    longPoll(apiPath`${MERIDEL}/service/${serviceType}/${serviceId}/login/init`, {}, mailBoxTimeout),

  // Shares its path with activationServiceInit up to the last segment, but takes the parent
  // workflow's id.
  serviceConfirm: (parentWorkFlowId: string, body: object) =>
    post(apiPath`${MERIDEL}/device/pre_fulfillment/${ClientType.ZUB}/${parentWorkFlowId}/confirm`, body),

  checkOrderStatus: (parentWorkFlowId: string, serviceType: string) =>
    get(apiPath`${MERIDEL}/service/${serviceType}/status/${parentWorkFlowId}`),
};
