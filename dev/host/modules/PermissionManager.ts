/*
 * Plays the system's permission dialog from host.permissions, where granted is the present state
 * and answer is what the agent says when asked. A request may change the state and move the app to
 * the background and back; checkPermission only reads.
 */
import type { PermissionManager as Binding } from '../../../src/host/PermissionManager';
import type { HostState } from '../HostState';
import { setAppState } from '../phone';

const LOCATION_PERMISSION = 'android.permission.ACCESS_FINE_LOCATION';

export const PermissionManager = (host: HostState): typeof Binding => ({
  CAMERA_PERMISSION: 'android.permission.CAMERA',
  LOCATION_PERMISSION,
  READ_PHONE_STATE: 'android.permission.READ_PHONE_STATE',
  async requestPermission(permission) {
    // A permission that the host has no entry for counts as granted, so no dialog is played.
    const state = host.permissions.get(permission) ?? { granted: true, answer: true };
    if (!state.granted) {
      // The system's dialog covers the app, which therefore leaves the foreground for as long as it shows.
      await Promise.resolve();
      setAppState(host.screen, 'background');
      // Stored before the app is active again, so a check made on return sees the new state.
      host.permissions.set(permission, { granted: state.answer, answer: state.answer });
      await Promise.resolve();
      setAppState(host.screen, 'active');
    }
    // Reached only with consent: a refused location permission returns false even when positioning
    // is off.
    if (state.answer && permission === LOCATION_PERMISSION && !host.isGpsOn) {
      throw new Error('GPS_DISABLED');
    }
    return state.answer;
  },
  checkPermission: async (permission) => host.permissions.get(permission)?.granted ?? true,
});
