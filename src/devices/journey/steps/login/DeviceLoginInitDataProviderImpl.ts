import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ErrorCodeKeys } from '../../../../errors/errorHandler';
import { POLLING_EXHAUST } from '../../../../errors/StatusCodes';
import { followUp } from '../../../../routing/followUp';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { ownEntry } from '../../../../utils/object';
import { readNumber, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { failureSheet } from '../../../shared/DeviceAnswer';
import { mayBePaid, noteMayBePaid } from '../../../shared/deadEnd';
import { showPoorSignal } from '../../../shared/login/poorSignal';
import type { JourneyError } from '../../common/JourneyUtils';
import { errorHandlerMapping } from '../../common/JourneyUtils';
import { WaitingStepProvider } from '../../common/WaitingStepProvider';
import { ButtonText, DmsFlowConstants } from '../../config/DmsFlowConstants';
import {
  DMS_FULFILLMENT_STATUS,
  ErrorType,
  ORDER_STATUS,
  type WaitingStatus,
  WorkFlow,
} from '../../shared/DevicesJourneyEnums';
import { LoginInitRespitory } from './LoginInitRespitory';

/** Lets the pop-up go before the next screen comes. */
const JUMP_DELAY_MS = 300;

export interface LoginState {
  /** The login has run out of time, or the order has failed. */
  isTimeout: boolean;
  isLoading: boolean;
  /** Milliseconds. */
  etaTillFailure?: number;
  /** None until the status has been asked for. */
  orderStatus?: WaitingStatus;
}

/** Waits until the new device has signed in, then confirms the service that puts it into the store. */
export class DeviceLoginInitDataProviderImpl extends WaitingStepProvider {
  readonly state = new ViewState<LoginState>({ isTimeout: false, isLoading: false });
  private readonly hasPaidOrder = mayBePaid(this.life);
  private riskContext?: () => Promise<string | undefined>;

  readonly start = (): Promise<void> => {
    this.riskContext = this.fetchLocation();
    return this.deviceLoginInit();
  };

  readonly onButtonClick = (): void => {
    const { orderStatus } = this.state.value;
    if (orderStatus === ORDER_STATUS.SUCCESS) this.onComplete();
    else if (orderStatus === ORDER_STATUS.FAILED) this.redirectToSourceScreen();
    else if (orderStatus) void this.checkOrderStatus();
    else this.goBackToPrevStep();
  };

  /** Where only a finished loader lies beneath, the login starts again instead. */
  private goBackToPrevStep(): void {
    if (!this.screen.onBack(this.text('routeName'), true)) void this.deviceLoginInit();
  }

  private readonly deviceLoginInit = (): Promise<void> =>
    this.state.oneAtATime('isLoading', async () => {
      this.state.update({ isTimeout: false });
      const { serviceType, workFlowId: serviceId } = this.meta;
      const mailBoxTimeout = Number(this.params.mailBoxTimeout) || DmsFlowConstants.MAIL_BOX_TIMEOUT;
      const answer = await this.ask(
        LoginInitRespitory.deviceLoginInit({ serviceType, serviceId, mailBoxTimeout }),
      );
      if (!answer) return;
      if (!answer.success)
        return this.deviceLoginFailure(
          this.reportFailure(AnalyticsEvents.SMART_DEVICE_FETCH_LOGIN_INIT_FAILURE, answer),
        );
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_FETCH_LOGIN_INIT_SUCCESS, { success: true });
      await this.serviceConfirm();
    });

  private deviceLoginFailure(error: JourneyError): void {
    const { errorCode = '', message, statusCode } = error;
    const remedy = ownEntry(this.meta.errorCodeWorkflowMapping, errorCode);
    if (statusCode === POLLING_EXHAUST) this.state.update({ isTimeout: true });
    else if (remedy) this.showPoorSignal(errorCode, remedy);
    else if ([errorCode, message].includes(ErrorCodeKeys.SESSION_EXPIRED))
      this.offer(error, ButtonText.CONTINUE, this.redirectToSourceScreen);
    else this.offer(error, ButtonText.RETRY, this.deviceLoginInit);
  }

  private showPoorSignal(errorCode: string, remedy: unknown): void {
    const funcName = 'deviceLoginFailure=>goToScanSim=>failure';
    showPoorSignal(this.serviceMoves, {
      errorCode,
      hideSecondaryBtn: readText(remedy, 'type') === ErrorType.BLOCK,
      goBack: { funcName, next: () => this.goToScanSim(readText(remedy, 'workflow') || WorkFlow.SELECT_SIM) },
      proceed: { funcName, next: () => this.processRSSIPopupConfirmation() },
    });
  }

  private async goToScanSim(step: string): Promise<void> {
    await this.state.oneAtATime('isLoading', () => this.life.wait(JUMP_DELAY_MS));
    this.screen.processNextStep(step);
  }

  private processRSSIPopupConfirmation(): Promise<void> {
    return this.state.oneAtATime('isLoading', () => this.serviceConfirm());
  }

  /** Nothing when the risk context cannot be had. */
  private async generateConfirmPayload(): Promise<object | undefined> {
    const appKestrumContext = await this.riskContext?.();
    if (appKestrumContext === undefined) return undefined;
    return { buyer: this.buyer, flowId: this.meta.workFlowId, appKestrumContext };
  }

  private async serviceConfirm(): Promise<void> {
    const body = await this.generateConfirmPayload();
    if (!this.life.isOpen) return;
    if (!body) {
      // Nothing has been sent, so the status would stay pending for ever.
      const error = this.reportFailure(AnalyticsEvents.SMART_DEVICE_FETCH_SERVICE_CONFIRM_FAILURE);
      return this.offer(error, ButtonText.RETRY, () => this.processRSSIPopupConfirmation());
    }
    const answer = await this.record(LoginInitRespitory.serviceConfirm(this.meta.parentWorkFlowId, body));
    if (!answer.success) return this.serviceConfirmFailure(answer);
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_FETCH_SERVICE_CONFIRM_SUCCESS, { success: true });
    followUp(this.life, this.onComplete);
  }

  /** After a lost answer the service may have been confirmed all the same: its status tells. A refused one stays pending. */
  private serviceConfirmFailure(answer: DeviceAnswer): void {
    const error = this.reportFailure(AnalyticsEvents.SMART_DEVICE_FETCH_SERVICE_CONFIRM_FAILURE, answer);
    if (!this.life.isOpen) showErrorModal(this.life, failureSheet(answer));
    else if (!answer.isUnanswered)
      this.offer(error, ButtonText.RETRY, () => this.processRSSIPopupConfirmation());
    else
      this.offer(
        answer.isTimeout ? { message: this.text('serviceConfirmTimeoutErrorMessage') } : error,
        ButtonText.CHECK_STATUS,
        this.checkOrderStatus,
      );
  }

  private readonly checkOrderStatus = (): Promise<void> =>
    this.state.oneAtATime('isLoading', async () => {
      const answer = await this.askForGood(
        LoginInitRespitory.checkOrderStatus(this.meta.parentWorkFlowId, this.meta.serviceType),
        { isBare: true },
      );
      const status = answer.success ? readText(answer.data, 'status') : '';
      if (answer.success)
        this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_FETCH_DMS_ORDER_STATUS_SUCCESS, {
          success: true,
          meta: status,
        });

      if (!status) {
        const error = this.reportFailure(AnalyticsEvents.SMART_DEVICE_FETCH_DMS_ORDER_STATUS_FAILURE, answer);
        this.offer(error, ButtonText.RETRY, this.checkOrderStatus);
      } else if (status === DMS_FULFILLMENT_STATUS.COMPLETED) {
        this.state.update({ orderStatus: ORDER_STATUS.SUCCESS, etaTillFailure: undefined });
        followUp(this.life, this.onComplete);
      } else if (status === DMS_FULFILLMENT_STATUS.FAILED) {
        this.state.update({ orderStatus: ORDER_STATUS.FAILED, isTimeout: true, etaTillFailure: undefined });
        if (!this.hasPaidOrder) noteMayBePaid(this.life, false);
      } else {
        const etaTillFailure = readNumber(answer.data, 'etaTillFailure');
        this.state.update({
          orderStatus: ORDER_STATUS.PENDING,
          ...(etaTillFailure > 0 && { etaTillFailure }),
        });
      }
    });

  private readonly redirectToSourceScreen = (): void =>
    this.leave('deviceLoginFailure=>redirectToSourceScreen=>success');

  private reportFailure(eventName: string, answer?: DeviceAnswer): JourneyError {
    const error = errorHandlerMapping(answer);
    this.dispatchEvent(eventName, { success: false, errorMsg: error.message, meta: JSON.stringify(error) });
    return error;
  }
}
