import { TQConfig } from '../../../config/families/TQConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { agentStore } from '../../../utils/agentStore';
import { lazy } from '../../../utils/lazy';
import { getObjectValue, type UnknownRecord } from '../../../utils/object';
import { readRecord, readText } from '../../../utils/read';
import { FlowMoves } from '../../shared/FlowMoves';
import { FlowStore } from '../../shared/FlowStore';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { SbOCController } from './SbOCController';
import { storeOf } from './storeOf';

export interface ScannedStore {
  shopName: string;
  qrCodeId: string;
  terminalId: string;
  phoneNumber: string;
}

/** The store as the task list knows it: the scanned one of the merchant's stores, else the first. */
const entityMetaOf = (details: UnknownRecord) => {
  const merchantId = readText(details, 'merchantId');
  const storeId = readText(details, 'storeId');
  const store = storeOf(details, storeId);
  return {
    storeId,
    merchantId,
    entityId: `${merchantId}_${storeId}`,
    entityType: 'STORE',
    name: getObjectValue(store, 'name'),
    genre: details.category,
    sourceMeta: { source: 'storeDetails' },
    location: { lat: getObjectValue(store, 'latitude'), lon: getObjectValue(store, 'longitude') },
  };
};

/** Decides where a deployment goes after the store scan: to the plan, or to the orders that the merchant has placed. */
export class SbMappingController extends FlowStore<{ merchantDetails: UnknownRecord }> {
  static readonly getInstance = agentStore(() => new SbMappingController({ merchantDetails: {} }));

  readonly getStoreDetails = this.getter('merchantDetails');
  readonly setStoreDetails = this.setter('merchantDetails');

  private config: UnknownRecord = {};

  /** Reads the settings once, so that every deployment of a run takes the same road. */
  readonly initialize = lazy(async (): Promise<void> => {
    this.config = readRecord(await TQConfig.clazz.getInstance().getConfig(), 'SbMappingConfig');
  });

  getConfig(): UnknownRecord {
    return this.config;
  }

  /** `isWanted` is asked once more before the next screen opens: another store may have been scanned by then. */
  async startFlow(store: ScannedStore, life: ScreenLife, isWanted: () => boolean): Promise<void> {
    await this.initialize();
    life.whenOnTop(() => isWanted() && this.openNext(store, life));
  }

  private openNext({ shopName, qrCodeId, terminalId, phoneNumber }: ScannedStore, life: ScreenLife): void {
    const qrDetails = { merchantLocation: shopName, merchantQRCode: qrCodeId, terminalId };
    if (this.config.killSwitchKefMandatoryFlow) {
      TrackedNavigationHelper.navigate(ROUTERS.SbPlanDetails, { ...qrDetails, phoneNumber });
      return;
    }

    const details = this.getStoreDetails();
    const onEntityListEmptyRedirect = () => {
      const order = SbOCController.getInstance();
      order.setStoreDetails(details);
      order.setQRDetails(qrDetails);
      order.handlesFlowNextStep('initialStep', { qrCodeId, terminalId });
    };
    // A new list: the flow may have begun in one, which would close with it.
    new FlowMoves(life, TQ_WORK_FLOWS.MAPPING).navigate(ROUTERS.TaskList, 'onProcessQR=>success', {
      ...qrDetails,
      phoneNumber,
      showAllTask: true,
      parentScreen: ROUTERS.SbScanStoreQR,
      entityMeta: entityMetaOf(details),
      onEntityListEmptyRedirect,
      action_id: this.config.selfOrderActionId,
    });
  }
}
