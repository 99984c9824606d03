/*
 * Counts down while the fee's status is checked, and leads on when the order is completed.
 * useStatusCountdown sorts each status into completed, failed or still open and returns the failed
 * one, which then decides what the button does. Leaving for the right earlier step therefore
 * depends on failedStatus and not on the last answer.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { SB_ORDER_STATUS } from '../../../shared/constants/deviceFlowConstants';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { CountdownView } from '../../../shared/status/StatusView';
import { useStatusCountdown } from '../../../shared/status/useStatusCountdown';
import {
  DEVICE_MAPPING_ATTEMPT_MSG,
  ORDER_CHECK_STATUS_TEXT,
  SB_ORDER_FAILED_MSG,
  SETUP_FEE_PAID,
} from '../../shared/constants/SbFlowTexts';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

const { ORDER_COMPLETED, ORDER_FAILED, PAYMENT_FAILED } = SB_ORDER_STATUS;

/** Counts down while the fee's outcome is open. */
export const SbOrderInProgress = () => {
  const provider = useDeploymentStep(ROUTERS.SbOrderInProgress, SbDeploymentProvider);
  const { moves } = provider;
  const { remaining, failedStatus, check } = useStatusCountdown({
    request: () => SbMappingDataSource.checkOrderStatus(provider.registrationId, provider.merchantId),
    field: 'orderStatus',
    completed: [ORDER_COMPLETED],
    failed: [PAYMENT_FAILED, ORDER_FAILED],
    // The event's success tells whether a status was present: an empty orderStatus is posted as
    // false. The error sheet follows the answer's own success flag instead, so the two can differ.
    onAnswer: (orderStatus, answer) => {
      const { success, errorMsg } = answer;
      provider.post(AnalyticsEvents.SB_ORDER_STATUS_CHECK, {
        success: orderStatus !== '',
        errorMsg,
        orderStatus,
      });
      if (!success) moves.showError('checkOrderStatus=>failure', { body: errorMsg });
    },
    // A failed status settles the question that generatePaymentQR left open when it noted a
    // possible payment before pushing this screen.
    onFailed: () => noteMayBePaid(moves.life, false),
    onCompleted: () => moves.push(ROUTERS.SbSetupFeesPaymentSuccess, 'checkOrderStatus=>success'),
    successText: SETUP_FEE_PAID,
  });

  // After ORDER_FAILED the agent starts over at the store scan. After another failure, such as
  // PAYMENT_FAILED, the fee step is enough. With no failure yet, the press asks for the status at
  // once.
  const onPress = () => {
    provider.post(AnalyticsEvents.SB_SETUPFEES_CHECK_STATUS_BTN, { orderStatusState: failedStatus });
    if (failedStatus === ORDER_FAILED) {
      moves.backTo(ROUTERS.SbScanStoreQR, 'checkStatus=>ORDER_FAILED');
    } else if (failedStatus) {
      // The params are a new object at each press, so a second return to the fee step carries a
      // different reference from the first.
      moves.backTo(ROUTERS.SbSetupFeesInit, 'checkStatus=>isFailed', {
        params: { isRefresh: { isRefresh: true } },
      });
    } else {
      void check();
    }
  };

  return (
    <CountdownView
      title={DEVICE_MAPPING_ATTEMPT_MSG}
      timeText={ORDER_CHECK_STATUS_TEXT}
      failedText={SB_ORDER_FAILED_MSG}
      remaining={remaining}
      isFailed={Boolean(failedStatus)}
      onPress={onPress}
    />
  );
};
