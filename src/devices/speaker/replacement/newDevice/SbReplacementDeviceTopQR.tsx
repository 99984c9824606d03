/*
 * Takes the payment QR of the new speaker and leads on to the scan of the device's own code. The
 * provider passes a shared helper the events, the tracking and the next route, but no request for
 * validation, because the following step sends both codes together. The scanner is limited to one
 * code type here, which the scan of the device's own code does not do.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { Constants } from '../../../../device/scan/Constants';
import { IMAGE_URL } from '../../../shared/constants/deviceFlowImages';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { takePaymentQr } from '../../core/scanChecks';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbReplacementDeviceTopQRDataProvider extends SbReplacementProvider {
  /**
   * An arrow property keeps its provider when the screen passes it on bare as the scan callback; a
   * plain method would lose it.
   */
  readonly onProcessQR = (qrCode: string): void =>
    takePaymentQr(qrCode, {
      moves: this.moves,
      post: (eventType, fields) => this.postOfSetup(eventType, fields),
      events: {
        scanned: AnalyticsEvents.SB_REPLACEMENT_PAYMENTQR_SCANNED_SUCCESS,
        accepted: AnalyticsEvents.SB_REPLACEMENT_PAYMENTQR_RESOLUTION_SUCCESS,
        refused: AnalyticsEvents.SB_REPLACEMENT_PAYMENTQR_RESOLUTION_FAILURE,
      },
      step: 'openScanner',
      nextRoute: ROUTERS.SbReplacementDeviceBottomQR,
    });
}

/** Step 7: the new speaker's payment QR, which the next step has checked with the device's own code. */
export const SbReplacementDeviceTopQR = () => {
  const provider = useReplacementStep(SbReplacementDeviceTopQRDataProvider);
  // Back names the plan details as its target, and those in turn offer no way further back.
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
