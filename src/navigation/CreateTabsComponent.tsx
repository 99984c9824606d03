import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, type ReactElement, type ReactNode, useContext, useMemo } from 'react';
import { TabGravity } from './enums';
import { routeParamsAsProps } from './routeParamsAsProps';
import type { TabRecord } from './routeRecords';
import type { TabBarOptions, TabStack, TabStackMeta } from './TabStack';

const Tabs = createMaterialTopTabNavigator();

/** The labels of more tabs would run into each other. */
const MOST_TABS_IN_LARGE_TYPE = 3;

const toNavigatorOptions = (options: TabBarOptions = {}): MaterialTopTabNavigationOptions => ({
  tabBarActiveTintColor: options.activeTintColor,
  tabBarInactiveTintColor: options.inactiveTintColor,
  tabBarLabelStyle: options.labelStyle,
  tabBarStyle: options.style,
  tabBarIndicatorStyle: options.indicatorStyle,
  tabBarItemStyle: { paddingHorizontal: 0 },
  lazy: options.isLazy,
});

/**
 * The navigator would take params of the screen around it as orders of its own: "screen" as the tab to open, "state"
 * as all of its routes. They are the screen's data, and may come from a push.
 */
const WithoutOuterParams = ({ children }: { children: ReactNode }) => {
  const outer = useContext(NavigationRouteContext);
  const route = useMemo(() => outer && { ...outer, params: undefined }, [outer]);
  return <NavigationRouteContext value={route}>{children}</NavigationRouteContext>;
};

const drawTabs = (
  tabs: readonly TabRecord[],
  initialRoute: string | undefined,
  options: TabBarOptions | undefined,
  position: 'top' | 'bottom',
): ReactElement => (
  <WithoutOuterParams>
    <Tabs.Navigator
      // A name that none of the tabs has would be refused by the navigator.
      initialRouteName={tabs.some(({ key }) => key === initialRoute) ? initialRoute : undefined}
      // A step back leaves the screen that shows the tabs, whichever of them is open.
      backBehavior="none"
      tabBarPosition={position}
      screenOptions={{
        ...toNavigatorOptions(options),
        tabBarAllowFontScaling: tabs.length <= MOST_TABS_IN_LARGE_TYPE,
      }}
    >
      {tabs.map(({ key, component, props, tabDisplayName }) => {
        const Screen = component as ComponentType<object>;
        return (
          <Tabs.Screen key={key} name={key} options={{ title: tabDisplayName }}>
            {({ route }) => <Screen {...props} {...routeParamsAsProps(route.params)} />}
          </Tabs.Screen>
        );
      })}
    </Tabs.Navigator>
  </WithoutOuterParams>
);

export const CreateTopTabBarNavigation = (
  tabs: readonly TabRecord[],
  initialRoute?: string,
  screenOptions?: TabBarOptions,
): ReactElement => drawTabs(tabs, initialRoute, screenOptions, 'top');

export const CreatBottomTabNavigationRoot = (
  tabs: readonly TabRecord[],
  meta: TabStackMeta,
  rootScene: string,
): ReactElement => drawTabs(tabs, meta.initialRoute ?? rootScene, meta.screenOptions?.(), 'bottom');

/** Draws a screen's own tab set; without any tab there is nothing to draw. */
export const CreateTabsComponent = (tabStack: TabStack): ReactElement | null => {
  const tabs = tabStack.getTabs();
  const meta = tabStack.getTabStackMeta();
  if (tabs.length === 0) {
    return null;
  }
  return tabStack.getTabsStackGravity() === TabGravity.TOP
    ? CreateTopTabBarNavigation(tabs, meta.initialRoute, meta.screenOptions?.())
    : CreatBottomTabNavigationRoot(tabs, meta, tabStack.getRootScene());
};
