import { ACTION_TYPE } from '../ACTION_TYPE';

interface LinkedBanksAction {
  type: typeof ACTION_TYPE.LOAD_BANK_LINKED_LIST;
  bankLinkList: unknown[];
}

const noBanks: unknown[] = [];

/** The bank accounts linked to the current merchant. */
export const currentMerchantBankReducer = (banks = noBanks, action: LinkedBanksAction): unknown[] =>
  action.type === ACTION_TYPE.LOAD_BANK_LINKED_LIST ? action.bankLinkList : banks;
