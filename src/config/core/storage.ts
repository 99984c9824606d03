import { DevConsole } from '../../errors/AppExceptionLogger';
import { KV_STORE_DEFAULT_NAMESPACE, ScopedAsyncStoreBridgeHelper } from './ScopedAsyncStoreBridgeHelper';
import { toStoredText } from './toStoredText';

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
