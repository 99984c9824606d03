import { ownEntry } from '../utils/object';

/** A table's text for a code; none when the table lacks it, or when remote settings blanked or broke it. */
export const errorText = (table: unknown, code: unknown): string | undefined => {
  const text = ownEntry(table, code);
  return typeof text === 'string' ? text : undefined;
};
