import type { KycTimer as Binding } from '../../../src/host/KycTimer';
import type { HostState } from '../HostState';

const END = 'host/kycTimerEnd';

/** Kept with the phone's texts, so that it runs on when the app is closed and opened again. */
export const KycTimer = (host: HostState): typeof Binding => ({
  startKycTimer(ms) {
    if (!Number.isInteger(ms)) {
      throw new TypeError(`The timer takes whole milliseconds, not ${ms}`);
    }
    host.store.set(END, String(host.now() + ms));
  },
  stopKycTimer: () => host.store.remove(END),
  async getTimeLeft() {
    const end = host.store.get(END);
    return end === null ? 0 : Math.max(0, Number(end) - host.now());
  },
});
