import { ScopedAsyncStorage } from '../../host/ScopedAsyncStorage';

export const KV_STORE_DEFAULT_NAMESPACE = '@global';

/** The host's key-value storage as the configuration layer names it: every call goes straight through. */
export const ScopedAsyncStoreBridgeHelper = ScopedAsyncStorage;
