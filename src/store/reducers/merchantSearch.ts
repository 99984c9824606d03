/*
 * Holds the result of a merchant lookup apart from any other list: a load replaces the previous
 * result as a whole, and a clear returns the slice to its initial object.
 */
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface MerchantSearchState {
  merchantList: unknown[];
  merchantId: string;
}

const initialState: MerchantSearchState = { merchantList: [], merchantId: '' };

export const searchMerchantDetailsReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_SEARCHED_MERCHANT_DETAILS]: (payload: { searchMerchantDetailsData: unknown[] }) => ({
    merchantList: payload.searchMerchantDetailsData,
  }),
  [ACTION_TYPE.CLEAR_SEARCHED_MERCHANT_DETAILS]: () => initialState,
});
