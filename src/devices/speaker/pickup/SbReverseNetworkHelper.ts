/*
 * Names the pickup's requests and maps each to its path, verb and body; no answer is interpreted
 * here. Legacy paths come from `path`, platform and checkout paths from the two prefixes below.
 * The screens use `SbReverseDataSource`, which offers the same functions with two of them renamed.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { MAIL_BOX_TIMEOUT } from '../../shared/constants/deviceFlowConstants';
import { deviceFlowPaths, longPoll } from '../../shared/deviceRequests';
import { DEVICE_TYPE, WORK_FLOW_TYPE } from '../shared/constants/SbFlowConstants';

const path = deviceFlowPaths('v2', DEVICE_TYPE.dazezadi, WORK_FLOW_TYPE.reversePickup);
/**
 * Builds a request for one operation of a running flow: `step('items')` gives a function that
 * posts its body to `path('items', flowId)`.
 */
const step = (operation: string) => (flowId: string, body: object) =>
  NetworkApiService.post(path(operation, flowId), body);

const PLATFORM = 'apis/meridel/v1';
const CHECKOUT = 'apis/cadra/v2/checkout';

interface ImageUpload {
  flowId: string;
  payload: object;
  file: { uri: string };
}

/** The requests of a pickup. Those that end in "PF", and the checkout's, are the platform path's. */
export const SbReverseNetworkHelper = {
  // Takes no flow id, because this is the request whose answer brings one.
  initWorkflow: (body: object) => NetworkApiService.post(path('init'), body),
  initConsent: step('consent/init'),
  verifyConsent: step('consent/verify'),
  reversePickupCreateRequest: step('service/request'),
  getReasonsForReversePickup: () => NetworkApiService.get(path('reasons')),
  getPickupItems: () => NetworkApiService.get(path('fetch/items')),
  reversePickupAddItems: step('items'),
  getImageCategories: () => NetworkApiService.get(path('image/categories')),
  // The file comes before the payload in `upload`, although the argument object lists them the
  // other way round.
  uploadImage: ({ flowId, payload, file }: ImageUpload) =>
    NetworkApiService.upload(path('image/upload', flowId), file, payload),
  // The caller sets the timeout and says whether to wait on the mailbox. The platform's poll below
  // fixes its timeout itself.
  confirmWorkflow: (flowId: string, body: object, isMailbox: boolean, timeout: number) =>
    longPoll(path('confirm', flowId), body, timeout, isMailbox),
  getWorkflowStatus: (flowId: string) => NetworkApiService.get(path('status', flowId)),

  initWokflowPF: (body: object) => NetworkApiService.post(`${PLATFORM}/service/REVERSE_PICKUP/init`, body),
  getReasonsForReversePickupPF: () => NetworkApiService.get(`${PLATFORM}/reverse_pickup/SOUND_BOX/reasons`),
  // The id goes in through the `apiPath` tag while the constant prefix is joined outside it. Keep
  // the two apart, so that the tag handles only what varies.
  getPickupItemsPF: (flowId: string) =>
    NetworkApiService.get(PLATFORM + apiPath`/step/accessory_pickup/fetch/items/${flowId}`),
  reversePickupAddItemsPF: (flowId: string, body: object) =>
    NetworkApiService.post(PLATFORM + apiPath`/step/accessory_pickup/${flowId}/items`, body),
  getImageCategoriesPF: () => NetworkApiService.get(`${PLATFORM}/step/image_upload/image/categories`),
  uploadImagePF: ({ flowId, payload, file }: ImageUpload) =>
    NetworkApiService.upload(PLATFORM + apiPath`/step/image_upload/${flowId}/image/upload`, file, payload),
  // Confirms the photos only. On the platform path the outcome of the pickup is read from the
  // checkout's order.
  confirmFlowPF: (flowId: string, body: object) =>
    NetworkApiService.post(PLATFORM + apiPath`/step/image_upload/${flowId}/confirm`, body),

  getAllMappedDevices: (body: object) =>
    NetworkApiService.post(`${PLATFORM}/merchant/devices/fetch/all`, body),

  getPlansFromCheckout: (body: object) =>
    NetworkApiService.post(`${CHECKOUT}/product/pricing/suggestions`, body),
  /** Encrypted by the host: the body holds the phone's risk context. */
  checkoutPlanSelect: (body: object) =>
    NetworkApiService.post(
      `${CHECKOUT}/product/pricing/suggestions/select`,
      body,
      {},
      true,
      false,
      undefined,
      true,
    ),
  checkoutOrderInit: (body: object) => NetworkApiService.post(`${CHECKOUT}/product/order/init`, body),
  // Sends an empty body, as the fulfilment id in the path already names the order. The constant is
  // turned into a number for `longPoll`.
  checkOrderPollStatusPF: (fulfilmentId: string) =>
    longPoll(CHECKOUT + apiPath`/referenceId/${fulfilmentId}/poll/init`, {}, Number(MAIL_BOX_TIMEOUT)),
  // The single check behind the status screen, for the same fulfilment id that the poll above
  // waits on.
  checkoutOrderStatus: (fulfilmentId: string) =>
    NetworkApiService.post(CHECKOUT + apiPath`/product/fulfilment/status/${fulfilmentId}`, {}),
};

/**
 * Takes out the two requests that get another name below. The rest keep theirs, so a request added
 * to the helper appears in the data source without further work.
 */
const { initWorkflow, confirmFlowPF, ...sameNames } = SbReverseNetworkHelper;

/**
 * `initWorkflow` and `confirmFlowPF` do not exist under these names here; callers use
 * `initWorkFlow` and `confirmWorkflowPF`.
 */
export const SbReverseDataSource = {
  ...sameNames,
  initWorkFlow: initWorkflow,
  confirmWorkflowPF: confirmFlowPF,
};
