import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { Component, ReactNode } from 'react';
import type { PayloadRule } from './payloadRules';
import type { RoutesStack } from './RoutesStack';

/**
 * Any screen, whatever properties it reads: they come from the route's params, which the
 * screens check themselves.
 */
export type ScreenComponent =
  ((props: never) => ReactNode) | (new (props: never) => Component<unknown, unknown>);

/** What every screen receives beside its route's params. */
export interface ScreenProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/**
 * What a route is to the device flows (`interruptedFlows.ts`). `outside`: about no merchant, it neither ends a running
 * flow nor closes with one. `firstPage`: can be looked at without starting its flow; so can an `entry`, and the step that
 * it opens. `order`: while it is open, no other flow closes this one.
 */
export type FlowRole = 'outside' | 'entry' | 'firstPage' | 'step' | 'order';

export interface SceneRecord {
  key: string;
  component: ScreenComponent;
  title?: string;
  renderTitle?: ScreenComponent;
  /** Header drawn above the screen when `hideNavBar` is false. */
  navBar?: ScreenComponent;
  renderLeftButton?: ScreenComponent;
  renderRightButton?: ScreenComponent;
  hideNavBar?: boolean;
  addBackOnPress?: () => void;
  onEnter?: () => void;
  props?: object;
  payloadRule?: PayloadRule;
  flowRole?: FlowRole;
  /** False switches off the swipe back of iOS, which asks no back handler. */
  gestureEnabled?: boolean;
}

export interface ModalRecord {
  key: string;
  component: ScreenComponent;
  title?: string;
}

export interface TabRecord {
  key: string;
  component: ScreenComponent;
  props?: object;
  tabDisplayName?: string;
  unmountOnBlur?: boolean;
  options?: object;
}

export interface StackMeta {
  key: string;
  title?: string;
  hideNavBar?: boolean;
  stackGroupSize?: number;
}

/** A feature's routes: built once in the constructor, handed over when the navigation is built. */
export interface RouteGroup {
  addToMainRoute(): RoutesStack;
}
