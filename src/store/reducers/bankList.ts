import { readText } from '../../utils/read';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface BankListState {
  bankList: unknown[];
  /** Bank name by IFSC prefix. */
  bankIfscMap: Record<string, string>;
  bankSearchList: unknown[];
}

const initialState: BankListState = { bankList: [], bankIfscMap: {}, bankSearchList: [] };

const matches = (bank: unknown, text: string): boolean =>
  ['name', 'ifscPrefix'].some((field) => readText(bank, field).toLowerCase().includes(text.toLowerCase()));

export const bankListReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.UPDATE_BANK_LIST]: ({ bankList }: { bankList: unknown[] }) => ({
    bankList,
    bankSearchList: bankList,
    bankIfscMap: Object.fromEntries(
      bankList.map((bank) => [readText(bank, 'ifscPrefix'), readText(bank, 'name')]),
    ),
  }),
  [ACTION_TYPE.UPDATE_SEARCH_BANK_LIST]: ({ name }: { name?: string }, { bankList }) => ({
    bankSearchList: name ? bankList.filter((bank) => matches(bank, name)) : bankList,
  }),
});
