import { showLongToast } from '../host/toast';
import type { ResultWithError } from './getErrorMsg';

/** Tells the agent about a failed result, unless `showToast` is false; gives back the sentence. */
export const handleGenericError = (result: ResultWithError, showToast = true): string | undefined => {
  const text = result.error?.errorMsg;
  if (text && showToast) showLongToast(text);
  return text;
};
