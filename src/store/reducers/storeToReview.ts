/*
 * Holds the store and the merchant whose photos are being reviewed; they load through separate
 * actions, in either order, and are cleared together.
 */
import type { UnknownRecord } from '../../utils/object';
import { readRecord } from '../../utils/read';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface StoreToReview {
  currentStoreId: string;
  store: UnknownRecord;
  merchant: UnknownRecord;
}

const initialState: StoreToReview = { currentStoreId: '', store: {}, merchant: {} };

/** The store and merchant under photo review. */
export const storeReviewReducer = createSliceReducer(initialState, {
  // Unwraps the record nested under the same name, and drops whatever lies beside it; the spread
  // yields {} if nothing was read.
  [ACTION_TYPE.LOAD_STORE_DATA]: ({ storeDetails }: { storeDetails?: UnknownRecord }) => ({
    store: { ...readRecord(storeDetails, 'storeDetails') },
  }),
  // Keeps the payload's own object, not a copy, so the sender must not change it afterwards.
  [ACTION_TYPE.LOAD_MERCHANT_DATA]: ({ merchantData }: { merchantData: UnknownRecord }) => ({
    merchant: merchantData,
  }),
  [ACTION_TYPE.CLEAR_STORE_REVIEW_DATA]: () => initialState,
});
