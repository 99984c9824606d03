/*
 * Checks two ways into the same host storage. Scoped calls join scope and key with "_" and let
 * failures through; saveData, getData and removeData take a bare key and answer failures with a
 * fallback.
 */
import { remote } from '../../../dev/host/remoteControl';
import { CoreConfig } from './CoreConfig';
import { getData, KeyValueStore, removeData, saveData } from './KeyValueStore';

const hostFails = async () => {
  throw new Error('storage is full');
};

test('a value comes back by scope and key, an absent one as the very default given', async () => {
  const config = new CoreConfig('family');
  const fallback = { a: 1 };
  expect(await config.getValue('family', fallback)).toBe(fallback);

  await config.saveValue('family', { b: [2] });
  expect(remote.stored('family_family')).toBe('{"b":[2]}');
  // Compared by content, since a stored value is parsed into a new object; the default is compared
  // by identity.
  expect(await config.getValue('family', fallback)).toEqual({ b: [2] });

  await config.clearValue('family');
  expect(await config.getValue('family', fallback)).toBe(fallback);
});

// The scope is checked first, so the row with both empty reports the scope. The check throws
// inside async methods and therefore arrives as a rejection.
test.each([
  ['', '', 'scope cannot be null'],
  ['scope', '', 'key cannot be null'],
])('scope "%s" with key "%s" is refused before the host is asked', async (scope, key, message) => {
  await expect(KeyValueStore.saveValue(scope, key, 1)).rejects.toThrow(message);
  await expect(KeyValueStore.getValue(scope, key, 1)).rejects.toThrow(message);
  await expect(KeyValueStore.clearValue(scope, key)).rejects.toThrow(message);
  expect(remote.calls('ScopedAsyncStorage.setItem')).toEqual([]);
});

test('stored text that is no JSON fails a scoped read and counts as absent in a plain one', async () => {
  remote.store('scope_key', '{"a":');
  remote.store('key', '{"a":');
  await expect(KeyValueStore.getValue('scope', 'key', 1)).rejects.toThrow(SyntaxError);
  expect(await getData('key')).toBe(false);
});

// JSON.stringify gives no text for undefined, so "null" is stored and null comes back. A stored
// false reads the same as an absent key, which is why the value is null, not false, in the last
// two rows.
test.each([
  [{ a: [1] }, { a: [1] }],
  [false, false],
  [null, null],
  [undefined, null],
])('saveData of %j reads back as %j', async (value, read) => {
  await saveData('key', value);
  expect(await getData('key')).toEqual(read);
  await removeData('key');
  expect(await getData('key')).toBe(false);
});

test('plain storage never fails its caller', async () => {
  for (const name of ['setItem', 'getItem', 'removeItem']) {
    remote.answerCall(`ScopedAsyncStorage.${name}`, hostFails);
  }
  await saveData('key', 1);
  expect(await getData('key')).toBe(false);
  expect(await removeData('key')).toEqual({});
});
