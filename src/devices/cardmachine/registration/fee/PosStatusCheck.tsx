import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { wayOut } from '../../../../routing/wayOut';
import { CountdownView } from '../../../shared/status/StatusView';
import { useStatusCountdown } from '../../../shared/status/useStatusCountdown';
import { ATTEMPTING_DEVICE_MSG } from '../../../speaker/shared/constants/SbFlowTexts';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

const { ACCEPTED, DEPLOYMENT_IN_PROGRESS, ABORTED, REVERSAL_COMPLETED, REVERSAL_IN_PROGRESS } =
  PosFlowConstants.POS_ORDER_STATUS;

/** Counts down while the fee's outcome is open. */
export const PosStatusCheck = () => {
  const provider = useDataProvider((life) => new PosRegistrationProvider(life));
  const { moves } = provider;
  useScreenTransition(provider.orderFields());
  const { remaining, failedStatus, check } = useStatusCountdown({
    request: () => PosRegistrationDataSource.checkOrderStatus(provider.flowId, provider.merchantId),
    field: 'edcRegistrationStatus',
    completed: [ACCEPTED, DEPLOYMENT_IN_PROGRESS],
    failed: [ABORTED, REVERSAL_COMPLETED, REVERSAL_IN_PROGRESS],
    countsWithoutStatus: true,
    onAnswer: (status, { success, errorMsg }) => {
      provider.report(AnalyticsEvents.POS_ORDER_STATUS_CHECK, { success, errorMsg, status });
      if (!success) moves.showError('handleOrderStatusCheck=>failure', { body: errorMsg });
    },
    onCompleted: () => moves.push(ROUTERS.PosPaymentSuccess, 'handleOrderStatusCheck=>success'),
  });
  useOnTopBackHandler(() => wayOut(provider.life));

  const onButtonClick = () => {
    provider.report(AnalyticsEvents.POS_CHECK_STATUS_BTN, { status: failedStatus ?? '' });
    if (failedStatus) moves.backTo(ROUTERS.PosPlanDetails, 'onButtonClick=>ABORTED');
    else void check();
  };

  return (
    <CountdownView
      title={ATTEMPTING_DEVICE_MSG}
      timeText={PosFlowConstants.POS_CHECK_STATUS_TEXT}
      failedText={PosFlowConstants.POS_FAILED_MSG}
      remaining={remaining}
      isFailed={Boolean(failedStatus)}
      onPress={onButtonClick}
    />
  );
};
