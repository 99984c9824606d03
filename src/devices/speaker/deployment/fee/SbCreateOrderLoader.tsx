/*
 * Waits while the order for the speaker's service is created, then goes on to the fee, shows a
 * timeout or fails the wait. DeviceWait calls createOrder and lends it showTimeout. The
 * mayLackOrder flag set here is shared through the deployment with the fee step, which reads it
 * when it retries.
 */
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { hasGoneThrough } from '../../../shared/hasGoneThrough';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import { DEVICE_ENABLE_MSG, SB_CREATE_ORDER_LOADING_MSG } from '../../shared/constants/SbFlowTexts';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';

export class SbCreateOrderLoaderDataProvider extends SbDeploymentProvider {
  readonly createOrder = async (showTimeout: () => void): Promise<void> => {
    const answer = await this.orderService();
    if (!answer) return;
    const { errorMsg } = answer;

    // An unsuccessful answer can pass this check too. Then mayLackOrder becomes true, and the fee
    // step orders again from its second try on; with success it becomes false.
    if (hasGoneThrough(this.registrationId, 'order/create', answer)) {
      // A refusal may have another reason than an order that exists: then the fee's step sends it again.
      this.deployment.mayLackOrder = !answer.success;
      this.moves.push(ROUTERS.SbSetupFeesInit, 'createOrder=>success');
    } else if (answer.isTimeout) {
      // The agent stays on this screen after a timeout, as no route is pushed.
      showTimeout();
      this.post(AnalyticsEvents.SB_CREATEORDER_TIMEOUT, { errorMsg });
    } else {
      this.failWait(answer, 'createOrder', ROUTERS.SbDeviceActivationSuccess);
    }
  };
}

/** Orders the speaker's service for the merchant. */
export const SbCreateOrderLoader = () => {
  const provider = useDeploymentStep(ROUTERS.SbCreateOrderLoader, SbCreateOrderLoaderDataProvider);
  return (
    <DeviceWait
      wait={provider.createOrder}
      title={DEVICE_ENABLE_MSG}
      message={SB_CREATE_ORDER_LOADING_MSG}
      waitingTime={GeneralConfigKeys.SB_CREATE_ORDER_WAITING_TIME}
    />
  );
};
