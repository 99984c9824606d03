/*
 * Gives the default registered for an event field, or undefined for a name that has none.
 */
import { ownEntry } from '../utils/object';
import { EventDataFieldConstant } from './EventDataFieldConstant';

const defaults: Readonly<Record<string, string | number | boolean>> = EventDataFieldConstant;

export const getEventFieldDefaultValue = (name: string): string | number | boolean | undefined =>
  ownEntry(defaults, name);
