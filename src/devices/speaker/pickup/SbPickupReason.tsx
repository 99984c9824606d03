/*
 * Asks the merchant why the speaker goes back and opens the pickup workflow with that reason. The
 * provider's `isPlatform` picks the texts, the reasons request and the init request, so both paths
 * share one screen and one handler. The flow id from the init answer goes into the store, and then
 * the paths part: the platform's step table decides what comes next, while the legacy path first
 * starts a consent and opens the code screen. The device id is read from the store once, when the
 * provider is built, so the scan has to come first.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { RestResult } from '../../../net/types';
import { readText } from '../../../utils/read';
import { entryPointOf } from '../../shared/getEntryPoint';
import { ReasonStep } from '../../shared/pickup/ReasonStep';
import type { StepTexts } from '../../shared/steps/DeviceStep';
import { metaOf } from '../../shared/useScreenEvents';
import type { ListSource } from '../../shared/useStepList';
import { PICK_UP_STEPS } from '../core/FlowToActionMap';
import { SB_REVERSE_PICKUP_STEPS } from '../core/SbFlowSteps';
import {
  DEVICE_TYPE,
  WORK_FLOW_ACTOR_TYPE,
  WORK_FLOW_PRODUCT_TYPE,
  WORK_FLOW_SERVER_TYPE,
} from '../shared/constants/SbFlowConstants';
import { REASON_FOR_PICKUP_TEXT, SB_DEVICE_ID_TEXT } from '../shared/constants/SbServiceTexts';
import { PICKUP_SCREENS, SbPickupProvider } from './SbPickupProvider';
import { SbReverseDataSource } from './SbReverseNetworkHelper';

export class SbPickupReasonDataProvider extends SbPickupProvider {
  readonly deviceId = this.store.getDeviceId();

  /**
   * A platform step without screen data gives an empty object, so `texts` is never undefined here.
   */
  readonly texts: StepTexts = this.isPlatform
    ? (this.getScreenData(PICK_UP_STEPS.SbPickupReason) ?? {})
    : SB_REVERSE_PICKUP_STEPS.SbPickupReason;

  /**
   * The request function is handed over uncalled and chosen once, with the path that held when the
   * provider was built.
   */
  readonly reasons: ListSource = {
    request: this.isPlatform
      ? SbReverseDataSource.getReasonsForReversePickupPF
      : SbReverseDataSource.getReasonsForReversePickup,
    onFailure: ({ errorMsg }) => this.moves.failTo({}, 'getReasonFromServer=>failure', { body: errorMsg }),
  };

  readonly onReasonSelect = (reason: string | undefined): void =>
    this.post(AnalyticsEvents.SB_REVERSE_REASON_FOR_PICKUP_SELECTED, {
      dazezadiDeviceId: this.deviceId,
      flowId: this.flowId,
      reason,
    });

  readonly backHandler = (): void => this.backToScan(PICKUP_SCREENS);

  /**
   * Posts the start event, opens the workflow, posts the outcome and only then acts on it, so a
   * refused init is recorded as well as a successful one.
   */
  readonly handleInitFlow = async (reasonType: string): Promise<void> => {
    const chosen = { dazezadiDeviceId: this.deviceId, reasonType };
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_INIT_FLOW_START, chosen);
    const answer = await this.ask(
      this.isPlatform ? this.initPlatform(reasonType) : this.initLegacy(reasonType),
    );
    // Without an answer there is neither a resolved event nor an error sheet from here, and the
    // stored flow id stays as it was.
    if (!answer) return;

    // The two services name the id differently. It is read before the success check because the
    // resolved event carries it too.
    const flowId = readText(answer.data, this.isPlatform ? 'workflowId' : 'flowId');
    const { success, errorMsg } = answer;
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_INIT_FLOW_RESOLVED, {
      ...chosen,
      success,
      flowId,
      errorMsg,
    });
    // A success without an id counts as a failure, since later requests put the flow id in their
    // path. On the legacy path `success: true` with no `flowId` therefore shows
    // "reversePickupWorkflowInit=>failure".
    if (!success || !flowId) {
      const step = this.isPlatform ? 'reversePickupWorkflowInitPF' : 'reversePickupWorkflowInit';
      return this.moves.showError(`${step}=>failure`, { body: errorMsg });
    }
    // Must come before either branch: `askForConsent` takes the flow id from the provider and does
    // not get it as an argument.
    this.store.setFlowId(flowId);
    if (this.isPlatform) this.handlesFlowNextStep(PICK_UP_STEPS.SbPickupReason);
    else await this.askForConsent(reasonType);
  };

  private initLegacy(reasonType: string): Promise<RestResult> {
    const { merchantId, deviceId, storeId } = this;
    const entryPoint = entryPointOf(this.store.getSourceParams());
    return SbReverseDataSource.initWorkFlow({ merchantId, deviceId, storeId, reasonType, entryPoint });
  }

  /**
   * The device id and the reason each go out twice: the id in the context and in the product, the
   * reason as `reasonType` and as `reasons`.
   */
  private initPlatform(reasonType: string): Promise<RestResult> {
    const { merchantId, deviceId, storeId } = this;
    return SbReverseDataSource.initWokflowPF({
      buyer: { buyerType: WORK_FLOW_ACTOR_TYPE.MERCHANT, merchantId, storeId },
      clientServiceContext: {
        type: WORK_FLOW_SERVER_TYPE.REVERSE_PICKUP,
        deviceId,
        reasonType,
        reasons: reasonType,
        product: {
          productType: WORK_FLOW_PRODUCT_TYPE.DEVICE,
          deviceId,
          deviceBaseVariantType: this.store.getTQVariant(),
          deviceType: DEVICE_TYPE.dazezadi,
        },
      },
      entryPoint: entryPointOf(this.store.getSourceParams()),
    });
  }

  /**
   * Legacy path only. If this fails after a successful init, the merchant stays on the reason
   * screen, and pressing continue again runs `handleInitFlow` from its start, with a new init
   * request.
   */
  private async askForConsent(reasonType: string): Promise<void> {
    const { merchantId, deviceId, flowId } = this;
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_CONSENT_INIT_START, {
      flowId,
      dazezadiDeviceId: deviceId,
      reasonType,
    });
    const answer = await this.ask(SbReverseDataSource.initConsent(flowId, { merchantId }));
    if (!answer) return;

    const { success, errorMsg } = answer;
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_CONSENT_INIT_RESOLVED, {
      success,
      flowId,
      deviceId,
      reasonType,
      errorMessage: errorMsg ?? '',
    });
    if (!success) return this.moves.showError('reversePickupConsentInit=>failure', { body: errorMsg });
    // Set before the push, so that the code screen opens with the session of this consent.
    this.setSessionToken(readText(answer.data, 'sessionId'));
    this.moves.push(ROUTERS.SbRVerifyOTP, 'reversePickupConsentInit=>success');
  }
}

/** Step 2: the reason, with which the service opens the pickup. */
export const SbPickupReason = () => {
  const provider = useDataProvider((life) => new SbPickupReasonDataProvider(life));
  useScreenTransition({
    ...provider.stepFields(ROUTERS.SbPickupReason),
    meta: metaOf(provider.store.getSourceParams()),
    dazezadiDeviceId: provider.deviceId,
  });
  return (
    <ReasonStep
      texts={provider.texts}
      onBack={provider.backHandler}
      reasons={provider.reasons}
      deviceLabel={SB_DEVICE_ID_TEXT}
      deviceId={provider.deviceId}
      label={REASON_FOR_PICKUP_TEXT}
      onChoose={provider.onReasonSelect}
      onContinue={provider.handleInitFlow}
    />
  );
};
