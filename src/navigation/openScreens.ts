import { navigationRef } from './navigationRef';

/** One opening of a route: the same route can be open twice. A screen's life and its `route` both serve. */
export interface ScreenRef {
  readonly key: string;
  /** A life ends before its screen does when its part is no longer drawn. */
  readonly isOpen?: boolean;
}

export interface OpenScreen extends ScreenRef {
  readonly name: string;
  readonly params?: object;
  readonly tabs: readonly { name: string }[];
}

const rootState = () => (navigationRef.current?.isReady() ? navigationRef.current.getRootState() : undefined);

/** The root stack, lowest first. */
export const openScreens = (): OpenScreen[] =>
  (rootState()?.routes ?? []).map(({ key, name, params, state }) => ({
    key,
    name,
    params,
    tabs: state?.routes ?? [],
  }));

export const isKnownRoute = (name: string): boolean => rootState()?.routeNames.includes(name) ?? false;

/** For code that acts for no screen of its own. */
export const topScreen = (): ScreenRef => ({ key: openScreens().at(-1)?.key ?? '' });

/** A screen's place in the stack, -1 once it has closed. What is drawn above all screens has no key: it acts for the top one. */
export const placeOf = ({ key }: ScreenRef): number =>
  openScreens().findLastIndex((open) => key === '' || open.key === key);

/**
 * Runs at once when the screen is on top, else when the agent is back on it, and never after it has closed: then
 * `onClosed` runs. Screens of the routes `ignoring` do not count as lying over it. True when it ran at once.
 */
export const whenBackOn = (
  screen: ScreenRef,
  run: () => void,
  ignoring: readonly string[] = [],
  onClosed: () => void = () => {},
): boolean => {
  const isOpen = () => screen.isOpen !== false && placeOf(screen) >= 0;
  const hasScreensAbove = () =>
    openScreens()
      .slice(placeOf(screen) + 1)
      .some(({ name }) => !ignoring.includes(name));

  if (!isOpen()) {
    onClosed();
    return false;
  }
  if (!hasScreensAbove()) {
    run();
    return true;
  }
  const stop = navigationRef.current?.addListener('state', () => {
    if (isOpen() && hasScreensAbove()) return;
    stop?.();
    if (isOpen()) run();
    else onClosed();
  });
  return false;
};
