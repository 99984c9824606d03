import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { showShortToast } from '../../../../host/toast';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { IMAGE_URL } from '../../shared/constants/SbFlowImages';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../shared/constants/SbFlowSteps';
import { DEVICE_ERROR, DEVICE_QR_ERROR_MSG, SCAN_SUCCESS } from '../../shared/constants/SbFlowTexts';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbRpDeviceBottomQRDataProvider extends SbReplacementProvider {
  /** How often the step has been passed. Of validations that run together, only one may open the next step. */
  private passes = 0;

  async validateDevice(deviceSerialNumber: string, qrCodeId: string): Promise<void> {
    const scanned = { dazezadiDeviceId: deviceSerialNumber };
    const postFailure = (errorMsg?: string) =>
      this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_IDQR_RESOLUTION_FAILURE, {
        ...scanned,
        success: false,
        errorMsg,
      });
    if (!deviceSerialNumber) {
      postFailure(DEVICE_QR_ERROR_MSG);
      return this.moves.showError('validateDevice=>failure', {
        heading: DEVICE_ERROR,
        body: DEVICE_QR_ERROR_MSG,
      });
    }

    const { merchantId, flowId, passes } = this;
    this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_ID_QR_SCANNED_SUCCESS, scanned);
    const answer = await this.ask(
      SbReplacementDataSource.validateDevice({ merchantId, qrCodeId, deviceSerialNumber }, flowId),
    );
    if (!answer) return;
    if (!answer.success) {
      postFailure(answer.errorMsg);
      return this.fail(answer, 'onProcessQR', DEVICE_ERROR);
    }
    this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_ID_QR_RESOLUTION_SUCCESS, scanned);
    showShortToast(SCAN_SUCCESS);
    if (passes !== this.passes) return;
    this.passes += 1;
    this.moves.push(ROUTERS.SbReplacementNewVsOldSim, 'validateDevice=>success');
  }
}

/** Step 8: the new speaker's own code. The button stays free while a code is being checked. */
export const SbReplacementDeviceBottomQR = ({ qrCodeId = '' }: { qrCodeId?: string }) => {
  const provider = useReplacementStep(SbRpDeviceBottomQRDataProvider);
  return (
    <ScanStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementScanDeviceBottomBarcode}
      picture={IMAGE_URL.BARCODE}
      moves={provider.moves}
      onBack={() => provider.moves.backTo(ROUTERS.SbReplacementDeviceTopQR, 'backHandler')}
      onOpen={() => provider.postOfSetup(AnalyticsEvents.SB_DEVICEIDQR_SCAN_CLICKED)}
      onCode={(code) => void provider.validateDevice(code, qrCodeId)}
    />
  );
};
