import { encodeValue } from '../../../net/apiPath';
import { isNull } from '../../../utils/object';

/*
 * Templates hold placeholders such as {{props.agentId||context.agentContext.userId||"nobody"}}: the first
 * alternative whose value is neither null nor false counts.
 */
const PLACEHOLDER_REGEX = /\{\{([^{}]*)\}\}/g;
const SINGLE_CURLY_BRACE_REGEX = /^\{\{[^{}]*\}\}$/;

const evaluateSinglePath = (alternative: string, root: unknown): unknown => {
  const quoted = alternative.split('"');
  if (quoted.length === 3) return quoted[1];
  return alternative
    .split('.')
    .reduce((holder, name) => (Object.hasOwn(Object(holder), name) ? Object(holder)[name] : undefined), root);
};

const getPathValue = (expression: string, root: unknown): unknown =>
  expression
    .split('||')
    .map((alternative) => evaluateSinglePath(alternative.trim(), root))
    .find((value) => !isNull(value) && value !== false);

const textOf = (value: unknown): string =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

const quoteText = (value: unknown, quoting: boolean): unknown =>
  quoting && typeof value === 'string' ? `'${value}'` : value;

/** A placeholder without a value stays as it is written. */
const fillStringValues = (text: string, root: unknown, write: (value: unknown) => string): string =>
  text.replace(PLACEHOLDER_REGEX, (placeholder, expression: string) => {
    const value = getPathValue(expression, root);
    return value === undefined ? placeholder : write(value);
  });

const isSingleCurlyBraceString = (text: string): boolean => SINGLE_CURLY_BRACE_REGEX.test(text.trim());

const getSingleCurlyBracePathValue = (text: string, root: unknown): unknown =>
  getPathValue(text.trim().slice(2, -2), root);

const fillObjectValues = (template: object, root: unknown, quoting: boolean): unknown =>
  Array.isArray(template)
    ? template.map((item) => processValues(item, root, quoting))
    : Object.fromEntries(
        Object.entries(template).map(([name, item]) => [name, processValues(item, root, quoting)]),
      );

/** Fills a template of any shape. A text that is one placeholder gives the root's value itself, which is not filled again. */
export function processValues(template: unknown, root: unknown, quoting = false): unknown {
  if (typeof template === 'string') {
    return isSingleCurlyBraceString(template)
      ? quoteText(getSingleCurlyBracePathValue(template, root), quoting)
      : fillStringValues(template, root, (value) => textOf(quoteText(value, quoting)));
  }
  return typeof template === 'object' && template !== null
    ? fillObjectValues(template, root, quoting)
    : template;
}

/** Values may come from a link: each stays within its step of the path or its field of the query. */
export const fillEndpoint = (template: string, root: unknown): string =>
  fillStringValues(template, root, (value) => encodeValue(textOf(value)));
