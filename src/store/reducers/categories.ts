import { readList, readText } from '../../utils/read';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface Categories {
  superCategory: unknown[];
  category: unknown[];
  subCategory: unknown[];
}

const initialState: Categories = { superCategory: [], category: [], subCategory: [] };

/** By character code, so that the order is the same in every language of the phone. */
const byValue = (a: unknown, b: unknown): number => {
  const [first, second] = [readText(a, 'value'), readText(b, 'value')];
  if (first === second) {
    return 0;
  }
  return first < second ? -1 : 1;
};

const sorted = (carried: object, name: keyof Categories): unknown[] =>
  [...readList(carried, name)].sort(byValue);

/** Each load carries a record that holds the list under the name of its own field. */
export const categoryReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_SUPER_CATEGORY]: ({
    superCategory,
  }: {
    superCategory: Pick<Categories, 'superCategory'>;
  }) => ({
    superCategory: sorted(superCategory, 'superCategory'),
  }),
  [ACTION_TYPE.LOAD_CATEGORY]: ({ category }: { category: Pick<Categories, 'category'> }) => ({
    category: sorted(category, 'category'),
  }),
  [ACTION_TYPE.LOAD_SUB_CATEGORY]: ({ subCategory }: { subCategory: Pick<Categories, 'subCategory'> }) => ({
    subCategory: sorted(subCategory, 'subCategory'),
  }),
  [ACTION_TYPE.CLEAR_CATEGORY_AND_SUB_CATEGORY]: () => ({ category: [], subCategory: [] }),
  [ACTION_TYPE.CLEAR_SUB_CATEGORY]: () => ({ subCategory: [] }),
});
