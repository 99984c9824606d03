/*
 * Logs the speaker in with its new SIM and then confirms the SIM replacement with the service.
 * DeviceWait receives the login method and passes in the callback that shows a timeout. A
 * successful login leads straight to the confirmation, a poor signal lets the agent choose between
 * going back and confirming anyway, and other failures end in a failure message. The flow's type
 * and id and the merchant come from the base class, so the earlier steps must have set them.
 */
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { followUp } from '../../../routing/followUp';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { failureSheet } from '../../shared/DeviceAnswer';
import { mailboxTimeout } from '../../shared/deviceRequests';
import { DeviceWait } from '../../shared/login/DeviceWait';
import { poorSignalOf, showPoorSignal } from '../../shared/login/poorSignal';
import { SbDataSource } from '../core/SbNetworkhelper';
import { SIM_REPLACED } from '../shared/constants/SbFlowTexts';
import { SbSimReplProvider, useSimReplStep } from './SbSimReplProvider';

export class SbSimReplActivationLoaderDataProvider extends SbSimReplProvider {
  /**
   * An arrow property, because it is handed to DeviceWait as a bare function and still needs its
   * own "this".
   */
  readonly handleLoginInitAndConfirm = async (showTimeout: () => void): Promise<void> => {
    const { flowType, flowId, merchantId } = this;
    const wait = mailboxTimeout(GeneralConfigKeys.SB_LOGIN_MAILBOX_TIMEOUT);
    const answer = await this.ask(SbDataSource.deviceLoginInit(flowType, flowId, { merchantId }, true, wait));
    if (!answer) return;
    const { success, errorMsg } = answer;
    // Posted before the outcome is sorted out, so successes, timeouts and failures alike are
    // recorded.
    this.postOfFlow(AnalyticsEvents.SB_DEVICEACTIVATION_CONFIRMATION, { success, errorMsg });

    if (success) {
      await this.handleConfirmCall();
    } else if (answer.isTimeout) {
      showTimeout();
      this.postOfFlow(AnalyticsEvents.SB_LOGININIT_TIMEOUT, { errorMsg });
    } else if (errorMsg === getConfigErrorCodeMessage('OLD_SIM_IN_DEVICE')) {
      // This case is told by the configured message text, not by the error code. It names the SIM
      // scan as the target, because the agent has to put in and scan the new SIM first.
      this.moves.failTo({ route: ROUTERS.SbSimReplScanSIMQR }, 'handleTroubleShootFlow=>OLD_SIM_IN_DEVICE', {
        body: errorMsg,
      });
    } else {
      this.deviceLoginFailure(answer);
    }
  };

  private deviceLoginFailure(answer: DeviceAnswer): void {
    const { errorCode } = answer;
    // Only codes that poorSignalOf knows offer a choice. For the rest the failure is final on this
    // screen.
    if (!poorSignalOf(errorCode)) {
      this.giveWay(answer, 'handleTroubleShootFlow=>SESSION_EXPIRY');
      return;
    }
    const funcName = 'handleVerify=>success';
    this.callPostEvent(AnalyticsEvents.SIM_REPLACEMENT_WARNING_BAD_NETWORK);
    showPoorSignal(this.moves, {
      errorCode,
      funcName: 'deviceLoginFailure',
      goBack: {
        funcName,
        onPress: () => this.callPostEvent(AnalyticsEvents.SIM_REPLACEMENT_WARNING_BACK_CLICKED),
        next: () => this.moves.push(ROUTERS.SbSimReplScanSIMQR, funcName),
      },
      proceed: {
        funcName,
        onPress: () => this.callPostEvent(AnalyticsEvents.SIM_REPLACEMENT_WARNING_PROCEED_CLICKED),
        // Goes on to the confirmation without a second login, so the replacement can be confirmed
        // although the login reported a weak network.
        next: () => this.handleConfirmCall(),
      },
    });
  }

  /**
   * Reached after a successful login and from the "proceed" button of the poor signal warning, so
   * it must not assume that the login succeeded.
   */
  private async handleConfirmCall(): Promise<void> {
    const { flowType, flowId, merchantId, storeId } = this;
    const answer = await this.record(SbDataSource.confirmWorkflow(flowType, flowId, { merchantId }));
    const { success, errorMsg } = answer;
    this.postOfFlow(AnalyticsEvents.SB_SIM_REPLACEMENT_CONFIRM_RESOLUTION, {
      success,
      errorMsg,
      MID: merchantId,
      SID: storeId,
      flowId,
    });
    // The success screen and its message are handed to followUp together; a refused confirmation
    // ends in the failure sheet instead.
    if (success)
      followUp(
        this.life,
        () => this.moves.push(ROUTERS.SbSimReplSuccess, 'handleConfirmCall=>success'),
        SIM_REPLACED,
      );
    else this.giveWay(answer, 'handleConfirmCall=>failure');
  }

  /** This screen has no way to try again: the step before it has. */
  private giveWay(answer: DeviceAnswer, funcName: string): void {
    // With an expired session no failure sheet is shown from here. The empty target names no
    // route, in contrast to the old SIM case above.
    if (this.isSessionAlive(answer)) this.moves.failTo({}, funcName, failureSheet(answer));
  }
}

/** Waits until the speaker has come online with its new SIM, and has the replacement confirmed. */
export const SbSimReplActivationLoader = () => {
  // The hook ties the provider to this route. The component itself holds no state and leaves the
  // waiting display to DeviceWait.
  const provider = useSimReplStep(ROUTERS.SbSimReplActivationLoader, SbSimReplActivationLoaderDataProvider);
  return <DeviceWait wait={provider.handleLoginInitAndConfirm} />;
};
