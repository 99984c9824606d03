/*
 * Holds the result of a lookup among the service merchants, taking the array from the payload as
 * it is; each load replaces the last result, and the clear action goes back to the initial object.
 */
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface MerchantsServiceSearchState {
  merchantsServiceList: unknown[];
  serviceMerchantId: string;
}

const initialState: MerchantsServiceSearchState = { merchantsServiceList: [], serviceMerchantId: '' };

export const searchMerchantsServiceDetailsReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_SEARCHED_MERCHANTS_SERVICE_DETAILS]: (payload: {
    searchMerchantsServiceDetailsData: unknown[];
  }) => ({ merchantsServiceList: payload.searchMerchantsServiceDetailsData }),
  [ACTION_TYPE.CLEAR_SEARCHED_MERCHANTS_SERVICE_DETAILS]: () => initialState,
});
