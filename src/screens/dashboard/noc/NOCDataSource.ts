import { getData, saveData } from '../../../config/core/KeyValueStore';
import { AppServerTime } from '../../../context/AppServerTime';
import { UserContext } from '../../../context/UserContext';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { watchSession } from '../../../net/NetworkMiddleware';
import type { RestResult } from '../../../net/types';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { getObjectValue, isRecord, type UnknownRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';

export const NOCNetworkHelper = {
  getNOCStatus: (): Promise<RestResult> =>
    NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/user/noc/status`),
};

const STORAGE_KEY = 'NOC_STATUS';

/** What a record is good for: one day on the app's clock, and one agent. */
const validity = () => {
  const now = AppServerTime.getAppDate();
  return {
    date: now.getDate(),
    month: now.getMonth(),
    year: now.getFullYear(),
    agentId: UserContext.getInstance().getAgentId(),
  };
};

export type NocStatusCallback = (status: UnknownRecord | undefined, success: boolean) => void;

/** Whether the agent's NOC form is on record: the server's word, and today's copy of it on the phone. */
export const NOCDataSource = {
  async syncAndUpdateNOCStatus(nocStatus: boolean): Promise<void> {
    await saveData(STORAGE_KEY, { nocStatus, ...validity() });
  },

  /** The record of today; one of another day or of the agent before does not count. */
  async getNOCStatusFromLocal(): Promise<UnknownRecord | undefined> {
    const stored = await getData(STORAGE_KEY);
    if (!isRecord(stored)) return undefined;
    const { date, month, year, agentId } = validity();
    const isOfToday = stored.date === date && stored.month === month && stored.year === year;
    return isOfToday && (stored.agentId ?? agentId) === agentId ? stored : undefined;
  },

  /** Without a call when the failure has been dealt with on the way, or the agent's session has ended. */
  async getNOCStatus(callback: NocStatusCallback): Promise<void> {
    const isSameSession = watchSession();
    try {
      const result = await NOCNetworkHelper.getNOCStatus();
      if (!isSameSession()) return;
      const status = getObjectValue(result.data, 'data');
      if (readFlag(result.data, 'success') && isRecord(status)) {
        callback(status, true);
      } else if (handleUnauthorizedCase(result)) {
        callback(undefined, false);
      }
    } catch (error) {
      void AppExceptionLogger.captureException('NOC_getNOCStatus', error);
      callback(undefined, false);
    }
  },
};
