import { MerchantContext } from '../../../../context/MerchantContext';
import { TimerDataProvider } from '../../../../session/TimerDataProvider';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../../store/AppStore';
import type { CurrentMerchantDetails } from '../../../../store/reducers/currentMerchantSlices';
import type { UnknownRecord } from '../../../../utils/object';
import { clearCategoryDetails } from './categoryActions';
import { clearNotificationDetails } from './qrListActions';

/** Where an onboarding returns to when it ends or is left. */
export type NavSource = { type: string; id: string; parentScreen: string };

export const loadCurrentMerchantId = (id: string) => ({ type: ACTION_TYPE.UPDATE_MERCHANT_ID, id });

export const loadCurrentStoreId = (id: string) => ({ type: ACTION_TYPE.UPDATE_STORE_ID, id });

/** The ids live twice: in the store for the screens, in the context for the events. */
export const makeMerchantCurrent =
  (merchantId: string): AppThunk =>
  (dispatch) => {
    MerchantContext.setMerchantId(merchantId);
    dispatch(loadCurrentMerchantId(merchantId));
  };

export const makeStoreCurrent =
  (storeId: string): AppThunk =>
  (dispatch) => {
    MerchantContext.setStoreId(storeId);
    dispatch(loadCurrentStoreId(storeId));
  };

export const loadCurrentMerchantOnboardingStage = (onboardingStage: string) => ({
  type: ACTION_TYPE.UPDATE_ONBOARDING_STAGE,
  onboardingStage,
});

/** Without a stage the service's own one counts again. */
export const loadCurrentMerchantLocalOnboardingStage = (localOnboardingStage?: string) => ({
  type: ACTION_TYPE.UPDATE_LOCAL_ONBOARDING_STAGE,
  localOnboardingStage,
});

export const loadCurrentAddressDetails = (addressDetails: UnknownRecord) => ({
  type: ACTION_TYPE.UPDATE_MERCHANT_ADDRESS_DETAILS,
  addressDetails,
});

export const loadSelectedStoreAddressDetails = (addressDetails: UnknownRecord) => ({
  type: ACTION_TYPE.UPDATE_SELECTED_STORE_ADDRESS_DETAILS,
  addressDetails,
});

export const loadKycState = (kycState: string) => ({ type: ACTION_TYPE.LOAD_MERCHANT_KYC_STATE, kycState });

export const loadMigrationState = (migrationStatus: CurrentMerchantDetails['migrationStatus']) => ({
  type: ACTION_TYPE.LOAD_MERCHANT_MIGRATION_STATE,
  migrationStatus,
});

export const updateEditFlowType = (edit: boolean) => ({ type: ACTION_TYPE.UPDATE_EDIT_FLOW_TYPE, edit });

/** Without `storeDetails` the loaded stores stay. */
export const loadCurrentMerchantDetails = (
  merchantDetails: UnknownRecord,
  categoryValues: UnknownRecord,
  storeDetails?: unknown[],
) => ({ type: ACTION_TYPE.UPDATE_MERCHANT_DETAILS, merchantDetails, categoryValues, storeDetails });

export const loadCurrentMerchantBankDetails = (bankDetails: UnknownRecord) => ({
  type: ACTION_TYPE.UPDATE_MERCHANT_BANK_DETAILS,
  bankDetails,
});

export const updateUploadedStates = (uploadedStates: Record<string, boolean>) => ({
  type: ACTION_TYPE.UPDATE_UPLOADED_STATES,
  uploadedStates,
});

export const updateMerchantReviewedStage = (assistedReviewedStage: string) => ({
  type: ACTION_TYPE.UPDATE_REVIEWED_STAGE,
  assistedReviewedStage,
});

/** The merchant's source; the open store has one of its own, in `storeActions`. */
export const loadNavSource = (source: NavSource) => ({ type: ACTION_TYPE.LOAD_NAV_SOURCE, source });

export const loadCompetitionQR = (qrcode: unknown) => ({ type: ACTION_TYPE.LOAD_COMPETITION_QR, qrcode });

export const clearCompetitionQR = () => ({ type: ACTION_TYPE.CLEAR_COMPETITION_QR });

/** The merchant's passcode session ends with it: without a merchant it would pass for the next one's. */
export const clearMerchantDetails = (): AppThunk => (dispatch) => {
  new TimerDataProvider().endSession();
  MerchantContext.setMerchantId('');
  MerchantContext.setStoreId('');
  dispatch({ type: ACTION_TYPE.CLEAR_MERCHANT_DETAILS });
  dispatch(clearNotificationDetails());
};

export const initNewMerchant = (): AppThunk => (dispatch) => {
  dispatch({ type: ACTION_TYPE.CLEAR_MERCHANT_DETAILS });
  dispatch(clearNotificationDetails());
  dispatch(clearCategoryDetails());
  dispatch(updateEditFlowType(false));
};

/** Readies a merchant for the review hub. Nothing of the last one stays. */
export const resumeMerchant =
  (merchantId: string): AppThunk =>
  (dispatch) => {
    dispatch(clearMerchantDetails());
    dispatch(makeMerchantCurrent(merchantId));
    dispatch(updateEditFlowType(true));
  };
