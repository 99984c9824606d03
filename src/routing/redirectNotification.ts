import { CommonConstants } from '../constants/CommonConstants';
import { ROUTERS } from '../constants/ROUTERS';
import { NOTIFICATION_KEYS, ROUTE_TYPE } from '../constants/routeConstants';
import { DevConsole } from '../errors/AppExceptionLogger';
import { uuidV4 } from '../host/uuid';
import { coveredPlace, coverWork } from '../navigation/coveredWork';
import { isOfFlow } from '../navigation/flowScreens';
import { keepLowest, navigate } from '../navigation/navigationActions';
import { isKnownRoute, openScreens } from '../navigation/openScreens';
import { payloadRuleOf } from '../navigation/routeTable';
import { isRecord, ownEntry, type UnknownRecord } from '../utils/object';
import { ActionKeyRouteMap } from './ActionKeyRouteMap';
import { isWebPage } from './isWebPage';
import { NavigationHelper } from './NavigationHelper';
import { payloadBuilder } from './payloadBuilder';

/** By key: which param takes the value of which other one. */
const notificationParamRenames: Readonly<Record<string, readonly (readonly [string, string])[]>> = {
  [NOTIFICATION_KEYS.WEBVIEW]: [['uri', 'url']],
};

const renameParams = (key: string, params: UnknownRecord): UnknownRecord => {
  const renamed = { ...params };
  for (const [target, source] of notificationParamRenames[key] ?? []) {
    // A payload that already names the target keeps it.
    if (params[source] !== undefined) {
      renamed[target] = params[source];
    }
  }
  return renamed;
};

const withoutPath = (record: UnknownRecord, [name = '', ...deeper]: readonly string[]): UnknownRecord => {
  const { [name]: value, ...others } = record;
  return deeper.length > 0 && isRecord(value) ? { ...others, [name]: withoutPath(value, deeper) } : others;
};

const onlyFields = (record: unknown, fields: readonly string[]): UnknownRecord =>
  Object.fromEntries(
    Object.entries(isRecord(record) ? record : {}).filter(([name]) => fields.includes(name)),
  );

const guardParams = (route: string, params: UnknownRecord): UnknownRecord => {
  // The name of an open screen's tab selects it. Its params would override those that the screen's rule has checked.
  if (!isKnownRoute(route)) return {};
  if (isWebPage(route)) {
    for (const address of [params.uri, params.url]) {
      if (address && !(typeof address === 'string' && /^https:\/\//i.test(address))) {
        throw new Error('Only https pages can be opened from outside');
      }
    }
  }
  const { reservedParams = [], allowedFields = {} } = payloadRuleOf(route);
  const allowed = reservedParams.reduce((rest, path) => withoutPath(rest, path.split('.')), { ...params });
  for (const [name, fields] of Object.entries(allowedFields)) {
    if (name in allowed) allowed[name] = onlyFields(allowed[name], fields);
  }
  return Object.fromEntries(
    Object.entries(allowed)
      // Some screens go on by themselves to the route that a param names. A title such as "Branding" names none.
      .map(([name, value]) => [name, /title$/i.test(name) ? value : (payloadRuleOf(value).leadsTo ?? value)]),
  );
};

const isCallback = (value: unknown): boolean => typeof value === 'function';

const holdsCallback = (params: unknown): boolean =>
  isRecord(params) &&
  Object.values(params).some(
    (value) => isCallback(value) || (isRecord(value) && Object.values(value).some(isCallback)),
  );

/** The host's verification returns to these, past the steps that led to it. A menu that names its merchant is another one. */
const isHostReturn = (route: string, params: object): boolean =>
  route === ROUTERS.ReviewDetails || (route === ROUTERS.ServiceOptions && !('merchantData' in params));

/**
 * The top screen takes a payload itself, unless its opener waits for an answer: the agent would answer another question.
 * An open one beneath stays as it is, with all that lies above it. Only "dashboard" closes everything, and the host's
 * return the look that has covered its hub or menu.
 */
const open = (route: string, params: object): void => {
  const screens = openScreens();
  const place = screens.findLastIndex(({ name }) => name === route);
  const above = screens.slice(place + 1);
  const isReturn =
    route === ROUTERS.ZubDashboard ||
    (isHostReturn(route, params) && place >= coveredPlace() && !above.some(isOfFlow));
  if (place >= 0 && ((above.length > 0 && !isReturn) || holdsCallback(screens[place]?.params))) {
    NavigationHelper.push(route, params);
    return;
  }
  if (place >= 0 && above.length > 0) keepLowest(place + 1);
  navigate(route, params, !payloadRuleOf(route).replacesParams);
};

/** The last step of a routing; an open target gets the new params instead of a second copy, forms excepted. */
export const pushOnRouteType = (
  routeType: string,
  route: string,
  params: object,
  replace?: boolean,
): void => {
  const isOpen = NavigationHelper.getTopRoute() === route;
  if (route === ROUTERS.TurnmossSurvey) {
    // An open form holds what the agent typed, and whoever opened it waits for that form's answers.
    NavigationHelper.push(route, params);
  } else if (!isOpen && routeType === ROUTE_TYPE.TAB) {
    NavigationHelper.jumpTo(route, params);
  } else if (!isOpen && replace && route !== ROUTERS.ZubDashboard) {
    NavigationHelper.replace(route, params);
  } else {
    // A web page is opened anew: new params alone would not load it.
    if (isOpen && route === ROUTERS.WebView) NavigationHelper.goBack();
    open(route, params);
  }
};

/** The params were meant for another screen: an open one keeps its own. The dashboard is only there to have some page. */
const leadTo = (route: string, replace?: boolean): void => {
  const params = { refresh: uuidV4() };
  const top = openScreens().at(-1);
  if (top?.name === route && !holdsCallback(top.params)) NavigationHelper.navigate(route, params);
  else if (route !== ROUTERS.ZubDashboard || !openScreens().some(({ name }) => name === route))
    pushOnRouteType(ROUTE_TYPE.SCENE, route, params, replace);
};

/** Opens what a push, a link, an inbox message or a page's button names. Never fails outward. */
export const redirectNotification = (payload: unknown, replace?: boolean): void => {
  if (!isRecord(payload) || !payload.nav) {
    return;
  }
  try {
    const { key, params: sent = {} } = payload.nav as { key?: unknown; params?: unknown };
    if (typeof key !== 'string') {
      throw new Error('The payload names no target');
    }
    const params = isRecord(sent) ? sent : null;
    const routes = ownEntry(ActionKeyRouteMap, key);
    const target = (params?.p ? routes?.[1] : undefined) ?? routes?.[0];
    const { route, route_type } = target ?? { route: key, route_type: ROUTE_TYPE.SCENE };
    const { leadsTo } = payloadRuleOf(route);
    if (leadsTo) {
      coverWork(() => leadTo(leadsTo, replace));
      return;
    }
    const targetParams = target ? renameParams(key, payloadBuilder(key, params)) : (params ?? {});
    const guarded = { ...guardParams(route, targetParams), refresh: uuidV4() };
    coverWork(() => pushOnRouteType(route_type, route, guarded, replace));
  } catch (error) {
    DevConsole.getInstance().log(['Error in notification routing', error], CommonConstants.DEV_CONSOLE_ERROR);
  }
};
