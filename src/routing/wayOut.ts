import { ROUTERS } from '../constants/ROUTERS';
import { uuidV4 } from '../host/uuid';
import { coveredPlace, handSubjectTo } from '../navigation/coveredWork';
import { coveredFlowPlace } from '../navigation/flowScreens';
import { keepLowest, refresh } from '../navigation/navigationActions';
import { isKnownRoute, openScreens, placeOf, type ScreenRef, whenOnTop } from '../navigation/openScreens';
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

const leave = (screen: ScreenRef, target: string, options: WayOutOptions): void => {
  const { flow = [], reload, meta = {}, action = 'navigate', backAction = 'goBack' } = options;
  const params = reload ? { ...options.params, refresh: uuidV4() } : options.params;
  const stack = openScreens();

  // A covered hub stays its merchant's: what waits there would be taken for the other one's.
  const covered = coveredPlace();
  const lowest = target === ROUTERS.ReviewDetails ? covered + 1 : 0;
  // A screen that names its own route means another one of its kind, but there is only one dashboard.
  const candidates = target === ROUTERS.ZubDashboard ? stack : stack.slice(lowest, -1);
  const beneath = candidates.findLast((open) => [open, ...open.tabs].some(({ name }) => name === target));
  const floor = target === ROUTERS.ZubDashboard && covered > 0 ? covered : coveredFlowPlace();
  if (beneath && stack.indexOf(beneath) <= floor) {
    // The way there would close a covered device flow, or the way home any covered work: it ends on that.
    postScreenTransitionEvent('goBack', '', meta);
    keepLowest(floor + 1);
    return;
  }
  if (beneath) {
    postScreenTransitionEvent(action, target, meta);
    handSubjectTo(beneath.key);
    if (params) refresh(params, beneath.key);
    keepLowest(stack.indexOf(beneath) + 1);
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
  return whenOnTop(screen, () => leave(screen, typeof target === 'string' ? target : '', options), ownRoutes);
};
