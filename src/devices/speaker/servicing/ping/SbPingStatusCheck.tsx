/*
 * Waits for the outcome of a ping that has already been started and passes it to the result screen
 * as a single flag. On opening, the provider starts one long poll with the workflow id from the
 * route. The end of that poll moves the flow on, not the countdown, and back presses do not leave
 * the screen meanwhile. Whatever is not a clear ONLINE is passed on as a timeout.
 */
import { postEvent } from '../../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { readFlag, readRecord, readText } from '../../../../utils/read';
import { MAIL_BOX_TIMEOUT } from '../../../shared/constants/deviceFlowConstants';
import { BACK_PREVENT_MSG } from '../../../shared/constants/deviceFlowTexts';
import { SmartDeviceBaseDataProvider } from '../../../shared/SmartDeviceBaseDataProvider';
import { StatusView } from '../../../shared/status/StatusView';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { useBackgroundTimer } from '../../../shared/useBackgroundTimer';
import { TQ_WORK_FLOWS } from '../../shared/constants/SbFlowConstants';
import { PING_ATTEMPT_MSG, PING_ATTEMPT_TIMEOUT_MSG } from '../../shared/constants/SbServiceTexts';
import { SbPingDataSource } from './SbPingNetworkHelper';

export class SbPingStatusCheckDataProvider extends SmartDeviceBaseDataProvider {
  async checkPingStatus(workflowId: string): Promise<void> {
    const result = await SbPingDataSource.fetchPingTestStatus(workflowId);
    // The poll can outlast the screen. Without this check a late result would pull the agent away
    // from wherever they are by then.
    if (!this.life.isOpen) return;
    const post = (eventType: string, status: object) =>
      postEvent(eventType, { bulk: false, eventData: { workflowId, status: JSON.stringify(status) } });

    const data = readRecord(result.data, 'data');
    // Both conditions are needed: { success: true, data: { status: 'OFFLINE' } } passes the first
    // but not the second, and so ends as a timeout.
    if (readFlag(result.data, 'success') && data.status === 'ONLINE') {
      post(AnalyticsEvents.PING_DEVICE_CALLBACK_SUCCESS, data);
      this.moves.navigate(ROUTERS.SbPingSuccces, 'checkPingStatus=>success', { isTimeout: false });
    } else {
      this.moves.navigate(ROUTERS.SbPingSuccces, 'checkPingStatus=>failure', { isTimeout: true });
      // A poll that succeeded with another status has no error, so the event then carries '{}'.
      post(AnalyticsEvents.PING_DEVICE_TIMEOUT, result.error ?? {});
    }
  }
}

/** Waits for the speaker's answer. The time only shows how long the poll may last. */
export const SbPingStatusCheck = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbPingStatusCheckDataProvider(life));
  const workflowId = readText(params, 'workflowId');
  const { timeRemaining } = useBackgroundTimer(Number(MAIL_BOX_TIMEOUT));
  useScreenTransition({
    screenName: ROUTERS.SbPingStatusCheck,
    workFlowType: TQ_WORK_FLOWS.PING_TEST,
    flowId: workflowId,
  });
  // Leaving would lose the outcome, since checkPingStatus drops a result that comes after the
  // screen has closed.
  useOnTopBackHandler(stayHere);
  useOnOpen(() => provider.checkPingStatus(workflowId));
  return (
    <StatusView
      title={PING_ATTEMPT_MSG}
      lines={[PING_ATTEMPT_TIMEOUT_MSG]}
      remaining={timeRemaining}
      note={BACK_PREVENT_MSG}
    />
  );
};
