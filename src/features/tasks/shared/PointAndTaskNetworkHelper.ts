import { NetworkApiService } from '../../../net/NetworkApiService';
import { ServicePrefixes } from '../../../net/ServicePrefixes';
import type { RestResult } from '../../../net/types';

const taskPath = `${ServicePrefixes.HOLVERN}/v1/task`;

export const PointAndTaskNetworkHelper = {
  searchTasks: (body: object): Promise<RestResult> => NetworkApiService.post(`${taskPath}/search`, body),
};
