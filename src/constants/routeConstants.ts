import { ROUTERS } from './ROUTERS';

/** Keys of the task-search tabs; remote settings pass them as `initialScreen`. */
export const TABS = {
  ESCALATIONS: 'Escalations',
  ASSIGNED: 'Assigned',
  DISCOVERY: 'Discovery',
  ACTIVE_AGENT: 'ActiveAgent',
  INACTIVE_AGENT: 'InactiveAgent',
} as const;

/** Only equality with TAB matters: every other route type opens a scene. */
export const ROUTE_TYPE = {
  TAB: 'tab',
  SCENE: 'SCENE',
} as const;

export const NAV_SRC_TYPE = {
  DEEPLINK: 'DEEPLINK',
  NOTIFICATION: 'NOTIFICATION',
} as const;

export const NOTIFICATION_KEYS = {
  WEBVIEW: 'pwweb',
  STORE: 'store',
} as const;

export const NAVIGATION_PAYLOAD_TYPES = {
  BANNERS: 'BANNERS',
  NOTIFICATION: 'NOTIFICATION',
  DEEPLINK: 'DEEPLINK',
  WEBVIEW_REDIRECTION: 'WEBVIEW_REDIRECTION',
  BASIC_WIDGET_REDIRECTION: 'BASIC_WIDGET_REDIRECTION',
} as const;

export const RouteConstants = {
  ROUTERS,
  TABS,
  ROUTE_TYPE,
  NAV_SRC_TYPE,
  NOTIFICATION_KEYS,
  NAVIGATION_PAYLOAD_TYPES,
} as const;
