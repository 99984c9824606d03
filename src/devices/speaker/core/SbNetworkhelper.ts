import { withQuery } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { NetworkBridge } from '../../../net/NetworkBridge';
import { deviceFlowPaths, devicePath, longPoll } from '../../shared/deviceRequests';
import { DEVICE_TYPE } from '../shared/constants/SbFlowConstants';

const pathOf = (flowType: string) => deviceFlowPaths('v1', DEVICE_TYPE.dazezadi, flowType);

const flowStep = (operation: string) => (flowType: string, flowId: string, body: object) =>
  NetworkApiService.post(pathOf(flowType)(operation, flowId), body);

/**
 * The requests of the language change and the SIM replacement. A flow with paths of its own spreads this record
 * and replaces those operations.
 */
export const SbNetworkhelper = {
  initWorkflow: (flowType: string, body: object) => NetworkApiService.post(pathOf(flowType)('init'), body),
  initConsent: flowStep('consent/init'),
  verifyConsent: flowStep('consent/verify'),
  confirmWorkflow: flowStep('confirm'),
  validateSim: flowStep('validate/sim'),

  fetchDazezadiDetails: (body: { qrType: string; qrValue: string }) =>
    NetworkApiService.post(`${devicePath('v1', DEVICE_TYPE.dazezadi)}/qr/device/details/fetch`, body),

  fetchSimProviders: (flowType: string, merchantId: string) =>
    NetworkApiService.get(withQuery(pathOf(flowType)('sim/providers'), { merchantId })),

  deviceLoginInit: (flowType: string, flowId: string, body: object, isMailbox = false, timeout?: number) =>
    longPoll(pathOf(flowType)('login/init', flowId), body, timeout, isMailbox),

  /** The host sends this token of the merchant's session with the flow's later requests. */
  setSessionToken: (token: string) => NetworkBridge.setSessionToken(token, 'flow'),
};

const { initWorkflow, ...sameNames } = SbNetworkhelper;

export const SbDataSource = { ...sameNames, initWorkFlow: initWorkflow };
