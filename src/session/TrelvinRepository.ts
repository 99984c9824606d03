/*
 * Names the endpoints under the agent service's prefix and passes each result on unjudged:
 * `TrelvinDataSourceHelper` decides whether an answer really holds a token.
 */
import { NetworkApiService, ServicePrefixes } from '../net/NetworkApiService';
import type { RestResult } from '../net/types';

/** The agent service's calls for the learning-course platform. */
export const TrelvinRepository = {
  getTrelvinAuthToken: (): Promise<RestResult> =>
    NetworkApiService.getShared(`${ServicePrefixes.SARNET}/v1/learningManagement/user/generateSsoToken`),

  getCourseListing: (): Promise<RestResult> =>
    NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/sarnetLms/userCourse/userTrelvinCourse`),
};
