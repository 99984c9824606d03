import { useEffect, useRef } from 'react';
import { useOnTopBackHandler } from '../../components/hooks/useBackHandler';
import { useDataProvider } from '../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import type { MandateParams } from './MandateDataStore';
import { MandateSetupDataProvider } from './MandateSetupDataProvider';

/**
 * A page from the QR code on. Its back key, pressed again, asks whether to go on without a mandate. The page reports its
 * opening and closing; that of the setup hands in its params, which are stored before anything else happens.
 */
export const useMandatePage = (route: string, setup?: MandateParams): MandateSetupDataProvider => {
  const provider = useDataProvider((life) => new MandateSetupDataProvider(life));
  const firstSetup = useRef(setup);
  useOnTopBackHandler(provider.onBack);
  useEffect(() => {
    if (firstSetup.current) provider.beginSetup(firstSetup.current);
    provider.postMandateEvent(AnalyticsEvents.SCREEN_ENTER, route);
    return () => provider.postMandateEvent(AnalyticsEvents.SCREEN_EXIT, route);
  }, [provider, route]);
  return provider;
};
