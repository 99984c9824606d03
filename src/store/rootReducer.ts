import { combineReducers, type Reducer } from 'redux';
import type { ActionType } from './ACTION_TYPE';
import { ajaxStatusReducer } from './reducers/ajaxStatus';
import { bankListReducer } from './reducers/bankList';
import { categoryReducer } from './reducers/categories';
import { currentMerchantBankReducer } from './reducers/currentMerchantbankLinkedList';
import { currentMerchantDetailsReducer } from './reducers/currentMerchantDetails';
import { notificationReducer } from './reducers/currentMerchantQRDetails';
import { deviceInfoReducer } from './reducers/deviceInfo';
import { filterReducer } from './reducers/filter';
import { fseDetailsReducer } from './reducers/fseDetails';
import { uploadReducer } from './reducers/imageList';
import { locationReducer } from './reducers/location';
import { merchantKycReducer } from './reducers/merchantKyc';
import { merchantListReducer } from './reducers/merchantList';
import { searchMerchantDetailsReducer } from './reducers/merchantSearch';
import { merchantsServiceListReducer } from './reducers/merchantsServiceList';
import { searchMerchantsServiceDetailsReducer } from './reducers/merchantsServiceSearch';
import { modalReducer } from './reducers/modal';
import { OTPReducer } from './reducers/otp';
import { pageTypeReducer } from './reducers/pageType';
import { pincodeReducer } from './reducers/pincodeDetails';
import { sectorDetailReducer } from './reducers/sectorDetail';
import { filterReducer as sectorReportFilterReducer } from './reducers/sectorReport';
import { serviceOptionsReducer } from './reducers/serviceOptions';
import { storeDetailReducer } from './reducers/storeDetails';
import { storeReviewReducer } from './reducers/storeToReview';
import { tsmDetailsReducer } from './reducers/tsmDetails';
import { dashboardReducer } from './reducers/userDashboard';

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

export type RootState = ReturnType<typeof combined>;
type AnsweredAction = Parameters<typeof combined>[1];
/** The table also holds types that no slice answers: they change nothing, whatever they carry. */
type UnansweredAction = { type: Exclude<ActionType, AnsweredAction['type']>; [field: string]: unknown };
export type AppAction = AnsweredAction | UnansweredAction | { type: typeof FORGET_AGENT };

// The library derives no preloaded state from reducers that name their actions.
const slices = combined as Reducer<RootState, AppAction, Partial<RootState>>;

/** What is the phone's own. Every other slice, a later one included, starts anew for another agent. */
const phonesOwn = ({ deviceInfo, location, ajaxStatus }: Partial<RootState> = {}): Partial<RootState> => ({
  deviceInfo,
  location,
  ajaxStatus,
});

export const rootReducer: typeof slices = (state, action) =>
  slices(action.type === FORGET_AGENT ? phonesOwn(state) : state, action);
