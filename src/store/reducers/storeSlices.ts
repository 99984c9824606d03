/*
 * Holds the open store, the service options shown for a store, and the store and merchant under
 * photo review. The three slices share no fields and are cleared by separate actions. Records from
 * a payload are mostly kept as they come, so code that reads them must check their fields itself.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import type { UnknownRecord } from '../../utils/object';
import { readRecord } from '../../utils/read';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

const initialStoreDetails: UnknownRecord = {
  tickets: {},
  parentScreen: ROUTERS.ZubDashboard,
  selectedStoreIndex: undefined,
  merchantList: [],
  storeDetails: {},
  storeAttributes: [],
  source: {},
};

/**
 * The open store: the fields of the loaded record lie in the slice itself, unchecked, and those that
 * only a load brought outlive a clear.
 */
export const storeDetailReducer = createSliceReducer(initialStoreDetails, {
  // The record's keys land beside the slice's own, so a record with a `merchantList` or `tickets`
  // key replaces that field. An absent record spreads to nothing and changes nothing.
  [ACTION_TYPE.LOAD_STORE_DETAILS]: ({ storeDetails }: { storeDetails?: UnknownRecord }) => ({
    ...storeDetails,
  }),
  // qrDetails has no initial value, so it is undefined until this load.
  [ACTION_TYPE.LOAD_STORE_QRS_DETAILS]: ({ qrDetails }: { qrDetails: unknown }) => ({ qrDetails }),
  [ACTION_TYPE.LOAD_STORE_RAISED_TICKETS]: ({ raisedTickets }: { raisedTickets: unknown }) => ({
    tickets: raisedTickets,
  }),
  [ACTION_TYPE.LOAD_STORE_DETAIL_PARENT_SCREEN]: ({ parentScreen }: { parentScreen: string }) => ({
    parentScreen,
  }),
  [ACTION_TYPE.LOAD_MERCHANTS_REVIEW_LIST]: ({ merchantList }: { merchantList: unknown[] }) => ({
    merchantList,
  }),
  // An absent index stores undefined, meaning no selection. Compare with undefined and not for
  // truthiness, since 0 is the first store.
  [ACTION_TYPE.LOAD_SELECTED_STORE_INDEX]: ({ index }: { index?: number }) => ({ selectedStoreIndex: index }),
  // An absent source becomes {}, so readers find an object either way.
  [ACTION_TYPE.LOAD_NAV_SOURCE_STORE]: ({ source }: { source?: UnknownRecord }) => ({
    source: { ...source },
  }),
  [ACTION_TYPE.CLEAR_STORE_DETAILS]: () => initialStoreDetails,
});

interface ServiceOptionsState {
  parentScreen: string;
  storeDetails: UnknownRecord;
}

const initialServiceOptions: ServiceOptionsState = {
  parentScreen: ROUTERS.MerchantListing,
  storeDetails: {},
};

export const serviceOptionsReducer = createSliceReducer(initialServiceOptions, {
  [ACTION_TYPE.LOAD_SERVICE_OPTIONS_PARENT_SCREEN]: 'parentScreen',
  [ACTION_TYPE.LOAD_SERVICE_OPTIONS_STORE_DETIALS]: 'storeDetails',
  [ACTION_TYPE.CLEAR_SERVICE_OTPIONS_DATA]: () => initialServiceOptions,
});

interface StoreToReview {
  currentStoreId: string;
  store: UnknownRecord;
  merchant: UnknownRecord;
}

const initialStoreToReview: StoreToReview = { currentStoreId: '', store: {}, merchant: {} };

/** The store and merchant under photo review. */
export const storeReviewReducer = createSliceReducer(initialStoreToReview, {
  // The store lies one level down: from { storeDetails: { storeDetails: { id: 7 }, page: 1 } }
  // just { id: 7 } is kept. Spreading makes a copy and turns an undefined result into {}.
  [ACTION_TYPE.LOAD_STORE_DATA]: ({ storeDetails }: { storeDetails?: UnknownRecord }) => ({
    store: { ...readRecord(storeDetails, 'storeDetails') },
  }),
  [ACTION_TYPE.LOAD_MERCHANT_DATA]: ({ merchantData }: { merchantData: UnknownRecord }) => ({
    merchant: merchantData,
  }),
  [ACTION_TYPE.CLEAR_STORE_REVIEW_DATA]: () => initialStoreToReview,
});
