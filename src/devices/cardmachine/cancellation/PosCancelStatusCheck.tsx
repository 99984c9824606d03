import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { CountdownView } from '../../shared/status/StatusView';
import { useStatusCountdown } from '../../shared/status/useStatusCountdown';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { PosCancelProvider } from './PosCancelProvider';

const { ACCEPTED, IN_PROGRESS, POST_REVERSAL_TASKS_IN_PROGRESS, COMPLETED, ABORTED } =
  PosFlowConstants.POS_REVERSE_ORDER_STATUS;

/** Counts down while the confirmation's outcome is open. */
export const PosCancelStatusCheck = () => {
  const provider = useDataProvider((life) => new PosCancelProvider(life));
  const { moves, flowId } = provider;
  useScreenTransition(provider.outcomeFields());
  const { remaining, failedStatus, check } = useStatusCountdown({
    request: () => PosCancelDataSource.checkOrderStatus(flowId),
    field: 'status',
    completed: [ACCEPTED, IN_PROGRESS, POST_REVERSAL_TASKS_IN_PROGRESS, COMPLETED],
    failed: [ABORTED],
    countsWithoutStatus: true,
    onAnswer: (status, { success, errorMsg }) => {
      provider.post(AnalyticsEvents.POS_ORDER_STATUS_CHECK, {
        success: status !== '',
        errorMsg,
        status,
        flowId,
      });
      if (!success) moves.showError('checkOrderStatus=>failed', { body: errorMsg });
    },
    onCompleted: () => moves.push(ROUTERS.PosCancelSuccess, 'checkOrderStatus=>success'),
  });

  const onButtonClick = () => {
    provider.post(AnalyticsEvents.POS_CANCEL_CHECK_STATUS_BTN, { status: failedStatus ?? '', flowId });
    if (failedStatus) moves.backTo(ROUTERS.PosCancelPickupReason, 'onButtonClick=>ABORTED');
    else void check();
  };

  return (
    <CountdownView
      title={PosFlowConstants.REVERSE_PIKCUP_ATTEMPT_MSG}
      timeText={PosFlowConstants.POS_REVERSE_CHECK_STATUS_TEXT}
      failedText={PosFlowConstants.POS_REVERSE_PICKUP_FAILED_MSG}
      remaining={remaining}
      isFailed={Boolean(failedStatus)}
      onPress={onButtonClick}
    />
  );
};
