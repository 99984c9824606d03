/*
 * Answers with the host's clock, which remote.moveClock shifts, read anew each time.
 */
import type { ServerTimeModule as Binding } from '../../../src/host/ServerTimeModule';
import type { HostState } from '../HostState';

export const ServerTimeModule = (host: HostState): typeof Binding => ({
  getServerTime: async () => host.now(),
});
