import { agentStore } from '../../utils/agentStore';
import { holdFieldsOf, holdWithFlowStores } from '../shared/FlowStore';

/** What the step that enters the flow hands to its first page. */
export interface MandateParams {
  deviceId?: string;
  merchantInfo?: { merchantId?: string };
  /** The route of that step; it decides which survey ends the flow. */
  parentScreen?: string;
  /** Each new record asks for a new QR code. */
  isRefresh?: { isRefresh: true };
}

/** The running mandate setup. Its end clears nothing: the next one writes over it. */
export class MandateDataStore {
  static readonly getInstance = agentStore(() => new MandateDataStore());

  merchantId = '';
  deviceId = '';
  /** The service's id of the newest QR code. */
  flowId = '';
  /** How often the merchant's bank has refused since the setup was opened. */
  refusals = 0;
  readonly productType = 'DAZEZADI';
  sourceParams: MandateParams | undefined = undefined;

  private constructor() {
    holdWithFlowStores(MandateDataStore, holdFieldsOf(this));
  }
}
