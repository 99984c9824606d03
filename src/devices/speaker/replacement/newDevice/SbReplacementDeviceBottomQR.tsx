/*
 * Checks the new speaker's own code together with the payment QR of the step before, and opens the
 * SIM choice once the pair is accepted. The screen hands over a scanned code and the provider
 * supplies the request, the events and the refusal handling as callbacks to a shared check. That
 * check only reports whether the code was accepted; moving on is decided here. A counter on the
 * provider ties validations that overlap to a single step forward.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { IMAGE_URL } from '../../../shared/constants/deviceFlowImages';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { checkDeviceCode } from '../../core/scanChecks';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbRpDeviceBottomQRDataProvider extends SbReplacementProvider {
  /** How often the step has been passed. Of validations that run together, only one may open the next step. */
  private passes = 0;

  async validateDevice(deviceSerialNumber: string, qrCodeId: string): Promise<void> {
    // The count is copied before the first await, so each run remembers how many passes there were
    // when it began.
    const { merchantId, flowId, passes } = this;
    const body = { merchantId, qrCodeId, deviceSerialNumber };
    const accepted = await checkDeviceCode(deviceSerialNumber, {
      moves: this.moves,
      post: (eventType, fields) => this.postOfSetup(eventType, fields),
      events: {
        scanned: AnalyticsEvents.SB_REPLACEMENT_ID_QR_SCANNED_SUCCESS,
        accepted: AnalyticsEvents.SB_REPLACEMENT_ID_QR_RESOLUTION_SUCCESS,
        refused: AnalyticsEvents.SB_REPLACEMENT_IDQR_RESOLUTION_FAILURE,
      },
      step: 'validateDevice',
      validate: () => this.ask(SbReplacementDataSource.validateDevice(body, flowId)),
      onRefused: (refusal, heading) => this.fail(refusal, 'onProcessQR', heading),
    });
    // Two scans that both begin at 0 may both be accepted: the first raises the count to 1 and
    // moves on, the second compares 0 with 1 and stops. A scan made after coming back begins at 1
    // and can pass again.
    if (!accepted || passes !== this.passes) return;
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
