import { getEventFieldDefaultValue } from './getEventFieldDefaultValue';

/** "string", "number" or "boolean"; none for a field that is not registered. */
export const getEventFieldType = (name: string): string | undefined => {
  const value = getEventFieldDefaultValue(name);
  return value === undefined ? undefined : typeof value;
};
