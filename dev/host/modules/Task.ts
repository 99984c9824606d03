/*
 * Reads and replaces the agent in the host session; an empty string means that nobody is signed
 * in.
 */
import type { Task as Binding } from '../../../src/host/Task';
import type { HostState } from '../HostState';

export const Task = (host: HostState): typeof Binding => ({
  getCurrentUser: async () => host.session?.agentId ?? '',
  async loginTask(userId) {
    host.session = { token: '', refreshToken: '', prefix: '', ...host.session, agentId: userId };
  },
  logoutTask() {
    // Cleared first, so onSignedOut already finds no session.
    host.session = null;
    host.onSignedOut();
  },
});
