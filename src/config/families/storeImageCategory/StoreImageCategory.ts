import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { StoreImageCategoryDefaultConfig } from './StoreImageCategoryDefaultConfig';

export const StoreImageCategoryKeys = { StoreImageCategoryKeys: 'StoreImageCategory' };

export class StoreImageCategory extends ConfigFamily {
  static readonly StoreImageCategoryName = StoreImageCategoryKeys.StoreImageCategoryKeys;
  static readonly clazz = new SingletonWrapper(
    () =>
      new StoreImageCategory(
        StoreImageCategoryKeys.StoreImageCategoryKeys,
        StoreImageCategoryDefaultConfig.config,
      ),
  );
}

export class StoreImageCategoryProcessor extends FamilyConfigProcessor {
  constructor() {
    super(StoreImageCategory.clazz.getInstance());
  }
}
