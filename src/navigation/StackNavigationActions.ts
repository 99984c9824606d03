/*
 * Translates the app's navigation calls into actions on the container behind navigationRef.
 * mounted() and the stricter ready() decide whether the container can take an action; if not, the
 * call changes nothing in the stack. Steps to a named screen mostly go through navigateByName(),
 * while keepLowest() rewrites the root stack's list of routes. The only state held here is the
 * time of the last step back, which hasJustGoneBack() reads.
 */
import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { ROUTERS } from '../constants/ROUTERS';
import type { ActionsInterface, RouteTarget } from './ActionsInterface';
import { coveredPlace } from './coveredWork';
import { currentScene, isReadyRef, navigationRef } from './navigationRef';
import { openScreens } from './openScreens';

type Container = NavigationContainerRef<ParamListBase>;

/** The container once it can take an action; asking it earlier only logs an error. */
const mounted = (): Container | undefined =>
  navigationRef.current?.isReady() ? navigationRef.current : undefined;

/**
 * Also waits for the flag that the container's onReady sets.
 */
const ready = (): Container | undefined => (isReadyRef.current ? mounted() : undefined);

/**
 * Undefined without a state, and on the first screen, where index 0 looks up routes[-1].
 */
const getPreviousRouteFromState = (state: NavigationState | undefined): string | undefined =>
  state?.routes[state.index - 1]?.name;

const navigateByName = (container: Container | undefined, name: string, params?: object, merge = false) => {
  // Names also come from params and remote settings; the library fails for anything but a text.
  if (typeof name === 'string') {
    // With pop, a screen of that name that is already open is returned to instead of being opened
    // again; merge adds the params to those it has.
    container?.dispatch(CommonActions.navigate(name, params, { merge, pop: true }));
  }
};

/** Longer than a double tap, shorter than two taps on purpose. */
const DOUBLE_TAP_MS = 400;

export class StackNavigationActions implements ActionsInterface {
  /**
   * Zero stands for no step back yet: it is so far from the present time that hasJustGoneBack() is
   * false.
   */
  private wentBackAt = 0;

  /**
   * Protects a covered screen from being popped. If it is at 2 and the name is open at 1, going
   * back there would close it, so the name is pushed anew; for the dashboard the stack is cut to
   * its three lowest routes instead, which puts the covered screen on top. A name that is not
   * open, or is open above the covered place, is navigated to as usual.
   */
  navigate(name: string, params?: object, merge?: boolean): void {
    const covered = coveredPlace();
    const place = openScreens().findLastIndex((open) => open.name === name);
    if (place < 0 || place > covered) navigateByName(ready(), name, params, merge);
    else if (name === ROUTERS.ZubDashboard) this.keepLowest(covered + 1);
    else this.push(name, params);
  }

  push(name: string, params?: object): void {
    mounted()?.dispatch(StackActions.push(name, params));
  }

  replace(name: string, params?: object): void {
    mounted()?.dispatch(StackActions.replace(name, params));
  }

  pop(): void {
    mounted()?.dispatch(StackActions.pop());
  }

  popToTop(): void {
    mounted()?.dispatch(StackActions.popToTop());
  }

  popTo(name: string, params?: object): void {
    // Screens read the entry among their params; it is not the option of the same name.
    navigateByName(mounted(), name, { ...params, merge: true });
  }

  /**
   * Does nothing on the first screen, which has no previous one.
   */
  popAndRefresh(params?: object): void {
    const previous = this.prevScene();
    if (previous !== undefined) {
      this.popTo(previous, params);
    }
  }

  /**
   * A covered screen outranks the reset: if it is at 1, the two lowest routes stay, and name and
   * params go unused.
   */
  navigateAndReset(name: string, params: object = {}): void {
    const covered = coveredPlace();
    if (covered >= 0) this.keepLowest(covered + 1);
    else this.startOver(name, params);
  }

  startOver(name: string, params: object = {}): void {
    mounted()?.resetRoot({ index: 0, routes: [{ name, params }] });
  }

  /**
   * With five routes and a count of 2, the lowest three stay and the new one becomes the fourth.
   * The floor of 0 matters because slice() would read a negative count from the end.
   */
  replaceMultipleScreens(name: string, params: object = {}, count = 2): void {
    this.keepLowest(Math.max(this.getStackLength() - count, 0), { name, params });
  }

  keepLowest(count: number, route?: RouteTarget): void {
    const container = mounted();
    const root = container?.getRootState();
    if (!container || !root) return;
    // The kept route objects retain their keys, so their screens stay the same ones instead of
    // being opened afresh.
    const routes = [...root.routes.slice(0, count), ...(route ? [route] : [])];
    // The target addresses the root stack; without it, a navigator nested in the focused screen
    // could take the reset.
    container.dispatch({
      ...CommonActions.reset({ ...root, routes, index: routes.length - 1 }),
      target: root.key,
    });
    // Only a cut counts as going back; with a new route on top it is a step forward.
    if (!route) this.wentBackAt = Date.now();
  }

  closeScreens(keys: readonly string[]): void {
    const container = mounted();
    const root = container?.getRootState();
    if (!container || !root) return;
    // Keys that are not in the stack are ignored, and the remaining routes keep their order.
    const routes = root.routes.filter(({ key }) => !keys.includes(key));
    container.dispatch({
      ...CommonActions.reset({ ...root, routes, index: routes.length - 1 }),
      target: root.key,
    });
  }

  pushMultipleScreens(route: RouteTarget): void {
    // Keeping the full length cuts nothing, so the route is simply added on top.
    this.keepLowest(this.getStackLength(), route);
  }

  /**
   * Merges the params into an open screen of that name and, unlike navigate(), does not ask about
   * covered screens.
   */
  jump(name: string, params: object = {}): void {
    navigateByName(ready(), name, params, true);
  }

  /**
   * The source is the key of the route whose params change; without one it is the focused route.
   */
  refresh(params: object = {}, source?: string): void {
    mounted()?.dispatch({ ...CommonActions.setParams(params), source });
  }

  setParams(params: object): void {
    mounted()?.dispatch(CommonActions.setParams(params));
  }

  navigationGoBack(): void {
    ready()?.dispatch(CommonActions.goBack());
    this.wentBackAt = Date.now();
  }

  hasJustGoneBack(): boolean {
    // Either way: the phone's clock may be set back.
    return Math.abs(Date.now() - this.wentBackAt) < DOUBLE_TAP_MS;
  }

  navigationCanGoBack(): boolean {
    try {
      return mounted()?.canGoBack() ?? false;
    } catch {
      // A container that fails to answer counts as one that cannot go back.
      return false;
    }
  }

  currentScene(): string | undefined {
    return currentScene();
  }

  prevScene(): string | undefined {
    return getPreviousRouteFromState(mounted()?.getRootState());
  }

  getStackLength(): number {
    return mounted()?.getRootState()?.routes.length ?? 0;
  }
}
