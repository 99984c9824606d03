import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { RequestAction } from '../../../../session/framedRequest';
import {
  framedRequest,
  Marks,
  successWith,
  toastGenericError,
  toastRefusal,
  toastThen,
  unlessHandled,
} from '../../../../session/framedRequest';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { MerchantCounts } from '../../../../store/reducers/merchantListSlices';
import type { AppAction } from '../../../../store/rootReducer';
import type { UnknownRecord } from '../../../../utils/object';
import { readList, readNumber } from '../../../../utils/read';
import { FOS_APP } from './servicePaths';

export const loadMerchantList = (merchantList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_MERCHANT_LIST,
  merchantList,
});

/** Appends a page. */
export const loadPendingMerchantList = (pendingMerchantList: unknown[], total: number) => ({
  type: ACTION_TYPE.LOAD_PENDING_MERCHANT_LIST,
  pendingMerchantList,
  total,
});

/** Appends a page. */
export const loadAgentPendingMerchantList = (agentPendingMerchantList: unknown[], total: number) => ({
  type: ACTION_TYPE.LOAD_AGENT_PENDING_MERCHANT_LIST,
  agentPendingMerchantList,
  total,
});

export const clearPendingMerchantList = () => ({ type: ACTION_TYPE.CLEAR_PENDING_MERCHANT_LIST });

export const clearAgentPendingMerchantList = () => ({ type: ACTION_TYPE.CLEAR_AGENT_PENDING_MERCHANT_LIST });

export const updateMerchantOnboardedCount = (merchantCount: Partial<MerchantCounts>) => ({
  type: ACTION_TYPE.UPDATE_MERCHANT_ONBOARDED_COUNT,
  merchantCount,
});

export const updateSearchList = (phoneNumber: string) => ({
  type: ACTION_TYPE.UPDATE_MERCHANT_SEARCH_LIST,
  phoneNumber,
});

export const loadAcquiredMerchantDetails = (acquiredMerchantDetails: UnknownRecord) => ({
  type: ACTION_TYPE.LOAD_ACQUIRED_MERCHANT_DETAILS,
  acquiredMerchantDetails,
});

export const loadAcquiredMerchantMonths = (lastMonth: number, currentMonth: number, today: number) => ({
  type: ACTION_TYPE.LOAD_ACQUIRED_MERCHANT_MONTHS,
  lastMonth,
  currentMonth,
  today,
});

export interface ListingQuery {
  allowTerminalStage: boolean;
  pageNo: number;
  pageSize: number;
  /** For a manager: whose merchants are listed. */
  agentId?: string;
}

/** A failed page leaves rows and total as they are, so that it can be asked for again. */
const pendingListing =
  (name: string, load: (rows: unknown[], total: number) => AppAction) =>
  (query: ListingQuery, callback?: (success: boolean) => void, isWanted?: () => boolean): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name,
        marks: Marks.NONE,
        isWanted,
        send: () => NetworkApiService.post(`${FOS_APP}/merchant/listing`, query),
        isSuccess: successWith('data'),
        onSuccess: (data) => {
          dispatch(load(readList(data, 'response'), readNumber(data, 'total')));
          callback?.(true);
        },
        onRefusal: (result) => {
          toastRefusal(result);
          callback?.(false);
        },
        onException: () => callback?.(false),
      }),
    );

/** Reads a page of the agent's unfinished merchants. */
export const getPendingMerchantList = pendingListing('getPendingMerchantList', loadPendingMerchantList);

/** The same for a manager who looks at the agent `agentId`; an empty page ends that list. */
export const getAgentPendingMerchantList = pendingListing('getAgentPendingMerchantList', (rows, total) =>
  loadAgentPendingMerchantList(rows, rows.length > 0 ? total : 0),
);

export const getMerchantList = (): RequestAction => (dispatch) => {
  const empty = () => dispatch(loadMerchantList([]));
  return dispatch(
    framedRequest({
      name: 'getMerchantList',
      send: () => NetworkApiService.get(`${FOS_APP}/merchants`),
      onSuccess: (_data, result) => dispatch(loadMerchantList(readList(result.data, 'data'))),
      onRefusal: unlessHandled(empty),
      onException: empty,
    }),
  );
};

export const getMerchantOnboardedCount = (): RequestAction => (dispatch) => {
  const store = (counts?: unknown) =>
    dispatch(
      updateMerchantOnboardedCount({
        today: readNumber(counts, 'today'),
        lastMonth: readNumber(counts, 'lastMonth'),
        currentMonth: readNumber(counts, 'currentMonth'),
      }),
    );
  return dispatch(
    framedRequest({
      name: 'getMerchantOnboardedCount',
      marks: Marks.NONE,
      send: () => NetworkApiService.get(`${FOS_APP}/merchants/count?stage=ACTIVE`),
      onSuccess: store,
      onRefusal: toastThen(() => store()),
      onException: () => {
        store();
        toastGenericError();
      },
    }),
  );
};
