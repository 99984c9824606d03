import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import { getStartEndMilliSecForDay } from '../../../utils/date';

export const AgentActivityNetworkHelper = {
  fetchAgentActivity: (userId: string, startTime: number, endTime: number) =>
    NetworkApiService.post(`${ServicePrefixes.SARNET}/v1/agent/tracker/fetch`, {
      userId,
      startTime,
      endTime,
    }),
};

export const AgentActivityDataSource = {
  /** From the first to the last whole second of the day on which `time` falls, in the phone's time zone. */
  fetchAgentActivity(agentId: string, time: number): Promise<RestResult> {
    const { from, to } = getStartEndMilliSecForDay(time);
    return AgentActivityNetworkHelper.fetchAgentActivity(agentId, from, to - (to % 1000));
  },
};
