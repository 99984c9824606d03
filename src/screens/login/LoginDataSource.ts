import type { RestResult } from '../../net/types';
import { LoginNetworkHelper } from './LoginNetworkHelper';

export const LoginDataSource = {
  loginInitiate: (body: object): Promise<RestResult> => LoginNetworkHelper.loginInitiate(body),
  login: (body: object): Promise<RestResult> => LoginNetworkHelper.login(body),
};
