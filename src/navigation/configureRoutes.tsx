/*
 * Turns the registered route records into the elements that the root stack takes as its children.
 * Scenes, modals and stack groups share one path: `withRouteParams` wraps each component, and
 * `RootScreen` puts its route key and navigation object into a context. A tab set takes its own
 * path, since its content is built from a `TabStack`, but it stands inside the same context.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, type ReactElement, type ReactNode, useMemo } from 'react';
import { CreateTabsComponent } from './CreateTabsComponent';
import type { StackGroupRecord } from './getRegisteredRoutes';
import { RootStack } from './RootStack';
import { routeParamsAsProps } from './routeParamsAsProps';
import type { ModalRecord, SceneRecord, ScreenComponent, ScreenProps } from './routeRecords';
import type { TabStack } from './TabStack';
import { RootScreenContext } from './useScreenLife';

type RouteOptions = (at: {
  route: RouteProp<ParamListBase>;
  navigation: ScreenProps['navigation'];
}) => NativeStackNavigationOptions;

export const RootScreen = ({
  navigation,
  route: { key },
  children,
}: ScreenProps & { children: ReactNode }) => {
  // Keeps the same context value while key and navigation stay the same, so readers of the context
  // don't render again with every render of the screen.
  const screen = useMemo(() => ({ key, navigation }), [key, navigation]);
  return <RootScreenContext value={screen}>{children}</RootScreenContext>;
};

/** Gives a screen its route's params as properties. Made once a route: a new one would lose the screen's state. */
const withRouteParams = (component: ScreenComponent, fixedProps?: object) => {
  const Screen = component as ComponentType<object>;
  return ({ navigation, route }: ScreenProps) => {
    // Later entries win: a param replaces a fixed property of the same name, and neither can
    // displace the real `navigation` and `route`.
    const props = { ...fixedProps, ...routeParamsAsProps(route.params), navigation, route };
    return (
      <RootScreen navigation={navigation} route={route}>
        <Screen {...props} />
      </RootScreen>
    );
  };
};

const optionsOf = ({
  hideNavBar,
  navBar,
  gestureEnabled,
}: SceneRecord): RouteOptions | NativeStackNavigationOptions => {
  // An unset value stays out of the options, because an explicit undefined would overwrite a
  // default of the navigator.
  const gesture = gestureEnabled === undefined ? {} : { gestureEnabled };
  // Only an explicit false together with a bar gives a header; undefined counts as hidden.
  if (hideNavBar !== false || !navBar) {
    return gesture;
  }
  // Wrapped outside the callback below: that one runs repeatedly, and a new component type each
  // time would mount the bar afresh.
  const NavBar = withRouteParams(navBar);
  return ({ route, navigation }) => ({
    ...gesture,
    headerShown: true,
    header: () => <NavBar route={route} navigation={navigation} />,
  });
};

export const configureSceneList = (scenes: readonly SceneRecord[]): ReactElement[] =>
  scenes.map((scene) => (
    <RootStack.Screen
      key={scene.key}
      name={scene.key}
      component={withRouteParams(scene.component, scene.props)}
      options={optionsOf(scene)}
    />
  ));

export const configureModalList = (modals: readonly (ModalRecord | SceneRecord)[]): ReactElement[] =>
  configureSceneList(modals);

export const configureStackGroupList = (stacks: readonly StackGroupRecord[]): ReactElement[] =>
  stacks.map(({ key, children }) => (
    <RootStack.Group key={key}>{configureSceneList(children)}</RootStack.Group>
  ));

/** A tab set on the root level is a screen under the name of its root scene. */
export const configureTabsList = (tabStacks: readonly TabStack[]): ReactElement[] =>
  tabStacks.map((tabStack) => (
    <RootStack.Screen key={tabStack.getRootScene()} name={tabStack.getRootScene()}>
      {(screen) => <RootScreen {...screen}>{CreateTabsComponent(tabStack)}</RootScreen>}
    </RootStack.Screen>
  ));
