import { useState } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { JourneyScreen } from '../engine/stepContract';
import { getScreenMeta } from './JourneyUtils';

/** The provider of a step's screen. The screen posts its events, and its back key goes to the provider. */
export const useJourneyStep = <Screen extends JourneyScreen, Provider extends { goBack(): void }>(
  screen: Screen,
  Provider: new (life: ScreenLife, screen: Screen) => Provider,
  eventFields?: object,
): Provider => {
  const provider = useDataProvider((life) => new Provider(life, screen));
  const [fields] = useState(() => ({ ...getScreenMeta(screen.params), ...eventFields }));
  useScreenTransition(fields);
  useOnTopBackHandler(() => void provider.goBack());
  return provider;
};
