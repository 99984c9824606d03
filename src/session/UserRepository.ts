import { apiPath } from '../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../net/NetworkApiService';
import type { RestResult } from '../net/types';

const userPath = `${ServicePrefixes.SARNET}/v1/user`;

/** The agent's own record on the agent service. */
export const UserRepository = {
  fetchRolePermissions: (): Promise<RestResult> => NetworkApiService.get(`${userPath}/permissions`),

  fetchUserInfo: (agentId: string): Promise<RestResult> =>
    NetworkApiService.get(apiPath`${userPath}/${agentId}/profile`),

  /** The signed-in agent's own profile, behind the identity checks that the server asks for. */
  fetchUserInfoWithHurdleGuard: (): Promise<RestResult> => NetworkApiService.get(`${userPath}/selfProfile`),
};
