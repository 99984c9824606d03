/*
 * Asks why the machine is taken back and opens the workflow on the backend with that reason. The
 * store must already hold the device, merchant and store, which the scan step writes there. The
 * flow id in the answer is kept for the steps that follow, whose requests are addressed with it.
 * The way back depends on whether the agent came through the scan or straight from
 * troubleshooting.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { readFlag, readText } from '../../../utils/read';
import { entryPointOf } from '../../shared/getEntryPoint';
import { ReasonStep } from '../../shared/pickup/ReasonStep';
import type { ListSource } from '../../shared/useStepList';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { CANCELLATION_SCREENS, PosCancelProvider } from './PosCancelProvider';

export class PosCancelPickupReasonDataProvider extends PosCancelProvider {
  readonly reasons: ListSource = {
    request: PosCancelDataSource.getReasonsForReversePickup,
    onFailure: ({ errorMsg }) =>
      this.moves.failTo({}, 'getReasonsForReversePickupFromSource=>failure', { body: errorMsg }),
  };

  /**
   * Only reports the choice. The workflow itself starts in `handleInitFlow`, once the agent
   * continues.
   */
  readonly reportReason = (reason: string | undefined): void =>
    this.post(AnalyticsEvents.SB_REVERSE_REASON_FOR_PICKUP_SELECTED, {
      posDeviceId: this.store.getDeviceId(),
      flowId: this.flowId,
      reason,
    });

  readonly handleInitFlow = async (reasonType: string): Promise<void> => {
    const { merchantId, storeId, store } = this;
    // Derived from the params kept at the scan step: a task with `taskInstanceId` `TI1` gives `{
    // type: 'TASK', taskId: 'TI1' }`.
    const entryPoint = entryPointOf(store.getSourceParams());
    const answer = await this.ask(
      PosCancelDataSource.initWorkFlow({
        merchantId,
        deviceId: store.getDeviceId(),
        storeId,
        reasonType,
        entryPoint,
      }),
    );
    if (!answer) return;
    // A success without a readable `flowId` is treated like a failure, because the next steps
    // could not address their requests.
    const flowId = answer.success ? readText(answer.data, 'flowId') : '';
    if (!flowId)
      return this.moves.showError('reversePickupWorkflowInitfromSource=>failure', { body: answer.errorMsg });
    // Stored before the push, so the next screen finds the flow id when it opens.
    store.setFlowId(flowId);
    this.moves.push(ROUTERS.PosCancelDamageDegree, 'reversePickupWorkflowInitfromSource=>success');
  };

  /** After troubleshooting the agent has never seen the scan step beneath. */
  readonly backHandler = (): void => {
    // After troubleshooting, back names the screen the agent came from and passes the flow's own
    // screens along, so the scan step beneath closes too. Otherwise no target is named.
    const source = this.store.getSourceParams();
    if (readFlag(source, 'isTroubleshoot'))
      this.moves.backTo(readText(source, 'sourceScreen'), 'backHandler', { flow: CANCELLATION_SCREENS });
    else this.moves.backTo(undefined, 'backHandler');
  };
}

/** Step 2: why the machine is taken back. */
export const PosCancelPickupReason = () => {
  const provider = useDataProvider((life) => new PosCancelPickupReasonDataProvider(life));
  useScreenTransition(provider.deviceFields());
  return (
    <ReasonStep
      texts={PosFlowConstants.POS_CANCELLATION_STEPS.PosPickupReason}
      reasons={provider.reasons}
      deviceLabel={PosFlowConstants.POS_DEVICE_ID_TEXT}
      deviceId={provider.store.getDeviceId()}
      label={PosFlowConstants.REASON_FOR_PICKUP_TEXT}
      onBack={provider.backHandler}
      onChoose={provider.reportReason}
      onContinue={provider.handleInitFlow}
    />
  );
};
