/*
 * Lets the app have the phone state unless the host holds a refusal.
 */
import type { OutGoingCallListener as Binding } from '../../../src/host/OutGoingCallListener';
import type { HostState } from '../HostState';

export const OutGoingCallListener = (host: HostState): typeof Binding => ({
  async getPhoneStatePermission() {
    // A permission that was never set gives undefined here, which is not false and passes.
    if (host.permissions.get('android.permission.READ_PHONE_STATE')?.answer === false) {
      throw new Error('Permission refused');
    }
  },
  async register() {},
});
