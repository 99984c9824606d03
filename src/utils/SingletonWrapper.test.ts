/*
 * Checks that the creator's first success is kept and that a failure is not.
 */
import { SingletonWrapper } from './SingletonWrapper';

test('the first argument makes the one instance', () => {
  const holder = new SingletonWrapper((name?: string) => ({ name }));
  const first = holder.getInstance('a');
  expect(first).toEqual({ name: 'a' });
  expect(holder.getInstance('b')).toBe(first);
});

test('a creator that fails is tried again', () => {
  let attempts = 0;
  const holder = new SingletonWrapper(() => {
    attempts += 1;
    if (attempts === 1) {
      throw new Error('not yet');
    }
    return attempts;
  });
  expect(() => holder.getInstance()).toThrow('not yet');
  // The throw came before the holder was replaced, so the creator was still there; its second
  // result, 2, is kept.
  expect([holder.getInstance(), holder.getInstance()]).toEqual([2, 2]);
});
