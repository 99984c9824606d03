/*
 * Takes the payment QR from the speaker's front, keeps it in the shared workflow data and opens
 * the barcode step. No request is made here, so a QR of the wrong speaker passes and is refused
 * only when the next step sends both codes.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { Constants } from '../../../../device/scan/Constants';
import { TrackedNavigationHelper } from '../../../../routing/TrackedNavigationHelper';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { DAZEZADI_ORDER_FULFILL_STEPS } from '../../core/SbFlowSteps';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbWorkFlowBaseDataProvider, useFulfilmentStep } from '../SbWorkFlowBaseDataProvider';
import { DeviceMappingHelperIcon } from './DeviceMappingHelperIcon';

export class SbWorkFlowScanPaymentQRDataProvider extends SbWorkFlowBaseDataProvider {
  /**
   * An empty code is reported and shown as invalid, and whatever was stored before stays as it
   * was.
   */
  readonly onQrcodeScanned = (qrCode: string): void => {
    this.post(AnalyticsEvents.SB_DEVICEPAYMENTQR_SCANNED_SUCCESS, { qrCode });
    if (!qrCode) {
      const errorMsg = AppConstants.INVALID_QRCODE;
      this.post(AnalyticsEvents.SB_DEVICEPAYMENTQR_RESOLUTION_FAILURE, { qrCode, errorMsg });
      this.handleError(errorMsg);
      return;
    }
    this.post(AnalyticsEvents.SB_DEVICEPAYMENTQR_RESOLUTION_SUCCESS, { qrCode });
    // A repeated scan overwrites the earlier code, which is how an agent who comes back from the
    // barcode step corrects a wrong front.
    this.flow.setWorkFlowData({ activationData: { qrCodeId: qrCode } });
    // Stored first and moved second, because the next step reads the code from the shared data.
    // The move is left to whenOnTop, so it doesn't happen while another screen lies over this one.
    this.life.whenOnTop(() => TrackedNavigationHelper.navigate(ROUTERS.SbWorkFlowScanDeviceBarcode));
  };
}

/** Step 2: the payment QR on the speaker's front, which the next step has checked with the device's own code. */
export const SbWorkFlowScanPaymentQR = () => {
  const provider = useFulfilmentStep(SbWorkFlowScanPaymentQRDataProvider);
  return (
    <ScanStep
      texts={DAZEZADI_ORDER_FULFILL_STEPS.DazezadiScanPaymentQR}
      picture={provider.pictureOf(SB_IMAGE_TYPE.FRONT)}
      rightComponent={<DeviceMappingHelperIcon />}
      moves={provider.moves}
      scanner={{ types: [Constants.DAZEZADI_QRCODE] }}
      onBack={() => provider.moves.backTo(ROUTERS.SbOrderDetails, 'backHandler')}
      onOpen={() => provider.post(AnalyticsEvents.SB_DEVICEPAYMENTQR_SCAN_CLICKED)}
      onCode={provider.onQrcodeScanned}
    />
  );
};
