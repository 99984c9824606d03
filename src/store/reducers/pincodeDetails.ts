/*
 * Holds the latest pincode details as a list that each load replaces whole.
 */
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

const initialState: { list: unknown[] } = { list: [] };

export const pincodeReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.UPDATE_PINCODE_DETAILS]: ({ details }: { details: unknown[] }) => ({ list: details }),
});
