/*
 * Runs the sector list request against scripted answers and checks both what the callback was told
 * and what the store holds. The steps share one store, so each expectation rests on the list the
 * step before it left behind.
 */
import { remote } from '../../../../dev/host/remoteControl';
import { AppStore } from '../../../store/AppStore';
import { getUsersSectorList } from './getUsersSectorList';

const PATH = 'GET apis/merchant-onboarding/v3/fos-app/merchant/sector';
/**
 * A fresh mock for each load keeps the calls of earlier steps out of `told`.
 */
const load = async () => {
  const onDone = jest.fn();
  await AppStore.dispatch(getUsersSectorList(onDone));
  return { told: onDone.mock.calls, list: AppStore.getState().userDashboard.usersSectorList };
};

it('replaces the list with every good answer and keeps it over a bad one', async () => {
  remote.answer(PATH, { success: true, data: [{ sectorId: 'S1' }] });
  expect(await load()).toEqual({ told: [[true]], list: [{ sectorId: 'S1' }] });

  remote.fail(PATH, 400, 'X', 'No sectors today');
  expect(await load()).toEqual({ told: [[false]], list: [{ sectorId: 'S1' }] });
  expect(remote.toasts()).toEqual(['No sectors today']);
  // Success without `data` counts as a refusal, so S1 stays.
  remote.answer(PATH, { success: true });
  expect(await load()).toEqual({ told: [[false]], list: [{ sectorId: 'S1' }] });

  remote.answer(PATH, { success: true, data: [] });
  expect(await load()).toEqual({ told: [[true]], list: [] });
});
