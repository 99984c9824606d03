/*
 * Fetches a merchant and spreads the answer over the store. `getMerchantDetails` sends the request
 * and `processMerchantDetails`, which also serves callers that already hold an answer, maps it to
 * a record and dispatches its parts. When a store id is known, a second request follows for the
 * summary of that store's documents. The first request sets no end mark on success, so the chain
 * has to close with the summary request or with an explicit `END_API_CALL`.
 */
import { getErrorObj } from '../../../../errors/errorHandler';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { RequestAction } from '../../../../session/framedRequest';
import { framedRequest, Marks, toastGenericError, toastThen } from '../../../../session/framedRequest';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { AppDispatch } from '../../../../store/AppStore';
import type { UnknownRecord } from '../../../../utils/object';
import { isNullOrEmptyObject, isRecord } from '../../../../utils/object';
import { readFlag, readList, readRecord, readText } from '../../../../utils/read';
import { formatTextToTitleCase } from '../../../../utils/text';
import { ServiceOptionNetworkHelper } from '../../../store/shared/ServiceOptionNetworkHelper';
import {
  loadCurrentAddressDetails,
  loadCurrentMerchantBankDetails,
  loadCurrentMerchantDetails,
  loadCurrentMerchantOnboardingStage,
  loadKycState,
  loadMigrationState,
  makeMerchantCurrent,
  makeStoreCurrent,
  updateUploadedStates,
} from './currentMerchantSetters';
import { hubReadRefusal } from './hubReadRefusal';
import { loadQRCodeList } from './qrListActions';
import { FOS_APP } from './servicePaths';

/** What the merchant's answer is to include. */
export interface MerchantFlags {
  bankAccount?: boolean;
  qrCodes?: boolean;
  /**
   * Needed when no store is selected, since the first one listed then becomes the current store.
   */
  stores?: boolean;
  impsAllowed?: boolean;
  /**
   * The value answered under this name ends up as the store's migration status.
   */
  manualKycSubmitted?: boolean;
}

/**
 * The flags are optional, so the type check does not ask for a new one here; it has to be added by
 * hand.
 */
export const WHOLE_MERCHANT: MerchantFlags = {
  bankAccount: true,
  qrCodes: true,
  stores: true,
  impsAllowed: true,
  manualKycSubmitted: true,
};

/**
 * Wraps a copy of the error as the body of a result, the form handed to `getErrorObj`. A null, a
 * text or a missing error gives `undefined`.
 */
const errorMetaOf = (error: unknown) =>
  isRecord(error) ? getErrorObj({ data: { ...error } }, true) : undefined;

/** `merchantName` is the shop's name, `businessName` its owner's. The category fields hold node ids. */
const toMerchantRecord = (answer: UnknownRecord) => ({
  merchantType: answer.merchantType,
  onboardingType: answer.onboardingType,
  merchantName: answer.merchantName,
  businessName: answer.businessName,
  phoneNumber: answer.phoneNumber,
  email: answer.email,
  category: answer.categoryId || null,
  subCategory: answer.subCategoryId || null,
  superCategory: answer.superCategoryId || null,
  nonPanConsent: answer.nonPanConsent,
  idAttempted: answer.idAttempted,
  pennyStatus: answer.pennyStatus || null,
  impsAllowed: answer.impsAllowed,
  qrCodeCount: answer.qrCodeCount,
  pennyStatusMeta: errorMetaOf(answer.pennyStatusError),
  kycWorkflowErrorMeta: errorMetaOf(answer.kycWorkflowError),
  poakycRequired: answer.poakycRequired,
  pobkycCollectionRequired: answer.pobkycCollectionRequired,
  panVerified: answer.panVerified,
  pobSelfDeclarationConsent: answer.pobSelfDeclarationConsent,
  merchantId: readText(answer, 'merchantId'),
  categoryDetails: {
    superCategory: formatTextToTitleCase(readText(answer, 'superCategory')),
    category: formatTextToTitleCase(readText(answer, 'category')),
    subCategory: formatTextToTitleCase(readText(answer, 'subCategory')),
  },
  migrationStatus: answer.manualKycSubmitted,
  kycState: answer.kycState,
});

/**
 * Derived from the mapping, so a field added there reaches the callers without a second
 * declaration.
 */
export type MerchantRecord = ReturnType<typeof toMerchantRecord>;

/** For a page that cannot do without the summary. All others go on with what they have. */
type LeaveStep = (funcName: string) => void;

/** Reads which kinds of documents a store has. */
export const getMerchantBranding =
  (merchantId: string, storeId: string, leave: LeaveStep = () => {}): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getMerchantBranding',
        about: { merchantId },
        send: () =>
          NetworkApiService.get(apiPath`${FOS_APP}/documents/summary/${merchantId}?storeId=${storeId}`),
        onSuccess: (data) => {
          // Values become real booleans: `{ a: 1, b: null }` turns into `{ a: true, b: false }`.
          // An answer that is not a record gives an empty set of states.
          const flags = Object.entries(isRecord(data) ? data : {}).map(([type, flag]) => [
            type,
            Boolean(flag),
          ]);
          dispatch(updateUploadedStates(Object.fromEntries(flags)));
        },
        onRefusal: hubReadRefusal(toastThen, () => leave('getMerchantBrandingUnauthorizedCase')),
        // Both ways to fail call `leave`, each with its own text, so the caller can tell them
        // apart.
        onException: () => {
          leave('getMerchantBrandingCatch');
          toastGenericError();
        },
      }),
    );

const loadCurrentMerchantData = (
  dispatch: AppDispatch,
  answer: UnknownRecord,
  merchant: MerchantRecord,
  selectedStoreId?: string,
  leave?: LeaveStep,
): void => {
  const { stores, manualKycSubmitted } = answer;
  // The selected store wins over the first one listed. With `[{ storeId: 'S1' }]` and no selection
  // this is `S1`; with neither it is an empty text, and no summary is requested below.
  const storeId = selectedStoreId || readText(stores, '[0].storeId');
  const address = readRecord(answer, 'address');
  const bankAccount = readRecord(answer, 'bankAccount');
  const qrCodes = readList(answer, 'qrCodes');

  if (storeId) dispatch(makeStoreCurrent(storeId));
  dispatch(
    loadCurrentMerchantDetails(
      merchant,
      merchant.categoryDetails,
      Array.isArray(stores) ? stores : undefined,
    ),
  );
  dispatch(makeMerchantCurrent(merchant.merchantId));
  // The stage and the KYC state are written even when the answer lacks them, then as empty texts,
  // so those of a previous merchant do not linger.
  dispatch(loadCurrentMerchantOnboardingStage(readText(answer, 'onboardingStage')));
  dispatch(loadKycState(readText(answer, 'kycState')));
  // A boolean keeps its type, so `false` stays distinct from a missing value, which becomes an
  // empty text.
  dispatch(
    loadMigrationState(
      typeof manualKycSubmitted === 'boolean' ? manualKycSubmitted : readText(answer, 'manualKycSubmitted'),
    ),
  );
  // A missing or empty part is skipped, so an answer requested with fewer flags does not wipe an
  // address or bank account loaded before.
  if (!isNullOrEmptyObject(address)) dispatch(loadCurrentAddressDetails(address));
  if (!isNullOrEmptyObject(bankAccount)) dispatch(loadCurrentMerchantBankDetails(bankAccount));
  // The answer lists the codes of all stores; a selected store's own are read apart.
  if (!selectedStoreId && qrCodes.length > 0) dispatch(loadQRCodeList(qrCodes));

  if (storeId) {
    // Not awaited: the merchant counts as loaded while the summary is still on its way, so the
    // document states can arrive after the caller's callback has run.
    void dispatch(getMerchantBranding(merchant.merchantId, storeId, leave));
  } else {
    // Without a store no summary request follows, so the call that `getMerchantDetails` left open
    // is ended here.
    dispatch({ type: ACTION_TYPE.END_API_CALL });
  }
};

/** Makes the merchant of the service's answer the current one, with the selected store or else its first. */
export const processMerchantDetails = (
  dispatch: AppDispatch,
  answer: unknown,
  selectedStoreId?: string,
  callback?: (merchant: MerchantRecord) => void,
  leave?: LeaveStep,
): void => {
  // An answer without a merchant id is passed over in silence: nothing is dispatched and the
  // callback does not run.
  if (!isRecord(answer) || !readText(answer, 'merchantId')) return;
  const merchant = toMerchantRecord(answer);
  // Runs before the first dispatch, so the callback still sees the store as it was and must take
  // the new merchant from its argument.
  callback?.(merchant);
  loadCurrentMerchantData(dispatch, answer, merchant, selectedStoreId, leave);
};

export const getMerchantDetails =
  (
    merchantId: string,
    flags: MerchantFlags,
    callback?: (success: boolean) => void,
    selectedStoreId?: string,
    leave?: LeaveStep,
  ): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getMerchantDetails',
        about: { merchantId },
        // After a success the request goes on as that for the documents' summary.
        marks: Marks.NO_END,
        send: () => ServiceOptionNetworkHelper.getMerchantDetails(merchantId, flags),
        // The id is checked as well because `{ success: true, data: {} }` would make
        // `processMerchantDetails` return at once, with the call never ended and the callback told
        // of a success. This way it is a refusal.
        isSuccess: (body) => readFlag(body, 'success') && readText(body, 'data.merchantId') !== '',
        // By the time the callback hears `true` the merchant's own data is in the store, so it can
        // be read from there.
        onSuccess: (data) => {
          processMerchantDetails(dispatch, data, selectedStoreId, undefined, leave);
          callback?.(true);
        },
        // The refusal is handled first and the call then ended by hand, since no summary request
        // follows to do it.
        onRefusal: (result) => {
          hubReadRefusal(toastThen, () => callback?.(false))(result);
          dispatch({ type: ACTION_TYPE.END_API_CALL });
        },
        onException: () => {
          toastGenericError();
          callback?.(false);
        },
      }),
    );
