import { hostModule } from './hostModule';

/** Who asks for configuration: all values are text. */
export interface ContextRecord {
  deviceId: string;
  fingerprint: string;
  deviceName: string;
  brand: string;
  model: string;
  OSName: string;
  osVersionCode: string;
  osVersionName: string;
  manufacturerName: string;
  deviceLanguage: string;
  networkCarrier: string;
  agentId: string;
  bundleVersion: string;
}

interface VelistoConfigSyncModule {
  /** The values come one by one as events of `VelistoCallback`. */
  syncConfig(familyKeys: string[], context: ContextRecord, flag: true): void;
}

export const VelistoConfigSync = hostModule<VelistoConfigSyncModule>('VelistoConfigSync');
