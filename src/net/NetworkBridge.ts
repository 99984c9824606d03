import { Api, type RawResult } from '../host/Api';
import { SET_TOKEN } from '../host/SetToken';
import { SHARED_PREFS_AUTH } from '../host/SharedPrefsAuth';
import { Task } from '../host/Task';
import { NetworkConstants } from './NetworkConstants';

/** A passcode's session has a countdown, and ends with the work on its merchant. A device flow keeps its own. */
export type SessionKind = 'passcode' | 'flow';

export interface MerchantSession {
  token: string;
  kind: SessionKind;
}

let session: MerchantSession = { token: '', kind: 'passcode' };

/** What the app's REST client and the sign-in ask of the host. */
export const NetworkBridge = {
  processRequest(json: string): Promise<RawResult> {
    return Api.processRequest(json);
  },

  download(
    url: string,
    headers: object,
    method: string,
    body: string | null = '',
    fileName = '',
  ): Promise<RawResult> {
    return Api.download(url, headers, method, body, fileName, true);
  },

  /** The host sends the merchant-session token with every later request. */
  setSessionToken(token: string, kind: SessionKind = 'passcode'): void {
    session = { token, kind };
    SET_TOKEN.setToken(token);
  },

  getSession: (): MerchantSession => session,

  getSessionToken: (): string => session.token,

  /** Else the requests about the next merchant would carry this one's session. Without a kind it drops either. */
  dropSessionToken(kind: SessionKind = session.kind): void {
    if (session.token && session.kind === kind) NetworkBridge.setSessionToken('');
  },

  async logoutTask(): Promise<void> {
    Task.logoutTask('');
    SHARED_PREFS_AUTH.remove(NetworkConstants.AUTH_TOKEN);
  },

  async saveJWTToken(token: string, refreshToken: string): Promise<void> {
    await SHARED_PREFS_AUTH.saveJWTToken(token, refreshToken);
  },

  async setAuthPrefix(prefix: string): Promise<void> {
    await SHARED_PREFS_AUTH.setAuthPrefix(prefix);
  },

  async loginTask(userId: string): Promise<void> {
    await Task.loginTask(userId);
  },
};
