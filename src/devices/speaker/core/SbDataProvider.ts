/*
 * Takes a speaker flow from the scan of a device to its next step. A scanned code is looked up,
 * the device's store is compared with the task's, the merchant is fetched, and only then does the
 * screen's callback run. Results go into the agent's shared store rather than into this object, so
 * the next screen's provider finds them there. The params of the flow's first screen must be
 * stored before a scan, because the store check reads them. The stored workflow and variant select
 * the table of steps.
 */
import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { Constants } from '../../../device/scan/Constants';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { uuidV4 } from '../../../host/uuid';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { isRecord, ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { answerOf, type DeviceAnswer } from '../../shared/DeviceAnswer';
import { SmartDeviceBaseDataProvider } from '../../shared/SmartDeviceBaseDataProvider';
import { type FlowStep, openNextStep, type StepTable } from '../../shared/stepLookup';
import { taskDeviceMismatch } from '../../shared/taskDeviceMismatch';
import { QR_TYPES, SB_DEFAULT_VARIANT, TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { stepTableOf } from './FlowToActionMap';
import { SbDataStore } from './SbDataStore';
import { SbDataSource } from './SbNetworkhelper';

export interface SbViewInterface {
  /** Tags the screen's moves. */
  workFlow?: string;
  /**
   * Optional, so a screen without a loader can use the lookup as well.
   */
  setLoader?: (isLoading: boolean) => void;
  /** A start screen hands in its route's params: a task names its `deviceId` and `taskInstanceId` there. */
  routeParams?: unknown;
}

interface DeviceScan {
  qrType: string;
  /** Device and merchant are known and stored. */
  successCallBack: () => unknown;
}

/** The base of the speaker screens' logic. The flow's values are those of `store`. */
export class SbDataProvider extends SmartDeviceBaseDataProvider {
  readonly store = SbDataStore.getInstance();

  constructor(
    life: ScreenLife,
    protected readonly viewInterface: SbViewInterface = {},
  ) {
    // This tag is handed over once, at construction, whereas the table of steps follows the
    // workflow that the store holds at each call.
    super(life, viewInterface.workFlow);
  }

  /**
   * Params that are no record, such as undefined, are stored as an empty record, which still
   * replaces those of the flow before.
   */
  setSourceParams(params: unknown): void {
    this.store.setSourceParams(isRecord(params) ? params : {});
  }

  /* Each kind of flow takes a new identifier for its events when its first screen opens. */

  setMappingIdentifier(): void {
    this.store.setMappingFlowIdentifier(uuidV4());
  }

  setReverseFlowIdentifier(): void {
    this.store.setReverseFlowIdentifier(uuidV4());
  }

  setSimReplaceFlowIdentifier(): void {
    this.store.setSimReplaceFlowIdentifier(uuidV4());
  }

  setReplacementFlowIdentifier(): void {
    this.store.setReplacementFlowIdentifier(uuidV4());
  }

  /** Posts a single event with the flow's ids, unless the caller names others. */
  callPostEvent(eventType: string, fields: object = {}): void {
    // The getters are called detached from the store, so they must not come to depend on `this`.
    const { getMerchantId, getStoreId, getRegistrationId, getFlowId } = this.store;
    postEvent(eventType, {
      bulk: false,
      eventData: {
        merchantId: getMerchantId(),
        storeId: getStoreId(),
        registrationId: getRegistrationId(),
        flowId: getFlowId(),
        ...fields,
      },
    });
  }

  /**
   * The argument is only a fallback: a workflow in the store wins over it. With none stored and
   * variant TQ_2_0, the pickup table leads from SbReversePickup to SbPickupReason.
   */
  getFlowActions(defaultWorkFlow: string = TQ_WORK_FLOWS.PICK_UP): StepTable {
    return stepTableOf(this.store.getTQWorkFlow() || defaultWorkFlow, this.store.getTQVariant());
  }

  getScreenData(stepKey: string): FlowStep | undefined {
    return ownEntry(this.getFlowActions(), stepKey);
  }

  handlesFlowNextStep(finishedStep?: string, params?: object): void {
    this.life.whenOnTop(() =>
      openNextStep(this.getFlowActions(), this.store.getTQWorkFlow(), finishedStep, params),
    );
  }

  /** Scans one of a placed speaker's two codes and finds out whose it is. */
  onScanDeviceQr({ headerTitle, ...scan }: DeviceScan & { headerTitle: string }): void {
    const { qrType } = scan;
    this.callPostEvent(AnalyticsEvents.SB_DEVICE_QR_SCAN_CLICKED, { qrType });
    const types = [qrType === QR_TYPES.TOP ? Constants.DAZEZADI_QRCODE : Constants.QRCODE];
    this.moves.scan({ title: headerTitle, types, funcName: 'onScanDeviceQr', startsFlow: true }, (qrCode) => {
      if (!qrCode) return this.moves.showError('onProcessQR=>failure', { body: AppConstants.INVALID_QRCODE });
      this.callPostEvent(AnalyticsEvents.SB_DEVICE_QR_SCAN_SUCCESS, { qrType, qrCode });
      return this.fetchDeviceDetails({ ...scan, qrValue: qrCode });
    });
  }

  /** Only the newest lookup counts, and none once the screen has closed. */
  async fetchDeviceDetails({
    qrType,
    qrValue,
    successCallBack,
  }: DeviceScan & { qrValue: string }): Promise<void> {
    // Taken before the first await, so that a later call makes this one stale while it waits.
    const isNewest = this.life.newest('device');
    this.viewInterface.setLoader?.(true);
    const device = await answerOf(SbDataSource.fetchDazezadiDetails({ qrType, qrValue }));
    // The order matters: `takeDevice` writes to the shared store, so a stale answer must be
    // stopped before it is called.
    const isTaken = isNewest() && this.takeDevice(device, { qrType, qrCode: qrValue });
    const merchant =
      isTaken && (await this.fetchMerchantDetails(this.store.getMerchantId(), this.store.getStoreId()));
    // A stale lookup leaves the loader alone, since a newer one may still be running and switches
    // it off itself.
    if (!isNewest()) return;

    this.viewInterface.setLoader?.(false);
    if (merchant && this.onMerchantResponse(merchant, readText(device.data, 'deviceId'))) {
      this.life.whenOnTop(() => isNewest() && successCallBack());
    }
  }

  private takeDevice(
    { success, data, errorMsg }: DeviceAnswer,
    scanned: { qrType: string; qrCode: string },
  ): boolean {
    const { store } = this;
    // Kept even when the device is refused, whereas the ids and the variant are written only after
    // both checks below have passed.
    store.setSbDeviceDetails(data);
    if (!success) {
      this.callPostEvent(AnalyticsEvents.SB_DEVICE_QR_SCAN_RESOLUTION_FAILURE, scanned);
      this.moves.showError('fetchDeviceDetails=>failure', { body: errorMsg });
      return false;
    }

    const res = {
      merchantId: readText(data, 'merchantId'),
      storeId: readText(data, 'mappedStoreDetails.id'),
    };
    const check = { res, sourceParams: store.getSourceParams() };
    if (!this.isStoreMatchesTaskEntity(check)) {
      this.onStoreMisMatchTaskEntity(check);
      return false;
    }

    const deviceId = readText(data, 'deviceId');
    // The ids found go in as MID and SID because the store is written only afterwards: the event's
    // own merchantId and storeId are still those held before this scan.
    this.callPostEvent(AnalyticsEvents.SB_DEVICE_QR_SCAN_RESOLUTION_SUCCESS, {
      ...scanned,
      MID: res.merchantId,
      SID: res.storeId,
      dazezadiDeviceId: deviceId,
    });
    store.setMerchantId(res.merchantId);
    store.setStoreId(res.storeId);
    store.setDeviceId(deviceId);
    // The variant helps to choose the table of steps, so an answer that names none gets the
    // default.
    store.setTQVariant(readText(data, 'deviceVariantMeta.deviceVariantType') || SB_DEFAULT_VARIANT);
    return true;
  }

  /** True when the flow may go on with this device. */
  private onMerchantResponse({ success, data, errorMsg }: DeviceAnswer, deviceId: string): boolean {
    if (!success) {
      this.moves.showError('onMerchantResponse=>failure', { body: errorMsg });
      return false;
    }
    this.store.setPhoneNumber(readText(data, 'phoneNumber'));

    // The device and its merchant are already stored here. A mismatch does not undo that; it only
    // keeps the callback from running, and its fields go into the event.
    const mismatch = taskDeviceMismatch(this.viewInterface.routeParams, deviceId, data);
    if (!mismatch) return true;
    this.callPostEvent(AnalyticsEvents.SB_WRONG_DEVICE_ATTEMPTED, {
      ...mismatch,
      dazezadiDeviceId: deviceId,
    });
    this.moves.showError('onMerchantResponse=>wrongDeviceAttempted', {
      body: getConfigErrorCodeMessage('INVALID_TROUBLESHOOT_TASK'),
    });
    return false;
  }
}
