import { combineReducers, type Reducer } from 'redux';
import type { ActionType } from './ACTION_TYPE';
import {
  ajaxStatusReducer,
  dashboardReducer,
  deviceInfoReducer,
  locationReducer,
  modalReducer,
  OTPReducer,
} from './reducers/appSlices';
import {
  currentMerchantBankReducer,
  currentMerchantDetailsReducer,
  merchantKycReducer,
  notificationReducer,
} from './reducers/currentMerchantSlices';
import {
  filterReducer,
  merchantListReducer,
  merchantsServiceListReducer,
  searchMerchantDetailsReducer,
  searchMerchantsServiceDetailsReducer,
} from './reducers/merchantListSlices';
import {
  bankListReducer,
  categoryReducer,
  pageTypeReducer,
  pincodeReducer,
  uploadReducer,
} from './reducers/onboardingSlices';
import { serviceOptionsReducer, storeDetailReducer, storeReviewReducer } from './reducers/storeSlices';
import {
  fseDetailsReducer,
  sectorDetailReducer,
  filterReducer as sectorReportFilterReducer,
  tsmDetailsReducer,
} from './reducers/teamSlices';

const combined = combineReducers({
  otp: OTPReducer,
  modal: modalReducer,
  location: locationReducer,
  pageType: pageTypeReducer,
  bankList: bankListReducer,
  categories: categoryReducer,
  imageList: uploadReducer,
  ajaxStatus: ajaxStatusReducer,
  pincodeDetails: pincodeReducer,
  deviceInfo: deviceInfoReducer,
  merchantList: merchantListReducer,
  currentMerchantDetails: currentMerchantDetailsReducer,
  currentMerchantQRDetails: notificationReducer,
  currentMerchantbankLinkedList: currentMerchantBankReducer,
  merchantSearch: searchMerchantDetailsReducer,
  merchantsServiceList: merchantsServiceListReducer,
  merchantsServiceSearch: searchMerchantsServiceDetailsReducer,
  storeDetails: storeDetailReducer,
  serviceOptions: serviceOptionsReducer,
  filter: filterReducer,
  tsmDetails: tsmDetailsReducer,
  fseDetails: fseDetailsReducer,
  storeToReview: storeReviewReducer,
  merchantKyc: merchantKycReducer,
  userDashboard: dashboardReducer,
  sectorDetail: sectorDetailReducer,
  sectorReport: sectorReportFilterReducer,
});

export const FORGET_AGENT = 'FORGET_AGENT';

export const RESTORE_MERCHANT_SLICES = 'RESTORE_MERCHANT_SLICES';

export const RESTORE_SCREEN_SLICES = 'RESTORE_SCREEN_SLICES';

export type RootState = ReturnType<typeof combined>;
type AnsweredAction = Parameters<typeof combined>[1];
/** The table also holds types that no slice answers: they change nothing, whatever they carry. */
type UnansweredAction = { type: Exclude<ActionType, AnsweredAction['type']>; [field: string]: unknown };
export type AppAction =
  | AnsweredAction
  | UnansweredAction
  | { type: typeof FORGET_AGENT }
  | { type: typeof RESTORE_MERCHANT_SLICES | typeof RESTORE_SCREEN_SLICES; from: RootState };

// The library derives no preloaded state from reducers that name their actions.
const slices = combined as Reducer<RootState, AppAction, Partial<RootState>>;

/** What is the phone's own. Every other slice, a later one included, starts anew for another agent. */
const phonesOwn = ({ deviceInfo, location, ajaxStatus }: Partial<RootState> = {}): Partial<RootState> => ({
  deviceInfo,
  location,
  ajaxStatus,
});

/** What is about the current merchant and store, as it was then. */
const merchantSlices = (then: RootState): Partial<RootState> => ({
  currentMerchantDetails: then.currentMerchantDetails,
  currentMerchantQRDetails: then.currentMerchantQRDetails,
  currentMerchantbankLinkedList: then.currentMerchantbankLinkedList,
  merchantKyc: then.merchantKyc,
  imageList: then.imageList,
  pageType: then.pageType,
  otp: then.otp,
  storeDetails: then.storeDetails,
  serviceOptions: then.serviceOptions,
  storeToReview: then.storeToReview,
});

/** What an open form or page shows, and another one of its kind replaces, whoever is current. */
const screenSlices = (then: RootState, now: RootState): Partial<RootState> => ({
  sectorDetail: then.sectorDetail,
  sectorReport: then.sectorReport,
  merchantSearch: then.merchantSearch,
  merchantsServiceSearch: then.merchantsServiceSearch,
  // The lower lists follow the merchant's choice; the top one is everybody's, and may have come since.
  categories: { ...then.categories, superCategory: now.categories.superCategory },
});

export const rootReducer: typeof slices = (state, action) => {
  const now = slices(action.type === FORGET_AGENT ? phonesOwn(state) : state, action);
  if (action.type === RESTORE_MERCHANT_SLICES) return { ...now, ...merchantSlices(action.from) };
  return action.type === RESTORE_SCREEN_SLICES ? { ...now, ...screenSlices(action.from, now) } : now;
};
