import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { Constants } from '../../../../device/scan/Constants';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { IMAGE_URL } from '../../shared/constants/SbFlowImages';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../shared/constants/SbFlowSteps';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbReplacementDeviceTopQRDataProvider extends SbReplacementProvider {
  readonly onProcessQR = (qrCode: string): void => {
    this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_PAYMENTQR_SCANNED_SUCCESS, { qrCode });
    if (qrCode) {
      this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_PAYMENTQR_RESOLUTION_SUCCESS, { qrCode });
      this.moves.push(ROUTERS.SbReplacementDeviceBottomQR, 'openScanner=>success', { qrCodeId: qrCode });
    } else {
      const errorMsg = Constants.INVALID_QRCODE;
      this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_PAYMENTQR_RESOLUTION_FAILURE, { qrCode, errorMsg });
      this.moves.showError('openScanner=>failure', { body: errorMsg, actionText: AppConstants.BUTTON_OK });
    }
  };
}

/** Step 7: the new speaker's payment QR, which the next step has checked with the device's own code. */
export const SbReplacementDeviceTopQR = () => {
  const provider = useReplacementStep(SbReplacementDeviceTopQRDataProvider);
  return (
    <ScanStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementScanDeviceFrontBarcode}
      picture={IMAGE_URL.DAZEZADI}
      moves={provider.moves}
      scanner={{ types: [Constants.DAZEZADI_QRCODE] }}
      onBack={() => provider.moves.backTo(ROUTERS.SbReplacementPlanDetails, 'backHandler')}
      onOpen={() => provider.postOfSetup(AnalyticsEvents.SB_DEVICEPAYMENTQR_SCAN_CLICKED)}
      onCode={provider.onProcessQR}
    />
  );
};
