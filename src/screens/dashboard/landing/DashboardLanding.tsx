import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { Color } from '../../../uikit/tokens/Color';
import { DashboardContainer } from './DashboardContainer';
import { DashboardLandingProviderImpl } from './DashboardLandingProviderImpl';
import { DashboardShimmer } from './DashboardShimmer';

const Screen = styled.View`
  flex: 1;
  background-color: ${Color.Background.mediumLite};
`;

interface DashboardLandingProps {
  /** The app has just started. */
  isOnAppOpen?: unknown;
  /** What the host's identity verification gives back. */
  meta?: unknown;
}

/** The home route: a skeleton until the agent's profile is there. */
export const DashboardLanding = ({ isOnAppOpen, meta }: DashboardLandingProps) => {
  const [isLoading, setLoading] = useState(true);
  const provider = useDataProvider((life) => new DashboardLandingProviderImpl({ setLoading }, life));

  // biome-ignore lint/correctness/useExhaustiveDependencies: later params belong to a screen that stands already
  useEffect(() => {
    provider.onInit(isOnAppOpen === true);
    return () => provider.onDestroy();
  }, [provider]);

  useEffect(() => {
    if (typeof meta === 'string') {
      provider.onZvSdkCallback(meta);
    }
  }, [provider, meta]);

  useFocusedEffectWrapper(() => provider.onFocus());

  return <Screen>{isLoading ? <DashboardShimmer /> : <DashboardContainer />}</Screen>;
};
