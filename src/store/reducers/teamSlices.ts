/*
 * Holds the data of the team screens: a manager's summary, the agent whose summary is open, the
 * open sector and the sector report. Each slice pairs loaded data with the choices behind it, such
 * as filters or a selected id, and the two change through separate actions. Changing a choice
 * therefore does not refresh the data; the caller has to load it again. Agent merchants are the
 * one list that grows by appending, while the others are replaced.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { isEmptyArray, type UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface TsmDetailsState {
  tsmDetails: UnknownRecord;
  tsmStats: UnknownRecord;
  filter: { duration: string; reportType: string };
}

const initialTsmDetails: TsmDetailsState = {
  tsmDetails: {},
  tsmStats: {},
  filter: { duration: 'TODAY', reportType: 'OVERALL' },
};

/** A manager's summary. */
export const tsmDetailsReducer = createSliceReducer(initialTsmDetails, {
  [ACTION_TYPE.LOAD_TSM_DETAILS]: 'tsmDetails',
  [ACTION_TYPE.LOAD_TSM_STATS]: 'tsmStats',
  // Copies the filter and changes the duration alone, so a report type already chosen is kept:
  // TODAY with PENDING becomes the new duration with PENDING.
  [ACTION_TYPE.LOAD_TSM_SELECTED_DURATION_FILTER]: (
    { durationFilter }: { durationFilter: string },
    { filter },
  ) => ({ filter: { ...filter, duration: durationFilter } }),
  [ACTION_TYPE.LOAD_TSM_SELECTED_REPORT_TYPE_FILTER]: (
    { reportTypeFilter }: { reportTypeFilter: string },
    { filter },
  ) => ({ filter: { ...filter, reportType: reportTypeFilter } }),
  // Goes back to TODAY and OVERALL without touching the loaded details or stats.
  [ACTION_TYPE.CLEAR_TSM_SELECTED_FILTERS]: () => ({ filter: initialTsmDetails.filter }),
});

interface FseDetailsState {
  selectedAgentId: string;
  fseDetails: UnknownRecord;
  fseStats: UnknownRecord;
  /** Page after page; the caller clears the list before it starts over. */
  fseMerchants: unknown[];
  /**
   * Total sent with the latest page, not the number of merchants held so far.
   */
  total: number;
  filter: { duration: string; reportType: string };
  /** The agent's activity on one day. */
  activity: unknown[];
}

const initialFseDetails: FseDetailsState = {
  selectedAgentId: '',
  fseDetails: {},
  fseStats: {},
  fseMerchants: [],
  total: 0,
  filter: { duration: 'TODAY', reportType: 'PENDING' },
  activity: [],
};

/** The agent whose summary is open. */
export const fseDetailsReducer = createSliceReducer(initialFseDetails, {
  // Changes the id alone: details, stats, merchants and activity of the previous agent stay until
  // loaded again or cleared.
  [ACTION_TYPE.LOAD_SELECTED_AGENT_ID]: ({ agentId }: { agentId: string }) => ({ selectedAgentId: agentId }),
  [ACTION_TYPE.LOAD_FSE_DETAILS]: 'fseDetails',
  [ACTION_TYPE.LOAD_FSE_STATS]: 'fseStats',
  // Appends the page and takes the total as sent: 10 held, 10 more and a total of 35 give 20 rows
  // and 35. Nothing removes duplicates, so each page must be loaded once.
  [ACTION_TYPE.LOAD_FSE_MERCHANTS]: (
    payload: { fseMerchants: unknown[]; total: number },
    { fseMerchants },
  ) => ({ fseMerchants: [...fseMerchants, ...payload.fseMerchants], total: payload.total }),
  // Keeps the agent, the filter and the stats, so the paging can restart, for example after a
  // filter change.
  [ACTION_TYPE.CLEAR_FSE_MERCHANTS]: () => ({ fseMerchants: [], total: 0 }),
  [ACTION_TYPE.LOAD_FSE_SELECTED_DURATION_FILTER]: (
    { durationFilter }: { durationFilter: string },
    { filter },
  ) => ({ filter: { ...filter, duration: durationFilter } }),
  [ACTION_TYPE.LOAD_FSE_SELECTED_REPORT_TYPE_FILTER]: (
    { reportTypeFilter }: { reportTypeFilter: string },
    { filter },
  ) => ({ filter: { ...filter, reportType: reportTypeFilter } }),
  // The agent's default report type is PENDING, not the OVERALL of the manager's slice.
  [ACTION_TYPE.CLEAR_FSE_SELECTED_FILTERS]: () => ({ filter: initialFseDetails.filter }),
  [ACTION_TYPE.LOAD_AGENT_ACTIVITY]: 'activity',
  [ACTION_TYPE.CLEAR_AGENT_ACTIVITY]: () => ({ activity: [] }),
  // Resets the selected id too, so when switching agents this has to come before
  // LOAD_SELECTED_AGENT_ID.
  [ACTION_TYPE.CLEAR_FSE_DATA]: () => initialFseDetails,
});

interface SectorDetailState {
  selectedSectorId: string;
  currentSectorDetail: unknown[];
  currentSectorUsers: unknown[];
  sectorMerchantList: unknown[];
  totalSectorMerchants: number;
  /** Route to return to. */
  parentScreen: string;
}

const initialSectorDetail: SectorDetailState = {
  selectedSectorId: '',
  currentSectorDetail: [],
  currentSectorUsers: [],
  sectorMerchantList: [],
  totalSectorMerchants: 0,
  parentScreen: ROUTERS.ZubDashboard,
};

export const sectorDetailReducer = createSliceReducer(initialSectorDetail, {
  [ACTION_TYPE.LOAD_CURRENT_SECTOR_DETAIL]: ({ sectorDetail }: { sectorDetail: unknown[] }) => ({
    currentSectorDetail: sectorDetail,
  }),
  [ACTION_TYPE.LOAD_CURRENT_SECTOR_USERS]: ({ users }: { users: unknown[] }) => ({
    currentSectorUsers: users,
  }),
  // Replaces the list without touching totalSectorMerchants, which has its own action; both are
  // needed to keep the two in step.
  [ACTION_TYPE.LOAD_SECTOR_MERCHANT_LIST]: ({ merchantList }: { merchantList: unknown[] }) => ({
    sectorMerchantList: merchantList,
  }),
  [ACTION_TYPE.LOAD_SELECTED_SECTOR_ID]: ({ sectorId }: { sectorId: string }) => ({
    selectedSectorId: sectorId,
  }),
  [ACTION_TYPE.LOAD_TOTAL_SECTOR_MERCHANTS]: 'totalSectorMerchants',
  [ACTION_TYPE.LOAD_SECTOR_DETAIL_PARENT_SCREEN]: 'parentScreen',
  // The return route goes back to the dashboard along with the rest, so any other route must be
  // loaded after the clear.
  [ACTION_TYPE.CLEAR_SECTOR_DETAIL]: () => initialSectorDetail,
});

interface SectorReportState {
  filterOptions: unknown[];
  selectedFilters: Readonly<Record<string, string | readonly string[]>>;
  /** Corners of the sector's fence. */
  vertices: unknown[];
  merchantsList: unknown[];
  sectorId?: string;
  total: number;
}

const initialSectorReport: SectorReportState = {
  filterOptions: [],
  selectedFilters: {},
  vertices: [],
  merchantsList: [],
  sectorId: undefined,
  total: 0,
};

export const filterReducer = createSliceReducer(initialSectorReport, {
  [ACTION_TYPE.LOAD_SECTOR_FILTER_OPTIONS]: 'filterOptions',
  [ACTION_TYPE.LOAD_SECTOR_VERTICES]: 'vertices',
  // Removes the fence but keeps the sector id, filters and merchants.
  [ACTION_TYPE.CLEAR_SECTOR_VERTICES]: () => ({ vertices: [] }),
  [ACTION_TYPE.LOAD_SELECTED_SECTOR_FILTERS]: 'selectedFilters',
  [ACTION_TYPE.CLEAR_SELECTED_SECTOR_FILTERS]: () => ({ selectedFilters: {} }),
  [ACTION_TYPE.LOAD_SECTOR_ID]: 'sectorId',
  // The caller sends the pages so far with the new one.
  [ACTION_TYPE.LOAD_SECTOR_MERCHANTS]: ({
    total = 0,
    merchantsList,
  }: {
    /**
     * Falls back to 0 when undefined. An empty list forces 0 even if, say, 12 is sent, so the
     * total never promises merchants that the list lacks altogether.
     */
    total?: number;
    merchantsList?: unknown[];
  }) => (isEmptyArray(merchantsList) ? { total: 0, merchantsList: [] } : { total, merchantsList }),
});
