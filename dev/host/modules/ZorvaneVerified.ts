import type { ZorvaneVerified as Binding } from '../../../src/host/ZorvaneVerified';
import type { HostState } from '../HostState';
import { setAppState } from '../phone';

/** The verification runs on screens of the host; the remote control brings it to its end. */
export const ZorvaneVerified = (host: HostState): typeof Binding => ({
  startKyc(workflowType, _workflowId, _client, entityId, returnRoute, extras) {
    host.journey = { workflowType, entityId, returnRoute, extras };
    // No event reaches the app before its call has returned.
    void Promise.resolve().then(() => {
      setAppState(host.screen, 'background');
      host.onVerification();
    });
  },
});
