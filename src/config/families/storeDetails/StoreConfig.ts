/*
 * Puts the store-details settings under the key StoreConfig with StoreDefaultConfig as their
 * defaults, and derives the processor class whose constructor picks up the family through clazz.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { StoreDefaultConfig } from './StoreDefaultConfig';

export const StoreConfigKeys = { StoreConfig: 'StoreConfig' };

export class StoreConfig extends ConfigFamily {
  static readonly StoreConfigName = StoreConfigKeys.StoreConfig;
  static readonly clazz = new SingletonWrapper(
    () => new StoreConfig(StoreConfigKeys.StoreConfig, StoreDefaultConfig.config),
  );
}

export const StoreConfigProcessor = processorOf(StoreConfig);
