/*
 * Fills and empties the part of the store that describes one agent: profile, statistics,
 * merchants, filters and activity. The plain creators only describe a change. The request
 * functions pass through sectorRequest and dispatch their load action from onSuccess, so nothing
 * is stored before an answer has been accepted. Merchants arrive in pages, and so their request
 * also checks that the stored list is still the one it started from.
 */
import { toUserInfo } from '../../../context/UserContext';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import type { RequestAction } from '../../../session/framedRequest';
import { Marks, reportOnly } from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { UnknownRecord } from '../../../utils/object';
import { readList, readNumber, readRecord } from '../../../utils/read';
import { postMerchantList } from '../../sectors/shared/actions/sectorDetailActions';
import type { OnDone } from '../../sectors/shared/actions/sectorRequest';
import { sectorRequest } from '../../sectors/shared/actions/sectorRequest';

const { MERCHANT_ONBOARDING, SARNET } = ServicePrefixes;

export const loadSelectedAgentId = (agentId: string) => ({
  type: ACTION_TYPE.LOAD_SELECTED_AGENT_ID,
  agentId,
});

/**
 * The conversion happens here, so the reducer receives the toUserInfo form and not the raw
 * profile, whoever dispatches this.
 */
export const loadFseDetails = (profile: UnknownRecord) => ({
  type: ACTION_TYPE.LOAD_FSE_DETAILS,
  fseDetails: toUserInfo(profile),
});

export const loadFseStats = (fseStats: UnknownRecord) => ({ type: ACTION_TYPE.LOAD_FSE_STATS, fseStats });

/**
 * Carries one page and the total named in the same answer, not the whole list gathered so far.
 */
export const loadFseMerchants = (fseMerchants: unknown[], total: number) => ({
  type: ACTION_TYPE.LOAD_FSE_MERCHANTS,
  fseMerchants,
  total,
});

export const loadSelectedDurationFilter = (durationFilter: string) => ({
  type: ACTION_TYPE.LOAD_FSE_SELECTED_DURATION_FILTER,
  durationFilter,
});

export const loadSelectedReportTypeFilter = (reportTypeFilter: string) => ({
  type: ACTION_TYPE.LOAD_FSE_SELECTED_REPORT_TYPE_FILTER,
  reportTypeFilter,
});

export const clearSelectedFilter = () => ({ type: ACTION_TYPE.CLEAR_FSE_SELECTED_FILTERS });

export const clearFseMerchants = () => ({ type: ACTION_TYPE.CLEAR_FSE_MERCHANTS });

export const clearFseData = () => ({ type: ACTION_TYPE.CLEAR_FSE_DATA });

export const clearAgentActivity = () => ({ type: ACTION_TYPE.CLEAR_AGENT_ACTIVITY });

/**
 * Only sends the request and leaves the store alone; getFseDetails adds the storing.
 */
export const fetchAgentProfile = (agentId: string): Promise<RestResult> =>
  NetworkApiService.get(apiPath`${SARNET}/v1/user/${agentId}/profile`);

/** Neither a spinner nor a message. */
const UNSEEN = { marks: Marks.NONE, onRefusal: reportOnly };

export const getFseDetails =
  (agentId: string): RequestAction =>
  (dispatch) =>
    dispatch(
      sectorRequest({
        name: 'getFseDetails',
        ...UNSEEN,
        send: () => fetchAgentProfile(agentId),
        // The profile is read from the `data` field of the full answer; the handler's first
        // argument is not used.
        onSuccess: (_data, result) => dispatch(loadFseDetails(readRecord(result.data, 'data'))),
      }),
    );

export const getFseStats =
  (agentId: string, isWanted?: () => boolean): RequestAction =>
  (dispatch) =>
    dispatch(
      sectorRequest({
        name: 'getFseStats',
        ...UNSEEN,
        isWanted,
        // The agent's id travels in the query here, whereas the profile request has it in the
        // path.
        send: () =>
          NetworkApiService.get(apiPath`${MERCHANT_ONBOARDING}/v1/users/flagged-merchant?agentId=${agentId}`),
        onSuccess: (_data, result) => dispatch(loadFseStats(readRecord(result.data, 'data'))),
      }),
    );

/** Appends a page to the stored merchants, unless those were cleared meanwhile. A failure is the caller's to show. */
export const getFseMerchants =
  (body: object, onLoaded?: OnDone, isWanted = () => true): RequestAction =>
  (dispatch, getState) => {
    // The array's identity marks the list this page belongs to. Suppose two requests start from
    // the same array: the first to land replaces it, so the comparison fails for the second and
    // its page is not wanted. A clearing in between has the same effect. This needs a reducer that
    // puts a new array in place at each change and does not alter the old one.
    const { fseMerchants } = getState().fseDetails;
    return dispatch(
      sectorRequest({
        name: 'getFseMerchants',
        isWanted: () => isWanted() && getState().fseDetails.fseMerchants === fseMerchants,
        send: () => postMerchantList(body),
        // The page is dispatched first, so that onLoaded already finds it in the store. From here
        // onLoaded hears of success only.
        onSuccess: (page) => {
          dispatch(loadFseMerchants(readList(page, 'response'), readNumber(page, 'total')));
          onLoaded?.(true);
        },
        onRefusal: reportOnly,
      }),
    );
  };

export const getAgentActivity =
  (phoneNumber: string, date: string): RequestAction =>
  (dispatch) =>
    dispatch(
      sectorRequest({
        name: 'getAgentActivity',
        // With neither marks nor onRefusal given, this request takes the defaults of
        // sectorRequest, unlike the two above that spread UNSEEN.
        send: () => NetworkApiService.get(`${MERCHANT_ONBOARDING}/v2/agent/actions`, { phoneNumber, date }),
        onSuccess: (_data, result) =>
          dispatch({ type: ACTION_TYPE.LOAD_AGENT_ACTIVITY, activity: readList(result.data, 'data') }),
      }),
    );
