/*
 * Joins the store-order settings to their key and defaults and derives the processor class for
 * their deliveries.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { StoreOrderDefaultConfig } from './StoreOrderDefaultConfig';

/**
 * The value is spelt with a lower-case c, unlike the class name, so comparisons need this exact
 * string.
 */
export const StoreOrderConfigKeys = { StoreOrderConfigKeys: 'StoreOrderconfig' };

export class StoreOrderConfig extends ConfigFamily {
  static readonly StoreOrderConfigName = StoreOrderConfigKeys.StoreOrderConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () => new StoreOrderConfig(StoreOrderConfigKeys.StoreOrderConfigKeys, StoreOrderDefaultConfig.config),
  );
}

export const StoreOrderConfigProcessor = processorOf(StoreOrderConfig);
