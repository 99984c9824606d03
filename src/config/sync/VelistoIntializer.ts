import { VelistoCallback } from '../../host/VelistoCallback';
import { type ContextRecord, VelistoConfigSync } from '../../host/VelistoConfigSync';
import { Event } from '../../utils/Event';
import { isRecord } from '../../utils/object';
import type { BaseConfigProcessor } from './FamilyConfigProcessor';

/** Asks the host for the listed families; they arrive one by one as events. */
export const VelistoHelper = {
  velistoSync: (familyKeys: string[], context: ContextRecord, flag: true): void =>
    VelistoConfigSync.syncConfig(familyKeys, context, flag),
};

const handOver = (processors: BaseConfigProcessor[], body: unknown): void => {
  if (isRecord(body) && typeof body.rawConfig === 'string') {
    const { key, rawConfig, downloadStrategy } = body;
    const processor = processors.find((candidate) => candidate.getConfigName() === key);
    void processor?.onRawConfigReceived(processor.getConfigName(), rawConfig, downloadStrategy);
  }
};

export const VelistoIntializer = {
  event: null as Event | null,

  async syncVelisto(context: ContextRecord, processors: BaseConfigProcessor[], flag: true): Promise<void> {
    VelistoIntializer.attachVelistoConfigListener(processors);
    VelistoHelper.velistoSync(await VelistoIntializer.getVelistoConfigKeys(processors), context, flag);
  },

  /** One listener serves the process: a second one would store and prompt twice. */
  attachVelistoConfigListener(processors: BaseConfigProcessor[]): void {
    VelistoIntializer.event ??= new Event(VelistoCallback, VelistoCallback.SYNC, (body) =>
      handOver(processors, body),
    );
  },

  async getVelistoConfigKeys(processors: BaseConfigProcessor[]): Promise<string[]> {
    return processors.map((processor) => processor.getConfigName());
  },
};
