/*
 * Lets the agent choose a SIM type from the products offered to this buyer, scans the card and has
 * the service check the two together. Success shows a toast and hands over to the journey, which
 * picks the next step from the workflow's list. A refusal follows the service's action if there is
 * one, starts the flow over if the session has expired, and otherwise shows the error on this
 * screen.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { showShortToast } from '../../../../host/toast';
import { readList, readText } from '../../../../utils/read';
import { SIM_ERROR } from '../../../shared/constants/deviceFlowTexts';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { SimScanStep } from '../../../shared/steps/ScanStep';
import { DAZEZADI_ORDER_FULFILL_STEPS } from '../../core/SbFlowSteps';
import { SmartDeviceJourney } from '../../core/SbOrderConstants';
import { readFirstAction } from '../../core/ServiceAction';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SCAN_SUCCESS, SIM_ERROR_BODY } from '../../shared/constants/SbFlowTexts';
import { SbOrderFulfillDataSource } from '../SbOrderFulfillNetworkHelper';
import { SbWorkFlowBaseDataProvider, useFulfilmentStep } from '../SbWorkFlowBaseDataProvider';
import { DeviceMappingHelperIcon } from './DeviceMappingHelperIcon';

const { NEW_SIM } = SmartDeviceJourney.sb;
const FAILURE = 'validateSim=>failure';

/**
 * A failed answer gives an empty list. A product without an id is dropped, since flatMap flattens
 * the empty array put in its place: ids A, none and B become A and B.
 */
const readProviders = ({ success, data }: DeviceAnswer): string[] =>
  success ? readList(data, 'products').flatMap((product) => readText(product, 'productId') || []) : [];

export class SbWorkFlowScanSIMQRDataProvider extends SbWorkFlowBaseDataProvider {
  /**
   * An arrow property like validateSim, because both are passed to the step as bare callbacks.
   */
  readonly fetchSimProviders = () => SbOrderFulfillDataSource.fetchSimProviders(this.getBuyerContext());

  /**
   * The provider is the SIM type chosen before the scan and goes into the request beside the
   * card's code. An empty code is reported and shown as an error without asking the service.
   */
  readonly validateSim = async (qrCode: string, provider: string): Promise<void> => {
    if (!qrCode) {
      this.post(AnalyticsEvents.SB_SIMQR_RESOLUTION_FAILURE, { qrCode, success: false });
      return this.moves.showError(FAILURE, { heading: SIM_ERROR, body: SIM_ERROR_BODY });
    }

    this.post(AnalyticsEvents.SB_SIMQR_SCANNED_SUCCESS, { qrCode });
    const { journey } = this;
    const body = { flowId: journey.workflowId, context: { type: NEW_SIM, provider, barCode: qrCode } };
    const answer = await this.ask(SbOrderFulfillDataSource.validateSim(body, journey.serviceType));
    // Without an answer nothing is reported and nothing moves.
    if (!answer) return;
    // Posted before the outcomes part, so that a success and each kind of refusal are all reported
    // once.
    this.postStepResolved(NEW_SIM, answer, { qrCode });
    if (answer.success) {
      showShortToast(SCAN_SUCCESS);
      return journey.moveToNextStep(NEW_SIM, this.moves);
    }

    const action = readFirstAction(answer.data);
    const sheet = { heading: SIM_ERROR, body: answer.errorMsg };
    // No second argument here, unlike at the barcode: an action without a type leaves the agent on
    // this screen to scan another card, and the speaker's codes are kept. TERMINAL still leads
    // back to the details.
    if (action) this.handleErrorAction(action);
    else if (answer.isSessionExpired) this.startOver(sheet, this.moves, FAILURE);
    else this.moves.showError(FAILURE, sheet);
  };
}

/** Step 4: the SIM card that goes into the speaker. */
export const SbWorkFlowScanSIMQR = () => {
  const provider = useFulfilmentStep(SbWorkFlowScanSIMQRDataProvider);
  return (
    <SimScanStep
      texts={DAZEZADI_ORDER_FULFILL_STEPS.DazezadiScanSIMQR}
      picture={provider.pictureOf(SB_IMAGE_TYPE.SIM_IMAGE)}
      rightComponent={<DeviceMappingHelperIcon />}
      moves={provider.moves}
      onBack={stayHere}
      fetchProviders={provider.fetchSimProviders}
      readProviders={readProviders}
      opensQuietly
      onOpen={(simType) => provider.post(AnalyticsEvents.SB_SIMQR_SCAN_CLICKED, { simType })}
      onCode={provider.validateSim}
    />
  );
};
