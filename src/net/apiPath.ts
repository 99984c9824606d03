type Value = string | number | boolean;

/** Half of a surrogate pair, as a cut text can end in: the encoder throws on it. */
const BROKEN_CHARACTER = /[\uD800-\uDFFF]/gu;

/** "apis/" and plain steps: nothing that ends the path or begins a query. */
const SERVICE_PREFIX = /^\/?apis(\/[\w@%.~-]+)+\/?$/;

/** One value for a path or a query. "@" stays, since the services know payment addresses by it. */
export const encodeValue = (value: Value): string =>
  encodeURIComponent(String(value).replace(BROKEN_CHARACTER, '\uFFFD')).replaceAll('%40', '@');

/**
 * A path whose values, wherever they came from, each stay within their step or query field:
 *
 *     apiPath`${ServicePrefixes.SARNET}/v1/user/${agentId}/profile?type=${type}`
 *
 * Only a service's prefix ("apis/…") at the very start keeps its slashes. Any other trusted text is joined on
 * outside the template. Encoding leaves "." and ".." as they are: the client refuses such steps.
 */
export const apiPath = (texts: TemplateStringsArray, ...values: Value[]): string =>
  values.reduce<string>((path, value, index) => {
    const isPrefix = index === 0 && path === '' && SERVICE_PREFIX.test(String(value));
    return path + (isPrefix ? value : encodeValue(value)) + texts[index + 1];
  }, texts[0] ?? '');

/** Adds the fields to the path's query, in their order. Those that are null or undefined are left out. */
export const withQuery = (path: string, fields: Record<string, Value | null | undefined>): string => {
  const query = Object.entries(fields)
    .flatMap(([name, value]) =>
      value === null || value === undefined ? [] : `${encodeValue(name)}=${encodeValue(value)}`,
    )
    .join('&');
  return query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path;
};
