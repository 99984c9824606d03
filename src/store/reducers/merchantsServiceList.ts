/*
 * Holds one page of service merchants with its total; a load replaces the page before it, and
 * CLEAR_DATA empties both.
 */
import { isEmptyArray } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface MerchantsServiceListState {
  total: number;
  merchantsServiceList: unknown[];
}

const initialState: MerchantsServiceListState = { total: 0, merchantsServiceList: [] };

/** One page of the merchants to service in a sector. */
export const merchantsServiceListReducer = createSliceReducer(initialState, {
  // The default covers an undefined total but not null. An empty list discards the total sent with
  // it, so 40 with [] is stored as 0.
  [ACTION_TYPE.LOAD_MERCHANTS_SERVICE_LIST]: ({
    total = 0,
    merchantsServiceList,
  }: Partial<MerchantsServiceListState>) =>
    isEmptyArray(merchantsServiceList) ? initialState : { total, merchantsServiceList },
  [ACTION_TYPE.CLEAR_DATA]: () => initialState,
});
