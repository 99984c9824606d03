import { getEventFieldDefaultValue } from './getEventFieldDefaultValue';

export type EventFieldType = 'string' | 'number' | 'boolean';

/** The type of a registered field; none for a field that is not registered. */
export const getEventFieldType = (name: string): EventFieldType | undefined => {
  const value = getEventFieldDefaultValue(name);
  return value === undefined ? undefined : (typeof value as EventFieldType);
};
