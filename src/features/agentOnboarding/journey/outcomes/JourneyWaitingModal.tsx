/*
 * Covers the screen with a waiting modal while checkJourneyCompletion asks for the next step.
 */
import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { WaitingModal } from '../../../../components/modals/WaitingModal';
import { JourneyDataProvider } from '../../shared/JourneyDataProvider';
import { SelfOnboardingConstants } from '../../shared/SelfOnboardingConstants';

/** Shows while the server names no step. Only the journey's own navigation ends it. */
export const JourneyWaitingModal = () => {
  const provider = useDataProvider((life) => new JourneyDataProvider(life));
  // Returning true marks the key as handled, so the default back navigation does not run. Unlike
  // refuseBack, this shows no toast.
  useOnTopBackHandler(() => true);
  useEffect(() => provider.checkJourneyCompletion(), [provider]);
  return <WaitingModal header={SelfOnboardingConstants.JOURNEY_WAITING_MODAL_HEADER} />;
};
