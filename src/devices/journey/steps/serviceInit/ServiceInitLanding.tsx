import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { Page } from '../../../../components/layout/Page';
import { Loader } from '../../../../uikit/status/Loader';
import { UnlessHalted } from '../../common/Halt';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { ServiceInitScreen } from '../../engine/stepContract';
import { ServiceInitDataProviderImpl } from './ServiceInitDataProviderImpl';

/** Waits while the server opens the service and names the steps that follow. */
export const ServiceInitLanding = (screen: ServiceInitScreen) => {
  const provider = useJourneyStep(screen, ServiceInitDataProviderImpl);
  useOnOpen(provider.initializeServiceInit);
  return (
    <UnlessHalted halt={provider.halt}>
      <Page>
        <Loader />
      </Page>
    </UnlessHalted>
  );
};
