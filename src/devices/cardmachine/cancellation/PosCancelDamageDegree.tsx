/*
 * Lets the agent state the machine's damage during a cancellation. The provider supplies the list
 * of damages and handles the choice: it sends the damage, starts the merchant's consent and opens
 * the number check with the amounts from the first answer. The screen only wires these into the
 * shared step.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { ROUTERS } from '../../../constants/ROUTERS';
import { DamageStep } from '../../shared/pickup/DamageStep';
import type { ListSource } from '../../shared/useStepList';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { PosCancelProvider } from './PosCancelProvider';

export class PosCancelDamageDegreeDataProvider extends PosCancelProvider {
  readonly damage: ListSource = {
    request: PosCancelDataSource.getDamageDegree,
    // An arrow function, so `this.moves` is read when a failure occurs, not while the fields are
    // being set up.
    onFailure: ({ errorMsg }) => this.moves.failTo({}, 'fetchDamageDegree=>failure', { body: errorMsg }),
  };

  /** The service answers with the amounts that the merchant is then asked to agree to. */
  readonly onContinue = async (payload: object): Promise<void> => {
    // Without the setting the client's own wait applies.
    const timeout =
      Number(getGeneralConfigValue(GeneralConfigKeys.POS_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT)) ||
      undefined;
    // A setting of 0 or one that is no number also gives an undefined timeout.
    const answer = await this.ask(
      PosCancelDataSource.updateDamageDegree(this.flowId, payload, true, timeout),
    );
    // Without an answer there is nothing to show or follow, so the step stays where it is.
    if (!answer) return;
    if (!answer.success)
      return this.moves.showError('updateDamageDegreeFromSource=>failure', { body: answer.errorMsg });
    // Consent starts only once the damage is stored, as the amounts depend on it. If it does not
    // start, no screen is opened here.
    if (await this.startConsent('initConsentFromSource'))
      this.moves.push(ROUTERS.PosCancelVerifyNumber, 'initConsentFromSource=>success', {
        amountInfo: answer.data,
      });
  };
}

/** Step 3: the damage decides the cancellation charge. */
export const PosCancelDamageDegree = () => {
  const provider = useDataProvider((life) => new PosCancelDamageDegreeDataProvider(life));
  useScreenTransition(provider.deviceFields());
  return (
    <DamageStep
      texts={PosFlowConstants.POS_CANCELLATION_STEPS.PosDamageDegree}
      damages={provider.damage}
      onContinue={provider.onContinue}
    />
  );
};
