import { getConfigErrorCodeMessage } from '../../errors/errorHandler';
import { getErrorMsg } from '../../errors/getErrorMsg';
import type { RestResult } from '../../net/types';
import { getFormattedDate, isDate } from '../../utils/date';
import { readFlag, readText } from '../../utils/read';

/** Empty for a missing time, which the date library would take for now. */
export const formatTime = (time: unknown, pattern: string): string =>
  (typeof time === 'string' || typeof time === 'number') && time && isDate(time)
    ? getFormattedDate(time, pattern)
    : '';

/** "Food | Grocery | Kirana"; the last level is there only for some shops. */
export const categoryLineOf = (names: unknown): string => {
  const subCategory = readText(names, 'subCategory');
  const line = `${readText(names, 'superCategory')} | ${readText(names, 'category')}`;
  return subCategory ? `${line} | ${subCategory}` : line;
};

export const isSuccess = (result: RestResult): boolean => readFlag(result.data, 'success');

/** The sentence for a failed answer; the error table's general one when it has none of its own. */
export const failureText = (result?: unknown): string =>
  getErrorMsg(result, getConfigErrorCodeMessage('GENERIC_ERROR'));
