import { Page } from '../../../../components/layout/Page';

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
