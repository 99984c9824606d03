/*
 * Fetches a sector's details and a page of its merchants and hands both to the store through plain
 * action objects. Each of the two thunks notes the selected sector as it is dispatched and gives
 * its request a check that turns false once a different one is selected, so the selection has to
 * be made before dispatching. The detail read follows the shared course of `sectorRequest`, while
 * the merchant read sets its own handlers so that the text of a refusal can reach the caller.
 */
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../../net/NetworkApiService';
import type { RestResult } from '../../../../net/types';
import type { RequestAction } from '../../../../session/framedRequest';
import { framedRequest, Marks, unlessHandled } from '../../../../session/framedRequest';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { RootState } from '../../../../store/rootReducer';
import { isRecord } from '../../../../utils/object';
import { readList, readNumber } from '../../../../utils/read';
import type { OnDone } from './sectorRequest';
import { hasMerchantPage, sectorRequest } from './sectorRequest';

const { MERCHANT_ONBOARDING } = ServicePrefixes;

export const loadCurrentSectorDetail = (sectorDetail: unknown[]) => ({
  type: ACTION_TYPE.LOAD_CURRENT_SECTOR_DETAIL,
  sectorDetail,
});

export const loadCurrentSectorUsers = (users: unknown[]) => ({
  type: ACTION_TYPE.LOAD_CURRENT_SECTOR_USERS,
  users,
});

export const loadSectorMerchantList = (merchantList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SECTOR_MERCHANT_LIST,
  merchantList,
});

export const loadTotalSectorMerchants = (totalSectorMerchants: number) => ({
  type: ACTION_TYPE.LOAD_TOTAL_SECTOR_MERCHANTS,
  totalSectorMerchants,
});

export const loadSelectedSectorId = (sectorId: string) => ({
  type: ACTION_TYPE.LOAD_SELECTED_SECTOR_ID,
  sectorId,
});

export const loadParentScreen = (parentScreen: string) => ({
  type: ACTION_TYPE.LOAD_SECTOR_DETAIL_PARENT_SCREEN,
  parentScreen,
});

export const clearSectorDetail = () => ({ type: ACTION_TYPE.CLEAR_SECTOR_DETAIL });

/** Call it before a request; what it returns is true while the same sector is selected. */
const watchSelection = (getState: () => RootState) => {
  // Read once, at the call, while the returned function reads the store afresh every time. With S1
  // selected at the start and S2 at the check it gives false; going back to S1 makes it true
  // again.
  const { selectedSectorId } = getState().sectorDetail;
  return () => getState().sectorDetail.selectedSectorId === selectedSectorId;
};

export const getSectorDetail =
  (sectorId: string, onDone?: OnDone): RequestAction =>
  (dispatch, getState) =>
    dispatch(
      sectorRequest(
        {
          name: 'getSectorDetail',
          isWanted: watchSelection(getState),
          // Only the path uses `sectorId`; the check above goes by the store's selection, so both
          // have to name the same sector.
          send: () =>
            NetworkApiService.get(apiPath`${MERCHANT_ONBOARDING}/v3/fos-app/merchant/sector/${sectorId}`),
          onSuccess: (sector) => {
            // Without a list of attributes nothing is dispatched and `onDone` is not called.
            if (!isRecord(sector) || !Array.isArray(sector.sectorAttribute)) return;
            dispatch(loadCurrentSectorDetail(sector.sectorAttribute));
            // Users are optional: without a list no users action goes out, and the detail still
            // counts as loaded.
            if (Array.isArray(sector.users)) dispatch(loadCurrentSectorUsers(sector.users));
            onDone?.(true);
          },
        },
        onDone,
      ),
    );

/** The one list of merchants behind sectors, agents' summaries and scorecards. */
export const postMerchantList = (body: object): Promise<RestResult> =>
  NetworkApiService.post(`${MERCHANT_ONBOARDING}/v3/fos-app/service/merchant/list`, body);

/** A failure shows no toast: its sentence goes to the caller. */
export const getSectorMerchantList =
  (
    body: { pageNo: number; pageSize: number; sectorId: string },
    onDone?: (success: boolean, errorText?: string) => void,
  ): RequestAction =>
  (dispatch, getState) =>
    dispatch(
      framedRequest({
        name: 'getSectorMerchantList',
        marks: Marks.NO_BEGIN,
        isWanted: watchSelection(getState),
        send: () => postMerchantList(body),
        isSuccess: hasMerchantPage,
        // A page with two merchants in `response` and a `total` of 40 sends the two rows and the
        // number 40, so the total can exceed the rows at hand.
        onSuccess: (page) => {
          const merchants = readList(page, 'response');
          // An empty page ends here, before either dispatch and before `onDone`.
          if (merchants.length === 0) return;
          dispatch(loadSectorMerchantList(merchants));
          dispatch(loadTotalSectorMerchants(readNumber(page, 'total')));
          onDone?.(true);
        },
        onRefusal: unlessHandled((result) => onDone?.(false, getErrorMsg(result))),
        onException: () => onDone?.(false),
      }),
    );
