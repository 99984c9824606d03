/*
 * Keeps the merchant token outside the session, so clearing the session leaves it.
 */
import type { SET_TOKEN as Binding } from '../../../src/host/SetToken';
import type { HostState } from '../HostState';

export const SET_TOKEN = (host: HostState): typeof Binding => ({
  setToken(token) {
    host.merchantToken = token;
  },
});
