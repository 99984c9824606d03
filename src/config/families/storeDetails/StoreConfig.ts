import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { StoreDefaultConfig } from './StoreDefaultConfig';

export const StoreConfigKeys = { StoreConfig: 'StoreConfig' };

export class StoreConfig extends ConfigFamily {
  static readonly StoreConfigName = StoreConfigKeys.StoreConfig;
  static readonly clazz = new SingletonWrapper(
    () => new StoreConfig(StoreConfigKeys.StoreConfig, StoreDefaultConfig.config),
  );
}

export class StoreConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(StoreConfig.clazz.getInstance());
  }
}
