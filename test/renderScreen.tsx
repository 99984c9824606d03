/**
 * `await renderScreen(<Login phoneNumber="…" />)` shows a screen in the app's store, theme and navigation;
 * `await renderScreen({ route: 'Login', screen: LoginScreen, params })` shows it as that route, with its params.
 * Every other route is there as an empty page: `openRoutes()` tells what the screen has opened.
 */
import { act, type RenderResult, render } from '@testing-library/react-native';
import { isValidElement, type ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { ROUTERS } from '../src/constants/ROUTERS';
import { NavigationBuilder } from '../src/navigation/NavigationBuilder';
import { navigationRef } from '../src/navigation/navigationRef';
import { RoutesStackBuilder } from '../src/navigation/RoutesStackBuilder';
import type { ScreenComponent } from '../src/navigation/routeRecords';
import { SceneBuilder } from '../src/navigation/SceneBuilder';
import { AppStore } from '../src/store/AppStore';
import { AppTheme } from '../src/uikit/AppTheme';

interface ScreenOnRoute {
  route: string;
  screen: ScreenComponent;
  params?: object;
  /** Routes beneath the screen, lowest first. */
  beneath?: string[];
}

const PHONE = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};

/** Left at once, so that the tested screen is mounted only once, with its params. */
const START = 'Start';

const EmptyPage = (): null => null;

export async function renderScreen(what: ReactElement | ScreenOnRoute): Promise<RenderResult> {
  const {
    route,
    screen,
    params,
    beneath = [],
  } = isValidElement(what) ? { route: 'TestedScreen', screen: () => what } : (what as ScreenOnRoute);
  const routes = new RoutesStackBuilder();
  for (const name of new Set([START, ...Object.values(ROUTERS), ...beneath, route])) {
    const component = name === route ? screen : EmptyPage;
    routes.addScene(new SceneBuilder(name, component).addHideNavNar(true).build());
  }
  const navigation = new NavigationBuilder({
    routes: [{ addToMainRoute: () => routes.build() }],
    initialScreen: START,
  })
    .setConfig({})
    .build();
  const view = render(
    <Provider store={AppStore}>
      <ThemeProvider theme={AppTheme}>
        <SafeAreaProvider initialMetrics={PHONE}>{navigation.initialize()}</SafeAreaProvider>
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
