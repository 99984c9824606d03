import { ACTION_TYPE } from './ACTION_TYPE';
import { AppStore, type AppThunk } from './AppStore';
import type { RootState } from './rootReducer';

export const updateLocationData = (lat?: number, long?: number) => ({
  type: ACTION_TYPE.UPDATE_LOCATION_DATA,
  lat,
  long,
});

export const clearLocationData = () => ({ type: ACTION_TYPE.CLEAR_LOCATION_DATA });

/** The agent's last position as the store holds it now. */
export const storedLocation: AppThunk<RootState['location']> = (_dispatch, getState) => getState().location;

/** The same in the services' words, read at the press: a page that listened for it would draw again at every fix. */
export const lastAgentFix = () => {
  const { lat: latitude, long: longitude } = AppStore.getState().location;
  return { latitude, longitude };
};
