export type UnknownRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is UnknownRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isNull = (value: unknown): value is null | undefined => value === null || value === undefined;

export function isNullOrEmpty(value: string | null | undefined): value is '' | null | undefined;
export function isNullOrEmpty(value: unknown): boolean;
export function isNullOrEmpty(value: unknown): boolean {
  return isNull(value) || (value as { length?: unknown }).length === 0;
}

/** False only for a list with at least one item. */
export function isEmptyArray<T>(
  value: readonly T[] | null | undefined,
): value is readonly [] | null | undefined;
export function isEmptyArray(value: unknown): boolean;
export function isEmptyArray(value: unknown): boolean {
  return !Array.isArray(value) || value.length === 0;
}

export const isNullOrEmptyObject = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.keys(value).length === 0);

/** A record's entry by a key from outside, which may be an inherited name such as "constructor": that is no entry. */
export function ownEntry<V>(record: Readonly<Record<string, V>>, key: string): V | undefined;
export function ownEntry(record: unknown, key: unknown): unknown;
export function ownEntry(record: unknown, key: unknown): unknown {
  return isRecord(record) && typeof key === 'string' && Object.hasOwn(record, key) ? record[key] : undefined;
}

/** Own members and accessors of our classes count; what every object inherits (`constructor`, `map`) does not. */
const readMember = (holder: unknown, name: string): unknown => {
  const member: unknown = Object(holder)[name];
  const isInherited = !Object.hasOwn(Object(holder), name);
  return isInherited && (typeof member === 'function' || name === '__proto__') ? undefined : member;
};

/** Reads a path such as `data.list[0].name`; an empty value met on the way (0, false, '') is the result. */
export const getObjectValue = (record: unknown, path?: string | null): unknown => {
  let current = record;
  for (const step of (path ?? '').replaceAll(']', '').split(/[.[]/)) {
    if (current && step) {
      current = readMember(current, step);
    }
  }
  return current;
};

export const getObjectValueWithDefault = <T>(record: unknown, path: string, fallback: T): unknown =>
  getObjectValue(record, path) ?? fallback;

const isPlainRecord = (value: unknown): value is UnknownRecord => {
  if (!isRecord(value)) {
    return false;
  }
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
};

/** Lays `over` on a copy of `base`: records merge, everything else (lists and null included) replaces whole. */
export function deepMerge<B extends object, O extends object>(base: B, over: O): B & O;
export function deepMerge<B extends object>(base: B, over: unknown): B;
export function deepMerge(base: unknown, over: unknown): UnknownRecord;
export function deepMerge(base: unknown, over: unknown): UnknownRecord {
  const merged = new Map<string, unknown>(isRecord(base) ? Object.entries(base) : []);
  if (isRecord(over)) {
    for (const [key, value] of Object.entries(over)) {
      merged.set(key, isPlainRecord(value) ? deepMerge(merged.get(key), value) : value);
    }
  }
  // fromEntries defines own members, so a stored "__proto__" key stays plain data.
  return Object.fromEntries(merged);
}

export const deepCompareObjects = (a: unknown, b: unknown): boolean => {
  if (a === b) {
    return true;
  }
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) {
    return false;
  }
  const entries = Object.entries(a);
  const other = new Map<string, unknown>(Object.entries(b));
  return (
    entries.length === other.size &&
    entries.every(([key, value]) => other.has(key) && deepCompareObjects(value, other.get(key)))
  );
};

export const itemExistsForKey = (list: readonly unknown[], key: string, value: unknown): boolean =>
  list.some((item) => isRecord(item) && item[key] === value);

/** Shuffles in place. */
export const shuffleArray = <T>(list: T[]): T[] => {
  for (let i = list.length - 1; i > 0; i -= 1) {
    const j = Math.floor(Math.random() * (i + 1));
    [list[i], list[j]] = [list[j] as T, list[i] as T];
  }
  return list;
};

export const stringfyObject = (value: unknown): string | null =>
  value ? (JSON.stringify(value) ?? null) : null;

export const commaSeparatedList = (list: unknown, key: string): string =>
  Array.isArray(list) ? list.map((item) => String((isRecord(item) ? item[key] : null) ?? '')).join(',') : '';

export const convertArrayToObject = <T extends object>(
  list: readonly T[],
  key: keyof T & string,
): Record<string, T> => Object.fromEntries(list.map((item) => [String(item[key]), item]));

/** The icons of a filter list by filter key and option key; options without an icon are left out. */
export const convertFiltersToIconMap = (filters: unknown): Record<string, UnknownRecord> =>
  Object.fromEntries(
    (Array.isArray(filters) ? filters : []).filter(isRecord).map(({ key, options }) => [
      String(key),
      Object.fromEntries(
        (Array.isArray(options) ? options : [])
          .filter(isRecord)
          .filter((option) => option.icon)
          .map((option) => [String(option.key), option.icon]),
      ),
    ]),
  );

export const getCommonKeysInObjects = (a: unknown, b: unknown): string[] =>
  isRecord(a) && isRecord(b) ? Object.keys(b).filter((key) => Object.hasOwn(a, key)) : [];

export const getMappedObjectValue = (record: unknown, mapping: unknown): UnknownRecord =>
  isRecord(record) && Array.isArray(mapping)
    ? Object.fromEntries(
        mapping
          .filter(isRecord)
          .map(({ key, path }) => [String(key), getObjectValue(record, String(path ?? ''))]),
      )
    : {};

export const nestedFailureTernary = <S, N, F>(choice: {
  condition: unknown;
  success: S;
  nestCondition: unknown;
  nestSuccess: N;
  nestFailure: F;
}): S | N | F => {
  if (choice.condition) {
    return choice.success;
  }
  return choice.nestCondition ? choice.nestSuccess : choice.nestFailure;
};

export const nestedSuccessTernary = <N, M, F>(choice: {
  condition: unknown;
  nestCondition: unknown;
  nestSuccess: N;
  nestFailure: M;
  failure: F;
}): N | M | F => {
  if (!choice.condition) {
    return choice.failure;
  }
  return choice.nestCondition ? choice.nestSuccess : choice.nestFailure;
};

/** A read view of the table that answers the entry of `key` for every member the table lacks. */
export const setDefaultKey = <V>(
  table: Readonly<Record<string, V>>,
  key: string,
): Readonly<Record<string, V>> =>
  new Proxy(table, {
    get: (target, name) =>
      typeof name === 'symbol' ? Reflect.get(target, name) : target[Object.hasOwn(target, name) ? name : key],
  });

export const successToStatus = (flag: unknown): 'SUCCESS' | 'FAILED' => (flag ? 'SUCCESS' : 'FAILED');

/** Screen properties as plain data for event fields: no functions, none of the dropped members. */
export function sanitizeScreenProps(props: object, drop?: readonly string[]): UnknownRecord;
export function sanitizeScreenProps(props: unknown, drop?: readonly string[]): unknown;
export function sanitizeScreenProps(
  props: unknown,
  drop: readonly string[] = ['navigation', 'route'],
): unknown {
  return isRecord(props)
    ? Object.fromEntries(
        Object.entries(props).filter(([key, value]) => typeof value !== 'function' && !drop.includes(key)),
      )
    : props;
}
