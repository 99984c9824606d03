import { ACTION_TYPE } from './ACTION_TYPE';

export const updateLocationData = (lat?: number, long?: number) => ({
  type: ACTION_TYPE.UPDATE_LOCATION_DATA,
  lat,
  long,
});

export const clearLocationData = () => ({ type: ACTION_TYPE.CLEAR_LOCATION_DATA });
