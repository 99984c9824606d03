/*
 * Sends the changes and questions of a merchant's onboarding, from creation and activation to
 * later edits of the merchant and its stores. Each action ends in a `framedRequest` whose handlers
 * toast, navigate or call back; only the creation writes to the store here. Creation and
 * activation go through a `OnceOnly`, paired with a question to the service that tells whether an
 * earlier attempt has already done the work. The phone and stage requests serve both such a
 * question and an action of their own.
 */
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { toastFailure } from '../../../../errors/getErrorMsg';
import { showLongToast } from '../../../../host/toast';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import { OnceOnly } from '../../../../net/OnceOnly';
import type { RestResult } from '../../../../net/types';
import { checkUserPermission } from '../../../../routing/checkUserPermission';
import { TrackedNavigationHelper } from '../../../../routing/TrackedNavigationHelper';
import type { RequestAction } from '../../../../session/framedRequest';
import {
  framedRequest,
  Marks,
  successWith,
  toastThen,
  unlessHandled,
} from '../../../../session/framedRequest';
import type { AppThunk } from '../../../../store/AppStore';
import type { UnknownRecord } from '../../../../utils/object';
import { getObjectValue } from '../../../../utils/object';
import { readFlag, readNumber, readRecord, readText } from '../../../../utils/read';
import { ServiceOptionNetworkHelper } from '../../../store/shared/ServiceOptionNetworkHelper';
import { loadCurrentAddressDetails, makeMerchantCurrent, makeStoreCurrent } from './currentMerchantSetters';
import { updatePageType } from './qrListActions';
import { FOS_APP, ONBOARDING } from './servicePaths';

/**
 * The literal `true` marks callbacks that run on success alone; a caller learns nothing through
 * them when a save fails.
 */
type OnSaved = (success: true) => void;

/**
 * Meant for exceptions, where there is no answer to quote, so the text comes from the
 * configuration.
 */
const toastServerError = (): void => toastFailure(undefined, getConfigErrorCodeMessage('SERVER_ERROR'));

/**
 * Both instances live as long as the module, so a repeated attempt meets the same one as the
 * attempt before it, whichever screen it comes from.
 */
const creations = new OnceOnly();
const activations = new OnceOnly();

/**
 * `checkMerchantExists` and `findUnfinished` read the same `data` record from this answer, so a
 * change here touches both.
 */
const askForPhone = (phoneNumber: string) =>
  NetworkApiService.post(`${FOS_APP}/merchants/phone`, { phoneNumber });

const readStage = (merchantId: string) =>
  NetworkApiService.get(apiPath`${FOS_APP}/merchants/${merchantId}/stage`);

/** The merchant with this number, as far as a creation must know it, unless it is active already. */
const findUnfinished = async (phoneNumber: string) => {
  const known = readRecord((await askForPhone(phoneNumber)).data, 'data');
  const merchantId = readText(known, 'merchantId');
  // An id alone does not do. With `merchantExists: true` and `active: false` the search goes on;
  // an active merchant, or one not marked as existing, gives `undefined`.
  if (!merchantId || !readFlag(known, 'merchantExists') || readFlag(known, 'active')) return undefined;
  // The stores are asked for because a creation must yield a store id as well. A merchant without
  // a store therefore counts as not found, rather than coming back with half the ids.
  const { data } = await ServiceOptionNetworkHelper.getMerchantDetails(merchantId, { stores: true });
  const storeId = readText(data, 'data.stores[0].storeId');
  return storeId ? { merchantId, storeId, savedAddress: readRecord(data, 'data.address') } : undefined;
};

/**
 * The callback gets the new ids, or the body of the refusal. Of a merchant that an earlier request has created it also
 * gets the `savedAddress`.
 */
export const createNewMerchant =
  (
    merchantDetails: UnknownRecord,
    address: UnknownRecord,
    callback?: (success: boolean, data: unknown) => void,
  ): RequestAction =>
  (dispatch, getState) => {
    // A function, because the state is read now and again when the answer arrives. The comparison
    // is by reference, so a replaced `merchantDetails` object counts as another merchant even if
    // its content is equal.
    const draft = () => getState().currentMerchantDetails.merchantDetails;
    const sentDraft = draft();
    return dispatch(
      framedRequest({
        name: 'createNewMerchant',
        // What the second function finds stands in for the `data` of a creation's answer, so it
        // must offer `merchantId` and `storeId` under the same names.
        send: () =>
          creations.send(
            () => NetworkApiService.post(`${FOS_APP}/merchants`, merchantDetails),
            () => findUnfinished(readText(merchantDetails, 'phoneNumber')),
          ),
        isSuccess: successWith('data.merchantId'),
        onSuccess: (data) => {
          // The agent may have left for another merchant, whose place the new one must not take.
          if (draft() === sentDraft) {
            dispatch(updatePageType(AppConstants.PAGE_NAVIGATION_TYPES.BRANDING));
            dispatch(makeMerchantCurrent(readText(data, 'merchantId')));
            dispatch(makeStoreCurrent(readText(data, 'storeId')));
            // This is the address the caller passed in; a `savedAddress` from an earlier creation
            // goes to the callback only.
            dispatch(loadCurrentAddressDetails(address));
          }
          // The callback hears of the new merchant even if the draft has changed meanwhile, so it
          // must not assume that this merchant is the current one.
          callback?.(true, data);
        },
        onRefusal: toastThen((result) => callback?.(false, result.data)),
      }),
    );
  };

export interface ExistingMerchant {
  /**
   * Says whether the number is known at all; the other fields matter only when it is true.
   */
  merchantExists: boolean;
  merchantId: string;
  active: boolean;
  createdAt?: number | string;
}

/**
 * The callback runs whenever the service answers with `data`, also for an unknown number, which
 * shows in its second argument. A failed request does not reach it.
 */
export const checkMerchantExists = (
  phoneNumber: string,
  callback: (merchant: ExistingMerchant, exists: boolean) => void,
): RequestAction =>
  framedRequest({
    name: 'checkMerchantExists',
    send: () => askForPhone(phoneNumber),
    isSuccess: (body) => Boolean(getObjectValue(body, 'data')),
    onSuccess: (data) => {
      // Each value is read by type, so missing flags become false and a missing id an empty text.
      // `createdAt` is tried as a number, then as text, and an empty text ends as `undefined`.
      const merchant = {
        merchantExists: readFlag(data, 'merchantExists'),
        merchantId: readText(data, 'merchantId'),
        active: readFlag(data, 'active'),
        createdAt: readNumber(data, 'createdAt') || readText(data, 'createdAt') || undefined,
      };
      callback(merchant, merchant.merchantExists);
    },
  });

export const activateMerchant = (
  merchantId: string,
  storeId: string,
  callback?: (success: boolean, result?: RestResult) => void,
): RequestAction =>
  framedRequest({
    name: 'activateMerchant',
    send: () =>
      activations.send(
        () => NetworkApiService.put(apiPath`${FOS_APP}/merchants/${merchantId}/${storeId}/activate`),
        async () => {
          // The stage settles whether an earlier activation took hold; a missing stage counts as
          // not active.
          const { data } = await readStage(merchantId);
          return readText(data, 'data.onboardingStage') === AppConstants.MO_STAGES_MAP.ACTIVE;
        },
      ),
    onSuccess: (_data, result) => callback?.(true, result),
    onRefusal: unlessHandled((result) => {
      // A toast needs something to tell: an `error` on the result or a `message` in the body.
      // Without either the refusal is silent, but the callback still hears `false`.
      if (result.error || readText(result.data, 'message')) toastFailure(result);
      callback?.(false);
    }),
  });

export const dropMerchant = (merchantId: string): RequestAction =>
  framedRequest({
    name: 'dropMerchant',
    about: { merchantId },
    isChange: true,
    send: () => NetworkApiService.put(apiPath`${FOS_APP}/merchants/${merchantId}/drop`),
    // There is no callback: success replaces the navigation stack with the dashboard, so no page
    // of the dropped merchant is left to go back to.
    onSuccess: () =>
      TrackedNavigationHelper.navigateAndResetStack(
        ROUTERS.ZubDashboard,
        {},
        { funcName: 'dropMerchant', workFlow: 'MERCHANT_ONBOARDING' },
      ),
  });

interface VerificationRequest {
  merchantId: string;
  type: string;
  appVersion: string;
  workflowClient: string;
}

/** Has the service open an identity verification; the callback gets its `verificationId` and the `onboardingStage`. */
export const getZVInitMeta = (body: VerificationRequest, callback?: (data: unknown) => void): RequestAction =>
  framedRequest({
    name: 'getZVInitMeta',
    about: body,
    // The same object is the request's body and its `about`, so a field added to
    // `VerificationRequest` goes to both.
    send: () => NetworkApiService.post(`${ONBOARDING}/v1/zv/workflow/fos/init`, body),
    onSuccess: (data) => callback?.(data),
    onException: toastServerError,
  });

/** The callback gets a record with the `onboardingStage`. */
export const getRefreshedMxState = (merchantId: string, callback?: (data: unknown) => void): RequestAction =>
  framedRequest({
    name: 'getRefreshedMxState',
    about: { merchantId },
    // The same read as in the activation's check, but here the caller judges the stage.
    send: () => readStage(merchantId),
    onSuccess: (data) => callback?.(data),
    onException: toastServerError,
  });

export const updateCurrentMerchantDetails = (
  merchant: UnknownRecord,
  merchantId: string,
  callback?: OnSaved,
): RequestAction =>
  framedRequest({
    name: 'updateCurrentMerchantDetails',
    about: { merchantId },
    isChange: true,
    send: () => NetworkApiService.put(apiPath`${FOS_APP}/merchants/${merchantId}`, merchant),
    // The store keeps its old details after a save; bringing them up to date is left to the
    // callback.
    onSuccess: () => callback?.(true),
    onException: toastServerError,
  });

/**
 * Saves the merchant's own address. A store's address goes through `putStore` instead and does not
 * change this one.
 */
export const updateCurrentMerchantAddressDetails = (
  address: UnknownRecord,
  merchantId: string,
  callback?: OnSaved,
): RequestAction =>
  framedRequest({
    name: 'updateCurrentMerchantAddressDetails',
    about: { merchantId },
    isChange: true,
    send: () => NetworkApiService.put(apiPath`${FOS_APP}/merchants/${merchantId}/address`, address),
    onSuccess: () => callback?.(true),
  });

/**
 * A store's address and its other details go to the same endpoint; the two actions below differ
 * only in what follows a success.
 */
const putStore = (merchantId: string, storeId: string, body: object) =>
  NetworkApiService.put(apiPath`${FOS_APP}/merchants/${merchantId}/store/${storeId}`, body);

export const updateCurrentStoreAddressDetails = (
  body: object,
  merchantId: string,
  storeId: string,
  callback?: OnSaved,
): RequestAction =>
  framedRequest({
    name: 'updateCurrentStoreAddressDetails',
    send: () => putStore(merchantId, storeId, body),
    onSuccess: () => {
      // The toast comes before the callback, which may move on to another page.
      // `updateStoreDetails` shows none, so its callers confirm the save themselves.
      showLongToast(AppConstants.SERVICE_FLOW_CHANGES_SUCCESS);
      callback?.(true);
    },
  });

export const updateStoreDetails = (
  merchantId: string,
  storeId: string,
  body: object,
  callback?: OnSaved,
): RequestAction =>
  framedRequest({
    name: 'updateStoreDetails',
    send: () => putStore(merchantId, storeId, body),
    onSuccess: () => callback?.(true),
  });

/**
 * Asks whether a position lies in one of the agent's sectors. The callback gets the answer's body, an empty
 * record when none came; it is never called for those who see the manager's dashboard.
 */
export const validateSector =
  (
    lat: number,
    long: number,
    callback?: (body: unknown, result: RestResult) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Nothing is sent and the promise resolves at once, so a caller must not make its next step
    // depend on the callback alone.
    if (checkUserPermission(AppConstants.TSM_DASHBOARD)) return;
    await dispatch(
      framedRequest({
        name: 'validateSector',
        marks: Marks.NONE,
        send: () =>
          NetworkApiService.get(
            apiPath`${ONBOARDING}/v1/users/validate/sector?latitude=${lat}&longitude=${long}`,
          ),
        // Every answer counts as a success, so a refusal also reaches the callback, which has to
        // judge the body itself.
        isSuccess: () => true,
        onSuccess: (_data, result) => callback?.(result.data, result),
      }),
    );
  };
