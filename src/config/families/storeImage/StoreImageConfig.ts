/*
 * Connects the store-image settings with their key and defaults and derives their processor class.
 * The key object's one property is itself called StoreImageConfigKeys; the string used as the key
 * is its value, StoreImageConfig.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { StoreImageConfigDefaultConfig } from './StoreImageConfigDefaultConfig';

export const StoreImageConfigKeys = { StoreImageConfigKeys: 'StoreImageConfig' };

export class StoreImageConfig extends ConfigFamily {
  static readonly StoreImageConfigName = StoreImageConfigKeys.StoreImageConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () =>
      new StoreImageConfig(StoreImageConfigKeys.StoreImageConfigKeys, StoreImageConfigDefaultConfig.config),
  );
}

export const StoreImageConfigProcessor = processorOf(StoreImageConfig);
