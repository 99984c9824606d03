/*
 * Scans the payment QR on the speaker and leads on to the scan of the device's own code. The
 * screen passes the scanned text to onProcessQR, which supplies takePaymentQr with the moves, the
 * event names and the next route, and adds no check of its own.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { Constants } from '../../../../device/scan/Constants';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { useSbImages } from '../../core/sbImages';
import { takePaymentQr } from '../../core/scanChecks';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';

export class SbScanPaymentQRDataProvider extends SbDeploymentProvider {
  /**
   * An arrow property keeps its this, which matters because the screen passes it bare as onCode.
   * It awaits nothing here: the method hands over and returns.
   */
  readonly onProcessQR = (qrCode: string): void =>
    takePaymentQr(qrCode, {
      moves: this.moves,
      post: (eventType, fields) => this.post(eventType, fields),
      events: {
        scanned: AnalyticsEvents.SB_DEVICEPAYMENTQR_SCANNED_SUCCESS,
        accepted: AnalyticsEvents.SB_DEVICEPAYMENTQR_RESOLUTION_SUCCESS,
        refused: AnalyticsEvents.SB_DEVICEPAYMENTQR_RESOLUTION_FAILURE,
      },
      step: 'onProcessQR',
      nextRoute: ROUTERS.SbScanDeviceBarcode,
    });
}

/** Step 4: the payment QR on the new speaker's front, which the next step has checked with the device's own code. */
export const SbScanPaymentQR = () => {
  const provider = useDeploymentStep(ROUTERS.SbScanPaymentQR, SbScanPaymentQRDataProvider);
  const imageOf = useSbImages();
  // The scanner is given a single accepted type, unlike the device barcode step, which passes no
  // scanner options.
  return (
    <ScanStep
      texts={DAZEZADI_STEPS.DazezadiScanPaymentQR}
      picture={imageOf(SB_IMAGE_TYPE.FRONT)}
      moves={provider.moves}
      scanner={{ types: [Constants.DAZEZADI_QRCODE] }}
      onBack={stayHere}
      onOpen={() => provider.post(AnalyticsEvents.SB_DEVICEPAYMENTQR_SCAN_CLICKED)}
      onCode={provider.onProcessQR}
    />
  );
};
