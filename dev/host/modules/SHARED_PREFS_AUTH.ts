/*
 * Keeps the sign-in as one session object, which the first write creates from whichever part
 * arrives first.
 */
import type { SHARED_PREFS_AUTH as Binding } from '../../../src/host/SharedPrefsAuth';
import type { HostState } from '../HostState';

export const SHARED_PREFS_AUTH = (host: HostState): typeof Binding => ({
  remove() {
    host.session = null;
  },
  async saveJWTToken(token, refreshToken) {
    // The blanks come before the spread, so an existing agentId and prefix survive; spreading a
    // null session adds nothing.
    host.session = { agentId: '', prefix: '', ...host.session, token, refreshToken };
  },
  async setAuthPrefix(prefix) {
    host.session = { agentId: '', token: '', refreshToken: '', ...host.session, prefix };
  },
});
