import type { AppLocation } from '../../../context/AppContext';
import { apiPath, withQuery } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import { readFlag } from '../../../utils/read';
import type {
  TaskCommandRequest,
  TaskFiltersRequest,
  TaskListingRequest,
  TaskRescheduleRequest,
  TaskSearchRequest,
  TaskStatsRequest,
} from './taskRequests';

const { HOLVERN, MERCHANT_ONBOARDING, SARNET } = ServicePrefixes;

const postTask = (path: string, body: object) => NetworkApiService.post(`${HOLVERN}/v1/task/${path}`, body);

const getTaskFilters = (body: TaskFiltersRequest) =>
  NetworkApiService.post(`${HOLVERN}/v3/task/filters`, body);

/** The task service counts only an answer that calls itself a success. */
export const isAccepted = (result: RestResult): boolean => !result.error && readFlag(result.data, 'success');

/** None of these rejects: a result's `data` is the body, its `error` tells of a failure. */
export const PointAndTaskNetworkHelper = {
  searchTasks: (body: TaskSearchRequest) => postTask('search', body),
  getEscalationList: (body: TaskSearchRequest) => postTask('escalationTaskSearch', body),
  getMapTaskList: (body: TaskSearchRequest) => postTask('list', body),
  getTaskStats: (body: TaskStatsRequest) => postTask('stats', body),
  getTaskFilters,
  getEscaltionTaskFilters: getTaskFilters,
  getTaskListing: (body: TaskListingRequest) => postTask('listing', body),
  updateTaskStatus: (body: TaskCommandRequest) => postTask('instance/command', body),
  createReminder: (body: TaskRescheduleRequest) => postTask('instance/reschedule', body),
  fetchTaskDetails: (taskInstanceId: string) =>
    NetworkApiService.get(apiPath`${HOLVERN}/v1/task/taskDetails/${taskInstanceId}`),
  getLeadManagementConfig: () => NetworkApiService.get(`${HOLVERN}/v1/task/leads/config`),

  fetchComments: (taskInstanceId: string) =>
    NetworkApiService.get(apiPath`${HOLVERN}/v1/comments/taskInstanceId/${taskInstanceId}`),
  createComment: (body: { taskInstanceId: string; content: string }) =>
    NetworkApiService.post(`${HOLVERN}/v1/comments/create`, body),

  fetchHotspotTypes: () => NetworkApiService.post(`${HOLVERN}/v1/hotspots/accessDetails`, {}),
  fetchHotspotList: (sectorId: string, hotspotType: string) =>
    NetworkApiService.get(apiPath`${HOLVERN}/v1/hotspots/${sectorId}`, { hotspotType }),

  getSectorVertices: (sectorId: string) =>
    NetworkApiService.get(apiPath`${MERCHANT_ONBOARDING}/v3/fos-app/sector/${sectorId}/vertices`),
  validateSector: (latitude?: number, longitude?: number) =>
    NetworkApiService.get(
      withQuery(`${MERCHANT_ONBOARDING}/v1/users/validate/sector`, { latitude, longitude }),
    ),
  fetchSectorId: ({ lat, lon }: AppLocation) =>
    NetworkApiService.get(`${SARNET}/v1/agent/fetch/sectorId`, { latitude: lat, longitude: lon }),
  /** The agent's own sectors, or with `reporteeId` another agent's. */
  fetchAccessibleSectors: (query: { reporteeId?: string } = {}) =>
    NetworkApiService.get(`${SARNET}/v1/agent/accessible/sectors`, query),
  checkSectorAccesssiblity: (sectorId: string) =>
    NetworkApiService.get(apiPath`${SARNET}/v1/agent/isAccessible/${sectorId}`),
  checkValidSector: (sectorId: string) =>
    NetworkApiService.get(apiPath`${SARNET}/v1/onboarding/isValidSector/${sectorId}`),
};
