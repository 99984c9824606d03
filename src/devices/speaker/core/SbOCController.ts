import { ROUTERS } from '../../../constants/ROUTERS';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { agentStore } from '../../../utils/agentStore';
import { ownEntry, type UnknownRecord } from '../../../utils/object';
import { FlowStore } from '../../shared/FlowStore';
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
export class SbOCController extends FlowStore<ReturnType<typeof emptyOrder>> {
  static readonly getInstance = agentStore(() => new SbOCController(emptyOrder()));

  readonly getStoreDetails = this.getter('storeDetails');
  readonly setStoreDetails = this.setter('storeDetails');
  readonly getWorkFlowDetails = this.getter('workFlowDetails');
  readonly setWorkFlowDetails = this.setter('workFlowDetails');
  readonly getQRDetails = this.getter('QRdetails');
  readonly setQRDetails = this.setter('QRdetails');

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
