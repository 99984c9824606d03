import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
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

const initialCurrentMerchantDetails: CurrentMerchantDetails = {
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
export const currentMerchantDetailsReducer = createSliceReducer(initialCurrentMerchantDetails, {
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
  [ACTION_TYPE.CLEAR_MERCHANT_DETAILS]: () => initialCurrentMerchantDetails,
});

export interface QRCodeEntry {
  /** The code's id. */
  name: string;
  /** The receivers of its payment notifications, as the service lists them. */
  notificationList?: unknown[];
}

interface QRDetailsState {
  qrCode: QRCodeEntry[];
}

const initialCurrentMerchantQRDetails: QRDetailsState = { qrCode: [] };

/** The callers work out the whole new list, whatever they add or remove. */
const replaceCodes = ({ item }: { item: QRCodeEntry[] }) => ({ qrCode: [...item] });

export const notificationReducer = createSliceReducer(initialCurrentMerchantQRDetails, {
  [ACTION_TYPE.ADD_NEW_QRCODE]: replaceCodes,
  [ACTION_TYPE.ADD_NOTIFICATION_FOR_QRCODE]: replaceCodes,
  [ACTION_TYPE.REMOVE_NOTIFICATION_FOR_QRCODE]: replaceCodes,
  [ACTION_TYPE.CLEAR_NOTIFICATION_DETAILS]: () => ({ qrCode: [] }),
});

interface LinkedBanksAction {
  type: typeof ACTION_TYPE.LOAD_BANK_LINKED_LIST;
  bankLinkList: unknown[];
}

const noBanks: unknown[] = [];

/** The bank accounts linked to the current merchant. */
export const currentMerchantBankReducer = (banks = noBanks, action: LinkedBanksAction): unknown[] =>
  action.type === ACTION_TYPE.LOAD_BANK_LINKED_LIST ? action.bankLinkList : banks;

interface MerchantKycState {
  /** Route to return to. */
  parentScreen: string;
  selectedDocType: string;
  migrationStep: string;
  history: unknown[];
  businessType?: string;
}

const initialMerchantKyc: MerchantKycState = {
  parentScreen: ROUTERS.ZubDashboard,
  selectedDocType: '',
  migrationStep: AppConstants.KYC,
  history: [],
};

export const merchantKycReducer = createSliceReducer(initialMerchantKyc, {
  [ACTION_TYPE.LOAD_KYC_PARENT_SCREEN]: 'parentScreen',
  [ACTION_TYPE.CLEAR_KYC_PARENT_SCREEN]: () => ({ parentScreen: ROUTERS.ZubDashboard }),
  [ACTION_TYPE.LOAD_KYC_DOC_TYPE]: ({ docType }: { docType: string }) => ({ selectedDocType: docType }),
  [ACTION_TYPE.LOAD_MIGRATION_STEP]: 'migrationStep',
  [ACTION_TYPE.LOAD_KYC_HISTORY]: 'history',
  [ACTION_TYPE.CLEAR_KYC_HISTORY]: () => ({ history: [] }),
  [ACTION_TYPE.LOAD_BUSINESS_TYPE]: 'businessType',
  [ACTION_TYPE.CLEAR_MERCHANT_DETAILS]: () => ({ ...initialMerchantKyc, businessType: undefined }),
});
