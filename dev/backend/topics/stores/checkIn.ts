/*
 * Handles an agent's check-in at a store by comparing the scanned code, and the position if one is
 * sent, with the store. A visit that passes updates the store's service record in place.
 */
import { calculateDistance } from '../../../../src/device/distance';
import { failure, field, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest } from '../../types';
import type { World } from '../../world/World';
import { readPlace } from '../onboarding/records';
import { serviceOf } from './storeFacts';

/** A visit counts with the store's own sticker, and not from further than 100 m when a position comes along. */
export function checkIn(world: World, request: ServerRequest): ServerAnswer {
  const store = world.stores.find(({ storeId }) => storeId === field(request, 'storeId'));
  const qrCodeId = textField(request, 'qrCodeId');
  // Without a known store or a code nothing is checked or recorded, yet the answer is ok.
  if (!store || !qrCodeId) return ok();

  const scannedAt = [...world.qrCodes, ...world.devices].find((code) => code.qrCodeId === qrCodeId)?.storeId;
  // An unknown code has no storeId and is therefore refused as well.
  if (scannedAt !== store.storeId)
    return failure(400, 'QR_OF_ANOTHER_STORE', 'This QR code does not belong to the store');
  if (field(request, 'latitude') && calculateDistance(readPlace(request.body), store.place) > 100) {
    return failure(400, 'CHECKIN_LOCATION_VALIDATION_ERROR', 'You are too far from the store');
  }
  // A store without a service record writes to a throwaway object, so the check-in still succeeds.
  Object.assign(serviceOf(world, store.storeId) ?? {}, {
    lastServiceAt: Date.now(),
    isDue: false,
    isFlagged: false,
  });
  return ok();
}
