import { DevConsole } from '../../errors/AppExceptionLogger';
import { ScopedAsyncStorage } from '../../host/ScopedAsyncStorage';

export const KV_STORE_DEFAULT_NAMESPACE = '@global';

/** The host's key-value storage as the configuration layer names it: every call goes straight through. */
export const ScopedAsyncStoreBridgeHelper = ScopedAsyncStorage;

/** The host stores texts only; a value without a JSON form (undefined, a function) is kept as null. */
const toStoredText = (value: unknown): string => JSON.stringify(value) ?? 'null';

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

/** Keeps a value between launches. Never fails its caller. */
export const saveData = async (key: string, value: unknown): Promise<void> => {
  try {
    await ScopedAsyncStoreBridgeHelper.setItem(key, toStoredText(value), KV_STORE_DEFAULT_NAMESPACE);
  } catch (error) {
    DevConsole.getInstance().log(['saveData error--->', error]);
  }
};

/** The stored value, or false when the key is absent or cannot be read. */
export const getData = async (key: string): Promise<unknown> => {
  try {
    const text = await ScopedAsyncStoreBridgeHelper.getItem(key, KV_STORE_DEFAULT_NAMESPACE);
    return text === null ? false : JSON.parse(text);
  } catch (error) {
    DevConsole.getInstance().log(['getData error--->', error]);
    return false;
  }
};

/** The host's answer, or an empty record on failure. */
export const removeData = async (key: string): Promise<unknown> => {
  try {
    return await ScopedAsyncStoreBridgeHelper.removeItem(key, KV_STORE_DEFAULT_NAMESPACE);
  } catch {
    return {};
  }
};
