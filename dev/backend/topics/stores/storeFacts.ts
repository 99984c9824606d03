/*
 * Assembles the two records of a store that storesTopic serves. Both start from attributesOf,
 * which joins the store with its merchant, service record and QR codes, so the two pages cannot
 * disagree on these facts. Images and their review status come from the state that the photo
 * review changes. The first record adds rows with labels and coloured tags, the second sends plain
 * attributes and service names.
 */
import { formatTextToTitleCase } from '../../../../src/utils/text';
import { categoryPath } from '../../world/categories';
import type { Store } from '../../world/merchants';
import { addressLine } from '../../world/places';
import { STORES } from '../../world/sampleMerchants';
import type { World } from '../../world/World';
import { documentsOf } from '../onboarding/records';
import type { StoreService } from '../sectors/merchantList';
import { storeServicesOf } from '../sectors/merchantList';
import { imageAttributesOf, photoVerdictsOf } from '../storeImages/storePhotos';

/**
 * Hands out the record itself and not a copy: the check-in and the status change write to it, and
 * later reads see the result. Callers have to allow for a store that has none.
 */
export const serviceOf = (world: World, storeId: string): StoreService | undefined =>
  storeServicesOf(world).find((service) => service.storeId === storeId);

/** What the agent service and the merchant data service both know of a store. */
function attributesOf(world: World, store: Store) {
  const merchant = world.merchant(store.merchantId);
  // Takes the first three levels of the category path in order, from the widest to the narrowest.
  const [superCategory, category, subCategory] = categoryPath(store.categoryId).map(({ value }) =>
    formatTextToTitleCase(value),
  );
  // A store without a service record counts as pending. The status goes out under two names below.
  const displayState = serviceOf(world, store.storeId)?.status ?? 'PENDING';
  // cbsName stays undefined until the merchant has a bank account. The place is spread last, so
  // its fields would win over others of the same name.
  return {
    merchantId: store.merchantId,
    storeId: store.storeId,
    displayName: store.name,
    storeDisplayName: store.name,
    cbsName: merchant.bankAccount?.accountHolderName,
    superCategory,
    category,
    subCategory,
    address: addressLine(store.address),
    displayState,
    storeDisplayStatus: displayState,
    phoneNumber: merchant.phoneNumber,
    merchantType: merchant.kycState === 'VERIFIED' ? 'OFFLINE_UNORGANISED' : 'P2P_MERCHANT',
    onboardingStage: merchant.stage,
    sector: store.sectorId,
    sectors: [store.sectorId],
    servicingBase: store.storeId !== STORES.greenLeaf,
    activeQRCount: world.qrCodes.filter(({ storeId }) => storeId === store.storeId).length,
    createdAt: merchant.createdAt,
    ...store.place,
  };
}

/**
 * Only brand photos are listed here, and a photo without a verdict shows as PENDING.
 */
const imagesOf = (world: World, { storeId }: Store) =>
  documentsOf(world)
    .filter((document) => document.storeId === storeId && document.category === 'BRAND_IMAGE')
    .map((photo) => ({
      id: photo.id,
      category: formatTextToTitleCase(photo.type),
      imageState: photoVerdictsOf(world).get(photo.id)?.imageState ?? 'PENDING',
    }));

/**
 * The service tag GOLD is the one source of priority; it yields a coloured tag in the first record
 * and two cohort services in the second.
 */
const isPriority = (world: World, { storeId }: Store): boolean => serviceOf(world, storeId)?.tag === 'GOLD';

/** The agent service's record, with tags and summary ready to show. */
export function storeRecordV1(world: World, store: Store): object {
  const attributes = attributesOf(world, store);
  // Limiting the field to the keys of the attributes lets the type check catch a row for a field
  // that does not exist. Values are turned into text for display.
  const row = (field: keyof typeof attributes, displayName: string) => ({
    field,
    displayName,
    value: String(attributes[field]),
  });
  // The attributes go out twice: raw for lookups by field name, and as a chosen set of rows in
  // display order.
  return {
    additionalAttributes: attributes,
    images: imagesOf(world, store),
    storeImageAdditionalAttributes: imageAttributesOf(world, store.storeId),
    mainPageTags: isPriority(world, store)
      ? [{ value: 'Priority Support', bgColorCode: '#FFEDE0', textColorCode: '#AD5211' }]
      : [],
    merchantDetails: [
      row('merchantId', 'Merchant ID'),
      row('storeId', 'Store ID'),
      row('displayName', 'Store Display Name'),
      row('category', 'Business Category'),
      row('sector', 'Merchant Sector'),
      row('displayState', 'Store Display Status'),
      row('address', 'Store Address'),
    ],
  };
}

/** The merchant data service's record. */
export const storeRecordV2 = (world: World, store: Store): object => ({
  storeAppStaticAttributes: { ...attributesOf(world, store), isPidfZone: store.storeId === STORES.lakshmi },
  storeImages: imagesOf(world, store),
  storeImageAdditionalAttributes: imageAttributesOf(world, store.storeId),
  cohortServices: isPriority(world, store) ? ['PRIORITY_SUPPORT', 'MVP_QR'] : [],
});
