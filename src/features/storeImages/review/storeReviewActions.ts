/*
 * Loads a store for review and sends the verdicts on it, with all requests going through
 * `framedRequest`. Loading takes two requests in a row, the store and then its merchant, and one
 * callback reports the end of both. Verdicts share `sendVerdict`, which turns the service's answer
 * into a plain yes or no.
 */
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { getErrorMsg, handleGenericError } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import { NetworkApiService } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import type { RequestAction } from '../../../session/framedRequest';
import { framedRequest, Marks, successWith, unlessHandled } from '../../../session/framedRequest';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue } from '../../../utils/object';
import { readFlag, readRecord, readText } from '../../../utils/read';
import { formatTextToTitleCase } from '../../../utils/text';
import { FOS_APP } from '../../onboarding/shared/actions/servicePaths';
import { ServiceOptionNetworkHelper } from '../../store/shared/ServiceOptionNetworkHelper';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { StoreDetailsNetworkHelper } from '../../store/shared/StoreDetailsNetworkHelper';

/** Told once on every outcome, also when the session's rules have dealt with the failure. */
type OnLoaded = (success: boolean, message?: string) => void;

/** Whose work a verdict is about: the reviewed agent's, else the sector's. */
export type Reviewed = { userId: string } | { sectorId?: string };

export type ImageStatusBody = StoreIds &
  Reviewed & { imageId: string; displayState: string; reason?: readonly string[] };

export type StoreStatusBody = StoreIds & Reviewed & { displayState: string; category: string };

/**
 * Dispatched when the manager leaves the review, after the page has picked the store to return to.
 */
export const clearStoreReviewDetails = () => ({ type: ACTION_TYPE.CLEAR_STORE_REVIEW_DATA });

const loadMerchantData = (merchantData: UnknownRecord) => ({
  type: ACTION_TYPE.LOAD_MERCHANT_DATA,
  merchantData,
});

/**
 * Called without a failure, it leaves the configured general message as the fallback.
 */
const sentenceOf = (failure?: unknown): string =>
  getErrorMsg(failure, getConfigErrorCodeMessage('GENERIC_ERROR'));

/**
 * What both load requests have in common: each way of failing ends in the callback, so that the
 * page can leave its loading state.
 */
const loadFrame = (callback: OnLoaded, isWanted: () => boolean) => ({
  marks: Marks.NONE,
  isWanted,
  onRefusal: (result: RestResult) => {
    if (handleUnauthorizedCase(result)) handleGenericError(result);
    // Runs whatever the check above gives. If it were skipped, the page would keep waiting for a
    // load that has already ended.
    callback(false, sentenceOf(result));
  },
  // There is no result to read a message from here, so the general sentence is used.
  onException: () => callback(false, sentenceOf()),
});

const getMerchantDetails =
  (merchantId: string, callback: OnLoaded, isWanted: () => boolean): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        ...loadFrame(callback, isWanted),
        name: 'getMerchantDetails',
        send: () => ServiceOptionNetworkHelper.getMerchantDetails(merchantId, {}),
        isSuccess: successWith('data.merchantId'),
        onSuccess: (merchant) => {
          // The category levels are put into title case before they are stored; the phone number
          // and `cbsName` are stored as they come.
          const titled = (field: string) => formatTextToTitleCase(readText(merchant, field));
          dispatch(
            loadMerchantData({
              categoryValues: {
                superCategory: titled('superCategory'),
                category: titled('category'),
                subCategory: titled('subCategory'),
              },
              phoneNumber: getObjectValue(merchant, 'phoneNumber'),
              cbsName: getObjectValue(merchant, 'cbsName'),
            }),
          );
          // Comes after the dispatch, because the provider reads the store and the merchant from
          // the state inside this callback.
          callback(true);
        },
      }),
    );

/** Loads a store, and then its merchant, into `storeToReview`. */
export const getStoreInformation =
  ({ merchantId, storeId }: StoreIds, callback: OnLoaded, isWanted: () => boolean): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        ...loadFrame(callback, isWanted),
        name: 'getStoreInformation',
        // The store's id goes first here, the other way round from the order in `StoreIds`. Both
        // are strings, so the compiler wouldn't notice a swap.
        send: () => ServiceOptionNetworkHelper.getStoreDetails(storeId, merchantId),
        onSuccess: (_data, result) => {
          // Stored before the merchant is asked for, so a merchant request that fails leaves the
          // store's data in the state, though the load as a whole is reported as failed.
          dispatch({ type: ACTION_TYPE.LOAD_STORE_DATA, storeDetails: readRecord(result.data, 'data') });
          // Passes the callback on instead of calling it: success is reported once, by the second
          // request, and the same `isWanted` covers both.
          void dispatch(getMerchantDetails(merchantId, callback, isWanted));
        },
      }),
    );

/** Resolves to whether the service has taken the verdict; any failure has been told in a toast. */
const sendVerdict =
  (name: string, send: () => Promise<RestResult>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const result = await dispatch(
      framedRequest({
        name,
        send,
        marks: Marks.NONE,
        // Nothing is stored on success. The caller acts on the resolved value, and the tally and
        // the deck follow from that.
        onSuccess: () => {},
        onRefusal: unlessHandled((refusal) => showLongToast(sentenceOf(refusal))),
      }),
    );
    // The answer must carry the `success` flag in its data for the verdict to count as taken.
    return readFlag(result, 'data.success');
  };

export const updateStoreImageDisplayStatus = (body: ImageStatusBody) =>
  sendVerdict('updateStoreImageDisplayStatus', () =>
    NetworkApiService.put(`${FOS_APP}/documents/image-status`, body),
  );

/**
 * Rejects the store as a whole, with the category of photos that brought it down in the body. It
 * resolves in the same way as the verdict on a photo.
 */
export const updateStoreDisplayStatus = (body: StoreStatusBody) =>
  sendVerdict('updateStoreDisplayStatus', () => StoreDetailsNetworkHelper.rejectStore(body));
