/*
 * Opens the replacement at the service and has a code sent to the merchant, while a waiting screen
 * is shown. The two requests depend on each other: the first yields the flow id that the second is
 * addressed to, and the second yields the session for the code step. A refusal of either one
 * returns to the source, since no later step can work without both ids.
 */
import { ROUTERS } from '../../../../constants/ROUTERS';
import { readText } from '../../../../utils/read';
import { entryPointOf } from '../../../shared/getEntryPoint';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbRpInitValidationLoaderDataProvider extends SbReplacementProvider {
  async handleReplacementInitFlow(reasonType: string): Promise<void> {
    const { merchantId, storeId, store } = this;
    // Tells the service where the agent came from. A start from the task with instance TI1 becomes
    // the type TASK with the task id TI1.
    const entryPoint = entryPointOf(store.getSourceParams());
    const init = await this.ask(
      SbReplacementDataSource.initWorkFlow({
        merchantId,
        deviceId: store.getDeviceId(),
        storeId,
        reasonType,
        entryPoint,
      }),
    );
    if (!init) return;
    const flowId = readText(init.data, 'flowId');
    // A success without a flow id is treated as a refusal, because the requests that follow carry
    // the id in their path.
    if (!init.success || !flowId)
      return this.returnToSource('replacementPickupWorkflowInit=>failure', {
        body: init.errorMsg,
        trackedAs: 'navigate',
      });
    // Must be stored before the consent request below, which takes no id as an argument although
    // its path contains one.
    store.setFlowId(flowId);

    const consent = await this.ask(this.replacePickupConsentInit());
    if (!consent) return;
    const sessionId = readText(consent.data, 'sessionId');
    if (!consent.success || !sessionId)
      return this.returnToSource('replacePickupConsentInit=>failure', {
        body: consent.errorMsg,
        trackedAs: 'navigate',
      });
    // Stored before the code step opens, which verifies the merchant's code within this session.
    this.setSessionToken(sessionId);
    this.moves.push(ROUTERS.SbReplacementVerifyOTP, 'replacePickupConsentInit=>Success');
  }
}

/** Waits while the service opens the replacement and sends the merchant's code. */
export const SbRpInitValidationLoader = ({ reasonType = '' }: { reasonType?: string }) => {
  const provider = useReplacementStep(SbRpInitValidationLoaderDataProvider);
  return (
    <DeviceWait
      title="Validating if the device is eligible for replacement"
      message=""
      wait={() => provider.handleReplacementInitFlow(reasonType)}
    />
  );
};
