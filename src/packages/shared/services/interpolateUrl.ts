import { ownEntry } from '../../../utils/object';

/** Fills each "{name}" with its value, unencoded. One without a value stays as it is. */
export const interpolateUrl = (template: string, values?: object | null): string =>
  template.replace(/\{([\w-]+)\}/g, (placeholder, name: string) =>
    String(ownEntry(values, name) ?? placeholder),
  );
