import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface Position {
  lat?: number;
  long?: number;
}

/** 0 and 0 stand for no known position. */
const initialState: Position = { lat: 0, long: 0 };

export const locationReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.UPDATE_LOCATION_DATA]: ({ lat, long }: Position) => ({ lat, long }),
  [ACTION_TYPE.CLEAR_LOCATION_DATA]: () => initialState,
});
