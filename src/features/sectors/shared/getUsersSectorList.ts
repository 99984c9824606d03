/*
 * Requests the agent's sectors and replaces the stored list by way of `sectorRequest`, which
 * supplies the success test and the handling of a refusal. The callback hears true only after the
 * list has been dispatched, and a refused answer never reaches that dispatch.
 */
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RequestAction } from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import { readList } from '../../../utils/read';
import type { OnDone } from './actions/sectorRequest';
import { sectorRequest } from './actions/sectorRequest';

export const loadSectorListing = (sectorList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SECTOR_LIST,
  sectorList,
});

/** Loads the signed-in agent's sectors into the store; an empty list replaces the old one too. */
export const getUsersSectorList =
  (onDone?: OnDone): RequestAction =>
  (dispatch) =>
    dispatch(
      sectorRequest(
        {
          name: 'getUsersSectorList',
          marks: [ACTION_TYPE.END_API_CALL],
          send: () =>
            NetworkApiService.get(`${ServicePrefixes.MERCHANT_ONBOARDING}/v3/fos-app/merchant/sector`),
          onSuccess: (_data, result) => {
            // The list is read from the whole answer, where it sits under `data`; an empty array
            // there passes the success test and clears the stored list.
            dispatch(loadSectorListing(readList(result.data, 'data')));
            onDone?.(true);
          },
        },
        onDone,
      ),
    );
