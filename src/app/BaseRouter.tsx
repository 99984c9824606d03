import { memo, type ReactElement, useLayoutEffect, useState } from 'react';
import { postBulkEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { ROUTERS } from '../constants/ROUTERS';
import { RootScreen } from '../navigation/configureRoutes';
import { NavigationTypes } from '../navigation/enums';
import { NavigationBuilder } from '../navigation/NavigationBuilder';
import { defaultNavigatorScreenOptions, transparentModalOptions } from '../navigation/RootStack';
import type { ScreenProps } from '../navigation/routeRecords';
import { NotificationProvider } from '../routing/NotificationContext';
import { ErrorBoundary } from '../uikit/status/ErrorBoundary';
import { holdSubject } from './holdSubject';
import { AlertModal } from './overlays/AlertModal';
import { NoNetwork } from './overlays/NoNetwork';
import { SessionRenewal } from './overlays/SessionRenewal';
import { Timer } from './overlays/Timer';
import { RouteRegistry } from './routes/RouteRegistry';
import { useDeeplinkListenerHook } from './useDeeplinkListenerHook';

/** A screen that breaks says so in its own place: React would take down the whole app with it. */
const guardScreen = ({ children, navigation, route }: ScreenProps & { children: ReactElement }) => (
  <ErrorBoundary>
    {children}
    <RootScreen navigation={navigation} route={route}>
      <SessionRenewal route={route.name} />
    </RootScreen>
  </ErrorBoundary>
);

const createRootView = () =>
  new NavigationBuilder({ routes: RouteRegistry, initialScreen: ROUTERS.SplashScreen })
    .setPlugin(NavigationTypes.stackNavigation)
    .setConfig({
      mainRoutesScreenOptions: defaultNavigatorScreenOptions,
      modalRoutesScreenOptions: { ...transparentModalOptions, presentation: 'transparentModal' },
      screenLayout: guardScreen,
      holdSubject,
    })
    .build()
    .initialize();

interface Props {
  /** Text of the payload that the host opened the app with. */
  payload: string | null;
}

/** The frame of every screen: the navigator, and above it what can cover any screen. */
export const BaseRouter = memo(({ payload }: Props) => {
  useDeeplinkListenerHook();
  // Made once: a new navigator would lose the whole stack and start the app over.
  const [rootView] = useState(createRootView);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each payload opens the app anew
  useLayoutEffect(() => {
    postBulkEvent(AnalyticsEvents.BUNDLE_OPENED_RN);
  }, [payload]);

  return (
    <NotificationProvider notificationString={payload}>
      {rootView}
      <Timer />
      <NoNetwork />
      <AlertModal />
    </NotificationProvider>
  );
});
BaseRouter.displayName = 'BaseRouter';
