import { isRecord } from '../utils/object';
import { parseJson } from '../utils/parseJson';

/** With these a web page is fetched by a request in the agent's name. */
const REQUEST_FIELDS: readonly unknown[] = ['networkPath', 'method'];

const isRequestPair = (value: unknown): boolean => isRecord(value) && REQUEST_FIELDS.includes(value.key);

const inText = (text: string): string => {
  const value = parseJson(text);
  return typeof value === 'object' ? JSON.stringify(withoutPageRequests(value)) : text;
};

/**
 * A link's data without the fields that make the web page send a request, at any depth: they may also come as
 * {key, value} pairs or in JSON text.
 */
export const withoutPageRequests = (value: unknown): unknown => {
  if (typeof value === 'string') {
    return inText(value);
  }
  if (Array.isArray(value)) {
    return value.filter((item) => !isRequestPair(item)).map(withoutPageRequests);
  }
  if (isRecord(value)) {
    return Object.fromEntries(
      Object.entries(value)
        .filter(([field]) => !REQUEST_FIELDS.includes(field))
        .map(([field, item]) => [field, withoutPageRequests(item)]),
    );
  }
  return value;
};
