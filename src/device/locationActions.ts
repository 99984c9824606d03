import type { Dispatch } from 'redux';
import { clearLocationData, updateLocationData } from '../store/locationActions';
import { closeGPSModal, openGPSModal } from '../store/ModalActions';
import { LocationHelper } from './LocationHelper';

/** Takes a position for the connected screens and keeps the store's location and GPS modal in step. */
export const enableLocation =
  (callback?: (success: boolean, lat?: number, lon?: number) => void) =>
  (dispatch: Dispatch): Promise<void> => {
    dispatch(clearLocationData());
    return LocationHelper.enableLocation((location) => {
      if (location) {
        dispatch(updateLocationData(location.lat, location.lon));
        dispatch(closeGPSModal());
        callback?.(true, location.lat, location.lon);
      } else {
        dispatch(openGPSModal());
        callback?.(false);
      }
    }, callback !== undefined);
  };
