/*
 * Follows a pickup whose confirmation has not given a final result yet. The `status` description
 * tells the shared countdown what to request, which statuses end the wait and what to do then. A
 * completed status opens the success screen; a failed one stays here and changes what the button
 * does.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { noteMayBePaid } from '../../shared/deadEnd';
import { CountdownView } from '../../shared/status/StatusView';
import type { StatusSource } from '../../shared/status/useStatusCountdown';
import { useStatusCountdown } from '../../shared/status/useStatusCountdown';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { PosCancelProvider } from './PosCancelProvider';

const { ACCEPTED, IN_PROGRESS, POST_REVERSAL_TASKS_IN_PROGRESS, COMPLETED, ABORTED } =
  PosFlowConstants.POS_REVERSE_ORDER_STATUS;

export class PosCancelStatusCheckDataProvider extends PosCancelProvider {
  /**
   * `ACCEPTED` already counts as completed, so the agent need not wait until the order has run its
   * course. A status in neither list, such as `INITIATED`, leaves the outcome open.
   */
  readonly status: StatusSource = {
    request: () => PosCancelDataSource.checkOrderStatus(this.flowId),
    field: 'status',
    completed: [ACCEPTED, IN_PROGRESS, POST_REVERSAL_TASKS_IN_PROGRESS, COMPLETED],
    failed: [ABORTED],
    countsWithoutStatus: true,
    onAnswer: (status, { success, errorMsg }) => {
      const { flowId } = this;
      // `success` in the event means that a status was read, not that the request succeeded. An
      // answer marked successful but without a status is logged as `false`, and still shows no
      // error below.
      this.post(AnalyticsEvents.POS_ORDER_STATUS_CHECK, { success: status !== '', errorMsg, status, flowId });
      if (!success) this.moves.showError('checkOrderStatus=>failed', { body: errorMsg });
    },
    onFailed: () => noteMayBePaid(this.life, false),
    onCompleted: () => this.moves.push(ROUTERS.PosCancelSuccess, 'checkOrderStatus=>success'),
    successText: PosFlowConstants.POS_REVERSE_SUCCESS_TITLE,
  };

  /**
   * One button with two meanings. While the outcome is open it runs `check` again; after a failure
   * it starts over from the reasons.
   */
  onButtonClick(failedStatus: string | undefined, check: () => unknown): void {
    this.post(AnalyticsEvents.POS_CANCEL_CHECK_STATUS_BTN, {
      status: failedStatus ?? '',
      flowId: this.flowId,
    });
    // Going back to the reasons rather than repeating the check makes sense because the aborted
    // status is final: a new attempt needs a new `init`.
    if (failedStatus) this.moves.backTo(ROUTERS.PosCancelPickupReason, 'onButtonClick=>ABORTED');
    else check();
  }
}

/** Counts down while the confirmation's outcome is open. */
export const PosCancelStatusCheck = () => {
  const provider = useDataProvider((life) => new PosCancelStatusCheckDataProvider(life));
  useScreenTransition(provider.outcomeFields());
  // The hook owns the timer and the failed status; the provider only describes the request and
  // reacts to its results.
  const { remaining, failedStatus, check } = useStatusCountdown(provider.status);
  return (
    <CountdownView
      title={PosFlowConstants.REVERSE_PIKCUP_ATTEMPT_MSG}
      timeText={PosFlowConstants.POS_REVERSE_CHECK_STATUS_TEXT}
      failedText={PosFlowConstants.POS_REVERSE_PICKUP_FAILED_MSG}
      remaining={remaining}
      isFailed={Boolean(failedStatus)}
      onPress={() => provider.onButtonClick(failedStatus, check)}
    />
  );
};
