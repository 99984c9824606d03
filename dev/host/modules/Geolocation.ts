import type { Geolocation as Binding } from '../../../src/host/Geolocation';
import type { HostState } from '../HostState';

/** The agent did not turn positioning on when the host asked for it. */
const SETTINGS = 5;

export const Geolocation = (host: HostState): typeof Binding => ({
  getCurrentPosition(_options, success, error) {
    const code = host.isGpsOn ? host.positionError : SETTINGS;
    const position = { ...host.position, timestamp: host.now() };
    void Promise.resolve().then(() => (code === null ? success(position) : error({ code })));
  },
});
