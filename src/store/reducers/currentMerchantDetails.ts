import type { UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface UploadedStates {
  QR_CODE: boolean;
  ID_PROOF: boolean;
  BRAND_IMAGE: boolean;
  BUSINESS_DOCUMENT: boolean;
}

export interface CurrentMerchantDetails {
  merchantId: string;
  currentStoreId: string;
  selectedStoreAddressDetails: UnknownRecord;
  /** Absent after a load that carried none. */
  merchantDetails?: UnknownRecord;
  storeDetails: unknown[];
  categoryDetails?: UnknownRecord;
  competitionQR: unknown[];
  bankDetails: UnknownRecord;
  addressDetails: UnknownRecord;
  onboardingStage: string;
  /** Stage reached on this device. */
  localOnboardingStage?: string;
  assistedReviewedStages: Record<string, boolean>;
  kycState: string;
  /** The service's `manualKycSubmitted`. */
  migrationStatus: string | boolean;
  uploadedStates: UploadedStates;
  /** An existing merchant is being edited. */
  editFlow: boolean;
  /** Where the flow was opened from. */
  source: UnknownRecord;
}

const initialState: CurrentMerchantDetails = {
  merchantId: '',
  currentStoreId: '',
  selectedStoreAddressDetails: {},
  merchantDetails: {
    email: '',
    phoneNumber: '',
    merchantName: '',
    businessName: '',
    superCategory: '',
    category: '',
    subCategory: '',
    nonPanConsent: false,
    idAttempted: false,
    impsAllowed: true,
  },
  storeDetails: [],
  categoryDetails: { superCategory: '', category: '', subCategory: '' },
  competitionQR: [],
  bankDetails: {},
  addressDetails: {},
  onboardingStage: '',
  localOnboardingStage: undefined,
  assistedReviewedStages: {},
  kycState: '',
  migrationStatus: '',
  uploadedStates: { QR_CODE: false, ID_PROOF: false, BRAND_IMAGE: false, BUSINESS_DOCUMENT: false },
  editFlow: false,
  source: {},
};

interface MerchantPayload {
  merchantDetails?: UnknownRecord;
  storeDetails?: unknown[];
  categoryValues?: UnknownRecord;
}

/** The merchant being onboarded or serviced. */
export const currentMerchantDetailsReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.UPDATE_MERCHANT_ID]: ({ id }: { id: string }) => ({ merchantId: id }),
  [ACTION_TYPE.UPDATE_STORE_ID]: ({ id }: { id: string }) => ({ currentStoreId: id }),
  [ACTION_TYPE.LOAD_COMPETITION_QR]: ({ qrcode }: { qrcode: unknown }, { competitionQR }) => ({
    competitionQR: [...competitionQR, qrcode],
  }),
  [ACTION_TYPE.CLEAR_COMPETITION_QR]: () => ({ competitionQR: [] }),
  [ACTION_TYPE.LOAD_NAV_SOURCE]: ({ source }: { source?: UnknownRecord }) => ({ source: { ...source } }),
  [ACTION_TYPE.UPDATE_SELECTED_STORE_ADDRESS_DETAILS]: (payload: { addressDetails: UnknownRecord }) => ({
    selectedStoreAddressDetails: payload.addressDetails,
  }),
  [ACTION_TYPE.UPDATE_ONBOARDING_STAGE]: 'onboardingStage',
  [ACTION_TYPE.UPDATE_LOCAL_ONBOARDING_STAGE]: 'localOnboardingStage',
  [ACTION_TYPE.UPDATE_REVIEWED_STAGE]: (
    { assistedReviewedStage }: { assistedReviewedStage: string },
    { assistedReviewedStages },
  ) => ({ assistedReviewedStages: { ...assistedReviewedStages, [assistedReviewedStage]: true } }),
  [ACTION_TYPE.UPDATE_MERCHANT_ADDRESS_DETAILS]: 'addressDetails',
  // Most callers refresh the merchant alone and rely on its stores staying loaded.
  [ACTION_TYPE.UPDATE_MERCHANT_DETAILS]: (payload: MerchantPayload, { storeDetails }) => ({
    merchantDetails: payload.merchantDetails,
    storeDetails: payload.storeDetails ?? storeDetails,
    categoryDetails: payload.categoryValues,
  }),
  [ACTION_TYPE.UPDATE_MERCHANT_BANK_DETAILS]: 'bankDetails',
  [ACTION_TYPE.UPDATE_UPLOADED_STATES]: (
    payload: { uploadedStates: Partial<UploadedStates> },
    { uploadedStates },
  ) => ({ uploadedStates: { ...uploadedStates, ...payload.uploadedStates } }),
  [ACTION_TYPE.UPDATE_EDIT_FLOW_TYPE]: ({ edit }: { edit: boolean }) => ({ editFlow: edit }),
  [ACTION_TYPE.LOAD_MERCHANT_KYC_STATE]: 'kycState',
  [ACTION_TYPE.LOAD_MERCHANT_MIGRATION_STATE]: 'migrationStatus',
  [ACTION_TYPE.CLEAR_MERCHANT_DETAILS]: () => initialState,
});
