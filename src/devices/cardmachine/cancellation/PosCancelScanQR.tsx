/*
 * Identifies the machine to be taken back and makes sure it is the right one before the reasons
 * are asked. A scanned code is looked up, the device is written to the store, and then the store,
 * the merchant's details and the task's device are checked in that order. Troubleshooting brings
 * the device in the params, so `start` fills the same fields and moves on without a scan. Later
 * steps read merchant, store, device and phone number from the store.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { uuidV4 } from '../../../host/uuid';
import type { ScreenProps } from '../../../navigation/routeRecords';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { readFlag, readText } from '../../../utils/read';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { beginFlowSession } from '../../shared/flowSession';
import { ScanStep } from '../../shared/steps/ScanStep';
import { taskDeviceMismatch } from '../../shared/taskDeviceMismatch';
import { metaOf } from '../../shared/useScreenEvents';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { CANCELLATION_SCREENS, PosCancelProvider } from './PosCancelProvider';

const qrType = PosFlowConstants.BOTTOM_QR_TYPE;

export class PosCancelScanQRDataProvider extends PosCancelProvider {
  constructor(life: ScreenLife) {
    super(life);
    // A new identifier for this pass through the cancellation. The other steps don't set it, so
    // their `screenFields` report this one and their events can be tied together.
    this.store.setReverseFlowIdentifier(uuidV4());
  }

  /** Troubleshooting has found the device already. */
  start(params: unknown): void {
    this.setSourceParams(params);
    postBulkEvent(AnalyticsEvents.POS_REVERSE_PICKUP_FLOW_STARTED);
    // In the ordinary case opening the screen only records the params and the start event; the
    // rest waits for a scan.
    if (!readFlag(params, 'isTroubleshoot')) return;
    beginFlowSession(this.life);
    // The params name the store flatly as `storeId`, while the lookup answer nests it, hence the
    // path argument.
    this.keepDevice(params, 'storeId');
    this.store.setPhoneNumber(readText(params, 'phoneNumber'));
    this.moves.push(ROUTERS.PosCancelPickupReason, 'handleTroubleShootFlow');
  }

  /** `params` are the screen's own: a task names its store and its device there. */
  async fetchPosDeviceDetails(qrCode: string, params: unknown): Promise<void> {
    // An empty code never reaches the backend; the agent sees the invalid code message instead.
    if (!qrCode) return this.moves.showError('onProcessQR=>failure', { body: AppConstants.INVALID_QRCODE });
    const scanned = { qrType, qrCode };
    this.setSourceParams(params);
    this.callPostEvent(AnalyticsEvents.POS_DEVICE_QR_SCAN_SUCCESS, scanned);
    const device = await this.ask(PosCancelDataSource.fetchPosDeviceDetails({ qrType, qrValue: qrCode }));
    if (!device) return;
    if (!device.success) {
      this.callPostEvent(AnalyticsEvents.POS_DEVICE_QR_SCAN_RESOLUTION_FAILURE, scanned);
      return this.moves.showError('fetchPosDeviceDetailsFromSource=>failure', { body: device.errorMsg });
    }

    // Must come before the checks below, which work on the scanned device's merchant and store. It
    // also means that a machine refused further down has already been written to the store.
    this.keepDevice(device.data, 'mappedStoreDetails.id');
    const { merchantId, storeId } = this;
    const posDeviceId = this.store.getDeviceId();
    this.callPostEvent(AnalyticsEvents.POS_DEVICE_QR_SCAN_RESOLUTION_SUCCESS, {
      ...scanned,
      MID: merchantId,
      SID: storeId,
      posDeviceId,
    });
    // Compares the scanned machine's merchant and store with those the task names. A machine from
    // another store stops here, before the merchant's details are fetched.
    const check = { res: { merchantId, storeId }, sourceParams: params };
    if (!this.isStoreMatchesTaskEntity(check)) return this.onStoreMisMatchTaskEntity(check);

    const merchant = await this.fetchMerchantDetails(merchantId, storeId);
    // When no merchant answer comes back, nothing more happens and the agent stays on the scan
    // step.
    if (merchant) this.onPosMerchantResponse(merchant, posDeviceId, params);
  }

  private onPosMerchantResponse(
    { success, data, errorMsg }: DeviceAnswer,
    posDeviceId: string,
    params: unknown,
  ): void {
    if (!success) {
      this.moves.showError('onPosMerchantResponse=>failure', { body: errorMsg });
      return;
    }
    // Kept for the consent step, which shows the number the code was sent to.
    this.store.setPhoneNumber(readText(data, 'phoneNumber'));
    // The second check for tasks: the store may fit and the machine still be the wrong one. A task
    // for device `CM1` is refused when another machine of the same store is scanned, and the
    // reasons step is not opened.
    const mismatch = taskDeviceMismatch(params, posDeviceId, data);
    if (mismatch) {
      this.callPostEvent(AnalyticsEvents.POS_WRONG_DEVICE_ATTEMPTED, { ...mismatch, posDeviceId });
      this.moves.showError('POS_WRONG_DEVICE_ATTEMPTED', {
        body: getConfigErrorCodeMessage('INVALID_TROUBLESHOOT_TASK'),
      });
    } else {
      this.moves.push(ROUTERS.PosCancelPickupReason, 'successCallBack');
    }
  }

  /**
   * Writes the three ids that identify the pickup. `storeIdPath` may be a dotted path, such as
   * `mappedStoreDetails.id`.
   */
  private keepDevice(record: unknown, storeIdPath: string): void {
    this.store.setMerchantId(readText(record, 'merchantId'));
    this.store.setStoreId(readText(record, storeIdPath));
    this.store.setDeviceId(readText(record, 'deviceId'));
  }
}

/**
 * `customBackHandler` is typed `unknown`, so the screen checks that it is a function before
 * calling it.
 */
interface PosCancelScanQRProps extends ScreenProps {
  customBackHandler?: unknown;
}

/** Step 1: the code on the machine's bottom tells whose it is. */
export const PosCancelScanQR = ({ route: { params }, customBackHandler }: PosCancelScanQRProps) => {
  const provider = useDataProvider((life) => new PosCancelScanQRDataProvider(life));
  const { flowIdentifier, workFlowType } = provider.screenFields();
  useOnOpen(() => provider.start(params), params);
  // Merchant and store come from the route's params here, not from `screenFields()`, because
  // nothing has been scanned yet when the screen opens.
  useScreenTransition({
    flowIdentifier,
    screenName: ROUTERS.PosCancelScanQR,
    workFlowType,
    meta: metaOf(params),
    merchantId: readText(params, 'merchantId'),
    storeId: readText(params, 'storeId'),
  });
  // A handler from outside takes over completely; without one, leaving closes the screens of the
  // cancellation.
  const onBack = () =>
    typeof customBackHandler === 'function'
      ? customBackHandler()
      : wayOut(provider.life, undefined, { flow: CANCELLATION_SCREENS });
  return (
    <ScanStep
      texts={PosFlowConstants.POS_CANCELLATION_STEPS.PosCancelScanQR}
      moves={provider.moves}
      picture={PosFlowConstants.IMAGE_URL.POS_SCAN_QR}
      scanner={{ funcName: 'onScanPosDeviceQr', startsFlow: true }}
      onBack={onBack}
      onOpen={() => provider.callPostEvent(AnalyticsEvents.POS_DEVICE_QR_SCAN_CLICKED, { qrType })}
      onCode={(code) => provider.fetchPosDeviceDetails(code, params)}
    />
  );
};
