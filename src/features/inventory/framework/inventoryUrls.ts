import { HttpRequestType } from '../../../net/enumerations';
import { ApiAction } from './ApiAction';

/** The agent given to the view or its route, else the signed-in one. */
const OF_AGENT = 'agentId={{props.agentId||context.agentContext.userId}}';

export const ASSET_COUNT_URL = `apis/pelmgard/v1/agent/asset/stats?${OF_AGENT}`;

export const ASSIGNED_ASSET_URL = `apis/pelmgard/v1/agent/asset/{{args.assetType||props.assetType}}?${OF_AGENT}`;

export const ASSIGNED_SELECTED_ASSET_URL = ASSIGNED_ASSET_URL;

export const GET_TEAM_OVERVIEW = `apis/pelmgard/v1/agent/team/overview?${OF_AGENT}`;

/** No placeholder for the flag: to a template, false is no value. */
export const GET_TEAM_LIST = (isActive: boolean): string =>
  `apis/pelmgard/v1/agent/team/list?${OF_AGENT}&isActive=${isActive}`;

export const GET_DEVICE_DETAIL = 'apis/pelmgard/v1/inventory/getAssetDetailByQr?qrString={{args.deviceId}}';

/** A read with the agent's token that keeps its status under `statusPath`. */
export const getAction = (endpoint: string, statusPath: string): ApiAction =>
  new ApiAction().endpoint(endpoint).method(HttpRequestType.GET).tokenRequired(true).statusEnable(statusPath);
