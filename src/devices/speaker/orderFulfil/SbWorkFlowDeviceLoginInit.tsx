import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { followUp } from '../../../routing/followUp';
import { showErrorModal } from '../../../routing/showErrorModal';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { RETRY_TEXT, SPEAKER_CONFIRMED } from '../../shared/constants/deviceFlowTexts';
import { failureSheet } from '../../shared/DeviceAnswer';
import { mailboxTimeout } from '../../shared/deviceRequests';
import { DeviceWait } from '../../shared/login/DeviceWait';
import { poorSignalOf, showPoorSignal } from '../../shared/login/poorSignal';
import { watchRiskContext } from '../../shared/watchRiskContext';
import { SmartDeviceJourney } from '../core/SbOrderConstants';
import { SbOrderFulfillDataSource } from './SbOrderFulfillNetworkHelper';
import { SbWorkFlowBaseDataProvider, useFulfilmentStep } from './SbWorkFlowBaseDataProvider';

export class SbWorkFlowDeviceLoginInitDataProviderImpl extends SbWorkFlowBaseDataProvider {
  private readonly riskContext = watchRiskContext(this.life);

  readonly deviceLoginInit = async (showTimeout: () => void): Promise<void> => {
    const { workflowId, serviceType } = this.journey;
    const wait = mailboxTimeout(GeneralConfigKeys.SB_LOGIN_MAILBOX_TIMEOUT);
    const answer = await this.ask(SbOrderFulfillDataSource.deviceLoginInit(workflowId, serviceType, wait));
    if (!answer) return;
    const { success, errorMsg = '', errorCode } = answer;
    this.post(AnalyticsEvents.SB_DEVICEACTIVATION_CONFIRMATION, { success, errorMsg });
    this.postStepResolved(SmartDeviceJourney.sb.LOGIN_INIT, answer);

    if (success) {
      await this.serviceConfirm();
    } else if (poorSignalOf(errorCode)) {
      this.warnOfPoorSignal(errorCode);
    } else if (answer.isUnanswered) {
      this.post(AnalyticsEvents.SB_LOGININIT_TIMEOUT, { errorMsg, success });
      showTimeout();
    } else {
      this.startOver({ body: errorMsg });
    }
  };

  private warnOfPoorSignal(errorCode: string): void {
    const funcName = 'handleVerify=>success';
    this.post(AnalyticsEvents.TQ_DEPLOYMENT_WARNING_BAD_NETWORK);
    showPoorSignal(this.moves, {
      errorCode,
      funcName: 'deviceLoginFailure',
      trackedAs: 'navigate',
      goBack: {
        funcName,
        onPress: () => this.post(AnalyticsEvents.TQ_DEPLOYMENT_WARNING_BACK_CLICKED),
        next: () => this.moves.backTo(ROUTERS.SbWorkFlowScanSIMQR, funcName),
      },
      proceed: {
        funcName,
        onPress: () => this.post(AnalyticsEvents.TQ_DEPLOYMENT_WARNING_PROCEED_CLICKED),
        next: () => this.serviceConfirm(),
      },
    });
  }

  /** Whatever the answer, the status decides. */
  private async serviceConfirm(): Promise<void> {
    const { flowId } = this.flow.getClientServiceContext();
    const workflowId = this.getWorkFlowId();
    const appKestrumContext = await this.riskContext().catch(() => undefined);
    if (!this.life.isOpen) return;
    if (appKestrumContext === undefined) return this.offerConfirmAgain();
    const ids = this.getEventMeta();
    const answer = await this.record(
      SbOrderFulfillDataSource.serviceConfirm(flowId, { flowId: workflowId, appKestrumContext }),
    );
    const { errorMsg, success } = answer;
    this.postStepResolved('serviceConfirm', answer, ids);
    if (answer.isTimeout)
      this.post(AnalyticsEvents.SMART_DEVICE_SERVICE_CONFIRM_TIMEOUT, { ...ids, errorMsg, flowId, success });
    const checkStatus = () => TrackedNavigationHelper.navigate(ROUTERS.SbWorkFlowStatusCheck);
    if (success) followUp(this.life, checkStatus, SPEAKER_CONFIRMED);
    else if (this.life.isOpen) this.life.whenOnTop(checkStatus);
    else showErrorModal(this.life, failureSheet(answer));
  }

  /** Nothing has been sent, so the status could only run out. This page has no way on of its own. */
  private offerConfirmAgain(): void {
    this.mappingMoves.showError('handleError', {
      actionText: RETRY_TEXT,
      action: () => this.serviceConfirm(),
      onDismiss: () => this.moves.backTo(undefined),
    });
  }
}

/** Waits until the speaker has come online, and confirms the fulfilment. */
export const SbWorkFlowDeviceLoginInit = () => (
  <DeviceWait wait={useFulfilmentStep(SbWorkFlowDeviceLoginInitDataProviderImpl).deviceLoginInit} />
);
