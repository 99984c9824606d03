/*
 * Looks up places by PIN code or an address by coordinates, either as bare requests or as
 * dispatched actions that toast problems and report to an optional callback. The PIN code action
 * also writes its places to the store and empties them there on failure, while the coordinates
 * action hands its answer to the callback alone. PIN code lookups share one `Newest`, so a later
 * one outdates an earlier one; coordinate lookups have no such order.
 */
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { toastFailure } from '../../../../errors/getErrorMsg';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { RequestAction } from '../../../../session/framedRequest';
import { framedRequest, toastGenericError, toastThen } from '../../../../session/framedRequest';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import { Newest } from '../../../../utils/Newest';
import { getObjectValue } from '../../../../utils/object';
import { readList } from '../../../../utils/read';
import { FOS_APP, ONBOARDING } from './servicePaths';

const pincodeLookups = new Newest();

export const updatePincodeDetails = (details: unknown[]) => ({
  type: ACTION_TYPE.UPDATE_PINCODE_DETAILS,
  details,
});

/** The two lookups, for flows that keep their answers outside the store. */
export const AddressRequests = {
  /** The body holds the places at its top level, in `pincodeDetails`. */
  pincode: (pincode: string) => NetworkApiService.get(apiPath`${FOS_APP}/address/pin?pincode=${pincode}`),
  reverseGeocode: (lat: number, long: number) =>
    NetworkApiService.get(
      apiPath`${ONBOARDING}/v1/location/reverseGeocode?latitude=${lat}&longitude=${long}`,
    ),
};

/** Looks up the places of a PIN code, each with `state`, `district` and `locality`. Only the newest lookup counts. */
export const getPincodeDetails =
  (pincode: string, callback?: (success: boolean, places?: unknown[]) => void): RequestAction =>
  (dispatch) => {
    // The stored places are emptied before the callback runs, so a caller that reads the store
    // there does not meet the places of an earlier PIN code.
    const fail = () => {
      dispatch(updatePincodeDetails([]));
      callback?.(false);
    };
    // `begin()` runs while this argument is built, so a lookup becomes the newest as it is
    // dispatched, before anything is sent.
    return dispatch(
      framedRequest({
        name: 'getPincodeDetails',
        isWanted: pincodeLookups.begin(),
        send: () => AddressRequests.pincode(pincode),
        isSuccess: (body) => Array.isArray(getObjectValue(body, 'pincodeDetails')),
        onSuccess: (_data, result) => {
          const places = readList(result.data, 'pincodeDetails');
          // `{ pincodeDetails: [] }` passes `isSuccess` but is of no use to the caller, so it ends
          // here with its own toast and `callback(false)`.
          if (places.length === 0) {
            toastFailure(undefined, getConfigErrorCodeMessage('PINCODE_EMPTY_ERROR'));
            fail();
            return;
          }
          dispatch(updatePincodeDetails(places));
          callback?.(true, places);
        },
        onRefusal: toastThen(fail),
        onException: () => {
          toastGenericError();
          fail();
        },
      }),
    );
  };

export const getReverseGeoCodeAddress = (
  { lat, long }: { lat: number; long: number },
  callback?: (success: boolean, address?: unknown) => void,
): RequestAction =>
  framedRequest({
    name: 'getReverseGeoCodeAddress',
    send: () => AddressRequests.reverseGeocode(lat, long),
    // An empty object still counts as an address; a null or missing `data` does not.
    isSuccess: (body) => Boolean(getObjectValue(body, 'data')),
    onSuccess: (address) => callback?.(true, address),
    onRefusal: toastThen(() => callback?.(false)),
    onException: () => {
      toastGenericError();
      callback?.(false);
    },
  });
