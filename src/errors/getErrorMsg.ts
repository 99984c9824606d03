import { AppConstants } from '../constants/AppConstants';
import { showAlertDialog } from '../host/alertDialog';
import { showLongToast } from '../host/toast';
import type { ErrorObject } from './errorHandler';

/** Any result of a request; `error` is there when it failed. */
export interface ResultWithError {
  error?: Partial<ErrorObject> | null;
}

export const getErrorMsg = (result?: ResultWithError | null): string =>
  result?.error ? (result.error.errorMsg ?? '') : AppConstants.SOMETHING_WENT_WRONG;

/** Tells the agent about a failed result, unless `showToast` is false; gives back the sentence. */
export const handleGenericError = (result: ResultWithError, showToast = true): string | undefined => {
  const text = result.error?.errorMsg;
  if (text && showToast) showLongToast(text);
  return text;
};

/** Shows a failed result in a dialog; `callback` hears of it once the agent has read it. */
export const showGenericErrorAlert = <Result extends ResultWithError>(
  result: Result,
  callback?: (success: false, error: NonNullable<Result['error']>) => void,
): string | undefined => {
  const { error } = result;
  if (!error) return undefined;
  const text = error.errorMsg ?? '';
  showAlertDialog('Error', text, 'Ok', () => callback?.(false, error));
  return text;
};
