/*
 * Runs `getSuperCategory` through the store against scripted answers. The steps build on each
 * other: the list from the first call must outlast two silent calls before a shown failure empties
 * it.
 */
import { remote } from '../../../../../dev/host/remoteControl';
import { AppStore } from '../../../../store/AppStore';
import { getSuperCategory } from './categoryActions';

const PATH = 'GET apis/merchant-onboarding/v3/fos-app/categoryTree/superCategories';
const values = () =>
  AppStore.getState().categories.superCategory.map((node) => (node as { value: string }).value);

test('business types come with readable names; only a failure that is shown empties them', async () => {
  // The record without a `value` is kept under an empty name. The action keeps the order sent, so
  // the sorted result expected below comes from the store's side.
  remote.answer(PATH, { success: true, data: [{ value: 'RETAIL_SHOP' }, {}, { value: 'food' }] });
  await AppStore.dispatch(getSuperCategory(true));
  expect(values()).toEqual(['', 'Food', 'Retail Shop']);
  expect(remote.lastRequest(PATH)?.query).toEqual({ allowInactive: 'false' });

  remote.answer(PATH, { success: true, data: [] });
  await AppStore.dispatch(getSuperCategory(true));
  remote.fail(PATH, 400, 'X', 'No types today');
  await AppStore.dispatch(getSuperCategory(true));
  expect(values()).toHaveLength(3);
  expect(remote.toasts()).toEqual([]);
  expect(AppStore.getState().ajaxStatus.state).toBe('');

  // The refusal scripted above answers this call too, now with its toast and progress.
  await AppStore.dispatch(getSuperCategory());
  expect(values()).toEqual([]);
  expect(remote.toasts()).toEqual(['No types today']);
  expect(AppStore.getState().ajaxStatus.state).toBe('completed');
});
