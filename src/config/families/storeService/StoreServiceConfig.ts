import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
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

export class StoreServiceConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(StoreServiceConfig.clazz.getInstance());
  }
}
