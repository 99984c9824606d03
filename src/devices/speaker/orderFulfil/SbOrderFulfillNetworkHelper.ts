import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { longPoll } from '../../shared/deviceRequests';
import { SmartDeviceNetworkHelper } from '../../shared/SmartDeviceNetworkHelper';

const orderPath = (flowId: string): string => apiPath`apis/meridel/v1/device/pre_fulfillment/zub/${flowId}`;

const validateStep = (body: object, serviceType: string) =>
  SmartDeviceNetworkHelper.validateStep(serviceType, body);

/** A `flowId` is the order's, a `workflowId` that of one attempt to fulfil it. */
export const SbOrderFulfillNetworkHelper = {
  serviceInit: (body: { clientServiceContext: { flowId: string } }) =>
    NetworkApiService.post(`${orderPath(body.clientServiceContext.flowId)}/init`, body),

  validateSmartDevice: validateStep,
  validateSim: validateStep,

  fetchSimProviders: (buyer: object) =>
    SmartDeviceNetworkHelper.getWorkFlowCatalogueOptions({
      buyer,
      supportedFilters: [],
      product: { productType: 'ACCESSORY', accessoryType: 'SIM' },
    }),

  deviceLoginInit: (workflowId: string, serviceType: string, wait: number) =>
    longPoll(apiPath`apis/meridel/v1/service/${serviceType}/${workflowId}/login/init`, {}, wait),

  serviceConfirm: (flowId: string, body: object) =>
    NetworkApiService.post(`${orderPath(flowId)}/confirm`, body),

  checkOrderStatus: (flowId: string, serviceType: string) =>
    NetworkApiService.get(apiPath`apis/meridel/v1/service/${serviceType}/status/${flowId}`),
};

export const SbOrderFulfillDataSource = SbOrderFulfillNetworkHelper;
