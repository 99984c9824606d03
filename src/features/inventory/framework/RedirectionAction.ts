/*
 * Lets code outside the operations navigate through the router client that was registered last.
 * Each move goes through `execute`, which looks the client up at call time, so a client registered
 * later is used too.
 */
import { RouterHelper } from './clientHelpers';
import { RouterActions } from './frameworkEnums';

type RouterAction = keyof typeof RouterActions;

const execute = (name: RouterAction, route?: string, params?: object): unknown => {
  const action = RouterHelper.getInstance().routerClient?.actions?.[name];
  // The argument's place depends on the route: with one the action gets route and params, without
  // one the params come first, and with neither it gets no arguments.
  if (route) return action?.(route, params);
  return params ? action?.(params) : action?.();
};

const toRoute = (name: RouterAction) => (route?: string, params?: object) =>
  void execute(name, route, params);

/** The moves of the router client. One that the client lacks does nothing. */
export const RedirectionAction = {
  execute,
  push: toRoute(RouterActions.push),
  pushNew: toRoute(RouterActions.pushNew),
  jump: toRoute(RouterActions.jump),
  popTo: toRoute(RouterActions.popTo),
  replace: toRoute(RouterActions.replace),
  navigate: toRoute(RouterActions.navigate),
  navigateAndReset: toRoute(RouterActions.navigateAndReset),
  pop: () => void execute(RouterActions.pop),
  goBack: () => void execute(RouterActions.goBack),
  refresh: (params?: object) => void execute(RouterActions.jump, undefined, params),
  // Returns the action's result, which the other moves discard.
  currentScene: () => execute(RouterActions.currentScene),
  // The action receives an object, `{ url }`, in first place.
  openExternalLink: (url: string) => void execute(RouterActions.openExternalLink, undefined, { url }),
  redirectPayload: (...values: unknown[]) =>
    void RouterHelper.getInstance().routerClient?.redirectPayload?.(...values),
};
