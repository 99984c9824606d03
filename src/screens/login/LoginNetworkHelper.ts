import { NetworkApiService, ServicePrefixes } from '../../net/NetworkApiService';
import type { RestResult } from '../../net/types';

const LOGIN_PATH = `${ServicePrefixes.SARNET}/v2/auth/login`;

/** The requests of the sign-in; there is no agent's token yet. */
export const LoginNetworkHelper = {
  loginInitiate: (body: object): Promise<RestResult> =>
    NetworkApiService.post(`${LOGIN_PATH}/initiate`, body, {}, false),

  login: (body: object): Promise<RestResult> => NetworkApiService.post(LOGIN_PATH, body, {}, false),
};

export const LoginDataSource = {
  loginInitiate: (body: object): Promise<RestResult> => LoginNetworkHelper.loginInitiate(body),
  login: (body: object): Promise<RestResult> => LoginNetworkHelper.login(body),
};
