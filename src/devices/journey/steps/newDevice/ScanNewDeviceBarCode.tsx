import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { isRecord, ownEntry } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import { JourneyContexts } from '../../engine/journeyState';
import type { StepScreen } from '../../engine/stepContract';
import { ValidationStepTypes } from '../../shared/DevicesJourneyEnums';

const DEVICE_QR_ERROR_MSG = 'Please make sure that the QR code belongs to the same device';

class ScanNewDeviceBarCodeProviderImpl extends StepProvider {
  readonly onQrcodeScanned = async (deviceSerialNumber: string): Promise<void> => {
    const scanned = { smartDeviceSerialNumber: deviceSerialNumber };
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_DEVICE_BAR_CODE_SCANNED_SUCCESS, scanned);
    if (!deviceSerialNumber) {
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_DEVICE_BAR_CODE_RESOLUTION_FAILURE, {
        ...scanned,
        errorMsg: DEVICE_QR_ERROR_MSG,
      });
      return this.handleError(DEVICE_QR_ERROR_MSG);
    }
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_DEVICE_BAR_CODE_RESOLUTION_SUCCESS, scanned);

    const qrCodeId = this.meta.activationData?.qrCodeId ?? '';
    const answer = await this.validate({
      type: ValidationStepTypes.NEW_DEVICE,
      qrCodeId,
      deviceSerialNumber,
    });
    if (!answer) return;
    if (!answer.success || !isRecord(ownEntry(answer.body, 'data'))) {
      const meta = JSON.stringify({ status: answer.statusCode, data: answer.body });
      return this.fail(answer, AnalyticsEvents.SMART_DEVICE_DEVICE_VALIDATION_FAILURE, { meta });
    }

    const deviceId = readText(answer.data, 'workflowStepResponseContext.deviceId');
    this.screen.setJourneyMeta(JourneyContexts.DeviceContext({ deviceId }));
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_DEVICE_VALIDATION_SUCCESS, {
      smartDeviceId: deviceId,
      success: true,
      meta: JSON.stringify(readList(answer.data, 'actions')),
    });
    if (!this.actionHandler(answer)) this.onComplete();
  };
}

/** The code underneath the new device. Only the arrow leads back from here. */
export const ScanNewDeviceBarCode = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, ScanNewDeviceBarCodeProviderImpl);
  useOnTopBackHandler(stayHere);
  return (
    <ScanStep
      {...provider.frame('stepTitle')}
      moves={provider.serviceMoves}
      picture={provider.text('imageSource')}
      onCode={provider.onQrcodeScanned}
    />
  );
};
