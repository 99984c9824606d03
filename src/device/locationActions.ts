import type { Dispatch } from 'redux';
import { clearLocationData, updateLocationData } from '../store/locationActions';
import { closeGPSModal, openGPSModal } from '../store/ModalActions';
import { LocationHelper } from './LocationHelper';

let closedByAgent = 0;

/** The agent has read it: a search that was under way by then does not bring it back. */
export const closeGPSError = () => {
  closedByAgent += 1;
  return closeGPSModal();
};

/** Takes a position for the connected screens and keeps the store's location and GPS modal in step. */
export const enableLocation =
  (
    callback?: (success: boolean, lat?: number, lon?: number) => void,
    /** For a search that the agent has not asked for: no notice interrupts them when it finds none. */
    isQuiet = false,
  ) =>
  (dispatch: Dispatch): Promise<void> => {
    const closedBefore = closedByAgent;
    dispatch(clearLocationData());
    return LocationHelper.enableLocation((location) => {
      if (location) {
        dispatch(updateLocationData(location.lat, location.lon));
        dispatch(closeGPSModal());
        callback?.(true, location.lat, location.lon);
      } else {
        if (!isQuiet && closedByAgent === closedBefore) dispatch(openGPSModal());
        callback?.(false);
      }
    }, callback !== undefined);
  };
