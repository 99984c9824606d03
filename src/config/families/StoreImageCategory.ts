/*
 * A settings family that describes the kinds of shop photo, each under its code with a label and a
 * hint of what to capture. Eight plain kinds come from photoType and share one shape; three
 * broader entries are written out by hand. ConfigFamily serves this record whole until a value is
 * stored, without filling gaps from it.
 */
import { imageUrl } from '../../constants/deploymentSettings';
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

/**
 * Used by the exterior kind, by BRAND_IMAGE itself and by its first example, so an edit shows in
 * all three.
 */
const EXTERIOR = 'Shop name, name board, shop address, neon light, banner etc.';
const INTERIOR = 'Shop inventory, stock, computer, table, seats/chairs etc.';

/**
 * The code comes first and repeats the key that the entry stands under. All three parameters are
 * strings, so the compiler accepts them in the wrong order.
 */
const photoType = (categoryTypeENUM: string, categoryType: string, desc: string) => ({
  categoryType,
  categoryTypeENUM,
  desc,
  isDeleteImageAllowed: true,
});

/**
 * Entries differ in shape: the last three have `category` in place of `categoryType` and no
 * isDeleteImageAllowed, only BRAND_IMAGE has examples, and EDC has no categoryENUM. Code that
 * walks over the record has to allow for that.
 */
export const StoreImageCategoryDefaultConfig = {
  config: {
    EXTERIOR_PHOTOS: photoType('EXTERIOR_PHOTOS', 'Shop Exterior', EXTERIOR),
    INTERIOR_PHOTOS: photoType('INTERIOR_PHOTOS', 'Shop Interior', INTERIOR),
    SHOP_SIGNAGE_PHOTOS: photoType(
      'SHOP_SIGNAGE_PHOTOS',
      'Shop Signage/ Name Board',
      'Banner, plate, shop entrance, shutter',
    ),
    SHOP_DOCUMENT_PHOTOS: photoType(
      'SHOP_DOCUMENT_PHOTOS',
      'Shop Document',
      'Shop rental agreement, electricity bill, bank statement, telephone bill, etc.',
    ),
    CATALOG: photoType(
      'CATALOG',
      'Shop Menu/ Catalog',
      'Bill book, menu card, business card, customer bill, etc.',
    ),
    TRANSACTION_POTENTIAL: photoType(
      'TRANSACTION_POTENTIAL',
      'Transaction Potential',
      'Chargeslip/ invoice/ inventory',
    ),
    STORE_PREMIUMNESS: photoType(
      'STORE_PREMIUMNESS',
      'Store Premiumness',
      'AC/Glass door, Billing computer etc.',
    ),
    BILL_BOOK: photoType('BILL_BOOK', 'Billbook', 'Printed or Computer generated  Customer invoice copy'),

    BRAND_IMAGE: {
      category: 'QC',
      categoryENUM: 'BRAND_IMAGE',
      desc: EXTERIOR,
      examples: [
        {
          categoryType: 'Shop Exterior',
          categoryTypeENUM: 'EXTERIOR_PHOTOS',
          desc: EXTERIOR,
          exampleImage: [
            { url: imageUrl('/images/zub/store/500/500/exterior-1.png') },
            { url: imageUrl('/images/zub/store/500/500/exterior-2.png') },
          ],
        },
        {
          categoryType: 'Shop Interior',
          categoryTypeENUM: 'INTERIOR_PHOTOS',
          desc: INTERIOR,
          exampleImage: [
            { url: imageUrl('/images/zub/store/500/500/interior-1.png') },
            { url: imageUrl('/images/zub/store/500/500/interior-2.png') },
          ],
        },
      ],
    },
    BUSINESS_PROOF: {
      category: 'OQC',
      categoryENUM: 'BUSINESS_PROOF',
      desc: 'Bill book, menu card, bank statement, computer table, chairs etc.',
    },
    EDC: { category: 'OQC', desc: 'Capture images for EDC verification' },
  },
};

/**
 * The property is named differently from its value: the family's key is "StoreImageCategory",
 * which makes the storage key "StoreImageCategory_StoreImageCategory".
 */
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
