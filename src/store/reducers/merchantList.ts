import type { UnknownRecord } from '../../utils/object';
import { getObjectValue } from '../../utils/object';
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
  totalPendingMerchant: number;
  agentPendingMerchantList: unknown[];
  totalAgentPendingMerchant: number;
  searchMerchantList: unknown[];
  merchantCountDetails: MerchantCounts;
  acquiredMerchantDetails: UnknownRecord;
}

const initialState: MerchantListState = {
  merchantList: [],
  pendingMerchantList: [],
  totalPendingMerchant: 0,
  agentPendingMerchantList: [],
  totalAgentPendingMerchant: 0,
  searchMerchantList: [],
  merchantCountDetails: { today: 0, lastMonth: 0, currentMonth: 0 },
  acquiredMerchantDetails: {},
};

const hasPhoneNumber = (merchant: unknown, text: string): boolean =>
  String(getObjectValue(merchant, 'phoneNumber') ?? '').includes(text);

export const merchantListReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_MERCHANT_LIST]: (payload: { merchantList?: unknown[] | null }) => {
    const merchantList = payload.merchantList ?? [];
    return { merchantList, searchMerchantList: merchantList };
  },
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
  [ACTION_TYPE.UPDATE_MERCHANT_SEARCH_LIST]: (
    { phoneNumber }: { phoneNumber?: string },
    { merchantList },
  ) => ({
    searchMerchantList: phoneNumber
      ? merchantList.filter((merchant) => hasPhoneNumber(merchant, phoneNumber))
      : merchantList,
  }),
  [ACTION_TYPE.UPDATE_MERCHANT_ONBOARDED_COUNT]: (
    { merchantCount }: { merchantCount: Partial<MerchantCounts> },
    { merchantCountDetails },
  ) => ({ merchantCountDetails: { ...merchantCountDetails, ...merchantCount } }),
  [ACTION_TYPE.LOAD_ACQUIRED_MERCHANT_MONTHS]: (
    { lastMonth, currentMonth, today }: MerchantCounts,
    { merchantCountDetails },
  ) => ({ merchantCountDetails: { ...merchantCountDetails, lastMonth, currentMonth, today } }),
  [ACTION_TYPE.LOAD_ACQUIRED_MERCHANT_DETAILS]: (payload: { acquiredMerchantDetails: UnknownRecord }) => ({
    acquiredMerchantDetails: { ...payload.acquiredMerchantDetails },
  }),
  [ACTION_TYPE.CLEAR_DATA]: () => initialState,
});
