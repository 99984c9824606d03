import { ROUTERS } from '../constants/ROUTERS';
import { uuidV4 } from '../host/uuid';
import { coveredPlace } from '../navigation/coveredWork';
import { keepLowest, refresh } from '../navigation/navigationActions';
import { isKnownRoute, openScreens, placeOf, type ScreenRef, whenBackOn } from '../navigation/openScreens';
import { getObjectValue } from '../utils/object';
import { type NavigationMeta, postScreenTransitionEvent } from './TrackedNavigationHelper';

export interface WayOutOptions {
  /** The routes of the flow that this step leaves: they all close, with whatever was opened between them. */
  flow?: readonly string[];
  /** For the target; one that is open keeps its other params. */
  params?: object;
  /** Gives the target a new `refresh`, so that an open one loads again. */
  reload?: boolean;
  /** Posts the event of a tracked move. */
  meta?: NavigationMeta;
  /** What that event calls the move. */
  action?: 'navigate' | 'goToPage' | 'routePush';
  /** What it calls one that only closes. */
  backAction?: 'goBack' | 'goNavBack';
}

/** Only their own openers have what these screens show. */
const NEVER_OPENED: readonly string[] = [ROUTERS.TaskSteps, ROUTERS.SbTroubleShoot];

const NEEDED_PARAM = new Map<string, string>([
  [ROUTERS.StoreDetail, 'merchantInfo'],
  [ROUTERS.TaskList, 'entityMeta'],
]);

const canOpen = (route: string, params: object | undefined): boolean => {
  const needed = NEEDED_PARAM.get(route);
  return (
    isKnownRoute(route) &&
    !NEVER_OPENED.includes(route) &&
    (needed === undefined || Boolean(getObjectValue(params, needed)))
  );
};

/** Covered work loads again, but stays about its own merchant, store and task. */
const onlyRefreshing = (params: object = {}): object =>
  Object.fromEntries(Object.entries(params).filter(([name]) => /refresh/i.test(name)));

const leave = (screen: ScreenRef, target: string, options: WayOutOptions): void => {
  const { flow = [], reload, meta = {}, action = 'navigate', backAction = 'goBack' } = options;
  const params = reload ? { ...options.params, refresh: uuidV4() } : options.params;
  const stack = openScreens();

  // A screen that names its own route means another one of its kind, but there is only one dashboard.
  const candidates = target === ROUTERS.ZubDashboard ? stack : stack.slice(0, -1);
  const place = candidates.findLastIndex((open) => [open, ...open.tabs].some(({ name }) => name === target));
  const beneath = candidates[place];
  const covered = coveredPlace();
  if (beneath && place > covered) {
    postScreenTransitionEvent(action, target, meta);
    if (params) refresh(params, beneath.key);
    keepLowest(place + 1);
    return;
  }
  // Another merchant's hub opens above the covered one: the onboarding goes on there.
  if (beneath && target !== ROUTERS.ReviewDetails) {
    postScreenTransitionEvent(backAction, '', meta);
    refresh(onlyRefreshing(params), beneath.key);
    keepLowest(covered + 1);
    return;
  }

  const own = placeOf(screen);
  const kept = stack.findIndex(
    ({ name }, place) => place === own || (place > covered && flow.includes(name)),
  );
  if (canOpen(target, params)) {
    postScreenTransitionEvent(action, target, meta);
    keepLowest(kept, { name: target, params });
  } else {
    postScreenTransitionEvent(backAction, '', meta);
    keepLowest(kept, kept === 0 ? { name: ROUTERS.ZubDashboard } : undefined);
  }
};

/**
 * Leaves a screen, or with `flow` a whole flow: back to the target when that is open beneath, else the target takes
 * the place of what closes. Without a target, or with one that cannot be opened, the same screens just close.
 *
 * An answer may ask for it late. After the screen has closed nothing moves; while one from outside the flow lies over
 * it, it waits until the agent is back. True when it moved at once, so that it serves as a back key's handler.
 */
export const wayOut = (screen: ScreenRef, target?: unknown, options: WayOutOptions = {}): boolean => {
  // Above covered work, screens of the same routes are another flow's.
  const ownRoutes = placeOf(screen) > coveredPlace() ? options.flow : [];
  return whenBackOn(
    screen,
    () => leave(screen, typeof target === 'string' ? target : '', options),
    ownRoutes,
  );
};
