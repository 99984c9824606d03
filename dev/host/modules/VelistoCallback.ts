/*
 * Names the event that carries configuration families to the app.
 */
import type { VelistoCallback as Binding } from '../../../src/host/VelistoCallback';

export const SYNC_EVENT = 'VELISTO_SYNC';

export const VelistoCallback = (): typeof Binding => ({ SYNC: SYNC_EVENT });
