/*
 * Builds the requests for an agent's profile photo and ID card and hands them to
 * NetworkApiService. Results go back as they came, so judging `success` and telling the agent is
 * left to the caller.
 */
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../../net/NetworkApiService';
import type { RestResult } from '../../../../net/types';

const PROFILE_PATH = `${ServicePrefixes.SARNET}/v1/profile`;
const PHOTO_TYPE = 'AGENT_PROFILE_IMAGE';

/** The local file to send; further details of it stay on the phone. */
export interface PhotoFile {
  uri: string;
  path?: string;
  fileType?: string;
  name?: string;
  fileName?: string;
}

/** A manager's decision on an agent's photo. */
export interface PhotoDecision {
  /**
   * Admits just the value of PHOTO_TYPE, so a decision with another type does not compile.
   */
  verificationType: typeof PHOTO_TYPE;
  status: string;
  agentId: string;
}

export const AgentIDNetworkHelper = {
  getAgentImageStatus: (agentId: string): Promise<RestResult> =>
    NetworkApiService.get(apiPath`${PROFILE_PATH}/image/status/${agentId}?type=${PHOTO_TYPE}`),

  uploadIDPhoto: ({ uri }: PhotoFile): Promise<RestResult> =>
    NetworkApiService.upload(`${PROFILE_PATH}/image/upload`, { uri }),

  profileIDImageStatusUpdate: (decision: PhotoDecision): Promise<RestResult> =>
    NetworkApiService.put(`${PROFILE_PATH}/image/status`, decision),

  getAgentDetailsByIDForTask: (agentId: string): Promise<RestResult> =>
    NetworkApiService.get(apiPath`${PROFILE_PATH}/image/${agentId}?type=${PHOTO_TYPE}`),

  // The `apiPath` tag escapes the id but keeps the slashes of PROFILE_PATH: the id `A/B` ends as
  // `idcard/A%2FB`.
  getAgentDigitIDDetails: (agentId: string): Promise<RestResult> =>
    NetworkApiService.get(apiPath`${PROFILE_PATH}/idcard/${agentId}`),
};
