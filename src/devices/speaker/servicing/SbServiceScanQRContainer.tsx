/*
 * Starts the service flow: a QR code is scanned and handed to the details screen. Creating the
 * provider sets a new flow identifier in the common store, and an effect then keeps the task's
 * params in the service store while the screen is mounted. A button press runs scanQR, whose
 * callback either pushes the details route with the code or shows an error.
 */
import { useEffect } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { Constants } from '../../../device/scan/Constants';
import type { ScreenProps } from '../../../navigation/routeRecords';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readText } from '../../../utils/read';
import { useScreenEvents } from '../../shared/useScreenEvents';
import { ScanTQQR } from '../core/ScanTQQR';
import { QR_TYPES } from '../shared/constants/SbFlowConstants';
import { SB_DEVICE_SERVICE } from '../shared/constants/SbServiceTexts';
import { SbServiceDataProvider } from './SbServiceDataProvider';

export class SbServiceScanQRProvider extends SbServiceDataProvider {
  constructor(life: ScreenLife) {
    super(life);
    this.setServiceFlowIdentifier();
  }

  /** Only params that name a device are a task's. */
  saveTaskInfo(params?: object): void {
    // Called without params, as forgetTaskInfo does, this clears the task.
    this.serviceStore.setTaskInfo(readText(params, 'deviceId') ? { ...params } : undefined);
    // The key is stored even when there is no task. If screen A stored one and screen B then opens
    // without any, B becomes the owner, and A's clean-up leaves the store alone.
    this.serviceStore.setTaskScreen(this.life.key);
  }

  /** A second screen of this kind may have stored its own by now. */
  forgetTaskInfo(): void {
    if (this.serviceStore.getTaskScreen() === this.life.key) this.saveTaskInfo();
  }

  scanQR(qrType: string, { deviceId }: { deviceId?: string }): void {
    const fields = { qrType, taskTargetSBDeviceId: deviceId };
    postBulkEvent(AnalyticsEvents.SB_SCANDEVICEQR_CLICKED, fields);
    const types = [qrType === QR_TYPES.TOP ? Constants.DAZEZADI_QRCODE : Constants.QRCODE];
    this.moves.scan({ types, funcName: 'scanQR', startsFlow: true }, (code, record) => {
      if (code) {
        postBulkEvent(AnalyticsEvents.SB_DETAILS_DEVICEIDQR_SCANNED_SUCCESS, {
          scannedQrCode: code,
          ...fields,
        });
        this.moves.push(ROUTERS.DazezadiDetails, 'onProcessQR=>success', {
          qrCodeId: code,
          selectedQRType: qrType,
        });
      } else {
        // An empty code lands here as well as a missing one; the text shown comes from the scan's
        // record.
        postBulkEvent(AnalyticsEvents.SB_DETAILS_DEVICEIDQR_SCANNED_FAILURE, fields);
        this.moves.showError('onProcessQR=>failure', { body: readText(record, 'errorMsg') });
      }
    });
  }
}

/** The service flow's first screen. It stays beneath the others, and the task's params live as long as it does. */
export const SbServiceScanQRContainer = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbServiceScanQRProvider(life));
  const deviceId = readText(params, 'deviceId') || undefined;
  // When params change, React runs the old clean-up before the new effect, so the old task is
  // cleared first and the new one stays.
  useEffect(() => {
    provider.saveTaskInfo(params);
    return () => provider.forgetTaskInfo();
  }, [provider, params]);
  useScreenEvents({ ...provider.screenFields(ROUTERS.SbServiceScanQR), dazezadiDeviceId: deviceId });
  return (
    <ScanTQQR
      stepData={SB_DEVICE_SERVICE.SbServiceScanQR}
      onButtonClick={(qrType) => provider.scanQR(qrType, { deviceId })}
    />
  );
};
