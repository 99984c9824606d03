/*
 * Remembers which store the service options were opened for and which screen to return to, the
 * merchant listing unless another is loaded.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import type { UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface ServiceOptionsState {
  parentScreen: string;
  storeDetails: UnknownRecord;
}

const initialState: ServiceOptionsState = { parentScreen: ROUTERS.MerchantListing, storeDetails: {} };

export const serviceOptionsReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_SERVICE_OPTIONS_PARENT_SCREEN]: 'parentScreen',
  [ACTION_TYPE.LOAD_SERVICE_OPTIONS_STORE_DETIALS]: 'storeDetails',
  // Resets the route together with the store, so a return screen loaded earlier does not survive.
  [ACTION_TYPE.CLEAR_SERVICE_OTPIONS_DATA]: () => initialState,
});
