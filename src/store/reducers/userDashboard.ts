/*
 * Holds the dashboard of an agent: work details, sectors, the chosen duration and the result of a
 * sector search. Search results have a field of their own, so a search does not disturb the
 * agent's sector list.
 */
import type { UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface UserDashboardState {
  usersWorkDetails: UnknownRecord;
  /** The agent's sectors, each with a `sectorId`. */
  usersSectorList: unknown[];
  filter: { duration: string };
  searchedSectorList: unknown[];
}

const initialState: UserDashboardState = {
  usersWorkDetails: {},
  usersSectorList: [],
  filter: { duration: 'TODAY' },
  searchedSectorList: [],
};

export const dashboardReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_WORK_DETAILS]: ({ usersWorkDetail }: { usersWorkDetail: UnknownRecord }) => ({
    usersWorkDetails: usersWorkDetail,
  }),
  // Replaces the sector list but not searchedSectorList, which keeps an earlier result until its
  // own load.
  [ACTION_TYPE.LOAD_SECTOR_LIST]: ({ sectorList }: { sectorList: unknown[] }) => ({
    usersSectorList: sectorList,
  }),
  [ACTION_TYPE.LOAD_DASHBOARD_SELECTED_FILTER]: (
    { durationFilter }: { durationFilter: string },
    { filter },
  ) => ({
    filter: { ...filter, duration: durationFilter },
  }),
  // Restores the duration to TODAY; the work details stay as loaded for the earlier duration until
  // they are loaded again.
  [ACTION_TYPE.CLEAR_DASHBOARD_SELECTED_FILTERS]: () => ({ filter: initialState.filter }),
  [ACTION_TYPE.LOAD_SEARCHED_SECTOR_LIST]: 'searchedSectorList',
});
