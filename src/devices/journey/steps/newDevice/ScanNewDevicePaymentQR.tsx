import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import { JourneyContexts } from '../../engine/journeyState';
import type { StepScreen } from '../../engine/stepContract';

class ScanNewDevicePaymentQRProviderImpl extends StepProvider {
  /** The code is checked on the next screen, together with the one underneath. */
  readonly onQrcodeScanned = (qrCode: string): void => {
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_DEVICE_PAYMENT_QR_SCANNED_SUCCESS, { qrCode });
    if (qrCode) {
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_DEVICE_PAYMENT_QR_RESOLUTION_SUCCESS, { qrCode });
      this.screen.setJourneyMeta(JourneyContexts.DeviceContext({ activationData: { qrCodeId: qrCode } }));
      this.onComplete();
    } else {
      const errorMsg = AppConstants.INVALID_QRCODE;
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_DEVICE_PAYMENT_QR_RESOLUTION_FAILURE, {
        qrCode,
        errorMsg,
      });
      this.handleError(errorMsg);
    }
  };
}

export const ScanNewDevicePaymentQR = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, ScanNewDevicePaymentQRProviderImpl);
  return (
    <ScanStep
      {...provider.frame('stepTitle')}
      moves={provider.serviceMoves}
      picture={provider.text('imageSource')}
      scanner={{ types: [AppConstants.DAZEZADI_QRCODE] }}
      onCode={provider.onQrcodeScanned}
    />
  );
};
