import type { Pagination } from './frameworkTypes';

/** Sets the two paging keys in an address's query: one that is there keeps its place. */
export const appendOffsetAndLimit = (
  url: string,
  { pageSize, offSet }: Pick<Pagination, 'pageSize' | 'offSet'>,
): string => {
  const [path, query = ''] = url.split('?');
  const pairs = new Map<string, string | number>();

  for (const pair of query.split('&').filter(Boolean)) {
    const [key = '', value = ''] = pair.split('=');
    pairs.set(key, value);
  }
  for (const { keyInQueryParam, val } of [pageSize, offSet]) {
    pairs.set(keyInQueryParam, val);
  }
  return `${path}?${[...pairs].map(([key, value]) => `${key}=${value}`).join('&')}`;
};
