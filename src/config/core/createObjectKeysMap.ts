export type ObjectKeysMap<T extends object> = { readonly [Key in keyof T & string]: Key };

/** A record with the same keys, each mapped to its own name. */
export const createObjectKeysMap = <T extends object>(record: T): ObjectKeysMap<T> =>
  Object.fromEntries(Object.keys(record).map((key) => [key, key])) as ObjectKeysMap<T>;
