import type { Store } from '../../world/merchants';
import { STORES } from '../../world/sampleMerchants';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { documentsOf } from '../onboarding/records';

/** The document types of each category, and whether each of them needs a photo or any one will do. */
export const PHOTO_CATEGORIES: Record<string, { title: string; types: string[]; needsEach: boolean }> = {
  BRAND_IMAGE: { title: 'qc', types: ['EXTERIOR_PHOTOS', 'INTERIOR_PHOTOS'], needsEach: true },
  BUSINESS_PROOF: {
    title: 'oqc',
    types: ['SHOP_SIGNAGE_PHOTOS', 'SHOP_DOCUMENT_PHOTOS', 'CATALOG'],
    needsEach: false,
  },
  EDC: { title: 'edc/pos', types: ['TRANSACTION_POTENTIAL', 'STORE_PREMIUMNESS'], needsEach: true },
};

export interface PhotoVerdict {
  imageState: 'APPROVED' | 'REJECTED';
  reviewedAt: number;
}

/** By document id; a photo without one is pending. The first store's exterior has been approved. */
export const photoVerdictsOf = state(
  (world) =>
    new Map<string, PhotoVerdict>(
      documentsOf(world)
        .filter(({ storeId, type }) => storeId === STORES.lakshmi && type === 'EXTERIOR_PHOTOS')
        .map(({ id, createdAt }) => [id, { imageState: 'APPROVED', reviewedAt: createdAt }]),
    ),
);

const imageAttributes = state(
  () =>
    new Map<string, Record<string, unknown>>([
      [STORES.lakshmi, { qc: 'VERIFIED', oqc: 'PENDING' }],
      [
        STORES.balaji,
        {
          qc: 'PENDING',
          idfyShopImageAnalysisResponse: {
            confidenceScore: 82,
            category: 'Grocery',
            mccMatched: false,
            superCategoryId: '1',
            categoryId: '11',
            subCategoryId: '111',
          },
        },
      ],
    ]),
);

/** A store's `storeImageAdditionalAttributes`: each category's review status. It is changed in place. */
export function imageAttributesOf(world: World, storeId: string): Record<string, unknown> {
  const attributes = imageAttributes(world).get(storeId) ?? {};
  imageAttributes(world).set(storeId, attributes);
  return attributes;
}

/** A store's photos of one category, from the one list that the older photo page shares. */
export const storePhotosOf = (world: World, store: Store, category: string) =>
  documentsOf(world)
    .filter((document) => document.storeId === store.storeId && document.category === category)
    .map((document) => ({
      ...document,
      // The older page knows only one kind of business proof.
      type: document.type === 'BUSINESS_PROOF' ? 'SHOP_DOCUMENT_PHOTOS' : document.type,
      createdBy: { actorName: 'Asha Nair' },
      imageState: 'PENDING',
      ...photoVerdictsOf(world).get(document.id),
    }));
