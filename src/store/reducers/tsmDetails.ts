/*
 * Holds a manager's details and stats with the filter chosen for them. Filter changes do not touch
 * the loaded data, so the caller loads the stats again.
 */
import type { UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface TsmDetailsState {
  tsmDetails: UnknownRecord;
  tsmStats: UnknownRecord;
  filter: { duration: string; reportType: string };
}

const initialState: TsmDetailsState = {
  tsmDetails: {},
  tsmStats: {},
  filter: { duration: 'TODAY', reportType: 'OVERALL' },
};

/** A manager's summary. */
export const tsmDetailsReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_TSM_DETAILS]: 'tsmDetails',
  [ACTION_TYPE.LOAD_TSM_STATS]: 'tsmStats',
  // Spreads the current filter first, so the report type survives; the two choices can be made in
  // either order.
  [ACTION_TYPE.LOAD_TSM_SELECTED_DURATION_FILTER]: (
    { durationFilter }: { durationFilter: string },
    { filter },
  ) => ({ filter: { ...filter, duration: durationFilter } }),
  [ACTION_TYPE.LOAD_TSM_SELECTED_REPORT_TYPE_FILTER]: (
    { reportTypeFilter }: { reportTypeFilter: string },
    { filter },
  ) => ({ filter: { ...filter, reportType: reportTypeFilter } }),
  // Reuses the initial filter object, TODAY with OVERALL, and leaves details and stats in place.
  [ACTION_TYPE.CLEAR_TSM_SELECTED_FILTERS]: () => ({ filter: initialState.filter }),
});
