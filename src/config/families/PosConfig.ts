/*
 * A settings family with sales allowed and the address framework off until a value is stored.
 * Renaming the key would leave behind what is stored under "PosConfig_PosConfig".
 */
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const PosDefaultConfig = { config: { enableAddressFramework: false, isPosSaleAllowed: true } };

export const PosConfigKeys = { PosConfig: 'PosConfig' };

export class PosConfig extends ConfigFamily {
  static readonly PosConfigName = PosConfigKeys.PosConfig;
  static readonly clazz = new SingletonWrapper(
    () => new PosConfig(PosConfigKeys.PosConfig, PosDefaultConfig.config),
  );
}

export const PosConfigProcessor = processorOf(PosConfig);
