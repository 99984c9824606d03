/*
 * Sets up the store-service settings with a key, defaults and an instance, plus the processor
 * class for their deliveries. The family class has to be declared before the processorOf call,
 * which takes it as a value while the module loads.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { StoreServiceConfigDefaultConfig } from './StoreServiceConfigDefaultConfig';

export const StoreServiceConfigKeys = { StoreServiceConfigKeys: 'StoreServiceConfig' };

export class StoreServiceConfig extends ConfigFamily {
  static readonly StoreServiceConfigName = StoreServiceConfigKeys.StoreServiceConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () =>
      new StoreServiceConfig(
        StoreServiceConfigKeys.StoreServiceConfigKeys,
        StoreServiceConfigDefaultConfig.config,
      ),
  );
}

export const StoreServiceConfigProcessor = processorOf(StoreServiceConfig);
