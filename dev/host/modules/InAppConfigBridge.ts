/*
 * Reports the bundle version from the host's facts at each call and ignores updates.
 */
import type { InAppConfigBridge as Binding } from '../../../src/host/InAppConfigBridge';
import type { HostState } from '../HostState';

export const InAppConfigBridge = (host: HostState): typeof Binding => ({
  getBundleConfigVersion: async () => host.facts.bundleVersion,
  updateBundle() {},
});
