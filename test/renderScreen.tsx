/**
 * `await renderScreen(<MyPart title="x" />)` shows a part in the app's store, theme and navigation;
 * `await renderScreen({ route: 'Login', screen: LoginScreen, params })` shows a screen as that route. Every other
 * route is there as an empty page: `openRoutes()` tells what was opened. Without `screen` all routes are the app's.
 * The app's one dialog shows above either.
 */
import { act, type RenderResult, render } from '@testing-library/react-native';
import { isValidElement, type ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { holdSubject } from '../src/app/holdSubject';
import { AlertModal } from '../src/app/overlays/AlertModal';
import { ROUTERS } from '../src/constants/ROUTERS';
import { NavigationBuilder } from '../src/navigation/NavigationBuilder';
import { navigationRef } from '../src/navigation/navigationRef';
import { RoutesStackBuilder } from '../src/navigation/RoutesStack';
import type { RouteGroup, ScreenComponent } from '../src/navigation/routeRecords';
import { SceneBuilder } from '../src/navigation/SceneBuilder';
import { AppStore } from '../src/store/AppStore';
import { AppTheme } from '../src/uikit/theme/AppTheme';

interface ScreenOnRoute {
  route: string;
  screen?: ScreenComponent;
  params?: object;
  /** Routes beneath the screen, lowest first. */
  beneath?: string[];
  /** Further screens of a flow, by their routes, in place of empty pages. */
  others?: Record<string, ScreenComponent>;
}

const PHONE = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};

/** Left at once, so that the tested screen is mounted only once, with its params. */
export const START = 'Start';

const EmptyPage = (): null => null;

const group = (screens: Record<string, ScreenComponent>): RouteGroup => ({
  addToMainRoute() {
    const routes = new RoutesStackBuilder();
    for (const [name, screen] of Object.entries(screens)) {
      routes.addScene(new SceneBuilder(name, screen).addHideNavNar(true).build());
    }
    return routes.build();
  },
});

/** Loaded only when asked for: it brings the whole app with it. */
const appRoutes = (): readonly RouteGroup[] =>
  jest.requireActual<typeof import('../src/app/routes/RouteRegistry')>('../src/app/routes/RouteRegistry')
    .RouteRegistry;

export async function renderScreen(what: ReactElement | ScreenOnRoute): Promise<RenderResult> {
  const {
    route,
    screen,
    params,
    beneath = [],
    others,
  }: ScreenOnRoute = isValidElement(what)
    ? { route: 'TestedScreen', screen: () => what }
    : (what as ScreenOnRoute);
  const emptyPages = [...Object.values(ROUTERS), ...beneath].map((name) => [name, EmptyPage] as const);
  const groups = screen
    ? [group({ ...Object.fromEntries(emptyPages), ...others, [route]: screen })]
    : appRoutes();
  const navigation = new NavigationBuilder({
    routes: [group({ [START]: EmptyPage }), ...groups],
    initialScreen: START,
  })
    .setConfig({ holdSubject })
    .build();
  const view = render(
    <Provider store={AppStore}>
      <ThemeProvider theme={AppTheme}>
        <SafeAreaProvider initialMetrics={PHONE}>
          {navigation.initialize()}
          <AlertModal />
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>,
  );
  await act(async () => {
    const names = [...beneath, route];
    navigationRef.current?.resetRoot({
      index: names.length - 1,
      routes: names.map((name) => (name === route ? { name, params } : { name })),
    });
  });
  return view;
}

/** The open routes, lowest first. */
export function openRoutes(): { name: string; params: unknown }[] {
  const { routes = [] } = navigationRef.current?.getRootState() ?? {};
  return routes.map(({ name, params }) => ({ name, params }));
}

export const openRouteNames = (): string[] => openRoutes().map(({ name }) => name);
