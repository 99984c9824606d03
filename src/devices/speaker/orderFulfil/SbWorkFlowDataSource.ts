import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';
import { deepMerge } from '../../../utils/object';
import { SB_VARIANT } from '../core/SbOrderConstants';

interface WorkFlowConfig {
  /** Ties the events of one attempt together. */
  FlowIdentifier?: string;
  sourceParams?: UnknownRecord;
  serviceType?: string;
  merchantId?: string;
  storeId?: string;
  /** The service's id of one attempt: the `flowId` of every step's body. */
  workflowId?: string;
  /** The order as the task gave it. Its `flowId` goes into the paths of start, confirmation and status. */
  workFlowContext?: { variant?: string; flowId?: string; checkoutOrderId?: string };
}

const nothingCollected = () => ({ activationData: { deviceSerialNumber: '', qrCodeId: '' }, deviceId: '' });

type WorkFlowData = ReturnType<typeof nothingCollected>;

/** The order that is being fulfilled, and what its steps have collected. Updates merge. */
export class SbWorkFlowDataSource {
  static readonly getInstance = agentStore(() => new SbWorkFlowDataSource());

  private config: WorkFlowConfig = {};
  private workFlowData = nothingCollected();

  /** Another order doesn't inherit the last one's speaker. */
  setWorkFlowConfig(change: WorkFlowConfig): void {
    const earlierFlowId = this.config.workFlowContext?.flowId;
    this.config = deepMerge(this.config, change);
    if (this.config.workFlowContext?.flowId !== earlierFlowId) this.workFlowData = nothingCollected();
  }

  setWorkFlowData(change: {
    activationData?: Partial<WorkFlowData['activationData']>;
    deviceId?: string;
  }): void {
    this.workFlowData = deepMerge(this.workFlowData, change);
  }

  readonly getWorkFlowData = (): WorkFlowData => this.workFlowData;
  readonly getDeviceId = (): string => this.workFlowData.deviceId;
  readonly setDeviceId = (deviceId: string): void => this.setWorkFlowData({ deviceId });

  readonly getWorkFlowDetails = () => ({ workflowId: this.config.workflowId ?? '' });
  readonly getMerchantId = (): string => this.config.merchantId ?? '';
  readonly getStoreId = (): string => this.config.storeId ?? '';
  readonly getVariant = (): string => this.config.workFlowContext?.variant || SB_VARIANT.TQ_1_0;
  readonly getSourceParams = (): UnknownRecord | undefined => this.config.sourceParams;
  readonly getEventFlowIdentifier = (): string => this.config.FlowIdentifier ?? '';

  getClientServiceContext(): { flowId: string; checkoutOrderId: string } {
    const { flowId = '', checkoutOrderId = '' } = this.config.workFlowContext ?? {};
    return { flowId, checkoutOrderId };
  }
}
