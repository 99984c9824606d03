/*
 * Starts the fulfilment of a speaker order to get the text of its payment QR code, then follows
 * the order's status until it is decided. Starting must come first, with the ids already in the
 * store. Polling and single checks share one view state: a counter of open calls, and a flag that
 * stops the polling and silences late answers. Success moves to the next step, a failed order goes
 * back to the plans, and a failed request offers a retry.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { FULFILMENT_TYPE, SERVICES } from '../../../../packages/checkout/shared/checkoutConstants';
import { followUp } from '../../../../routing/followUp';
import { callFunctionAtInterval } from '../../../../utils/callFunctionAtInterval';
import { readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { POS_LINK_SUCCESS, RETRY_TEXT } from '../../../shared/constants/deviceFlowTexts';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { watchRiskContext } from '../../../shared/watchRiskContext';
import { TQ_ORDER_CREATE_STEPS } from '../../core/FlowToActionMap';
import { FULFILMENT_STATUS, SERVICE_TYPE } from '../../core/SbOrderConstants';
import { actionMessage } from '../../core/ServiceAction';
import { BU_ENTITY_ID, DYNAMIC_QR, ORDER_FAILURE, SbOCDataProvider } from '../SbOCDataProvider';

/**
 * With one tick each 5 seconds, a polling run of 20 seconds has room for about four checks.
 */
const STATUS_CHECK_TIMEOUT_MS = 20000;
const STATUS_CHECK_INTERVAL_MS = 5000;

export class SbOCSetupFeesDataProviderImpl extends SbOCDataProvider {
  /** Polls overlap; `isFinal` lets only the first outcome count. */
  readonly state = new ViewState({ statusCalls: 0, isFinal: false });
  /**
   * Watching begins with the provider, before the fulfilment is requested. The function it gives
   * returns a promise, which the request waits for.
   */
  private readonly riskContext = watchRiskContext(this.life);

  /** Gives the text of the QR code. */
  readonly onInitFulfilment = async (retry: () => void): Promise<string | undefined> => {
    // Built before the wait for the risk context, so the order's ids are those of the moment of
    // the call, even if the store changes during the wait.
    const order = this.getInitFulfilmentPayload();
    const { body, failure, isRejected } = await this.execute(
      SERVICES.INITIATE_FULFILMENT,
      this.riskContext().then((clientContext) => ({ ...order, clientContext })),
    );
    // A link counts only when the body reports no failure. A body without a link is handled as a
    // failure below, even if the call succeeded.
    const intentUrl = readText(body, 'data.intentUrl');
    if (intentUrl && !failure) return intentUrl;

    // A request that failed or was not sent closes the attempt with a failure sheet. An answer
    // that refuses, or lacks the link, can be retried instead, and dismissing that offer goes back
    // to the plan.
    if (failure && isRejected) {
      this.moves.failTo({ funcName: '', backAction: 'goNavBack' }, ORDER_FAILURE, {
        body: actionMessage(failure),
        trackedAs: 'navigate',
      });
    } else {
      const backToPlan = () => this.moves.backTo(ROUTERS.SbOCPlanDetails);
      this.offerRetry(readText(body, 'data.errorMsg') || failure?.message, retry, backToPlan);
    }
    return undefined;
  };

  /**
   * Resolves when the time is up, or at the first tick that finds the screen closed or the outcome
   * final. It tells nothing about the result, which goes through the state and the moves. A check
   * still under way may finish after it.
   */
  readonly pollStatus = (): Promise<void> =>
    new Promise((end) =>
      callFunctionAtInterval({
        timeout: STATUS_CHECK_TIMEOUT_MS,
        interval: STATUS_CHECK_INTERVAL_MS,
        func: (ticker) => {
          // The check is not awaited, so an answer slower than the 5 second interval overlaps with
          // the next check.
          if (this.life.isOpen && !this.state.value.isFinal) return void this.checkStatusFulfilment();
          ticker.stop();
          end();
        },
        callback: end,
      }),
    );

  readonly checkStatusFulfilment = async (): Promise<void> => {
    // A counter and not a flag, because of the overlap: with two checks open it goes 1, 2, 1, 0,
    // whereas a flag would be cleared by the first answer while the second is still awaited.
    this.state.update({ statusCalls: this.state.value.statusCalls + 1 });
    const answer = await this.fetchFulfilmentStatus();
    // Reads the count afresh after the wait, as other checks may have changed it meanwhile.
    this.state.update({ statusCalls: this.state.value.statusCalls - 1 });
    const { status, errorMsg } = answer;
    const fulfilmentRefid = this.store.getStatusFulfilmentId();
    this.post(AnalyticsEvents.SB_ORDER_STATUS_CHECK, {
      success: status !== '',
      errorMsg,
      status,
      fulfilmentRefid,
    });
    // A late answer is still counted and reported above, but must not move or show anything once
    // the outcome is settled. CREATED matches no branch below, so the next poll simply asks again.
    if (this.state.value.isFinal) return;

    if (status === FULFILMENT_STATUS.IN_PROGRESS) {
      // Set before the follow-up, so that an overlapping answer can't open the next step a second
      // time.
      this.state.update({ isFinal: true });
      followUp(
        this.life,
        () => this.openStepAfter(TQ_ORDER_CREATE_STEPS.SbOCSetupFeesInit),
        POS_LINK_SUCCESS,
      );
    } else if (status === FULFILMENT_STATUS.FAILED) {
      // Final as well: a failed order is not polled further, and the agent returns to the plans.
      this.state.update({ isFinal: true });
      noteMayBePaid(this.life, false);
      this.chooseAgain();
    } else if (!status && this.life.isOnTop) {
      // Sheets that queued behind an open one would hold up the outcome.
      this.offerRetry(errorMsg, this.checkStatusFulfilment);
    }
  };

  /**
   * The suggestion's reference comes from the checkout of the newest variant choice and is
   * undefined when there is none.
   */
  private getInitFulfilmentPayload() {
    const { store } = this;
    return {
      serviceRequestId: this.workflowId,
      fulfilmentReferenceId: store.getStatusFulfilmentId(),
      entity: this.entity,
      instrumentType: DYNAMIC_QR,
      paymentType: 'PRE_PAYMENT',
      fulfilmentType: FULFILMENT_TYPE.FULFILMENT,
      suggestionReferenceId: this.checkout?.getServiceData().vandrelReferenceId,
      orderReferenceId: store.getOrderReferenceId(),
      buEntityId: BU_ENTITY_ID,
      context: {
        mode: 'DEVICE',
        serviceContext: {
          type: SERVICE_TYPE.REGISTRATION,
          deviceType: 'SOUND_BOX',
          deviceBaseVariantType: store.getTQVariant(),
        },
      },
    };
  }

  /**
   * Serves both the start of the fulfilment and the status check. The check passes no `onDismiss`,
   * and its retry asks once instead of starting a new polling run.
   */
  private offerRetry(body: string | undefined, action: () => unknown, onDismiss?: () => void): void {
    this.moves.showError('generatePaymentQR=>failure', {
      body,
      actionText: RETRY_TEXT,
      action,
      onDismiss,
      isCancellable: false,
      trackedAs: 'navigate',
    });
  }
}
