import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { StoreImageConfigDefaultConfig } from './StoreImageConfigDefaultConfig';

export const StoreImageConfigKeys = { StoreImageConfigKeys: 'StoreImageConfig' };

export class StoreImageConfig extends ConfigFamily {
  static readonly StoreImageConfigName = StoreImageConfigKeys.StoreImageConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () =>
      new StoreImageConfig(StoreImageConfigKeys.StoreImageConfigKeys, StoreImageConfigDefaultConfig.config),
  );
}

export class StoreImageConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(StoreImageConfig.clazz.getInstance());
  }
}
