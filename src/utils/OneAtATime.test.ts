/*
 * Checks the guard alone, then through `ViewState`, where each flag gets a guard of its own.
 */
import { OneAtATime } from './OneAtATime';
import { ViewState } from './ViewState';

test.each([
  ['an answer', async () => 'sent'],
  ['a rejection', () => Promise.reject(new Error('lost'))],
])('a second press is ignored, and %s ends the busy state', async (_outcome, send) => {
  const setBusy = jest.fn();
  const task = jest.fn(send);
  const { run } = new OneAtATime(setBusy);
  // Both calls are made before either is awaited, so the second meets a running task and resolves
  // to undefined.
  await Promise.allSettled([run(task), run(task)]);
  expect(task).toHaveBeenCalledTimes(1);
  expect(setBusy.mock.calls).toEqual([[true], [false]]);
  expect(await run(() => 'again')).toBe('again');
});

test('each flag of a view state guards its own tasks, and a thrown error reaches the caller', async () => {
  const state = new ViewState({ isSaving: false, isResending: false, name: '' });
  const saving = state.oneAtATime('isSaving', async () => state.update({ name: 'first' }));
  void state.oneAtATime('isSaving', () => state.update({ name: 'second' }));
  expect(state.value.isSaving).toBe(true);
  const resending = state.oneAtATime('isResending', () => {
    throw new Error('broken');
  });
  await expect(resending).rejects.toThrow('broken');
  await saving;
  // Turning a flag off spreads the value of that moment, so the name written during the task
  // survives.
  expect(state.value).toEqual({ isSaving: false, isResending: false, name: 'first' });
});
