/*
 * Follows a mandate whose poll ended without an answer. The shared countdown calls
 * checkMandateSetupStatus and reads mandateSetupState: SUCCESS pushes the success page, FAILED
 * goes through showFailure. The button asks for the status at once or, when a failure is known,
 * opens the failure page.
 */
import { useOnTopBackHandler } from '../../components/hooks/useBackHandler';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { ROUTERS } from '../../constants/ROUTERS';
import { CountdownView } from '../shared/status/StatusView';
import { useStatusCountdown } from '../shared/status/useStatusCountdown';
import { UpiMandateConstants } from './UpiMandateConstants';
import { useMandatePage } from './useMandatePage';

const { MANDATE_SETUP_STATUS, MANDATE_CHECK_STATUS_TEXT, MANDATE_FAILED_MSG } = UpiMandateConstants;

/** After the wait on the QR code has run out: counts down until the service gives the mandate up. */
export const MandateSetupInProgress = () => {
  const provider = useMandatePage(ROUTERS.MandateSetupInProgress);
  const { remaining, failedStatus, check } = useStatusCountdown({
    request: provider.checkMandateSetupStatus,
    field: 'mandateSetupState',
    completed: [MANDATE_SETUP_STATUS.SETUP_COMPLETED],
    failed: [MANDATE_SETUP_STATUS.SETUP_FAILED],
    onCompleted: () => provider.moves.push(ROUTERS.MandateSetupPaymentSuccess, 'checkOrderStatus=>success'),
    successText: UpiMandateConstants.SUCCESS_TEXT,
    // Goes through showFailure so that a mandate given up here counts as a refusal; a second one
    // then brings CONTINUE beside RETRY.
    onFailed: () => provider.showFailure('checkOrderStatus=>failed', MANDATE_FAILED_MSG, true),
  });

  // Bound after the countdown's own, and so asked before it.
  useOnTopBackHandler(provider.onBack);

  const onPress = () => {
    if (!provider.moves.life.isOnTop) return;
    provider.postMandateEvent(AnalyticsEvents.MANDATE_SETUP_CHECK_STATUS, ROUTERS.MandateSetupInProgress, {
      mandateStatus: failedStatus,
    });
    // Pushed directly, so the press adds no refusal. Without params the failure page uses its
    // default text and offers RETRY alone.
    if (failedStatus) provider.moves.push(ROUTERS.MandateSetupFailed, 'checkOrderStatus=>onPress');
    else void check();
  };

  return (
    <CountdownView
      title={MANDATE_CHECK_STATUS_TEXT.MANDATE_STATUS_ATTEMPT_TEXT}
      timeText={MANDATE_CHECK_STATUS_TEXT.MANDATE_STATUS_PENDING_TEXT}
      failedText={MANDATE_FAILED_MSG}
      remaining={remaining}
      isFailed={failedStatus !== undefined}
      onPress={onPress}
    />
  );
};
