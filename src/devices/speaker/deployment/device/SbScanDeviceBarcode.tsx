/*
 * Takes the code scanned from the device, has it validated together with the QR id the screen was
 * given, and moves on to the SIM scan. The screen hands the code to validateDevice on the
 * provider, which leaves the sequence of events and checks to checkDeviceCode and goes on just
 * with a truthy answer. The device id read from that answer is kept in the deployment first, since
 * the fee's success screen later passes it to the mandate.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { readText } from '../../../../utils/read';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { useSbImages } from '../../core/sbImages';
import { checkDeviceCode } from '../../core/scanChecks';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

export class SbScanDeviceBarcodeDataProvider extends SbDeploymentProvider {
  async validateDevice(deviceSerialNumber: string, qrCodeId: string): Promise<void> {
    // Both codes go in one body, so the request carries the pair and not the device's code alone.
    const body = { merchantId: this.merchantId, qrCodeId, deviceSerialNumber };
    const answer = await checkDeviceCode(deviceSerialNumber, {
      moves: this.moves,
      post: (eventType, fields) => this.post(eventType, fields),
      events: {
        scanned: AnalyticsEvents.SB_DEVICEIDQR_SCANNED_SUCCESS,
        accepted: AnalyticsEvents.SB_DEVICEIDQR_RESOLUTION_SUCCESS,
        refused: AnalyticsEvents.SB_DEVICEIDQR_RESOLUTION_FAILURE,
      },
      step: 'validateDevice',
      validate: () => this.ask(SbMappingDataSource.validateDevice(body, this.registrationId)),
      onRefused: (refusal, heading) => this.fail(refusal, 'validateDevice', heading),
    });
    // Without an answer nothing is kept and no screen is pushed; a refusal is reported through
    // onRefused above.
    if (!answer) return;
    // Kept before the push, so the id is in place when later steps read the deployment.
    this.keep({ deviceId: readText(answer.data, 'deviceId') });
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
      // The front may have been another device's, or no device's at all.
      onBack={() => provider.moves.backTo(ROUTERS.SbScanPaymentQR, 'backHandler')}
      onOpen={() => provider.post(AnalyticsEvents.SB_DEVICEIDQR_SCAN_CLICKED)}
      onCode={(code) => provider.validateDevice(code, qrCodeId)}
    />
  );
};
