/*
 * Builds the root stack from the route groups. The constructor reads the groups once, enters their
 * routes in the route table and turns them into screen elements. generateRootStack() then places
 * these in the navigator's main and modal groups, and CreateRootStack() wraps the result in the
 * container that the navigation actions reach through navigationRef.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import {
  configureModalList,
  configureSceneList,
  configureStackGroupList,
  configureTabsList,
} from './configureRoutes';
import { type HoldSubject, registerSubject, UncoverWork } from './coveredWork';
import { getRegisteredRoutes } from './getRegisteredRoutes';
import { onScreenFocus } from './interruptedFlows';
import { isReadyRef, navigationRef } from './navigationRef';
import { defaultNavigatorScreenOptions, RootStack, transparentModalOptions } from './RootStack';
import type { RouteGroup, ScreenProps } from './routeRecords';
import { registerRoutes } from './routeTable';
import type { StatusBarOptions } from './StatusBarView';

/**
 * For the two screen options, a missing value selects the defaults from RootStack, whereas an
 * empty object counts as given and keeps those defaults out.
 */
export interface NavigationConfig {
  mainRoutesScreenOptions?: NativeStackNavigationOptions;
  modalRoutesScreenOptions?: NativeStackNavigationOptions;
  statusBarOptions?: StatusBarOptions;
  /** Stands around each screen. */
  screenLayout?: (screen: ScreenProps & { children: ReactElement }) => ReactElement;
  /** For the screens that a push or link covers. */
  holdSubject?: HoldSubject;
}

/**
 * Opens the gate for the actions that check isReadyRef, such as navigate() and navigationGoBack()
 * in StackNavigationActions.
 */
const markReady = () => {
  isReadyRef.current = true;
};

/** Opening a name without a screen leaves the stack as it is; outside links may name anything. */
const ignoreUnhandledAction = () => {};

/** Binds the root stack to the process-wide navigation reference. */
export const CreateRootStack = (rootStack: ReactElement): ReactElement => (
  <NavigationContainer ref={navigationRef} onReady={markReady} onUnhandledAction={ignoreUnhandledAction}>
    {rootStack}
  </NavigationContainer>
);

/** The routes of all groups as one root stack: scenes, stack groups, tab sets, then the modals. */
export class StackNavigationPlugin {
  /**
   * The elements are made once and kept, so generateRootStack() only arranges them and does not
   * read the groups again.
   */
  private readonly mainScreens: ReactElement[];
  private readonly tabScreens: ReactElement[];
  private readonly modalScreens: ReactElement[];

  constructor(groups: readonly RouteGroup[]) {
    const { scenes, stacks, tabs, modals } = getRegisteredRoutes(groups);
    // A stack group enters the table through its children, not under its own record, and the tab
    // sets are not passed on here.
    registerRoutes([...scenes, ...stacks.flatMap(({ children }) => children), ...modals]);
    this.mainScreens = [...configureSceneList(scenes), ...configureStackGroupList(stacks)];
    this.tabScreens = configureTabsList(tabs);
    this.modalScreens = configureModalList(modals);
  }

  /**
   * The layout draws UncoverWork beside the screens and gives it the key of the focused route, so
   * it gets a new key whenever another screen comes on top. The focus listener reports the root
   * routes to onScreenFocus() as they gain focus. The hidden header is set for the whole
   * navigator, and the options of the two groups are laid over it.
   */
  generateRootStack(initialScreen: string, config: NavigationConfig): ReactElement {
    registerSubject(config.holdSubject);
    return (
      <RootStack.Navigator
        initialRouteName={initialScreen}
        screenOptions={{ headerShown: false }}
        layout={({ state, children }) => (
          <>
            <UncoverWork topKey={state.routes[state.index]?.key ?? ''} />
            {children}
          </>
        )}
        screenLayout={config.screenLayout}
        screenListeners={({ route }) => ({ focus: () => onScreenFocus(route) })}
      >
        <RootStack.Group screenOptions={config.mainRoutesScreenOptions ?? defaultNavigatorScreenOptions}>
          {this.mainScreens}
          {this.tabScreens}
        </RootStack.Group>
        <RootStack.Group screenOptions={config.modalRoutesScreenOptions ?? transparentModalOptions}>
          {this.modalScreens}
        </RootStack.Group>
      </RootStack.Navigator>
    );
  }
}
