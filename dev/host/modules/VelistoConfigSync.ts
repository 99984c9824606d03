/*
 * Answers a sync with one event for each family the host has, its settings as JSON text.
 */
import type { VelistoConfigSync as Binding } from '../../../src/host/VelistoConfigSync';
import { emitSoon } from '../emit';
import type { HostState } from '../HostState';
import { SYNC_EVENT } from './VelistoCallback';

export const VelistoConfigSync = (host: HostState): typeof Binding => ({
  syncConfig(familyKeys) {
    for (const key of familyKeys) {
      // A key without an entry of its own is passed over without an event or an error.
      if (Object.hasOwn(host.config, key)) {
        emitSoon(SYNC_EVENT, { key, rawConfig: JSON.stringify(host.config[key]) });
      }
    }
  },
});
