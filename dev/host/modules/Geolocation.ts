/*
 * Answers a position request from the host's settings, with either the position or an error code.
 */
import type { Geolocation as Binding } from '../../../src/host/Geolocation';
import type { HostState } from '../HostState';

const TIME_OUT = 3;
/** The agent did not turn positioning on when the host asked for it. */
const SETTINGS = 5;

export const Geolocation = (host: HostState): typeof Binding => ({
  getCurrentPosition({ timeout }, success, error) {
    const isLate = host.positionDelay > timeout;
    const answer = () => {
      // Positioning that is off outweighs a set error, which outweighs lateness. A delay of 5000
      // with a timeout of 3000 gives TIME_OUT after 3000 ms.
      const code = host.isGpsOn ? (host.positionError ?? (isLate ? TIME_OUT : null)) : SETTINGS;
      if (code === null) success({ ...host.position, timestamp: host.now() });
      else error({ code });
    };
    // Even without a delay the answer comes after the call has returned.
    if (host.positionDelay === 0) void Promise.resolve().then(answer);
    else setTimeout(answer, isLate ? timeout : host.positionDelay);
  },
});
