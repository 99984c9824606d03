import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { Component, ReactNode } from 'react';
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

/** What a push, a link, an inbox message or a web page's button gets of a route. Without a rule: the route itself. */
export interface PayloadRule {
  /** Opens in this route's place, without the payload's params. */
  leadsTo?: string;
  /** Params that only the app itself may set; "userInfo.name" is one field of a record. */
  reservedParams?: readonly string[];
  /** By param: the only fields that a payload may set of that record. */
  allowedFields?: Readonly<Record<string, readonly string[]>>;
  /** An open screen keeps none of its old params; otherwise the payload's are merged into them. */
  replacesParams?: boolean;
}

/**
 * What a route is to the device flows (`interruptedFlows.ts`). `outside`: about no merchant, it neither ends a running
 * flow nor closes with one. `firstPage`: can be looked at without starting its flow; so can an `entry`, and the step that
 * it opens. `committed`: while it is open, no other flow closes this one.
 */
export type FlowRole = 'outside' | 'entry' | 'firstPage' | 'step' | 'committed';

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
  /** A refusal for want of the merchant's session offers a new passcode on the spot. */
  isBehindPasscode?: boolean;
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
