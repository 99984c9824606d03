/*
 * Makes the bank requests of onboarding: adding an account, looking up a branch, listing and
 * linking a merchant's accounts, and sending the linking text. Each request is a thunk that
 * describes itself to `framedRequest` with handlers for success, refusal and exception, so they
 * differ mainly in how a failure is shown and whether the callback hears of it. Adding an account
 * also reads the merchant's former account from the store, which it needs to judge whether a lost
 * request got through. The linked list is written to the store after success and failure alike.
 */
import type { ErrorObject } from '../../../errors/errorHandler';
import { showGenericErrorAlert, toastFailure } from '../../../errors/getErrorMsg';
import { StatusCodes } from '../../../errors/StatusCodes';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { OnceOnly } from '../../../net/OnceOnly';
import type { RestResult } from '../../../net/types';
import {
  framedRequest,
  Marks,
  type RequestAction,
  reportOnly,
  successWith,
  toastGenericError,
  toastRefusal,
  toastThen,
  unlessHandled,
} from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import { closeSMSModal } from '../../../store/ModalActions';
import { Newest } from '../../../utils/Newest';
import { getObjectValue } from '../../../utils/object';
import { readFlag, readList, readText } from '../../../utils/read';
import { ServiceOptionNetworkHelper } from '../../store/shared/ServiceOptionNetworkHelper';
import { FOS_APP, ONBOARDING } from '../shared/actions/servicePaths';

/** The linking screen's spinner stays this much longer than its request, so that it doesn't flicker. */
const LIST_SETTLE_MS = 300;

/**
 * Shared by the whole module, so a new lookup outdates the one before it, whichever screen began
 * that. Each dispatch of `getBranchName` registers here before it sends.
 */
const branchLookups = new Newest();

export const loadLinkedBankList = (bankLinkList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_BANK_LINKED_LIST,
  bankLinkList,
});

export interface NewBankAccount {
  migrationStep: string;
  merchantId: string;
  accountNumber: string;
  ifscCode: string;
  accountType: string;
}

/**
 * The IFSC is compared without regard to case, since the agent may have typed `smpl0001234` where
 * the service holds `SMPL0001234`. The account number has to match exactly.
 */
const isAccount = (account: unknown, { accountNumber, ifscCode }: NewBankAccount): boolean =>
  readText(account, 'accountNo') === accountNumber &&
  readText(account, 'ifsc').toUpperCase() === ifscCode.toUpperCase();

/** `before` is the merchant's account until then: added anew for another check, it proves nothing. */
const hasAdded = async (body: NewBankAccount, before: unknown): Promise<boolean> => {
  // The same account would be found whether or not the request had arrived, so the service isn't
  // even asked.
  if (isAccount(before, body)) return false;
  const { data } = await ServiceOptionNetworkHelper.getMerchantDetails(body.merchantId, {
    bankAccount: true,
  });
  // An answer without a bank account matches no filled-in body, so the addition then counts as not
  // made.
  return isAccount(getObjectValue(data, 'data.bankAccount'), body);
};

/** A refusal shows in a dialog, and reaches the callback when the agent has closed that. */
export const addBankAccount =
  (
    body: NewBankAccount,
    callback?: (success: boolean, error: Partial<ErrorObject>) => void,
    addition = new OnceOnly(),
  ): RequestAction =>
  (dispatch, getState) => {
    // Read before the request is sent. Read later, the store might already hold the new account,
    // which would then pass for the former one.
    const { bankDetails } = getState().currentMerchantDetails;
    return dispatch(
      framedRequest({
        name: 'addBankAccount',
        // The second function is for an answer that got lost: it looks whether the account has
        // arrived after all, which spares the service a second addition.
        send: () =>
          addition.send(
            () => NetworkApiService.post(`${ONBOARDING}/v3/merchant/add/account`, body),
            () => hasAdded(body, bankDetails),
          ),
        // When the host has stopped waiting, the service goes on checking the account.
        isSuccess: (answer, { status }) =>
          readFlag(answer, 'success') || status === StatusCodes.STATUS_CODE.RETRY_COUNT_EXHAUSTED,
        onSuccess: () => callback?.(true, {}),
        onRefusal: unlessHandled((result) => {
          // The dialog takes the callback along; the toast is for a refusal that gets no dialog.
          if (!showGenericErrorAlert(result, callback)) toastFailure(result);
        }),
        onException: () => callback?.(false, {}),
      }),
    );
  };

/** Silent when it fails. Only the newest lookup counts. */
export const getBranchName =
  (ifsc: string, callback?: (branch: unknown) => void): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getBranchName',
        marks: Marks.NONE,
        isWanted: branchLookups.begin(),
        send: () => NetworkApiService.get(apiPath`${ONBOARDING}/v1/branch/${ifsc}`),
        isSuccess: successWith('data'),
        onSuccess: (branch) => callback?.(branch),
        // A refusal is dropped without a toast, because the branch name is only a help beside the
        // field and the form can be sent without it.
        onRefusal: () => {},
        onException: reportOnly,
      }),
    );

/** Reads the accounts linked to the merchant's phone number. An empty list is stored without a callback. */
export const getLinkedBankList =
  (merchantId: string, callback?: (success: boolean, result?: RestResult) => void): RequestAction =>
  (dispatch) => {
    // Emptying the list matters as much as the callback: otherwise the accounts of the merchant
    // opened before would still be offered.
    const fail = (result?: RestResult) => {
      dispatch(loadLinkedBankList([]));
      callback?.(false, result);
    };
    return dispatch(
      framedRequest({
        name: 'getLinkedBankList',
        about: { merchantId },
        send: () => NetworkApiService.get(apiPath`${FOS_APP}/merchants/${merchantId}/accounts`),
        isSuccess: successWith('data'),
        onSuccess: (_data, result) => {
          const accounts = readList(result.data, 'data');
          dispatch(loadLinkedBankList(accounts));
          if (accounts.length > 0) callback?.(true, result);
        },
        onRefusal: unlessHandled(fail),
        afterAnswer: () => new Promise<void>((resolve) => setTimeout(resolve, LIST_SETTLE_MS)),
        // Passes no result, by which a caller can tell an exception from a refusal.
        onException: () => fail(),
      }),
    );
  };

/** Makes a linked account the one that a store is settled into. */
export const linkBankAccount =
  (
    merchantId: string,
    account: { accountId?: string } | undefined,
    storeId: string,
    callback?: (success: boolean) => void,
  ): RequestAction =>
  async (dispatch) => {
    const accountId = account?.accountId;
    // Without a chosen account nothing is sent, and the callback isn't called either.
    if (!accountId) return undefined;
    return dispatch(
      framedRequest({
        name: 'linkBankAccount',
        marks: Marks.NONE,
        send: () =>
          NetworkApiService.post(apiPath`${FOS_APP}/merchants/${merchantId}/accounts/${accountId}/migrate`, {
            storeId,
          }),
        onSuccess: () => callback?.(true),
        onRefusal: toastThen(() => callback?.(false)),
        // Ends like a refusal, with a toast and `false`, so that callers need only one path for
        // failure.
        onException: () => {
          toastGenericError();
          callback?.(false);
        },
      }),
    );
  };

export const sendLinkSMS =
  (
    body: { merchantId: string; bankCode: string; smsType: string },
    callback?: (success: boolean) => void,
  ): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'sendLinkSMS',
        send: () => NetworkApiService.post(`${FOS_APP}/send-sms`, body),
        onSuccess: () => {
          // The modal is closed first, so that it is gone before the callback moves on to
          // something else. A refusal or an exception doesn't close it.
          dispatch(closeSMSModal());
          callback?.(true);
        },
        onRefusal: (result) => {
          toastRefusal(result);
          callback?.(false);
        },
        onException: () => {
          toastGenericError();
          callback?.(false);
        },
      }),
    );
