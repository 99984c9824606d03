/*
 * Builds the requests of the reverse pickup, most of them from two small factories that fix the
 * operation and leave flow id and body to the caller. The lists and `init` carry no flow id, since
 * they don't depend on a running flow; the requests that change a flow put its id in the path.
 */
import { NetworkApiService } from '../../../net/NetworkApiService';
import { deviceFlowPaths, devicePath, longPoll } from '../../shared/deviceRequests';

const path = deviceFlowPaths('v1', 'edc', 'reverse_pickup');

/**
 * `step('items')` called with flow id `F1` posts to `path('items', 'F1')`. The body defaults to an
 * empty object, which the status check relies on.
 */
const step =
  (operation: string) =>
  (flowId: string, body: object = {}) =>
    NetworkApiService.post(path(operation, flowId), body);

/**
 * Mind the order: callers give `isMailbox` before the optional `timeout`, while `longPoll` takes
 * them the other way round.
 */
const waitingStep =
  (operation: string) => (flowId: string, body: object, isMailbox: boolean, timeout?: number) =>
    longPoll(path(operation, flowId), body, timeout, isMailbox);

/** The requests that take a card machine back. */
export const PosCancelNetworkHelper = {
  fetchPosDeviceDetails: (body: { qrType: string; qrValue: string }) =>
    NetworkApiService.post(`${devicePath('v1', 'edc')}/qr/device/details/fetch`, body),
  getReasonsForReversePickup: () => NetworkApiService.get(path('reasons')),
  initWorkFlow: (body: object) => NetworkApiService.post(path('init'), body),

  getDamageDegree: () => NetworkApiService.get(path('damage/params')),
  updateDamageDegree: waitingStep('damage/params'),
  initConsent: step('consent/init'),
  verifyConsent: step('consent/verify'),
  reversePickupCreateRequest: step('service/request'),

  getPickupItems: () => NetworkApiService.get(path('fetch/items')),
  reversePickupAddItems: step('items'),
  getImageCategories: () => NetworkApiService.get(path('image/categories')),
  uploadImage: ({
    flowId,
    payload,
    file,
  }: {
    flowId: string;
    payload: Record<string, string>;
    file: { uri: string };
  }) => NetworkApiService.upload(path('image/upload', flowId), file, payload),

  confirmWorkflow: waitingStep('confirm'),
  checkOrderStatus: step('status'),
};

export const PosCancelDataSource = PosCancelNetworkHelper;
