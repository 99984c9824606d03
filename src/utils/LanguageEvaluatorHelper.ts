import { isNull, ownEntry } from './object';

/** A tree of records whose leaves are texts. It may come from the remote configuration. */
export type TranslationTable = Record<string, unknown>;

const findValue = (key: string, table: TranslationTable): unknown => {
  const [first = '', ...rest] = key.split('.');
  let value = ownEntry(table, first);
  if (!value) {
    return value;
  }
  for (const name of rest) {
    value = ownEntry(value, name);
    if (isNull(value)) {
      return undefined;
    }
  }
  return value;
};

const fillPlaceholders = (value: unknown, params: Record<string, unknown>): unknown => {
  let text = value;
  for (const [name, param] of Object.entries(params)) {
    if (typeof text !== 'string') {
      throw new TypeError(`No text to fill "${name}" into`);
    }
    // Split and join take both the name and the value literally.
    text = text.split(`{{${name}}}`).join(String(param));
  }
  return text;
};

export const LanguageEvaluatorHelper = {
  /** The value at a path such as `errors.network.title`, with its `{{name}}` placeholders filled. */
  getValueFromNestedKey(
    key: string | null | undefined,
    table: TranslationTable | null | undefined,
    params?: Record<string, unknown> | null,
    onError?: (error: unknown) => void,
  ): unknown {
    if (!key || !table) {
      return null;
    }
    try {
      const value = findValue(key, table);
      return params && value ? fillPlaceholders(value, params) : value;
    } catch (error) {
      onError?.(error);
      return null;
    }
  },
};
