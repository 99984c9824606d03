import { VelistoConfigSync } from '../../host/VelistoConfigSync';

/** Asks the host for the listed families; they arrive one by one as events. */
export const VelistoHelper = {
  velistoSync: (...request: Parameters<typeof VelistoConfigSync.syncConfig>) =>
    VelistoConfigSync.syncConfig(...request),
};
