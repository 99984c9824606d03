/*
 * Runs the mandate setup: asks for a QR code, waits for the payment and pushes the page that fits
 * the outcome. Each page has its own instance, while ids, refusal count and entry params are
 * shared through the store, so beginSetup must run before a code is requested.
 * generateMandateIntentQR stores the flow id that the poll and the status check send; both compare
 * it again after waiting, so an answer about an older code moves nothing.
 */
import { postEvent } from '../../analytics/postEvent';
import { GeneralConfigKeys } from '../../config/families/general/GeneralConfigKeys';
import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import type { ScreenLife } from '../../navigation/ScreenLife';
import type { RestResult } from '../../net/types';
import { readFlag, readText } from '../../utils/read';
import { ViewState } from '../../utils/ViewState';
import type { DeviceAnswer } from '../shared/DeviceAnswer';
import { answerOf, isSessionExpiry } from '../shared/DeviceAnswer';
import { refusesBack, wordsOf } from '../shared/deadEnd';
import { mailboxTimeout } from '../shared/deviceRequests';
import { FlowMoves } from '../shared/FlowMoves';
import { metaOf } from '../shared/useScreenEvents';
import type { MandateParams } from './MandateDataStore';
import { MandateDataStore } from './MandateDataStore';
import { MandateSetupDataSource } from './MandateSetupNetworkHelper';
import { surveyOpenerAfter } from './mandateSurveys';
import { UpiMandateConstants } from './UpiMandateConstants';

const { MANDATE_SETUP_STATUS: CODES, DEFAULT_ERROR, MSG_SCREEN_BTN_TEXT } = UpiMandateConstants;

const WORK_FLOW = 'UPI_MANDATE';

/** One for each page; what they share stands in the store. */
export class MandateSetupDataProvider {
  readonly moves: FlowMoves;
  readonly state = new ViewState({ setupError: '', isLeaving: false });
  private readonly store = MandateDataStore.getInstance();

  constructor(private readonly life: ScreenLife) {
    this.moves = new FlowMoves(life, WORK_FLOW);
  }

  beginSetup(params: MandateParams): void {
    this.store.merchantId = readText(params, 'merchantInfo.merchantId');
    this.store.deviceId = readText(params, 'deviceId');
    this.store.sourceParams = params;
    // A retry returns to the setup page that is still open and does not pass here again, so the
    // count survives it.
    this.store.refusals = 0;
  }

  /** The text of a new QR code; nothing after a failure, which has been shown. */
  readonly generateMandateIntentQR = async (retry: () => void): Promise<string | undefined> => {
    const { merchantId, deviceId: productId, productType } = this.store;
    const answer = await answerOf(
      MandateSetupDataSource.initUPIMandatePayment({ merchantId, productId, productType }),
    );
    // Checked before the store is written: an answer that comes after the page has closed must not
    // replace the flow id of a later setup.
    if (!this.life.isOpen) return undefined;
    // A success without an intentUrl leaves nothing to draw and is handled as a failure.
    const intentUrl = answer.success ? readText(answer.data, 'intentUrl') : '';
    if (!intentUrl) {
      this.postMandateInitFailure(answer, retry);
      return undefined;
    }
    this.store.flowId = readText(answer.data, 'globalRefId');
    return intentUrl;
  };

  readonly verifyMandateSetupPayment = async (): Promise<void> => {
    // Copied before the wait, because a retry can put a new id into the store meanwhile.
    const { flowId } = this.store;
    const timeout = mailboxTimeout(GeneralConfigKeys.SB_MANDATE_VERIFY_MAILBOX_TIMEOUT);
    const { success, isUnanswered, errorMsg } = await answerOf(
      MandateSetupDataSource.verifyMandateSetupPayment(flowId, timeout),
    );
    // If the wait on code A ends once code B is stored, 'A' differs from 'B' and no page is
    // pushed.
    if (flowId !== this.store.flowId) return;
    // No answer is not a refusal: the merchant may still approve, so that case leads to the
    // countdown and leaves refusals alone.
    if (success) this.moves.push(ROUTERS.MandateSetupPaymentSuccess, 'initMandateVerification=>success');
    else if (isUnanswered)
      this.moves.push(ROUTERS.MandateSetupInProgress, 'initMandateVerification=>RETRY_COUNT_EXHAUSTED');
    else this.showFailure('initMandateVerification=>failed', errorMsg, true);
  };

  /** Only a success that is about the newest QR code says anything. */
  readonly checkMandateSetupStatus = async (): Promise<RestResult> => {
    const { flowId } = this.store;
    const result = await MandateSetupDataSource.checkMandateSetupStatus(flowId);
    // The empty data has no mandateSetupState, so the countdown finds neither completion nor
    // failure in it.
    return readFlag(result.data, 'success') && flowId === this.store.flowId ? result : { data: {} };
  };

  showFailure(funcName: string, errorText: string | undefined, retryEligible: boolean): void {
    // Raised before canSkip is worked out: the first refusal gives 1 > 1, false, and RETRY stands
    // alone; the second gives 2 > 1 and CONTINUE joins it. An expired session allows skipping at
    // once.
    this.store.refusals += 1;
    // The speaker is paid for and works: a merchant who declines autopay must not keep the agent from the survey.
    const canSkip = retryEligible && (this.store.refusals > 1 || isSessionExpiry(errorText));
    this.moves.push(ROUTERS.MandateSetupFailed, funcName, {
      errorText: wordsOf(this.life, errorText),
      retryEligible,
      canSkip,
    });
  }

  /**
   * Goes back to the open setup page instead of pushing another. The record must be built anew at
   * each call, since a reused one would not ask for a new code.
   */
  readonly retrySetup = (): void =>
    this.moves.backTo(ROUTERS.MandateSetupInit, 'redirectButtonHandler', {
      params: { isRefresh: { isRefresh: true } },
    });

  /**
   * The survey is chosen on leaving, from the parentScreen kept in the store, so the pages between
   * need not pass it on.
   */
  readonly handlePostMandateStep = () =>
    this.state.oneAtATime(
      'isLeaving',
      () => this.life.isOnTop && surveyOpenerAfter(this.store.sourceParams?.parentScreen)(this.life),
    );

  /** The speaker is paid for and works: whoever gives autopay up goes on to the survey. */
  readonly onBack = (): true => {
    refusesBack(this.handlePostMandateStep);
    return true;
  };

  /**
   * The ids are read from the store at the moment of the call. An entry in fields replaces one of
   * the same name above it, but not meta, which is written last.
   */
  postMandateEvent(eventName: string, screenName: string, fields: object = {}): void {
    const { merchantId, deviceId, productType, flowId, sourceParams } = this.store;
    postEvent(eventName, {
      bulk: false,
      eventData: {
        workFlowType: WORK_FLOW,
        merchantId,
        dazezadiDeviceId: deviceId,
        productType,
        flowId,
        screenName,
        ...fields,
        meta: metaOf(sourceParams),
      },
    });
  }

  private postMandateInitFailure({ errorCode, errorMsg }: DeviceAnswer, retry: () => void): void {
    // Set even when another page is pushed on top: the setup page shows this text in place of a
    // code.
    this.state.update({ setupError: wordsOf(this.life, errorMsg) ?? AppConstants.SOMETHING_WENT_WRONG });
    switch (errorCode) {
      // A mandate that is there already is what the flow set out for.
      case CODES.MANDATE_EXIST_FOR_CONTEXT:
        this.moves.push(
          ROUTERS.MandateSetupPaymentSuccess,
          'postMandateInitFailure=>mandateExistForContext',
          { message: errorMsg },
        );
        break;
      // These codes pass retryEligible as false, so the failure page offers CONTINUE alone.
      case CODES.SUBSCRIPTION_NOT_FOUND:
      case CODES.MANDATE_NOT_FOUND:
      case CODES.SERVICE_CLIENT_ERROR:
        this.showFailure('postMandateInitFailure=>mandateNotFound', errorMsg, false);
        break;
      // These may be tried again with a new code, and count as refusals like a declined payment.
      case CODES.INTENT_EXPIRED:
      case CODES.INTENT_ALREADY_EXISTS:
      case CODES.MMS_CLIENT_ERROR:
        this.showFailure('postMandateInitFailure=>intentExpired', errorMsg, true);
        break;
      default:
        // An unlisted code stays on the setup page under an error sheet and does not raise
        // refusals.
        this.moves.showError('postMandateInitFailure=>retry', {
          heading: DEFAULT_ERROR,
          body: errorMsg,
          actionText: MSG_SCREEN_BTN_TEXT.RETRY,
          isCancellable: false,
          action: retry,
        });
    }
  }
}
