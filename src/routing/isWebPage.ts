import { ROUTERS } from '../constants/ROUTERS';
import { NOTIFICATION_KEYS } from '../constants/routeConstants';

const WEB_PAGES: readonly unknown[] = [NOTIFICATION_KEYS.WEBVIEW, ROUTERS.WebView, ROUTERS.TurnmossSurvey];

/** Whether an action key or route name leads to a page whose address and requests come from its params. */
export const isWebPage = (key: unknown): boolean => WEB_PAGES.includes(key);
