/*
 * Runs ConfigKeyObserver against a storage whose answers the test controls, to pin down which
 * value a subscriber gets when reads, writes and publications overlap. Scope and key are both
 * "family", so the text lies under "family_family".
 */
import { remote } from '../../../dev/host/remoteControl';
import { ConfigKeyObserver } from './ConfigKeyObserver';
import { CoreConfig } from './CoreConfig';

const observe = () => new ConfigKeyObserver('built-in', new CoreConfig('family'), 'family');

/** Holds the host's next read, which has already found its value. */
const holdRead = (found: string | null) => {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // This answer first puts a plain one in its own place, so just one read is held. Later reads,
  // such as the one inside setTo, see what is stored by then.
  remote.answerCall('ScopedAsyncStorage.getItem', async () => {
    remote.answerCall('ScopedAsyncStorage.getItem', async () => remote.stored('family_family'));
    await released;
    return found;
  });
  return () => release();
};

test('a subscriber gets the stored value first and every change after it', async () => {
  remote.store('family_family', '"stored"');
  const observer = observe();
  const seen = jest.fn();
  await observer.subscribeTo(seen);
  await observer.setTo('new');
  await observer.setTo(null);
  await observer.setTo(undefined);
  await observer.setTo(false);
  // The last entry shows that false counts as a value: setTo skips null and undefined, not
  // everything falsy.
  expect(seen.mock.calls).toEqual([['stored'], ['new'], [false]]);
  expect(remote.stored('family_family')).toBe('false');

  await observer.unsubscribe(seen);
  await observer.setTo('later');
  expect(seen).toHaveBeenCalledTimes(3);
});

test('a value stored while the first read runs is not missed', async () => {
  const observer = observe();
  const seen = jest.fn();
  const release = holdRead(null);
  const subscribed = observer.subscribeTo(seen);
  // setTo's own read is not held, so it publishes first. The publication count has then gone from
  // 0 to 1, and the held null gives way to "new".
  await observer.setTo('new');
  release();
  await subscribed;
  expect(seen.mock.calls).toEqual([['new']]);
});

test('unsubscribing while the first read runs holds', async () => {
  const observer = observe();
  const seen = jest.fn();
  const release = holdRead(null);
  const subscribed = observer.subscribeTo(seen);
  // The callback is not subscribed yet. This removes its pending registration, which subscribeTo
  // looks for once its read ends.
  await observer.unsubscribe(seen);
  release();
  await subscribed;
  await observer.setTo('new');
  expect(seen).not.toHaveBeenCalled();
});

test('a failed write publishes nothing, a failed first read registers nobody', async () => {
  const observer = observe();
  const [early, late] = [jest.fn(), jest.fn()];
  await observer.subscribeTo(early);
  remote.answerCall('ScopedAsyncStorage.setItem', async () => {
    throw new Error('storage is full');
  });
  await observer.setTo('lost');
  expect(early.mock.calls).toEqual([['built-in']]);

  // A lone brace makes JSON.parse throw inside the read. subscribeTo swallows that and drops the
  // registration, so set reaches only the earlier subscriber.
  remote.store('family_family', '{');
  await observer.subscribeTo(late);
  observer.set('published');
  expect(early).toHaveBeenLastCalledWith('published');
  expect(late).not.toHaveBeenCalled();
});
