import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { showShortToast } from '../../../../host/toast';
import { readText } from '../../../../utils/read';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { DAZEZADI_STEPS } from '../../shared/constants/SbFlowSteps';
import { DEVICE_ERROR, DEVICE_QR_ERROR_MSG, SCAN_SUCCESS } from '../../shared/constants/SbFlowTexts';
import { useSbImages } from '../../shared/sbImages';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

export class SbScanDeviceBarcodeDataProvider extends SbDeploymentProvider {
  async validateDevice(deviceSerialNumber: string, qrCodeId: string): Promise<void> {
    const scanned = { dazezadiDeviceId: deviceSerialNumber };
    const postFailure = (errorMsg?: string) =>
      this.post(AnalyticsEvents.SB_DEVICEIDQR_RESOLUTION_FAILURE, { ...scanned, success: false, errorMsg });
    if (!deviceSerialNumber) {
      postFailure(DEVICE_QR_ERROR_MSG);
      return this.moves.showError('validateDevice=>failure', {
        heading: DEVICE_ERROR,
        body: DEVICE_QR_ERROR_MSG,
      });
    }

    this.post(AnalyticsEvents.SB_DEVICEIDQR_SCANNED_SUCCESS, scanned);
    const body = { merchantId: this.merchantId, qrCodeId, deviceSerialNumber };
    const answer = await this.ask(SbMappingDataSource.validateDevice(body, this.registrationId));
    if (!answer) return;
    if (!answer.success) {
      postFailure(answer.errorMsg);
      return this.fail(answer, 'validateDevice', DEVICE_ERROR);
    }
    this.store.setDeviceId(readText(answer.data, 'deviceId'));
    this.post(AnalyticsEvents.SB_DEVICEIDQR_RESOLUTION_SUCCESS, scanned);
    showShortToast(SCAN_SUCCESS);
    this.moves.push(ROUTERS.SbScanSIMQR, 'validateDevice=>success');
  }
}

/** Step 5: the device's own code, underneath it or on its box. */
export const SbScanDeviceBarcode = ({ qrCodeId = '' }: { qrCodeId?: string }) => {
  const provider = useDeploymentStep(ROUTERS.SbScanDeviceBarcode, SbScanDeviceBarcodeDataProvider);
  const imageOf = useSbImages();
  return (
    <ScanStep
      texts={DAZEZADI_STEPS.DazezadiScanDeviceBarcode}
      picture={imageOf(SB_IMAGE_TYPE.BOTTOM)}
      moves={provider.moves}
      onBack={stayHere}
      onOpen={() => provider.post(AnalyticsEvents.SB_DEVICEIDQR_SCAN_CLICKED)}
      onCode={(code) => provider.validateDevice(code, qrCodeId)}
    />
  );
};
