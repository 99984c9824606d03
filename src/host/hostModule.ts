import { NativeModules } from 'react-native';

/** Asked for by the platform's event emitter and by promises; a module may well lack them. */
const optionalMembers = new Set(['addListener', 'removeListeners', 'then', 'toJSON']);

/**
 * A host module that is looked up each time a member is used, so that a host without it still starts the
 * app. `constants` are the values that hold when the host publishes none.
 */
export function hostModule<T extends object>(name: string, constants: Partial<T> = {}): T {
  const absent = new Map<string | symbol, unknown>(Object.entries(constants));
  return new Proxy<T>({} as T, {
    get(_target, member) {
      const module: unknown = NativeModules[name];
      const value: unknown = module ? Reflect.get(Object(module), member) : undefined;
      if (value !== undefined && value !== null) {
        return value;
      }
      if (typeof member === 'symbol' || optionalMembers.has(member) || absent.has(member)) {
        return absent.get(member);
      }
      return () => {
        throw new Error(`The host app has no ${name}.${member}`);
      };
    },
  });
}
