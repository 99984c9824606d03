import { AppConstants } from '../../../../constants/AppConstants';
import { handleGenericError } from '../../../../errors/getErrorMsg';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { ApiErrorInfo } from '../../../../net/types';
import type { RequestAction } from '../../../../session/framedRequest';
import {
  type FramedRequest,
  framedRequest,
  Marks,
  successWith,
  unlessHandled,
} from '../../../../session/framedRequest';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import { readFlag, readList, readText } from '../../../../utils/read';
import { hubReadRefusal } from './hubReadRefusal';
import { FOS_APP, ONBOARDING } from './servicePaths';

/** The KYC flow's return route; the store page has one of its own, in `storeActions`. */
export const loadParentScreen = (parentScreen: string) => ({
  type: ACTION_TYPE.LOAD_KYC_PARENT_SCREEN,
  parentScreen,
});

export const clearParentScreen = () => ({ type: ACTION_TYPE.CLEAR_KYC_PARENT_SCREEN });

export const loadSelectedDocType = (docType: string) => ({ type: ACTION_TYPE.LOAD_KYC_DOC_TYPE, docType });

export const loadSelectedBusinessType = (businessType: string) => ({
  type: ACTION_TYPE.LOAD_BUSINESS_TYPE,
  businessType,
});

export const loadMigrationStep = (migrationStep: string) => ({
  type: ACTION_TYPE.LOAD_MIGRATION_STEP,
  migrationStep,
});

export const clearKYCHistory = () => ({ type: ACTION_TYPE.CLEAR_KYC_HISTORY });

/** A document that was taken but not verified also counts as false, with a message to show. */
export type OnKycAdded = (
  verified: boolean,
  message?: string,
  accountHolderName?: string,
  error?: ApiErrorInfo,
) => void;

export const addMerchantKyc = (body: object, callback?: OnKycAdded): RequestAction =>
  framedRequest({
    name: 'addMerchantKyc',
    send: () => NetworkApiService.post(`${ONBOARDING}/v1/merchant/kyc`, body),
    isSuccess: successWith('data'),
    onSuccess: (data) => {
      if (readFlag(data, 'verified')) {
        callback?.(true);
      } else {
        callback?.(false, AppConstants.SUCCESSFUL_MERCHANT_KYC, readText(data, 'accountName'));
      }
    },
    onRefusal: unlessHandled((result) => {
      handleGenericError(result);
      callback?.(false, '', readText(result.data, 'context.accountHolderName'), result.error);
    }),
    onException: () => callback?.(false),
  });

/** A failure comes with the result's error record, if it has one, or with the exception. */
type OnSubmitted = (success: boolean, error?: unknown) => void;

const submit = (
  name: string,
  path: string,
  body: object,
  callback?: OnSubmitted,
  isSuccess?: FramedRequest['isSuccess'],
): RequestAction =>
  framedRequest({
    name,
    isSuccess,
    send: () => NetworkApiService.post(path, body),
    onSuccess: () => callback?.(true),
    onRefusal: unlessHandled((result) => {
      handleGenericError(result);
      callback?.(false, result.error);
    }),
    onException: (error) => callback?.(false, error),
  });

const consentPath = (merchantId: string, consentDoc: string): string =>
  apiPath`${ONBOARDING}/v1/merchant/kyc/consent?merchantId=${merchantId}&kycConsentDoc=${consentDoc}`;

/** The answer to an earlier consent may have been lost: the service takes none twice. */
const isConsented = (body: unknown): boolean =>
  readFlag(body, 'success') || readText(body, 'code') === 'FORM60_CONSENT_ALREADY_TAKEN';

export const consentDocAcknowledge = (
  merchantId: string,
  consentDoc: string,
  callback?: OnSubmitted,
): RequestAction =>
  submit('consentDocAcknowledge', consentPath(merchantId, consentDoc), {}, callback, isConsented);

export const consentAcknowledge = (merchantId: string, callback?: OnSubmitted): RequestAction =>
  submit('consentAcknowledge', consentPath(merchantId, AppConstants.FORM_60), {}, callback, isConsented);

export const updateKYCVerification = (
  body: { merchantId: string; pobSubmission?: unknown },
  callback?: OnSubmitted,
): RequestAction =>
  submit('updateKYCVerification', `${FOS_APP}/merchant/p2p/kyc/manualVerification`, body, callback);

/** A failure leaves the stored history as it is; showing its message is the caller's. */
export const getKYCHistory =
  (
    body: { merchantType: string; merchantId: string; storeId: string },
    callback?: (success: boolean, message: string) => void,
    silent = false,
  ): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getKYCHistory',
        about: { merchantId: body.merchantId },
        marks: silent ? Marks.NO_BEGIN : Marks.ALL,
        send: () => NetworkApiService.post(`${FOS_APP}/merchant/kyc/history`, body),
        isSuccess: successWith('data.data'),
        onSuccess: (data) => {
          dispatch({ type: ACTION_TYPE.LOAD_KYC_HISTORY, history: readList(data, 'data') });
          callback?.(true, '');
        },
        onRefusal: hubReadRefusal(unlessHandled, (result) => callback?.(false, result.error?.errorMsg ?? '')),
        onException: () => callback?.(false, ''),
      }),
    );
