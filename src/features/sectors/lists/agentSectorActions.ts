/*
 * Holds plain store actions and two requests, one for the agent's work summary and one for the
 * sector search. Both requests go through `sectorRequest`, which gets a name, a function that
 * sends and one that handles success. The success handler puts the answer into the store with one
 * of the plain actions.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RequestAction } from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { UnknownRecord } from '../../../utils/object';
import { readRecord } from '../../../utils/read';
import type { OnDone } from '../shared/actions/sectorRequest';
import { sectorRequest } from '../shared/actions/sectorRequest';

const { MERCHANT_ONBOARDING } = ServicePrefixes;

export const loadUsersWorkDetails = (usersWorkDetail: UnknownRecord) => ({
  type: ACTION_TYPE.LOAD_WORK_DETAILS,
  usersWorkDetail,
});

/**
 * Also dispatched with an empty array, to clear earlier hits.
 */
export const loadSearchedSectorList = (searchedSectorList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SEARCHED_SECTOR_LIST,
  searchedSectorList,
});

export const loadSelectedDurationFilter = (durationFilter: string) => ({
  type: ACTION_TYPE.LOAD_DASHBOARD_SELECTED_FILTER,
  durationFilter,
});

export const clearSelectedFilter = () => ({ type: ACTION_TYPE.CLEAR_DASHBOARD_SELECTED_FILTERS });

export const getUsersWorkDetails =
  (reportsPeriod: string): RequestAction =>
  (dispatch) =>
    dispatch(
      sectorRequest({
        name: 'getUsersWorkDetails',
        send: () => NetworkApiService.get(`${MERCHANT_ONBOARDING}/v1/users/work/summary`, { reportsPeriod }),
        // The first argument is ignored: the summary is read from the `data` field within
        // `result.data`.
        onSuccess: (_data, result) => dispatch(loadUsersWorkDetails(readRecord(result.data, 'data'))),
      }),
    );

/** A search without hits leaves the earlier results, and tells nobody. */
export const searchSector =
  (sectors: string, onDone?: OnDone, isWanted?: () => boolean): RequestAction =>
  (dispatch) =>
    dispatch(
      sectorRequest(
        {
          name: 'searchSector',
          isWanted,
          send: () =>
            NetworkApiService.get(
              apiPath`${MERCHANT_ONBOARDING}/v3/fos-app/merchant/sector/search?sectors=${sectors}`,
            ),
          onSuccess: (found) => {
            // An answer that is not an array counts as no hits, and this handler then returns
            // before `onDone`.
            if (!Array.isArray(found) || found.length === 0) return;
            dispatch(loadSearchedSectorList(found));
            // Called after the dispatch, so the new hits have already been sent to the store when
            // the caller is told of success.
            onDone?.(true);
          },
        },
        onDone,
      ),
    );
