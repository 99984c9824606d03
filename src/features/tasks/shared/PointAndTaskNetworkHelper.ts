import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { dataSourceCallbackBindPlainResp, type ResultCallback } from '../../../net/resultHandlers';
import type { RestResult } from '../../../net/types';

const taskPath = `${ServicePrefixes.HOLVERN}/v1/task`;

export const PointAndTaskNetworkHelper = {
  searchTasks: (body: object): Promise<RestResult> => NetworkApiService.post(`${taskPath}/search`, body),
};

export const PointAndTaskDataSource = {
  searchTasks: (body: object, callback?: ResultCallback): Promise<void> =>
    dataSourceCallbackBindPlainResp(PointAndTaskNetworkHelper.searchTasks(body), callback),
};
