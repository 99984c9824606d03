import type { ScopedAsyncStorage as Binding } from '../../../src/host/ScopedAsyncStorage';
import type { HostState } from '../HostState';

export function ScopedAsyncStorage({ store }: HostState): typeof Binding {
  const at = (key: string, namespace: string): string => `${namespace}/${key}`;
  // For namespace "ns" the prefix is "ns/". The slash keeps "ns2/a" out, and cutting three
  // characters turns "ns/a" back into "a".
  const keysOf = (namespace: string): string[] =>
    store
      .keys()
      .flatMap((key) => (key.startsWith(at('', namespace)) ? [key.slice(at('', namespace).length)] : []));
  return {
    async setItem(key, value, namespace) {
      // The method is async, so the caller gets a rejected promise here and not a synchronous
      // throw.
      if (typeof value !== 'string') {
        throw new TypeError(`Only text can be stored, not ${typeof value} (${key})`);
      }
      store.set(at(key, namespace), value);
    },
    getItem: async (key, namespace) => store.get(at(key, namespace)),
    removeItem: async (key, namespace) => store.remove(at(key, namespace)),
    multiGet: async (keys, namespace) => keys.map((key) => [key, store.get(at(key, namespace))]),
    async multiSet(pairs, namespace) {
      for (const [key, value] of pairs) {
        store.set(at(key, namespace), value);
      }
    },
    async multiRemove(keys, namespace) {
      for (const key of keys) {
        store.remove(at(key, namespace));
      }
    },
    getAllKeys: async (namespace) => keysOf(namespace),
    async clear(namespace) {
      // keysOf has finished its own array before the first removal, so removing does not disturb
      // the loop.
      for (const key of keysOf(namespace)) {
        store.remove(at(key, namespace));
      }
    },
  };
}
