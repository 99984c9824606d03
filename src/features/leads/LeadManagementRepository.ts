import { AppConstants } from '../../constants/AppConstants';
import { getErrorObject } from '../../errors/getErrorObject';
import { apiPath } from '../../net/apiPath';
import { HttpRequestType } from '../../net/enumerations';
import { ServicePrefixes } from '../../net/NetworkApiService';
import { restClientFramework } from '../../net/restClientFramework';
import { LeadManagementConstants } from './LeadManagementConstants';

const V1 = `${ServicePrefixes.HOLVERN}/v1`;

const request = (method: 'GET' | 'POST' | 'PUT', subUrl: string) =>
  restClientFramework
    .networkRequestBuilder()
    .subUrl(subUrl)
    .method(HttpRequestType[method])
    .tokenRequired(true);

// Async, so that a path which the client refuses rejects like any other failure.
const get = async (subUrl: string, query?: object) => {
  const builder = request('GET', subUrl);
  return (query ? builder.queryParam(query) : builder).build().async();
};

const send = async (method: 'POST' | 'PUT', subUrl: string, body: object) =>
  request(method, subUrl).bodyJSON(body).build().async();

/** The task service's requests about leads. Unlike the facade's, they reject with a failed response. */
export const LeadManagementRepository = {
  updateTaskStatus: (command: object) => send('POST', `${V1}/task/instance/command`, command),
  leadUpdateRequest: (update: object) => send('PUT', `${V1}/task/instance/meta`, update),
  fetchLeadHistory: (taskInstanceId: string, query: object) =>
    get(apiPath`${V1}/task/instance/${taskInstanceId}/history`, query),
  fetchEntityHistory: (entityId: string, query: object) =>
    get(apiPath`${V1}/entity/${entityId}/tasks/history`, query),
  fetchTaskCategoryList: () => get(`${V1}/user/console/fetch/category/details`),
  fetchTaskList: (categoryType: string) => get(apiPath`${V1}/user/console/actions/category/${categoryType}`),
  getLeadManagementConfig: () => get(`${V1}/task/leads/config`),
  getGenerateLeadConfig: () => get(`${V1}/task/instance/leadCreationConfig`),
  getUpdateLeadConfig: (taskDefinitionId: string) =>
    get(apiPath`${V1}/task/instance/leadUpdationConfig/${taskDefinitionId}`),
};

export const leadError = (failure: unknown) =>
  getErrorObject(failure, LeadManagementConstants.LEAD_MANAGEMENT_MODULE);

export const leadErrorMessage = async (failure: unknown): Promise<string> =>
  (await leadError(failure)).message || AppConstants.SOMETHING_WENT_WRONG;
