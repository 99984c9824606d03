/*
 * Turns the operations of a speaker's replacement into requests. Plain steps go through a get or a
 * post, while those with a time limit go through longPoll; two functions come ready-made from the
 * core speaker helper. Everything is then offered again as a data source, with two of the
 * functions renamed.
 */
import { NetworkApiService } from '../../../net/NetworkApiService';
import { MAIL_BOX_TIMEOUT } from '../../shared/constants/deviceFlowConstants';
import { deviceFlowPaths, longPoll } from '../../shared/deviceRequests';
import { SbNetworkhelper } from '../core/SbNetworkhelper';
import { DEVICE_TYPE, WORK_FLOW_TYPE } from '../shared/constants/SbFlowConstants';

const path = deviceFlowPaths('v1', DEVICE_TYPE.dazezadi, WORK_FLOW_TYPE.device_replacement);

/**
 * The operation is fixed when the table below is built and the flow id comes with each call:
 * step('status')(flowId, body) posts to path('status', flowId).
 */
const step = (operation: string) => (flowId: string, body: object) =>
  NetworkApiService.post(path(operation, flowId), body);

/**
 * Callers pass isMailbox before timeout, but longPoll takes the timeout first, so the two change
 * places here.
 */
const longStep = (operation: string) => (flowId: string, body: object, isMailbox: boolean, timeout: number) =>
  longPoll(path(operation, flowId), body, timeout, isMailbox);

/** The requests of a speaker's replacement, in the order in which it sends them. */
export const SbReplacementNetworkHelper = {
  fetchDazezadiDetails: SbNetworkhelper.fetchDazezadiDetails,
  getReasonsForDeviceReplacement: () => NetworkApiService.get(path('reasons')),
  // The path gets no flow id here, unlike that of the later steps.
  initWorkflow: (body: object) => longPoll(path('init'), body, Number(MAIL_BOX_TIMEOUT)),
  initConsent: step('consent/init'),
  setSessionToken: SbNetworkhelper.setSessionToken,
  verifyConsent: step('consent/verify'),
  deviceReplaceCreateRequest: step('service/request'),

  getPickupItems: () => NetworkApiService.get(path('fetch/items')),
  deviceReplaceAddItems: step('items'),
  getImageCategories: () => NetworkApiService.get(path('image/categories')),
  uploadImage: ({ flowId, payload, file }: { flowId: string; payload: object; file: { uri: string } }) =>
    NetworkApiService.upload(path('image/upload', flowId), file, payload),
  /** Confirms the pickup of the old speaker, not the replacement. */
  confirmWorkflow: longStep('submit/request'),

  getDeviceDetails: step('fetch/device/attributes'),
  // Takes the body first, the reverse of the other steps, and swaps the two before posting.
  validateDevice: (body: object, flowId: string) => step('validate/device')(flowId, body),
  fetchSimProviders: () => NetworkApiService.get(path('sim/providers')),
  validateSim: step('validate/sim'),
  deviceLoginInit: longStep('login/init'),
  deviceReplacementConfirm: longStep('confirm'),
  checkReplacementOrderStatus: step('status'),
};

/**
 * The rest pattern takes all functions but these two, so one added to the helper reaches the data
 * source by itself.
 */
const { initWorkflow, checkReplacementOrderStatus, ...sameNames } = SbReplacementNetworkHelper;

export const SbReplacementDataSource = {
  ...sameNames,
  initWorkFlow: initWorkflow,
  replacementOrderStatus: checkReplacementOrderStatus,
};
