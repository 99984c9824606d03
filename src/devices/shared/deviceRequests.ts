import type { GeneralConfigKey } from '../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../config/families/general/getGeneralConfigValue';
import { apiPath, encodeValue } from '../../net/apiPath';
import { NetworkApiService } from '../../net/NetworkApiService';
import type { RestResult } from '../../net/types';
import { MAIL_BOX_TIMEOUT } from './constants/deviceFlowConstants';

/** The device service's resource of one kind of device, such as "sb". */
export const devicePath = (version: 'v1' | 'v2', deviceType: string): string =>
  apiPath`apis/meridel/${version}/device/${deviceType}`;

/**
 * The paths of one kind of flow: `path('init')` before there is a flow, `path('consent/init', flowId)` within it.
 * The operation is the code's own text; every other step is encoded.
 */
export const deviceFlowPaths =
  (version: 'v1' | 'v2', deviceType: string, flowType: string) =>
  (operation: string, flowId?: string): string =>
    [
      devicePath(version, deviceType),
      'flow',
      encodeValue(flowType),
      ...(flowId === undefined ? [] : [encodeValue(flowId)]),
      operation,
    ].join('/');

/** A request that the host holds open until the service knows the outcome, or `wait` milliseconds have passed. */
export const longPoll = (path: string, body: object, wait?: number, isMailbox = true): Promise<RestResult> =>
  NetworkApiService.post(path, body, {}, true, isMailbox, wait);

/** The wait of a long poll, from the general setting that holds it as a text. */
export const mailboxTimeout = (setting: GeneralConfigKey): number =>
  Number.parseInt(String(getGeneralConfigValue(setting)), 10) || Number(MAIL_BOX_TIMEOUT);

/** A general setting that is a text, such as an address; empty when it is anything else. */
export const textSetting = (setting: GeneralConfigKey): string => {
  const value = getGeneralConfigValue(setting);
  return typeof value === 'string' ? value : '';
};
