/*
 * Waits for the new speaker in two requests, first the login and then the confirmation, which is
 * sent after a successful login or an accepted warning. Success opens the last page. A login
 * timeout is shown on the wait itself, while a confirmation timeout moves on to the status screen.
 * Other failures share one handler, which may warn of a poor signal, end the flow, or ask the
 * service whether the replacement was recorded after all. All requests use ids read at the start,
 * so they stay with this flow even after the agent has left.
 */
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { topScreen } from '../../../../navigation/openScreens';
import type { RestResult } from '../../../../net/types';
import { followUp } from '../../../../routing/followUp';
import { TrackedNavigationHelper } from '../../../../routing/TrackedNavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { failureSheet } from '../../../shared/DeviceAnswer';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { mailboxTimeout } from '../../../shared/deviceRequests';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import { poorSignalOf, showPoorSignal } from '../../../shared/login/poorSignal';
import { REPLACEMENT_SUCCESS_MSG } from '../../shared/constants/SbFlowTexts';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

const FAILURE = 'onRequestFailure=>failure';

export class SbRpActivationLoaderDataProvider extends SbReplacementProvider {
  /** Read once: after an agent who has left, the store may hold another flow's. */
  private readonly ids = {
    merchantId: this.merchantId,
    storeId: this.storeId,
    registrationId: this.store.getRegistrationId(),
    flowId: this.flowId,
  };

  /**
   * An arrow field, because the component takes it off the provider and passes it on alone: a
   * plain method would lose its this.
   */
  readonly deviceInit = async (showTimeout: () => void): Promise<void> => {
    const answer = await this.ask(this.send(SbReplacementDataSource.deviceLoginInit));
    // Without an answer the run stops here: no event is posted and no confirmation is sent.
    if (!answer) return;
    const { success, errorMsg: errorMessage } = answer;
    if (success) {
      this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_LOGIN_INIT_CONFIRMATION, { success, errorMessage });
      await this.deviceConfirmation();
    } else if (answer.isTimeout) {
      showTimeout();
      this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_LOGININIT_TIMEOUT, { errorMessage });
    } else {
      this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_LOGIN_INIT_SESSION_EXPIRED, { errorMessage });
      // Accepting a poor signal at this point goes on to the confirmation and does not repeat the
      // login.
      await this.onRequestFailure(answer, () => this.deviceConfirmation());
    }
  };

  private async deviceConfirmation(): Promise<void> {
    // Unlike the login's answer, this one is used without a test for empty, and each of the three
    // outcomes posts its event.
    const answer = await this.record(this.send(SbReplacementDataSource.deviceReplacementConfirm));
    const outcome = { ...this.ids, success: answer.success, errorMsg: answer.errorMsg ?? '' };
    if (answer.success) {
      this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_CONFIRMATION, outcome);
      this.openSuccess();
    } else if (answer.isTimeout) {
      // A timeout leaves the result open, so the agent is sent to the status screen and sees no
      // failure.
      this.moves.push(ROUTERS.SbReplacementStatusCheck, 'deviceConfirmation=>retryExhausted');
      this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_CONFIRMATION_TIMEOUT, outcome);
    } else {
      this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_CONFIRMATION_SESSION_EXPIRED, outcome);
      // A warning doesn't say whether the replacement has gone through: the status does.
      if (poorSignalOf(answer.errorCode)) noteMayBePaid(this.life);
      // The confirmation has been sent by now, so carrying on means following its status, not
      // sending it again.
      await this.onRequestFailure(answer, () =>
        this.moves.push(ROUTERS.SbReplacementStatusCheck, 'onRequestFailure=>success'),
      );
    }
  }

  private send(request: typeof SbReplacementDataSource.deviceLoginInit): Promise<RestResult> {
    // Both requests read the same setting, so a change to it alters the wait for the login and for
    // the confirmation alike.
    const wait = mailboxTimeout(GeneralConfigKeys.SB_LOGIN_MAILBOX_TIMEOUT);
    return request(this.ids.flowId, { merchantId: this.ids.merchantId }, true, wait);
  }

  /** `carryOn` runs when the agent accepts a poor signal. */
  private async onRequestFailure(answer: DeviceAnswer, carryOn: () => unknown): Promise<void> {
    const { errorCode, isSessionExpired } = answer;
    const { flowId, merchantId } = this.ids;
    // The order matters. The warning needs an open screen; once the agent has left, a poor signal
    // falls through to the next cases. With a session still valid, the status is then asked: a
    // recorded replacement opens the last page, anything else fails with the sheet of the first
    // answer.
    if (this.life.isOpen && poorSignalOf(errorCode)) this.warnOfPoorSignal(errorCode, carryOn);
    else if (isSessionExpired)
      this.returnToSource(FAILURE, failureSheet(answer), 'onRequestFailure=>sessionExpired');
    else if (await this.isRecorded(SbReplacementDataSource.replacementOrderStatus(flowId, { merchantId })))
      this.openSuccess();
    else this.moves.failTo({}, FAILURE, failureSheet(answer));
  }

  /**
   * Reached both from a confirmed answer and from a recorded status, so the name
   * 'deviceConfirmation=>success' stands for either.
   */
  private openSuccess(): void {
    followUp(
      this.life,
      () => this.moves.push(ROUTERS.SbReplacementActivationSuccess, 'deviceConfirmation=>success'),
      REPLACEMENT_SUCCESS_MSG,
    );
  }

  private warnOfPoorSignal(errorCode: string, carryOn: () => unknown): void {
    this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_WARNING_BAD_NETWORK);
    showPoorSignal(this.moves, {
      errorCode,
      funcName: 'onRequestFailure',
      goBack: {
        funcName: FAILURE,
        onPress: () => this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_WARNING_BACK_CLICKED),
        // Going back means scanning another SIM, whereas proceeding runs what the caller gave: the
        // confirmation after a login, the status screen after a confirmation.
        next: () => this.tryAnotherSim(),
      },
      proceed: {
        funcName: 'clickContinueFromRSSIPopUp',
        onPress: () => this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_WARNING_PROCEED_CLICKED),
        next: carryOn,
      },
    });
  }

  /** This screen closes first: back from the scan must not end on a spent wait. */
  private tryAnotherSim(): void {
    wayOut(this.life);
    // The top screen is looked up only after this one has been closed, so the scan opens from what
    // lay beneath.
    TrackedNavigationHelper.routePush(
      topScreen(),
      ROUTERS.SbReplacementSimScanQR,
      {},
      this.moves.meta('handleVerify=>success'),
    );
  }
}

/** Waits until the new speaker has come online and the service has confirmed the replacement. */
export const SbReplacementActivationLoader = () => {
  const { deviceInit } = useReplacementStep(SbRpActivationLoaderDataProvider);
  return <DeviceWait wait={deviceInit} />;
};
