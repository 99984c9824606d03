import type { UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface FseDetailsState {
  selectedAgentId: string;
  fseDetails: UnknownRecord;
  fseStats: UnknownRecord;
  /** Page after page; the caller clears the list before it starts over. */
  fseMerchants: unknown[];
  total: number;
  filter: { duration: string; reportType: string };
  /** The agent's activity on one day. */
  activity: unknown[];
}

const initialState: FseDetailsState = {
  selectedAgentId: '',
  fseDetails: {},
  fseStats: {},
  fseMerchants: [],
  total: 0,
  filter: { duration: 'TODAY', reportType: 'PENDING' },
  activity: [],
};

/** The agent whose summary is open. */
export const fseDetailsReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_SELECTED_AGENT_ID]: ({ agentId }: { agentId: string }) => ({ selectedAgentId: agentId }),
  [ACTION_TYPE.LOAD_FSE_DETAILS]: 'fseDetails',
  [ACTION_TYPE.LOAD_FSE_STATS]: 'fseStats',
  [ACTION_TYPE.LOAD_FSE_MERCHANTS]: (
    payload: { fseMerchants: unknown[]; total: number },
    { fseMerchants },
  ) => ({ fseMerchants: [...fseMerchants, ...payload.fseMerchants], total: payload.total }),
  [ACTION_TYPE.CLEAR_FSE_MERCHANTS]: () => ({ fseMerchants: [], total: 0 }),
  [ACTION_TYPE.LOAD_FSE_SELECTED_DURATION_FILTER]: (
    { durationFilter }: { durationFilter: string },
    { filter },
  ) => ({ filter: { ...filter, duration: durationFilter } }),
  [ACTION_TYPE.LOAD_FSE_SELECTED_REPORT_TYPE_FILTER]: (
    { reportTypeFilter }: { reportTypeFilter: string },
    { filter },
  ) => ({ filter: { ...filter, reportType: reportTypeFilter } }),
  [ACTION_TYPE.CLEAR_FSE_SELECTED_FILTERS]: () => ({ filter: initialState.filter }),
  [ACTION_TYPE.LOAD_AGENT_ACTIVITY]: 'activity',
  [ACTION_TYPE.CLEAR_AGENT_ACTIVITY]: () => ({ activity: [] }),
  [ACTION_TYPE.CLEAR_FSE_DATA]: () => initialState,
});
