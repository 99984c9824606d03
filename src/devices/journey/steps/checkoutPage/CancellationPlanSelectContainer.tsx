import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { ownEntry } from '../../../../utils/object';
import { readNumber } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { FeeStep } from '../../../shared/fee/FeeStep';
import { SkipOtpCard } from '../../../shared/fee/SkipOtpCard';
import { ListPending } from '../../../shared/useStepList';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';
import { CancelPlanSelectDataProviderImpl } from './CancelPlanSelectDataProviderImpl';

/** The fee of the service: the agent confirms it, or the merchant keeps the device. */
export const CancellationPlanSelectContainer = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, CancelPlanSelectDataProviderImpl);
  const { plans, isLoading, failure } = useObservable(provider.state);
  const offerColor = useThemeInComp().theme.color.tag.alert;
  useOnOpen(provider.fetchPlans);

  const { params, permissions } = screen;
  const maySkipOtp = ownEntry(permissions, provider.text('allowSkipOtp.permissionName')) === true;
  const wait = readNumber(params, 'allowSkipOtp.timerInMilliseconds', -1);

  return (
    <FeeStep
      headerTitle={provider.text('headerTitle')}
      stepTitle={provider.text('stepTitle')}
      step={params.stepNumber}
      onBack={() => provider.goBack()}
      plans={plans}
      textsOf={({ fee }, index) => {
        const texts = fee && provider.cardTexts(index);
        return texts && { ...texts, offerColor };
      }}
      isLoading={isLoading}
      keepText={provider.text('secondaryButtonText')}
      onKeep={provider.navigateToSourceScreen}
      confirmText={provider.text('primaryButtonText')}
      onConfirm={provider.planSelectionConfirm}
      footerContent={(plan) =>
        maySkipOtp ? (
          <SkipOtpCard
            title={provider.text('allowSkipOtp.title')}
            preTimeElapsed={provider.text('allowSkipOtp.preTimeElapsed')}
            postTimeElapsed={provider.text('allowSkipOtp.postTimeElapsed')}
            timerInMilliseconds={wait < 0 ? undefined : wait}
            onSkip={() => provider.onSkipOtpClickCallback(plan)}
          />
        ) : null
      }
    >
      {failure ? <ListPending failure={failure} reload={provider.fetchPlans} /> : null}
    </FeeStep>
  );
};
