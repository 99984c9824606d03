/*
 * Follows a replacement whose result is still open. The provider describes how to ask for the
 * status and what each result leads to, and the countdown hook works from that description. A
 * completed order opens the success page; a failed one changes the text and the button, which then
 * leads back to troubleshooting.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { CountdownView } from '../../../shared/status/StatusView';
import type { StatusSource } from '../../../shared/status/useStatusCountdown';
import { useStatusCountdown } from '../../../shared/status/useStatusCountdown';
import { SB_REPLACEMENT_ORDER_STATUS } from '../../shared/constants/SbFlowConstants';
import {
  REPLACEMENT_SUCCESS_MSG,
  SB_REPLACEMENT_ATTEMPT_MSG,
  SB_REPLACEMENT_PICKUP_FAILED_MSG,
} from '../../shared/constants/SbFlowTexts';
import { SB_REVERSE_CHECK_STATUS_TEXT } from '../../shared/constants/SbServiceTexts';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { REPLACEMENT_SCREENS, SbReplacementProvider } from '../SbReplacementProvider';

const { POST_REVERSAL_TASKS_IN_PROGRESS, COMPLETED, ABORTED } = SB_REPLACEMENT_ORDER_STATUS;

export class SbReplacementStatusCheckDataProvider extends SbReplacementProvider {
  /**
   * Reversal tasks still in progress already count as completed, so the agent need not wait for
   * them. A status in neither list is neither success nor failure.
   */
  readonly checkOrderStatus: StatusSource = {
    request: () =>
      SbReplacementDataSource.replacementOrderStatus(this.flowId, { merchantId: this.merchantId }),
    field: 'status',
    completed: [POST_REVERSAL_TASKS_IN_PROGRESS, COMPLETED],
    failed: [ABORTED],
    // Here success means that a status came, not that the replacement worked: an aborted order is
    // posted with success true, an answer without a status with false.
    onAnswer: (status, { errorMsg }) => {
      this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_ORDER_STATUS_CHECK, {
        success: Boolean(status),
        errorMsg,
        status,
      });
      // Only an answer without a status is checked for an expired session, as one with a status
      // has been served.
      if (!status) this.checkAndShowSessionExpiry(errorMsg, ROUTERS.SbTroubleShoot, REPLACEMENT_SCREENS);
    },
    // An aborted order is settled, hence false; the loader makes the same call without the flag
    // when a confirmation's result is in doubt.
    onFailed: () => noteMayBePaid(this.life, false),
    onCompleted: () => this.moves.push(ROUTERS.SbReplacementActivationSuccess, 'checkOrderStatus=>success'),
    successText: REPLACEMENT_SUCCESS_MSG,
  };

  /**
   * One button with two meanings: after a failure it leaves the flow and closes its screens,
   * before that it asks for the status at once. The event is posted first in both cases, with an
   * undefined status if nothing has failed.
   */
  onButtonClick(failedStatus: string | undefined, check: () => unknown): void {
    this.callPostEvent(AnalyticsEvents.SB_REPLACEMENT_ORDER_CHECK_STATUS_BTN, { status: failedStatus });
    if (failedStatus)
      this.moves.backTo(ROUTERS.SbTroubleShoot, 'onButtonClick=>ABORTED', { flow: REPLACEMENT_SCREENS });
    else check();
  }
}

/** Follows a replacement whose confirmation has not come in time. */
export const SbReplacementStatusCheck = () => {
  const provider = useDataProvider((life) => new SbReplacementStatusCheckDataProvider(life));
  // Uses flowFields, so these events carry no meta from the source, and the id goes under flowId,
  // not registrationId as in the other steps.
  useScreenTransition({ ...provider.flowFields, flowId: provider.flowId });
  // failedStatus drives both the view and the button, so the text and the action change together.
  const { remaining, failedStatus, check } = useStatusCountdown(provider.checkOrderStatus);
  return (
    <CountdownView
      title={SB_REPLACEMENT_ATTEMPT_MSG}
      timeText={SB_REVERSE_CHECK_STATUS_TEXT}
      failedText={SB_REPLACEMENT_PICKUP_FAILED_MSG}
      remaining={remaining}
      isFailed={Boolean(failedStatus)}
      onPress={() => provider.onButtonClick(failedStatus, check)}
    />
  );
};
