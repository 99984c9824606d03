import { type ContextRecord, VelistoConfigSync } from '../../host/VelistoConfigSync';

/** Asks the host for the listed families; they arrive one by one as events. */
export const VelistoHelper = {
  velistoSync: (familyKeys: string[], context: ContextRecord, flag: true): void =>
    VelistoConfigSync.syncConfig(familyKeys, context, flag),
};
