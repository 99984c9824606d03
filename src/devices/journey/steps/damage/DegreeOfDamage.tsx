import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { DamageStep } from '../../../shared/pickup/DamageStep';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';
import { DegreeOfDamageDataSource } from './DegreeOfDamageNetworkHelper';

class DegreeOfDamageDataProviderImpl extends StepProvider {
  readonly damages = this.listOf([this.meta.workFlowId], () =>
    DegreeOfDamageDataSource.getDamageDegreePF(this.meta.workFlowId),
  );

  readonly onContinue = async (payload: object): Promise<void> => {
    const answer = await this.ask(DegreeOfDamageDataSource.updateDamageDegree(this.meta.workFlowId, payload));
    if (!answer) return;
    if (!answer.success) return this.fail(answer, AnalyticsEvents.SMART_DEVICES_DAMAGE_DEGREE_FAILURE);
    this.onComplete();
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_DAMAGE_DEGREE_SUCCESS, { success: true });
  };
}

export const DegreeOfDamage = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, DegreeOfDamageDataProviderImpl);
  return (
    <DamageStep
      {...provider.frame('stepTitle')}
      damages={provider.damages}
      onContinue={provider.onContinue}
    />
  );
};
