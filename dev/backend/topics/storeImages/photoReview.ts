/*
 * Keeps the verdicts on shop photos and sums them up into one status per category. recordVerdict
 * writes to the shared verdict map, and the other two functions read it, so a verdict has to be
 * stored before its verification is completed in order to count. The documents themselves are not
 * changed: a photo's state is joined to it when it is read.
 */
import { field, notFound, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest } from '../../types';
import type { Store } from '../../world/merchants';
import type { World } from '../../world/World';
import { documentsOf } from '../onboarding/records';
import { serviceOf } from '../stores/storeFacts';
import { approvalOptions } from './approvalOptions';
import { imageAttributesOf, photoVerdictsOf, storePhotosOf } from './storePhotos';

/** Both kinds of review give their verdicts on the same photos. */
export function recordVerdict(world: World, request: ServerRequest): ServerAnswer {
  const imageId = textField(request, 'imageId');
  const isOfStore = documentsOf(world).some(
    ({ id, storeId }) => id === imageId && storeId === field(request, 'storeId'),
  );
  if (!isOfStore) return notFound('Photo');
  // Any displayState other than 'APPROVED', even a missing one, counts as a rejection.
  const imageState = field(request, 'displayState') === 'APPROVED' ? 'APPROVED' : 'REJECTED';
  // A later verdict on the same photo replaces the earlier one.
  photoVerdictsOf(world).set(imageId, { imageState, reviewedAt: Date.now() });
  return ok();
}

/** One approved photo verifies its category. False for a workflow that is no verification. */
export function completeVerification(world: World, store: Store, workflowType: string): boolean {
  const entry = approvalOptions
    .flatMap(({ categories }) => categories)
    .find(({ workFlowType }) => workFlowType === workflowType);
  // False tells completeStep to go on and treat the request as an upload step.
  if (!entry) return false;
  const states = storePhotosOf(world, store, entry.categoryENUM).map(({ imageState }) => imageState);
  // This is the status when no photo is approved. No photos, or REJECTED with PENDING, leave it
  // PENDING; it becomes REJECTED once all photos are rejected. APPROVED with REJECTED gives
  // VERIFIED below.
  const open = states.length === 0 || states.includes('PENDING') ? 'PENDING' : 'REJECTED';
  // The key must equal the category's title in PHOTO_CATEGORIES, because completeStep resets the
  // same field under that title.
  const key = entry.category.toLowerCase();
  Object.assign(imageAttributesOf(world, store.storeId), {
    [key]: states.includes('APPROVED') ? 'VERIFIED' : open,
    [`${key}ReviewedAt`]: Date.now(),
  });
  return true;
}

/** What the card-by-card review reads in the onboarding service's record of a store. */
export function reviewFactsOf(world: World, store: Store): object {
  const { phoneNumber, createdAt } = world.merchant(store.merchantId);
  const service = serviceOf(world, store.storeId);
  const cardsOf = (category: string) =>
    documentsOf(world)
      .filter((document) => document.storeId === store.storeId && document.category === category)
      .map((document) => {
        // A photo without a verdict is pending; the next line gives the state out under two names.
        const imageState = photoVerdictsOf(world).get(document.id)?.imageState ?? 'PENDING';
        return { ...document, imageState, displayState: imageState };
      });
  return {
    phoneNumber,
    createdAt,
    verificationStatus: service?.isFlagged ? 'FLAGGED' : 'VERIFIED',
    displayState: service?.status ?? 'PENDING',
    polygonIds: [store.sectorId],
    images: cardsOf('BRAND_IMAGE'),
    documentProofImages: cardsOf('BUSINESS_PROOF'),
  };
}
