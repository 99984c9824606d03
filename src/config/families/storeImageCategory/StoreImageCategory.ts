/*
 * Keeps the store-image category settings as a family of their own, apart from StoreImageConfig,
 * with a separate key, defaults and processor class. The key string is StoreImageCategory, held in
 * a property that repeats the constant's name.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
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

export const StoreImageCategoryProcessor = processorOf(StoreImageCategory);
