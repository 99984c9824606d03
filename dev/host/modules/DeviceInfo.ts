/*
 * Describes the phone from the host's facts. The methods read them at each call, so a fact that is
 * changed after the install shows in the next answer, whereas isDeviceCompromised is a fixed
 * value.
 */
import type { DeviceInfo as Binding } from '../../../src/host/DeviceInfo';
import type { HostState } from '../HostState';

export const DeviceInfo = (host: HostState): typeof Binding => ({
  isDeviceCompromised: false,
  getDeviceId: async () => host.facts.deviceId,
  getKestrumFingerprint: async () => `fingerprint-${host.facts.deviceId}`,
  getDeviceName: async () => host.facts.deviceName,
  getBrandName: async () => host.facts.brand,
  getModelName: async () => host.facts.model,
  getSystemName: async () => 'Android',
  getVersionCode: async () => '33',
  getVersionCodeName: async () => host.facts.osVersion,
  getManufacturerName: async () => host.facts.brand,
  getLocale: async () => host.facts.locale,
  getCarrier: async () => host.facts.carrier,
  async getKestrumContext() {
    const { latitude, longitude } = host.position.coords;
    // With positioning off or an error set, the location becomes 0, 0 and is not left out, so the
    // text keeps its shape.
    const hasFix = host.isGpsOn && host.positionError === null;
    return JSON.stringify({
      device: {
        id: host.facts.deviceId,
        location: hasFix ? { latitude, longitude } : { latitude: 0, longitude: 0 },
      },
    });
  },
});
