import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';
import { deepMerge } from '../../../utils/object';
import { FlowStore } from '../../shared/FlowStore';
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
export class SbWorkFlowDataSource extends FlowStore<{ config: WorkFlowConfig; workFlowData: WorkFlowData }> {
  static readonly getInstance = agentStore(
    () => new SbWorkFlowDataSource({ config: {}, workFlowData: nothingCollected() }),
  );

  /** Another order doesn't inherit the last one's speaker. */
  setWorkFlowConfig(change: WorkFlowConfig): void {
    const earlierFlowId = this.flow.config.workFlowContext?.flowId;
    this.flow.config = deepMerge(this.flow.config, change);
    if (this.flow.config.workFlowContext?.flowId !== earlierFlowId)
      this.flow.workFlowData = nothingCollected();
  }

  setWorkFlowData(change: {
    activationData?: Partial<WorkFlowData['activationData']>;
    deviceId?: string;
  }): void {
    this.flow.workFlowData = deepMerge(this.flow.workFlowData, change);
  }

  readonly getWorkFlowData = (): WorkFlowData => this.flow.workFlowData;
  readonly getDeviceId = (): string => this.flow.workFlowData.deviceId;
  readonly setDeviceId = (deviceId: string): void => this.setWorkFlowData({ deviceId });

  readonly getWorkFlowDetails = () => ({ workflowId: this.flow.config.workflowId ?? '' });
  readonly getMerchantId = (): string => this.flow.config.merchantId ?? '';
  readonly getStoreId = (): string => this.flow.config.storeId ?? '';
  readonly getVariant = (): string => this.flow.config.workFlowContext?.variant || SB_VARIANT.TQ_1_0;
  readonly getSourceParams = (): UnknownRecord | undefined => this.flow.config.sourceParams;
  readonly getEventFlowIdentifier = (): string => this.flow.config.FlowIdentifier ?? '';

  getClientServiceContext(): { flowId: string; checkoutOrderId: string } {
    const { flowId = '', checkoutOrderId = '' } = this.flow.config.workFlowContext ?? {};
    return { flowId, checkoutOrderId };
  }
}
