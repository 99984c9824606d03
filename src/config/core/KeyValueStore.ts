import { KV_STORE_DEFAULT_NAMESPACE, ScopedAsyncStoreBridgeHelper } from './ScopedAsyncStoreBridgeHelper';
import { toStoredText } from './toStoredText';

const SPLIT_TAG = '_';

const validateParameters = (scope: string, key: string): void => {
  if (!scope) {
    throw new Error('scope cannot be null');
  }
  if (!key) {
    throw new Error('key cannot be null');
  }
};

const scopedKey = (scope: string, key: string): string => {
  validateParameters(scope, key);
  return scope + SPLIT_TAG + key;
};

/** JSON values in the host's storage, each under its scope and key. Failures reach the caller. */
export const KeyValueStore = {
  SPLIT_TAG,
  validateParameters,

  async saveValue(scope: string, key: string, value: unknown): Promise<void> {
    await ScopedAsyncStoreBridgeHelper.setItem(
      scopedKey(scope, key),
      toStoredText(value),
      KV_STORE_DEFAULT_NAMESPACE,
    );
  },

  /** Resolves to `defaultValue` itself, not a copy, when nothing is stored: never change the result. */
  async getValue(scope: string, key: string, defaultValue?: unknown): Promise<unknown> {
    const text = await ScopedAsyncStoreBridgeHelper.getItem(
      scopedKey(scope, key),
      KV_STORE_DEFAULT_NAMESPACE,
    );
    return text === null ? defaultValue : JSON.parse(text);
  },

  async clearValue(scope: string, key: string): Promise<void> {
    await ScopedAsyncStoreBridgeHelper.removeItem(scopedKey(scope, key), KV_STORE_DEFAULT_NAMESPACE);
  },
};
