/*
 * Binds the host's key-value store, in which every call names the namespace it works on. Values
 * are strings, so anything else must be turned into text first.
 */
import { hostModule } from './hostModule';

interface ScopedAsyncStorageModule {
  setItem(key: string, value: string, namespace: string): Promise<unknown>;
  /** null = nothing stored under the key. */
  getItem(key: string, namespace: string): Promise<string | null>;
  removeItem(key: string, namespace: string): Promise<unknown>;
  /**
   * Each pair is a key with its value, and the value may be null.
   */
  multiGet(keys: string[], namespace: string): Promise<[string, string | null][]>;
  multiSet(pairs: [string, string][], namespace: string): Promise<unknown>;
  multiRemove(keys: string[], namespace: string): Promise<unknown>;
  getAllKeys(namespace: string): Promise<string[]>;
  clear(namespace: string): Promise<unknown>;
}

export const ScopedAsyncStorage = hostModule<ScopedAsyncStorageModule>('ScopedAsyncStorage');
