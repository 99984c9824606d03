import { hostModule } from './hostModule';

/** Body of a `SYNC` event: one configuration family. */
export interface VelistoSyncEvent {
  key: string;
  /** JSON text; "null" stores nothing. */
  rawConfig: string;
  downloadStrategy?: unknown;
}

interface VelistoCallbackModule {
  readonly SYNC: string;
}

export const VelistoCallback = hostModule<VelistoCallbackModule>('VelistoCallback', { SYNC: 'SYNC' });
