import { dataSourceCallbackBindPlainResp, type ResultCallback } from '../../../net/resultHandlers';
import { PointAndTaskNetworkHelper } from './PointAndTaskNetworkHelper';

export const PointAndTaskDataSource = {
  searchTasks: (body: object, callback?: ResultCallback): Promise<void> =>
    dataSourceCallbackBindPlainResp(PointAndTaskNetworkHelper.searchTasks(body), callback),
};
