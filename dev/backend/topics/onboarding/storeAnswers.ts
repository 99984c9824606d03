/*
 * Answers address lookups and the requests that create, show, change and check in at stores. A PIN
 * code is looked up in a small table, while coordinates are resolved against the stores near
 * `HOME`. New stores go through `addStore`, after a check that the merchant has none at the same
 * address, and edits are written straight to the world's store. At check-in a passcode is examined
 * first if one was sent, and its refusal takes the place of the check-in.
 */
import { calculateDistance } from '../../../../src/device/distance';
import { deepCompareObjects, ownEntry } from '../../../../src/utils/object';
import { failure, field, ok, textField } from '../../answers';
import type { Service } from '../../types';
import { HOME } from '../../world/places';
import { refusePasscode } from '../passcodes/passcodes';
import { reviewFactsOf } from '../storeImages/photoReview';
import { checkIn } from '../stores/checkIn';
import { addStore, readAddress, readCategoryId, readPlace, storeRecord } from './records';

/**
 * A PIN code can cover several localities and even two states, hence a list for each. A code that
 * is not listed is answered with an empty list and status 200, not with a failure.
 */
const PLACES: Record<string, [state: string, district: string, locality: string][]> = {
  560095: [['Karnataka', 'Bengaluru', 'Koramangala']],
  560034: [
    ['Karnataka', 'Bengaluru', 'Koramangala'],
    ['Karnataka', 'Bengaluru', 'Agara'],
  ],
  560102: [['Karnataka', 'Bengaluru', 'HSR Layout']],
  // On a border.
  635109: [
    ['Tamil Nadu', 'Krishnagiri', 'Hosur'],
    ['Karnataka', 'Bengaluru Rural', 'Attibele'],
  ],
};

/** A merchant's stores and their addresses. */
export const storeAnswers: Service = (world) => ({
  'GET apis/merchant-onboarding/v3/fos-app/address/pin': ({ query }) => ({
    status: 200,
    body: {
      pincodeDetails: (ownEntry(PLACES, query.pincode ?? '') ?? []).map(([state, district, locality]) => ({
        state,
        district,
        locality,
      })),
    },
  }),
  'GET apis/merchant-onboarding/v1/location/reverseGeocode': ({ query }) => {
    // A missing coordinate becomes NaN here. The comparison below is written as a negated "less
    // than", so that a distance of NaN counts as far away too.
    const place = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
    // Far from the market the service knows no PIN code, and the agent types it.
    if (!(calculateDistance(place, HOME) < 1500)) return ok(place);
    // The list is copied first because `sort` reorders in place and would otherwise shuffle the
    // world's stores.
    const [nearest] = [...world.stores].sort(
      (a, b) => calculateDistance(place, a.place) - calculateDistance(place, b.place),
    );
    // The fallback street serves a world without stores, where `nearest` is undefined.
    const street = nearest?.address.street ?? 'Market Road';
    // The rounded distance from `HOME` stands in the place of a house number, so that different
    // spots get different addresses: 137.6 metres gives "138, ...".
    const formattedAddress = `${Math.round(calculateDistance(place, HOME))}, ${street}, Koramangala, Bengaluru 560095`;
    return ok({
      ...place,
      street,
      formattedAddress,
      pincode: '560095',
      state: 'Karnataka',
      city: 'Bengaluru',
      locality: 'Koramangala',
    });
  },
  'POST apis/merchant-onboarding/v3/fos-app/store': (request) => {
    const merchant = world.merchant(field(request, 'merchantId'));
    const address = readAddress(request.body);
    // Both sides have the shape that `readAddress` gives, so the comparison is field by field over
    // the whole address. The same address under another merchant is no obstacle.
    const isTaken = world.stores.some(
      (store) => store.merchantId === merchant.merchantId && deepCompareObjects(store.address, address),
    );
    if (isTaken)
      return failure(
        400,
        'MULTIPLE_STORE_ADDRESS_VALIDATION_ERROR',
        'The merchant has a store at this address',
      );
    // `addStore` gets the raw body, not `address`, because it also reads the coordinates from it.
    return ok(storeRecord(addStore(world, merchant, textField(request, 'name'), request.body)));
  },
  'GET apis/merchant-onboarding/v2/fos-app/service/merchants/:merchantId/store/:storeId': ({ params }) =>
    ok({
      storeDetails: {
        ...storeRecord(world.store(params.storeId)),
        ...reviewFactsOf(world, world.store(params.storeId)),
      },
      storeAttributes: [],
    }),
  'PUT apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/store/:storeId': (request) => {
    const store = world.store(request.params.storeId);
    // An edit may be partial: name, category, address and place each keep their old value when the
    // request leaves them out.
    store.name = textField(request, 'displayName') || store.name;
    store.categoryId = readCategoryId(request.body) || store.categoryId;
    // The address comes as an object of its own, while the coordinates below lie directly in the
    // body. The two change independently, and `sectorId` is not worked out again here.
    if (field(request, 'address')) store.address = readAddress(field(request, 'address'));
    if (field(request, 'latitude')) store.place = readPlace(request.body);
    return ok();
  },
  'POST apis/merchant-onboarding/v3/fos-app/checkin/servicer': (request) =>
    (field(request, 'otp') ? refusePasscode(world, request) : undefined) ?? checkIn(world, request),
  'POST apis/merchant-onboarding/v3/fos-app/merchant/store/nonServicable': () => ok(),
});
