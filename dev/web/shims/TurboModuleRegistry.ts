/*
 * Looks up host modules by name: get answers null for a missing one, getEnforcing throws.
 */
import { NativeModules } from 'react-native-web';

const get = (name: string): unknown => (NativeModules as Record<string, unknown>)[name] ?? null;

export const TurboModuleRegistry = {
  get,
  getEnforcing: (name: string) => {
    const found = get(name);
    if (!found) throw new Error(`The host module ${name} is missing.`);
    return found;
  },
};
