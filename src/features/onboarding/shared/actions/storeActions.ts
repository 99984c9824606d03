import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { getErrorMsg, handleGenericError } from '../../../../errors/getErrorMsg';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { RestResult } from '../../../../net/types';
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
import { handleUnauthorizedCase } from '../../../../session/handleUnauthorizedCase';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../../store/AppStore';
import { closeOTPModal } from '../../../../store/ModalActions';
import type { UnknownRecord } from '../../../../utils/object';
import { getObjectValue } from '../../../../utils/object';
import { readList, readRecord } from '../../../../utils/read';
import { clearOTPToken } from '../../../merchantPasscode/shared/clearOTPToken';
import { ServiceOptionNetworkHelper } from '../../../store/shared/ServiceOptionNetworkHelper';
import { StoreDetailsNetworkHelper } from '../../../store/shared/StoreDetailsNetworkHelper';
import type { NavSource } from './currentMerchantSetters';
import { clearNotificationDetails, loadQRCodeList } from './qrListActions';
import { FOS_APP } from './servicePaths';

export const loadCurrentStoreDetails = (storeDetails: UnknownRecord) => ({
  type: ACTION_TYPE.LOAD_STORE_DETAILS,
  storeDetails,
});

export const loadStoresQRsDetail = (qrDetails: unknown) => ({
  type: ACTION_TYPE.LOAD_STORE_QRS_DETAILS,
  qrDetails,
});

export const loadStoresRaisedTicketsDetails = (raisedTickets: unknown) => ({
  type: ACTION_TYPE.LOAD_STORE_RAISED_TICKETS,
  raisedTickets,
});

/** The list that a store page was opened from, so that the page can step through it. */
export const loadMerchantsListToReview = (merchantList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_MERCHANTS_REVIEW_LIST,
  merchantList,
});

/** The flow that started the add-store steps; the merchant has a source of its own, in `currentMerchantSetters`. */
export const loadNavSource = (source: NavSource) => ({ type: ACTION_TYPE.LOAD_NAV_SOURCE_STORE, source });

/** The store page's return route; the KYC flow has one of its own, in `merchantKycActions`. */
export const loadParentScreen = (parentScreen: string) => ({
  type: ACTION_TYPE.LOAD_STORE_DETAIL_PARENT_SCREEN,
  parentScreen,
});

export const loadSelectedStoreIndex = (index?: number) => ({
  type: ACTION_TYPE.LOAD_SELECTED_STORE_INDEX,
  index,
});

export const clearStoreDetails = (): AppThunk => (dispatch) => {
  dispatch({ type: ACTION_TYPE.CLEAR_STORE_DETAILS });
  dispatch(clearNotificationDetails());
};

type OnAnswer = (success: boolean, outcome?: unknown) => void;

export const postStore = (store: object): Promise<RestResult> =>
  NetworkApiService.post(`${FOS_APP}/store`, store);

/** The callback gets the new store's `storeId` and `merchantId`. */
export const addNewStore = (store: object, callback?: OnAnswer, send = postStore): RequestAction =>
  framedRequest({
    name: 'addNewStore',
    send: () => send(store),
    isSuccess: successWith('data'),
    onSuccess: (data) => callback?.(true, data),
    onRefusal: (result) => {
      toastRefusal(result);
      callback?.(false);
    },
  });

/** The callback gets the code's `mapping`, or the message of a failure. */
export const getQrCodeDetails =
  (code: string, callback?: OnAnswer): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getQrCodeDetails',
        marks: Marks.NO_END,
        send: async () => {
          const result = await NetworkApiService.get(
            apiPath`${FOS_APP}/qrcodes/${code}?allowInactive=false&errorOnDisable=true`,
          );
          dispatch({ type: ACTION_TYPE.END_API_CALL });
          return result;
        },
        isSuccess: successWith('data.mapping'),
        onSuccess: (data) => callback?.(true, getObjectValue(data, 'mapping')),
        onRefusal: (result) => {
          const message = handleGenericError(result) ?? null;
          callback?.(false, message);
        },
        onException: () => callback?.(false, getConfigErrorCodeMessage('GENERIC_ERROR')),
      }),
    );

/** A read without spinner or toast: what its failure shows is the caller's, who gets the result or the exception. */
const quietRead = (callback?: OnAnswer) => ({
  marks: Marks.ERROR_ONLY,
  isSuccess: successWith('data'),
  onRefusal: (result: RestResult) => {
    callback?.(false, result);
    handleUnauthorizedCase(result);
  },
  onException: (error: unknown) => callback?.(false, error),
});

/** Replaces the QR list with the store's codes before it calls back. */
export const getStoreAssignedQRsDetails =
  (storeId: string, merchantId: string, callback?: OnAnswer): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        ...quietRead(callback),
        name: 'getStoreAssignedQRsDetails',
        about: { merchantId, storeId },
        send: () =>
          NetworkApiService.get(
            apiPath`${FOS_APP}/service/merchant/qrcode?merchantId=${merchantId}&storeId=${storeId}&allowInactive=true`,
          ),
        onSuccess: (_data, result) => {
          const qrRecords = readList(result.data, 'data');
          dispatch(loadStoresQRsDetail(qrRecords));
          dispatch(loadQRCodeList(qrRecords));
          callback?.(true, qrRecords);
        },
        onRefusal: (result) => {
          callback?.(false);
          handleUnauthorizedCase(result);
        },
      }),
    );

export const getStoreDetails =
  (storeId: string, merchantId: string, callback?: (success: boolean) => void): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getStoreDetails',
        about: { merchantId },
        send: () => ServiceOptionNetworkHelper.getStoreDetails(storeId, merchantId),
        onSuccess: (_data, result) => {
          dispatch(loadCurrentStoreDetails(readRecord(result.data, 'data')));
          callback?.(true);
        },
        onRefusal: toastThen(() => callback?.(false)),
        onException: () => callback?.(false),
      }),
    );

/** The callback gets the whole result. */
export const getStoreRaisedTicketsDetails =
  (storeId: string, merchantId: string, callback?: OnAnswer): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        ...quietRead(callback),
        name: 'getStoreRaisedTicketsDetails',
        about: { merchantId, storeId },
        send: () =>
          NetworkApiService.get(
            apiPath`${FOS_APP}/service/merchant/tickets?merchantId=${merchantId}&storeId=${storeId}`,
          ),
        onSuccess: (tickets, result) => {
          dispatch(loadStoresRaisedTicketsDetails(tickets));
          callback?.(true, result);
        },
      }),
    );

/** `entityId` is the merchant's id, "_" and the store's. The callback gets the task service's counts. */
export const getStoresOpenTasks = (entityId: string, callback?: OnAnswer): RequestAction =>
  framedRequest({
    ...quietRead(callback),
    name: 'getStoresOpenTasks',
    send: () => StoreDetailsNetworkHelper.getStoresOpenTasks(entityId),
    onSuccess: (counts) => callback?.(true, counts),
  });

export const markStoreNonServiceable = (
  storeId: string,
  merchantId: string,
  onDone?: () => void,
): RequestAction =>
  framedRequest({
    name: 'markStoreNonServiceable',
    send: () => NetworkApiService.post(`${FOS_APP}/merchant/store/nonServicable`, { storeId, merchantId }),
    onSuccess: () => onDone?.(),
  });

/** Checks the agent in at a store, by a scanned code or by the merchant's passcode. The caller shows a refusal. */
export const storeCheckIn =
  (checkIn: object, callback?: (success: boolean, message?: string) => void): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'storeCheckIn',
        send: () => StoreDetailsNetworkHelper.storeCheckIn(checkIn),
        onSuccess: () => {
          dispatch(clearOTPToken());
          dispatch(closeOTPModal());
          callback?.(true);
        },
        onRefusal: unlessHandled((result) => callback?.(false, getErrorMsg(result))),
        onException: () => {
          toastGenericError();
          callback?.(false, getConfigErrorCodeMessage('GENERIC_ERROR'));
        },
      }),
    );
