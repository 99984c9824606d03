/*
 * Fixes the scope so that callers pass only a key. ConfigFamily passes its configKey as both,
 * which gives keys like "family_family". Rejections pass through unchanged.
 */
import { KeyValueStore } from './KeyValueStore';

/** Reads and writes under one scope of the key-value store. */
export class CoreConfig {
  constructor(readonly configKey: string) {}

  saveValue(key: string, value: unknown): Promise<void> {
    return KeyValueStore.saveValue(this.configKey, key, value);
  }

  getValue(key: string, defaultValue?: unknown): Promise<unknown> {
    return KeyValueStore.getValue(this.configKey, key, defaultValue);
  }

  clearValue(key: string): Promise<void> {
    return KeyValueStore.clearValue(this.configKey, key);
  }
}
