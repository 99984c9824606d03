import { ROUTERS } from '../constants/ROUTERS';

export interface RouteEntry {
  readonly route: string;
  readonly route_type: string;
}

const scene = (route: string): readonly RouteEntry[] => [{ route, route_type: 'scene' }];

/** The routes behind the action keys of pushes, links and task actions; any other key is a route name itself. */
export const ActionKeyRouteMap: Readonly<Record<string, readonly RouteEntry[]>> = Object.freeze({
  store: scene(ROUTERS.StoreDetail),
  merchant: scene(ROUTERS.ReviewDetails),
  pwweb: scene(ROUTERS.WebView),
  dashboard: scene(ROUTERS.ZubDashboard),
  FilteredTaskList: scene(ROUTERS.FilteredTaskList),
  PosCancelScanQR: scene(ROUTERS.DevicesInitLanding),
  SbReplacement: scene(ROUTERS.DevicesInitLanding),
});
