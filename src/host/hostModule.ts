import { NativeModules } from 'react-native';

/** Asked for by the platform's event emitter and by promises; a module may well lack them. */
const optionalMembers = new Set(['addListener', 'removeListeners', 'then', 'toJSON']);

const read = (record: unknown, member: string | symbol): unknown =>
  record ? Reflect.get(Object(record), member) : undefined;

/** Where a module is made by the toolkit's code generator, this call alone gives its constants. */
const readConstant = (module: unknown, member: string | symbol): unknown => {
  const getConstants = read(module, 'getConstants');
  return typeof getConstants === 'function' ? read(getConstants.call(module), member) : undefined;
};

/**
 * A host module that is looked up each time a member is used, so that a host without it still starts the
 * app. `constants` are the values that hold when the host publishes none. A module that also goes by a second
 * name is asked for under that one first.
 */
export function hostModule<T extends object>(
  name: string,
  constants: Partial<T> = {},
  secondName?: string,
): T {
  const absent = new Map<string | symbol, unknown>(Object.entries(constants));
  return new Proxy<T>({} as T, {
    get(_target, member) {
      const module: unknown = (secondName && NativeModules[secondName]) || NativeModules[name];
      const value = read(module, member) ?? readConstant(module, member);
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
