import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';
import { FlowStore } from '../../shared/FlowStore';

const emptyFlow = () => ({
  merchantId: '',
  storeId: '',
  deviceId: '',
  /** The service's id of the running registration or cancellation. */
  flowId: '',
  phoneNumber: '',
  posMerchantDetails: {} as UnknownRecord,
  upiIntent: '',
  /** The params with which the flow's first screen was opened; a task hands in its own ids. */
  sourceParams: undefined as UnknownRecord | undefined,
  /** These two only tie the events of one attempt together. */
  reverseFlowIdentifier: '',
  mappingFlowIdentifier: '',
});

/** The card-machine flow that the agent is working through. No flow clears it: each overwrites what it needs. */
export class PosDataStore extends FlowStore<ReturnType<typeof emptyFlow>> {
  static readonly getInstance = agentStore(() => new PosDataStore(emptyFlow()));

  readonly getMerchantId = this.getter('merchantId');
  readonly setMerchantId = this.setter('merchantId');
  readonly getStoreId = this.getter('storeId');
  readonly setStoreId = this.setter('storeId');
  readonly getDeviceId = this.getter('deviceId');
  readonly setDeviceId = this.setter('deviceId');
  readonly getFlowId = this.getter('flowId');
  readonly setFlowId = this.setter('flowId');
  readonly getPhoneNumber = this.getter('phoneNumber');
  readonly setPhoneNumber = this.setter('phoneNumber');
  readonly getPosMerchantDetails = this.getter('posMerchantDetails');
  readonly setPosMerchantDetails = this.setter('posMerchantDetails');
  readonly getUpiIntent = this.getter('upiIntent');
  readonly setUpiIntent = this.setter('upiIntent');
  readonly getSourceParams = this.getter('sourceParams');
  readonly setSourceParams = this.setter('sourceParams');
  readonly getReverseFlowIdentifier = this.getter('reverseFlowIdentifier');
  readonly setReverseFlowIdentifier = this.setter('reverseFlowIdentifier');
  readonly getMappingFlowIdentifier = this.getter('mappingFlowIdentifier');
  readonly setMappingFlowIdentifier = this.setter('mappingFlowIdentifier');
}
