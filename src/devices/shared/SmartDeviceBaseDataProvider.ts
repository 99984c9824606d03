import { postBulkEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../errors/errorHandler';
import { whileCovered } from '../../navigation/coveredWork';
import type { ScreenLife } from '../../navigation/ScreenLife';
import type { RestResult } from '../../net/types';
import { getObjectValue } from '../../utils/object';
import { readText } from '../../utils/read';
import type { AnswerRule, DeviceAnswer } from './DeviceAnswer';
import { answerOf, isSessionExpiry } from './DeviceAnswer';
import { mayBePaid, noteMayBePaid } from './deadEnd';
import { FlowMoves } from './FlowMoves';
import { setFlowToken } from './flowSession';
import { SmartDeviceDataSource } from './SmartDeviceNetworkHelper';

/** The statuses of a pickup or a replacement that the service has taken down. */
const RECORDED = ['POST_REVERSAL_TASKS_IN_PROGRESS', 'COMPLETED'];

interface TaskCheck {
  /** What was scanned. */
  res?: { merchantId?: string; storeId?: string };
  sourceParams?: unknown;
}

export const isFromTask = (sourceParams: unknown): boolean =>
  readText(sourceParams, 'sourceScreen') === ROUTERS.TaskSteps;

/** The root of the providers of all device flows. */
export class SmartDeviceBaseDataProvider {
  readonly moves: FlowMoves;

  constructor(
    readonly life: ScreenLife,
    workFlow = '',
  ) {
    this.moves = new FlowMoves(life, workFlow);
  }

  /** The answer to a request, or nothing when the screen has closed meanwhile. */
  async ask(request: Promise<RestResult>, rule?: AnswerRule): Promise<DeviceAnswer | undefined> {
    const answer = await this.askForGood(request, rule);
    return this.life.isOpen ? answer : undefined;
  }

  /** As `ask`, for a change whose outcome also follows an agent who has left. The store may be another flow's by then. */
  async askForGood(request: Promise<RestResult>, rule?: AnswerRule): Promise<DeviceAnswer> {
    const answer = await answerOf(request, rule);
    // The network holds back what was asked before a push or link came; a poll also asks beneath one.
    await whileCovered(this.life);
    return answer;
  }

  /** For the request that records the job or charges its fee. Its refusal says nothing of an earlier one, whose answer may be lost. */
  async record(request: Promise<RestResult>, rule?: AnswerRule): Promise<DeviceAnswer> {
    const isFirst = !mayBePaid(this.life);
    noteMayBePaid(this.life);
    const answer = await this.askForGood(request, rule);
    if (isFirst && !answer.success && !answer.isUnanswered) noteMayBePaid(this.life, false);
    return answer;
  }

  /** Before a confirmation is called a failure: its answer may have been lost, and the services refuse to repeat it. */
  async isRecorded(status: Promise<RestResult>): Promise<boolean> {
    const answer = await this.askForGood(status);
    return RECORDED.includes(readText(answer.data, 'status'));
  }

  fetchMerchantDetails(merchantId: string, storeId: string): Promise<DeviceAnswer | undefined> {
    return this.ask(SmartDeviceDataSource.getMerchantDetails(merchantId, storeId));
  }

  /** The host sends this token of the merchant's session with the flow's later requests. */
  setSessionToken(token: string): void {
    setFlowToken(token);
  }

  /** Has the merchant's code sent again. A failure leaves the running session as it is. */
  async resendConsent(request: Promise<RestResult>): Promise<void> {
    const answer = await this.ask(request);
    if (answer?.success) this.setSessionToken(readText(answer.data, 'sessionId'));
    else if (answer) this.moves.showError('initConsent=>failure', { body: answer.errorMsg });
  }

  /** True when the session has NOT expired and the failure is the caller's to show. The screens of `flow` close if the start isn't open. */
  checkAndShowSessionExpiry(
    message: string | undefined,
    startRoute: string,
    flow?: readonly string[],
  ): boolean {
    if (!isSessionExpiry(message)) return true;
    this.moves.failTo({ route: startRoute, flow }, 'checkAndShowSessionExpiry', {
      heading: AppConstants.SESSION_EXPIRED_TEXT,
      body: message,
      trackedAs: 'navigate',
    });
    return false;
  }

  /** A flow that a task has opened serves only that task's store. */
  isStoreMatchesTaskEntity({ res, sourceParams }: TaskCheck): boolean {
    return (
      !isFromTask(sourceParams) ||
      (getObjectValue(sourceParams, 'merchantId') === res?.merchantId &&
        getObjectValue(sourceParams, 'storeId') === res?.storeId)
    );
  }

  onStoreMisMatchTaskEntity({ res, sourceParams }: TaskCheck): void {
    postBulkEvent(AnalyticsEvents.WRONG_DEVICE_ATTEMPTED, {
      taskInstanceId: getObjectValue(sourceParams, 'taskInstanceId'),
      taskMerchantId: getObjectValue(sourceParams, 'merchantId'),
      taskStoreId: getObjectValue(sourceParams, 'storeId'),
      merchantId: res?.merchantId,
      storeId: res?.storeId,
    });
    this.moves.showError('onStoreMisMatchTaskEntity', {
      body: getConfigErrorCodeMessage('INVALID_SCAN_QR_FOR_TASK'),
    });
  }
}
