/*
 * Keeps the photos, documents and KYC records of onboarding, and turns request bodies and world
 * objects into the shapes that the answer modules exchange. Documents and KYC records are reached
 * through `state` with a world, and callers get the stored lists and objects themselves, so a
 * change in place is seen by later reads. Documents start from the stage that a merchant has when
 * the list is built, which makes the order of seeding and adding a store matter. The `read...`
 * helpers take an unknown request value and give a typed address, place or category.
 */
import { readNumber, readText } from '../../../../src/utils/read';
import type { Merchant, Stage, Store } from '../../world/merchants';
import type { Address, Place } from '../../world/places';
import { hasReached, MERCHANTS, STORE_WITHOUT_PHOTOS } from '../../world/sampleMerchants';
import { sectorAt } from '../../world/sectors';
import type { World } from '../../world/World';
import { state } from '../../world/World';

/** Moves a merchant on, unless it stands at another stage than those that the step follows. */
export function advanceStage(merchant: Merchant, from: readonly Stage[], to: Stage): void {
  // A step that comes late or twice therefore does nothing: a merchant already beyond the `from`
  // stages is neither moved back nor reported as an error.
  if (from.includes(merchant.stage)) merchant.stage = to;
}

export interface StoreDocument {
  id: string;
  merchantId: string;
  storeId: string;
  category: string;
  type: string;
  fileName: string;
  createdAt: number;
}

/** The id's beginning chooses the sample picture. */
const pictureKind = (category: string, type: string): string => {
  // The category is tested before the type, so a brand image that is not an interior photo counts
  // as a shop picture whatever its type.
  if (category === 'BRAND_IMAGE') return type === 'INTERIOR_PHOTOS' ? 'interior' : 'shop';
  if (category === 'EDC') return 'interior';
  if (type === 'SHOP_SIGNAGE_PHOTOS') return 'shop';
  return category === 'QR_CODE' ? 'sticker' : 'document';
};

/**
 * `number` must differ between documents of the same picture kind, since the id has no other
 * distinguishing part. An interior photo with the number "S10" gets the id "interior-S10" and the
 * file name "interior_photos.jpg".
 */
const documentFor = (
  { merchantId, storeId }: Store,
  category: string,
  type: string,
  number: string,
): StoreDocument => ({
  id: `${pictureKind(category, type)}-${number}`,
  merchantId,
  storeId,
  category,
  type,
  fileName: `${type.toLowerCase()}.jpg`,
  createdAt: Date.now(),
});

/**
 * Repeated pairs are intended as separate photos: a store starts with two interior and two
 * exterior ones, plus the business proof.
 */
const SHOP_PHOTOS = [
  ['BRAND_IMAGE', 'INTERIOR_PHOTOS'],
  ['BRAND_IMAGE', 'INTERIOR_PHOTOS'],
  ['BRAND_IMAGE', 'EXTERIOR_PHOTOS'],
  ['BRAND_IMAGE', 'EXTERIOR_PHOTOS'],
  ['BUSINESS_PROOF', 'BUSINESS_PROOF'],
] as const;

/** The photos and documents of all stores; each starts with those that its merchant's stage calls for. */
export const documentsOf = state((world) =>
  world.stores.flatMap((store) => {
    // The stage is read while the list is built; a merchant that advances later gets no further
    // documents from here.
    const { stage } = world.merchant(store.merchantId);
    if (stage === 'CREATED' || stage === 'DROPPED' || store.storeId === STORE_WITHOUT_PHOTOS.storeId)
      return [];
    // Five documents, or six once the merchant has reached "QR_DOC_ADDED".
    const kinds = [
      ...SHOP_PHOTOS,
      ...(hasReached(stage, 'QR_DOC_ADDED') ? [['QR_CODE', 'QR_CODE'] as const] : []),
    ];
    // The index keeps ids of the same kind apart: the two interior photos of a store end in its id
    // followed by 0 and by 1.
    return kinds.map(([category, type], index) =>
      documentFor(store, category, type, `${store.storeId}${index}`),
    );
  }),
);

/**
 * Adds to the very list that `documentsOf` returns, so the new document shows up in later reads.
 * Nothing is replaced: a second document of the same category and type stands beside the first.
 */
export function addDocument(world: World, store: Store, category: string, type: string): StoreDocument {
  const document = documentFor(store, category, type, world.nextId(''));
  documentsOf(world).push(document);
  return document;
}

export interface KycAttempt {
  date: number;
  kycDocList: { kycIdType: string; kycState: string; rejectReason?: string; images: string[] }[];
}

/**
 * One merchant's KYC, stored by merchant id and changed in place by whoever gets it from `kycOf`.
 */
export interface KycRecord {
  history: KycAttempt[];
  consents: Set<string>;
  panVerified: boolean;
  /** Set while documents wait for the back office. */
  manualKycSubmitted: 'MANUAL_KYC_SUBMITTED' | null;
}

const kycRecords = state(() => new Map<string, KycRecord>());

/**
 * A function rather than a constant, so that merchants do not share one attempt object and the
 * date is one day (86,400,000 ms) before the record is made.
 */
const rejectedOnce = (): KycAttempt => ({
  date: Date.now() - 86_400_000,
  kycDocList: [
    {
      kycIdType: 'Pan Card',
      kycState: 'REJECTED',
      rejectReason: 'The photo is not readable',
      images: ['document-1', 'document-2'],
    },
    { kycIdType: 'Electricity Bill', kycState: 'UPLOADED', images: ['document-3'] },
  ],
});

/** The active merchant whose KYC is pending, and the one at "PAN_CAPTURED", have an attempt behind them. */
export function kycOf(world: World, merchant: Merchant): KycRecord {
  // The merchant's stage and KYC state count at the first call alone. Afterwards the stored record
  // wins, so `panVerified` does not follow a later change of `merchant.kycState`.
  const record = kycRecords(world).get(merchant.merchantId) ?? {
    history:
      merchant.merchantId === MERCHANTS.greenLeaf || merchant.stage === 'PAN_CAPTURED'
        ? [rejectedOnce()]
        : [],
    consents: new Set<string>(),
    panVerified: merchant.kycState === 'VERIFIED',
    manualKycSubmitted: null,
  };
  // Storing the record is what lets changes to the returned object last; without it the next call
  // would build a fresh one.
  kycRecords(world).set(merchant.merchantId, record);
  return record;
}

/**
 * The id is derived from the end point, so it can be recomputed to find a receiver again. An "@"
 * makes it an e-mail receiver, anything else an SMS one: "98" gives "receiver-98" with
 * `phoneNumber` "98".
 */
export const receiverRecord = (endPoint: string) => ({
  id: `receiver-${endPoint}`,
  enabled: true,
  ...(endPoint.includes('@') ? { mode: 'EMAIL', emailId: endPoint } : { mode: 'SMS', phoneNumber: endPoint }),
});

/**
 * Codes that belong to none of the given stores are left out, and so an empty list of stores gives
 * an empty result.
 */
export const qrRecordsOf = (world: World, stores: readonly Store[]) =>
  world.qrCodes
    .filter((code) => stores.some(({ storeId }) => storeId === code.storeId))
    .map(({ qrCodeId, receivers }) => ({
      qrCodeId,
      mapping: { notificationReceiver: receivers.map(receiverRecord) },
    }));

/**
 * Country falls back to India when the request has none, which also lets two addresses match when
 * just one of them names it.
 */
export const readAddress = (record: unknown): Address => ({
  building: readText(record, 'building'),
  street: readText(record, 'street'),
  locality: readText(record, 'locality'),
  city: readText(record, 'city'),
  state: readText(record, 'state'),
  pinCode: readText(record, 'pinCode'),
  country: readText(record, 'country') || 'India',
});

export const readPlace = (record: unknown): Place => ({
  latitude: readNumber(record, 'latitude'),
  longitude: readNumber(record, 'longitude'),
});

/** The lowest of the three nodes that a request names. */
export const readCategoryId = (record: unknown): string =>
  readText(record, 'subCategory') || readText(record, 'category') || readText(record, 'superCategory');

/** Gives a merchant a store at the address of a request. */
export function addStore(world: World, merchant: Merchant, name: string, address: unknown): Store {
  // The same request value supplies both the place and the written address, so coordinates and
  // address fields must lie side by side in it.
  const place = readPlace(address);
  const store = {
    storeId: world.nextId('MS250000'),
    merchantId: merchant.merchantId,
    name,
    categoryId: merchant.categoryId,
    address: readAddress(address),
    place,
    sectorId: sectorAt(world.sectors, place)?.sectorId ?? '',
  };
  // Seeded before the store exists, so that it starts without photos.
  documentsOf(world);
  // The push has to follow the seeding above. The other way round, a first call of `documentsOf`
  // would find the new store in the world and could give it sample photos.
  world.stores.push(store);
  return store;
}

/**
 * The place is spread, so latitude and longitude end up beside the name and not in an object of
 * their own.
 */
export const storeRecord = ({ storeId, merchantId, name, address, place }: Store) => ({
  storeId,
  merchantId,
  name,
  displayName: name,
  segregatedAddress: address,
  ...place,
});
