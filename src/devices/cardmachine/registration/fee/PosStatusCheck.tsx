/*
 * Follows an order whose payment outcome is still open, with a countdown on the screen. The
 * provider's `status` object tells `useStatusCountdown` what to request, which field to read and
 * which values end the wait. A completed status leads to the payment success page. After a failed
 * one the same button that otherwise repeats the check takes the agent back to the plan step.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { wayOut } from '../../../../routing/wayOut';
import { ATTEMPTING_DEVICE_MSG } from '../../../shared/constants/deviceFlowTexts';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { CountdownView } from '../../../shared/status/StatusView';
import type { StatusSource } from '../../../shared/status/useStatusCountdown';
import { useStatusCountdown } from '../../../shared/status/useStatusCountdown';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

/**
 * A reversal counts as a failure as soon as it is in progress, so the agent does not wait for it
 * to complete.
 */
const { ACCEPTED, DEPLOYMENT_IN_PROGRESS, ABORTED, REVERSAL_COMPLETED, REVERSAL_IN_PROGRESS } =
  PosFlowConstants.POS_ORDER_STATUS;

export class PosStatusCheckDataProvider extends PosRegistrationProvider {
  readonly status: StatusSource = {
    // The ids are read at each request, not once when the object is built.
    request: () => PosRegistrationDataSource.checkOrderStatus(this.flowId, this.merchantId),
    field: 'edcRegistrationStatus',
    completed: [ACCEPTED, DEPLOYMENT_IN_PROGRESS],
    failed: [ABORTED, REVERSAL_COMPLETED, REVERSAL_IN_PROGRESS],
    countsWithoutStatus: true,
    // Each answer is reported, but only a refused request shows an error; a failed order status
    // arrives in a successful answer and is left to the countdown.
    onAnswer: (status, { success, errorMsg }) => {
      this.report(AnalyticsEvents.POS_ORDER_STATUS_CHECK, { success, errorMsg, status });
      if (!success) this.moves.showError('handleOrderStatusCheck=>failure', { body: errorMsg });
    },
    onFailed: () => noteMayBePaid(this.life, false),
    onCompleted: () => this.moves.push(ROUTERS.PosPaymentSuccess, 'handleOrderStatusCheck=>success'),
    successText: PosFlowConstants.POS_LINK_SUCCESS,
  };

  /**
   * `failedStatus` decides what the button does. While it is undefined, the event carries an empty
   * status and `check` asks again; once it is set, the agent returns to the plan step.
   */
  onButtonClick(failedStatus: string | undefined, check: () => unknown): void {
    this.report(AnalyticsEvents.POS_CHECK_STATUS_BTN, { status: failedStatus ?? '' });
    if (failedStatus) this.moves.backTo(ROUTERS.PosPlanDetails, 'onButtonClick=>ABORTED');
    else check();
  }
}

/** Counts down while the fee's outcome is open. */
export const PosStatusCheck = () => {
  const provider = useDataProvider((life) => new PosStatusCheckDataProvider(life));
  useScreenTransition(provider.orderFields());
  const { remaining, failedStatus, check } = useStatusCountdown(provider.status);
  // Bound after the countdown's block, and so asked before it.
  useOnTopBackHandler(() => wayOut(provider.life));
  return (
    <CountdownView
      title={ATTEMPTING_DEVICE_MSG}
      timeText={PosFlowConstants.POS_CHECK_STATUS_TEXT}
      failedText={PosFlowConstants.POS_FAILED_MSG}
      remaining={remaining}
      isFailed={Boolean(failedStatus)}
      onPress={() => provider.onButtonClick(failedStatus, check)}
    />
  );
};
