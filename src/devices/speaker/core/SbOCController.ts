import { ROUTERS } from '../../../constants/ROUTERS';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { agentStore } from '../../../utils/agentStore';
import { ownEntry, type UnknownRecord } from '../../../utils/object';
import { type FlowStep, openNextStep, type StepTable } from '../../shared/stepLookup';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { stepTableOf, TQ_ORDER_CREATE_STEPS } from './FlowToActionMap';

export interface StoreQrDetails {
  /** The shop's name. */
  merchantLocation?: string;
  merchantQRCode?: string;
  terminalId?: string;
}

const emptyOrder = () => ({
  storeDetails: {} as UnknownRecord,
  workFlowDetails: {} as UnknownRecord,
  QRdetails: {} as StoreQrDetails,
});

/** What the store scan hands to the ordering of a speaker, and the steps of that flow. */
export class SbOCController {
  static readonly getInstance = agentStore(() => new SbOCController());

  private readonly order = emptyOrder();

  getStoreDetails(): UnknownRecord {
    return this.order.storeDetails;
  }

  setStoreDetails(details: UnknownRecord): void {
    this.order.storeDetails = details;
  }

  getWorkFlowDetails(): UnknownRecord {
    return this.order.workFlowDetails;
  }

  setWorkFlowDetails(details: UnknownRecord): void {
    this.order.workFlowDetails = details;
  }

  getQRDetails(): StoreQrDetails {
    return this.order.QRdetails;
  }

  setQRDetails(details: StoreQrDetails): void {
    this.order.QRdetails = details;
  }

  getFlowActions(): StepTable {
    return stepTableOf(TQ_WORK_FLOWS.ORDER_CREATE, TQ_ORDER_CREATE_STEPS.DEFAULT);
  }

  getScreenData(stepKey: string): FlowStep | undefined {
    return ownEntry(this.getFlowActions(), stepKey);
  }

  handlesFlowNextStep(stepKey?: string, params?: object): void {
    openNextStep(this.getFlowActions(), TQ_WORK_FLOWS.ORDER_CREATE, stepKey, params);
  }

  navigateParentScreen(): void {
    TrackedNavigationHelper.navigate(ROUTERS.SbScanStoreQR, {}, { workFlow: TQ_WORK_FLOWS.ORDER_CREATE });
  }
}
