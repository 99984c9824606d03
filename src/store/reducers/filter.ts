import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface FilterState {
  filterOptions: unknown[];
  selectedFilters: Readonly<Record<string, string | readonly string[]>>;
}

const initialState: FilterState = { filterOptions: [], selectedFilters: {} };

/** Filters of the merchant listing. */
export const filterReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_FILTER_OPTIONS]: 'filterOptions',
  [ACTION_TYPE.LOAD_SELECTED_FILTERS]: 'selectedFilters',
  [ACTION_TYPE.CLEAR_SELECTED_FILTERS]: () => ({ selectedFilters: {} }),
});
