/*
 * Turns the raw store and merchant records into the shape that the review works with, and keeps
 * count of which photos are rejected. The tally starts from the rejections that the records
 * already hold, changes with each verdict, and tells when the store itself has to be rejected.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { formatIfDate } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { readStoreIds } from '../../store/shared/StoreDetailsNetworkHelper';

const { BRAND_IMAGE, BUSINESS_PROOF } = AppConstants.DOCUMENTS_TYPE;
const { REJECTED } = AppConstants.STORE_DISPLAY_STATUS;

/**
 * Each card carries its own store and merchant ids, which its verdicts are sent with.
 */
const readImageCard = (image: unknown) => ({
  ...readStoreIds(image),
  id: readText(image, 'id'),
  category: readText(image, 'category'),
  type: readText(image, 'type'),
  imageState: readText(image, 'imageState'),
  wasRejected: readText(image, 'displayState') === REJECTED,
});

export type ImageCard = ReturnType<typeof readImageCard>;

export const readReviewedStore = ({ store, merchant }: Record<'store' | 'merchant', UnknownRecord>) => {
  const proofs = readList(store, 'documentProofImages');
  const shopImages = readList(store, 'images');
  // Empty lower levels are left out of the joined name below: "Food", "Bakery" and an empty third
  // level give "Food/Bakery".
  const [superCategory, ...lower] = ['superCategory', 'category', 'subCategory'].map((level) =>
    readText(merchant, `categoryValues.${level}`),
  );
  // The business proofs come before the shop photos in `imageCards`, and the deck follows that
  // order. Both counts are taken from the lists, whatever state the photos are in.
  return {
    ids: readStoreIds(store),
    displayName: readText(store, 'displayName'),
    position: { latitude: store.latitude, longitude: store.longitude },
    phoneNumber: readText(store, 'phoneNumber'),
    locality: readText(store, 'segregatedAddress.locality'),
    acquiredOn: formatIfDate(store.createdAt, 'LLL'),
    isFlagged: store.verificationStatus === AppConstants.FLAGGED,
    wasRejected: store.displayState === REJECTED,
    sector: readList(store, 'polygonIds').find((id) => typeof id === 'string'),
    imageCards: [...proofs, ...shopImages].map(readImageCard),
    storeImageCount: shopImages.length,
    businessProofCount: proofs.length,
    merchant: {
      cbsName: readText(merchant, 'cbsName'),
      phoneNumber: readText(merchant, 'phoneNumber'),
      category: [superCategory, ...lower.filter(Boolean)].join('/'),
    },
  };
};

export type ReviewedStore = ReturnType<typeof readReviewedStore>;

/** Counts a store's rejected photos: once none of one kind stands, the store falls too. */
export class RejectionTally {
  /**
   * Holds the card objects themselves, so callers must pass cards from this store's `imageCards`.
   * Rejecting a card twice counts once.
   */
  private readonly rejected: Set<ImageCard>;
  /**
   * Lets the proofs bring the store down once per tally, however many rejections follow.
   */
  private hasFallenForProofs = false;

  constructor(private readonly store: ReviewedStore) {
    this.rejected = new Set(store.imageCards.filter(({ wasRejected }) => wasRejected));
  }

  /** The manager is asked first when only one shop photo still stands. */
  needsWarning({ category }: ImageCard): boolean {
    const { storeImageCount, wasRejected } = this.store;
    // With 3 shop photos of which 2 are rejected, 2 === 3 - 1 asks for the warning. With a single
    // photo, 0 === 0 does so at the first rejection. A store that was already rejected when loaded
    // needs none.
    return category === BRAND_IMAGE && !wasRejected && this.countOf(BRAND_IMAGE) === storeImageCount - 1;
  }

  approve(card: ImageCard): void {
    this.rejected.delete(card);
  }

  /** Gives the category for which the store is now to be rejected, if any. */
  reject(card: ImageCard): string | undefined {
    const { storeImageCount, businessProofCount, wasRejected } = this.store;
    // Without `count > 0`, a store with no proofs would match at 0 === 0 and be rejected for them.
    const areAllRejected = (category: string, count: number) => count > 0 && this.countOf(category) === count;
    // Added before the counting, so that the card just judged is included.
    this.rejected.add(card);
    // Shop photos don't reject a store again that was loaded as rejected. The check on proofs
    // below has no such condition.
    if (!wasRejected && areAllRejected(BRAND_IMAGE, storeImageCount)) return BRAND_IMAGE;
    if (this.hasFallenForProofs || !areAllRejected(BUSINESS_PROOF, businessProofCount)) return undefined;
    this.hasFallenForProofs = true;
    return BUSINESS_PROOF;
  }

  private countOf(category: string): number {
    return [...this.rejected].filter((card) => card.category === category).length;
  }
}
