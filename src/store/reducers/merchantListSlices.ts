/*
 * Keeps the store's merchant lists, counts, lookup results and listing filters, each in a slice of
 * its own. A handler takes the payload, and the current slice too where it builds on earlier data,
 * and returns the fields to change. Loads of the two pending lists append, while the other list
 * loads replace what was there. Several clears hand back the shared initial objects, so nothing
 * may mutate those.
 */
import { getObjectValue, isEmptyArray, type UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

export interface MerchantCounts {
  today: number;
  lastMonth: number;
  currentMonth: number;
}

interface MerchantListState {
  merchantList: unknown[];
  /** Page after page; the caller clears the list before it starts over. */
  pendingMerchantList: unknown[];
  /**
   * Count sent with the latest page, not the length of the list, which can be shorter while pages
   * are still to come.
   */
  totalPendingMerchant: number;
  agentPendingMerchantList: unknown[];
  totalAgentPendingMerchant: number;
  /**
   * What a search leaves of merchantList, or that same array when no search is active.
   */
  searchMerchantList: unknown[];
  merchantCountDetails: MerchantCounts;
  acquiredMerchantDetails: UnknownRecord;
}

const initialMerchantList: MerchantListState = {
  merchantList: [],
  pendingMerchantList: [],
  totalPendingMerchant: 0,
  agentPendingMerchantList: [],
  totalAgentPendingMerchant: 0,
  searchMerchantList: [],
  merchantCountDetails: { today: 0, lastMonth: 0, currentMonth: 0 },
  acquiredMerchantDetails: {},
};

/**
 * The value is turned into text first, so a number 9812 matches '98' too. A null or undefined
 * value becomes '' and matches no non-empty text.
 */
const hasPhoneNumber = (merchant: unknown, text: string): boolean =>
  String(getObjectValue(merchant, 'phoneNumber') ?? '').includes(text);

export const merchantListReducer = createSliceReducer(initialMerchantList, {
  // A null or absent list becomes []. Both fields get the same array, so a load also drops the
  // result of an earlier search.
  [ACTION_TYPE.LOAD_MERCHANT_LIST]: (payload: { merchantList?: unknown[] | null }) => {
    const merchantList = payload.merchantList ?? [];
    return { merchantList, searchMerchantList: merchantList };
  },
  // With 20 rows held, a page of 20 and a total of 45, the list grows to 40 and the total becomes
  // 45, taken as sent and not summed. Rows are not compared, so a page loaded twice is held twice.
  [ACTION_TYPE.LOAD_PENDING_MERCHANT_LIST]: (
    payload: { pendingMerchantList: unknown[]; total: number },
    { pendingMerchantList },
  ) => ({
    pendingMerchantList: [...pendingMerchantList, ...payload.pendingMerchantList],
    totalPendingMerchant: payload.total,
  }),
  [ACTION_TYPE.CLEAR_PENDING_MERCHANT_LIST]: () => ({ pendingMerchantList: [], totalPendingMerchant: 0 }),
  [ACTION_TYPE.LOAD_AGENT_PENDING_MERCHANT_LIST]: (
    payload: { agentPendingMerchantList: unknown[]; total: number },
    { agentPendingMerchantList },
  ) => ({
    agentPendingMerchantList: [...agentPendingMerchantList, ...payload.agentPendingMerchantList],
    totalAgentPendingMerchant: payload.total,
  }),
  [ACTION_TYPE.CLEAR_AGENT_PENDING_MERCHANT_LIST]: () => ({
    agentPendingMerchantList: [],
    totalAgentPendingMerchant: 0,
  }),
  // Filters the full merchantList and not the last result, so shortening the text brings rows
  // back. For '98', the numbers 9812 and 1298 stay and 555 goes; an empty or absent text restores
  // the whole list.
  [ACTION_TYPE.UPDATE_MERCHANT_SEARCH_LIST]: (
    { phoneNumber }: { phoneNumber?: string },
    { merchantList },
  ) => ({
    searchMerchantList: phoneNumber
      ? merchantList.filter((merchant) => hasPhoneNumber(merchant, phoneNumber))
      : merchantList,
  }),
  // Merges, so { today: 3 } changes today and keeps both month counts. A key sent as undefined
  // would still overwrite its count.
  [ACTION_TYPE.UPDATE_MERCHANT_ONBOARDED_COUNT]: (
    { merchantCount }: { merchantCount: Partial<MerchantCounts> },
    { merchantCountDetails },
  ) => ({ merchantCountDetails: { ...merchantCountDetails, ...merchantCount } }),
  // Picks the three counts by name, which keeps other payload keys out of the slice. All three
  // must be sent, since an absent one would be stored as undefined.
  [ACTION_TYPE.LOAD_ACQUIRED_MERCHANT_MONTHS]: (
    { lastMonth, currentMonth, today }: MerchantCounts,
    { merchantCountDetails },
  ) => ({ merchantCountDetails: { ...merchantCountDetails, lastMonth, currentMonth, today } }),
  [ACTION_TYPE.LOAD_ACQUIRED_MERCHANT_DETAILS]: (payload: { acquiredMerchantDetails: UnknownRecord }) => ({
    acquiredMerchantDetails: { ...payload.acquiredMerchantDetails },
  }),
  [ACTION_TYPE.CLEAR_DATA]: () => initialMerchantList,
});

interface MerchantSearchState {
  merchantList: unknown[];
  merchantId: string;
}

const initialMerchantSearch: MerchantSearchState = { merchantList: [], merchantId: '' };

export const searchMerchantDetailsReducer = createSliceReducer(initialMerchantSearch, {
  [ACTION_TYPE.LOAD_SEARCHED_MERCHANT_DETAILS]: (payload: { searchMerchantDetailsData: unknown[] }) => ({
    merchantList: payload.searchMerchantDetailsData,
  }),
  [ACTION_TYPE.CLEAR_SEARCHED_MERCHANT_DETAILS]: () => initialMerchantSearch,
});

interface MerchantsServiceListState {
  total: number;
  merchantsServiceList: unknown[];
}

const initialMerchantsServiceList: MerchantsServiceListState = { total: 0, merchantsServiceList: [] };

/** One page of the merchants to service in a sector. */
export const merchantsServiceListReducer = createSliceReducer(initialMerchantsServiceList, {
  // An empty list resets both fields: { total: 40, merchantsServiceList: [] } leaves a total of 0,
  // not 40.
  [ACTION_TYPE.LOAD_MERCHANTS_SERVICE_LIST]: ({
    total = 0,
    merchantsServiceList,
  }: Partial<MerchantsServiceListState>) =>
    isEmptyArray(merchantsServiceList) ? initialMerchantsServiceList : { total, merchantsServiceList },
  [ACTION_TYPE.CLEAR_DATA]: () => initialMerchantsServiceList,
});

interface MerchantsServiceSearchState {
  merchantsServiceList: unknown[];
  serviceMerchantId: string;
}

const initialMerchantsServiceSearch: MerchantsServiceSearchState = {
  merchantsServiceList: [],
  serviceMerchantId: '',
};

export const searchMerchantsServiceDetailsReducer = createSliceReducer(initialMerchantsServiceSearch, {
  [ACTION_TYPE.LOAD_SEARCHED_MERCHANTS_SERVICE_DETAILS]: (payload: {
    searchMerchantsServiceDetailsData: unknown[];
  }) => ({ merchantsServiceList: payload.searchMerchantsServiceDetailsData }),
  [ACTION_TYPE.CLEAR_SEARCHED_MERCHANTS_SERVICE_DETAILS]: () => initialMerchantsServiceSearch,
});

interface FilterState {
  filterOptions: unknown[];
  selectedFilters: Readonly<Record<string, string | readonly string[]>>;
}

const initialFilter: FilterState = { filterOptions: [], selectedFilters: {} };

/** Filters of the merchant listing. */
export const filterReducer = createSliceReducer(initialFilter, {
  [ACTION_TYPE.LOAD_FILTER_OPTIONS]: 'filterOptions',
  [ACTION_TYPE.LOAD_SELECTED_FILTERS]: 'selectedFilters',
  // Keeps filterOptions, so the choices can be offered again without another load.
  [ACTION_TYPE.CLEAR_SELECTED_FILTERS]: () => ({ selectedFilters: {} }),
});
