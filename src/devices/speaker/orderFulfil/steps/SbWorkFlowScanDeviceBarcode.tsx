/*
 * Scans the speaker's own code and has the service check it together with the payment QR stored by
 * the step before. An accepted pair stores the device id and lets the journey choose the next
 * step. A refusal is sorted into three outcomes: an action named by the service, an expired
 * session that starts the flow over, or a plain error.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { readText } from '../../../../utils/read';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { DAZEZADI_ORDER_FULFILL_STEPS } from '../../core/SbFlowSteps';
import { SmartDeviceJourney } from '../../core/SbOrderConstants';
import { readFirstAction } from '../../core/ServiceAction';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { DEVICE_ERROR, DEVICE_QR_ERROR_MSG } from '../../shared/constants/SbFlowTexts';
import { SbOrderFulfillDataSource } from '../SbOrderFulfillNetworkHelper';
import { SbWorkFlowBaseDataProvider, useFulfilmentStep } from '../SbWorkFlowBaseDataProvider';
import { DeviceMappingHelperIcon } from './DeviceMappingHelperIcon';

const { NEW_DEVICE } = SmartDeviceJourney.sb;

export class SbWorkFlowScanDeviceBarcodeDataProvider extends SbWorkFlowBaseDataProvider {
  /**
   * An arrow property, because it is handed to ScanStep as a bare callback and must keep its this.
   * An empty code ends in an error sheet without any request.
   */
  readonly onQrcodeScanned = async (deviceSerialNumber: string): Promise<void> => {
    const scanned = { dazezadiDeviceId: deviceSerialNumber };
    const failure = { ...scanned, success: false };
    if (!deviceSerialNumber) {
      this.post(AnalyticsEvents.SB_DEVICEIDQR_RESOLUTION_FAILURE, {
        ...failure,
        errorMsg: DEVICE_QR_ERROR_MSG,
      });
      return this.moves.showError('validateDevice=>failure', {
        heading: DEVICE_ERROR,
        body: DEVICE_QR_ERROR_MSG,
      });
    }

    this.post(AnalyticsEvents.SB_DEVICEIDQR_SCANNED_SUCCESS, scanned);
    const answer = await this.validateDevice(deviceSerialNumber);
    // No answer means there is nothing to act on: no id is stored, no event is posted and no
    // screen opens. This is what keeps a late answer from moving an agent who has left.
    if (!answer) return;
    // Written for a refusal as well as a success, and before the event and the move, so both come
    // after the id has been updated.
    this.flow.setDeviceId(readText(answer.data, 'workflowStepResponseContext.deviceId'));
    this.postStepResolved(NEW_DEVICE, answer);
    if (answer.success) return this.journey.moveToNextStep(NEW_DEVICE, this.moves);

    // Both codes are scanned again after an action.
    const action = readFirstAction(answer.data);
    // Comes before the check for an expired session, so an answer with both follows its action.
    // With true, a PRIORITY action leads back to the payment QR and not just to this scan.
    if (action) return this.handleErrorAction(action, true);

    const { errorMsg } = answer;
    postBulkEvent(AnalyticsEvents.SB_DEVICEIDQR_RESOLUTION_FAILURE, {
      ...failure,
      errorMsg,
      ...this.getEventMeta(),
    });
    if (answer.isSessionExpired) this.startOver({ heading: DEVICE_ERROR, body: errorMsg });
    else this.handleError(errorMsg, DEVICE_ERROR);
  };

  /**
   * Needs the payment QR to be in the shared data already, which is why the two scans have a fixed
   * order. The service gets both codes in one request and so can refuse a front and a serial
   * number that don't belong together.
   */
  private validateDevice(deviceSerialNumber: string): Promise<DeviceAnswer | undefined> {
    const { qrCodeId } = this.flow.getWorkFlowData().activationData;
    this.post(AnalyticsEvents.SB_DEVICEPAYMENTQR_SCANNED_SUCCESS, { qrCode: qrCodeId });
    const context = { type: NEW_DEVICE, merchantId: this.flow.getMerchantId(), qrCodeId, deviceSerialNumber };
    const { workflowId: flowId, serviceType } = this.journey;
    return this.ask(SbOrderFulfillDataSource.validateSmartDevice({ flowId, context }, serviceType));
  }
}

/** Step 3: the device's own code, underneath it or on its box. */
export const SbWorkFlowScanDeviceBarcode = () => {
  const provider = useFulfilmentStep(SbWorkFlowScanDeviceBarcodeDataProvider);
  return (
    <ScanStep
      texts={DAZEZADI_ORDER_FULFILL_STEPS.DazezadiScanDeviceBarcode}
      picture={provider.pictureOf(SB_IMAGE_TYPE.BOTTOM)}
      rightComponent={<DeviceMappingHelperIcon />}
      moves={provider.moves}
      // The front may have been another device's, or no device's at all.
      onBack={() => provider.moves.backTo(ROUTERS.SbWorkFlowScanPaymentQR, 'backHandler')}
      onOpen={() => provider.post(AnalyticsEvents.SB_DEVICEIDQR_SCAN_CLICKED)}
      onCode={provider.onQrcodeScanned}
    />
  );
};
