/*
 * Places the order while a waiting view is shown, then picks the next screen from the answer. An
 * accepted or unanswered request goes on to the fee step. A refused one leads back with an error:
 * to the store scan if the session has expired, otherwise to the plan step.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import { SB_CREATE_ORDER_LOADING_MSG } from '../../../speaker/shared/constants/SbFlowTexts';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

export class PosCreateOrderLoaderDataProvider extends PosRegistrationProvider {
  readonly handleCreateOrderPolling = async (): Promise<void> => {
    const answer = await this.createOrder();
    // An undefined result moves nowhere. It differs from an answer marked `isUnanswered`, which
    // does go on to the fee, with `mayLackOrder` set to true so that a retry there can place the
    // order.
    if (!answer) return;
    // After a lost answer the fee shows whether there is an order: a new registration would make a second one.
    if (answer.success || answer.isUnanswered)
      this.moves.push(ROUTERS.PosSetupFeesInit, 'handleCreateOrderPolling=>success', {
        mayLackOrder: answer.isUnanswered,
      });
    else
      this.moves.failTo(
        { route: answer.isSessionExpired ? ROUTERS.PosScanStoreQR : ROUTERS.PosPlanDetails },
        'handleCreateOrderPolling=>failure',
        { body: answer.errorMsg },
      );
  };
}

/** Turns the registration that the merchant has agreed to into an order. */
export const PosCreateOrderLoader = () => {
  const provider = useDataProvider((life) => new PosCreateOrderLoaderDataProvider(life));
  useScreenTransition(provider.orderFields());
  return (
    <DeviceWait
      wait={provider.handleCreateOrderPolling}
      title={PosFlowConstants.CREATE_ORDER_ATTEMPT_TEXT}
      message={SB_CREATE_ORDER_LOADING_MSG}
      waitingTime={GeneralConfigKeys.POS_CREATE_ORDER_WAITING_TIME}
    />
  );
};
