import { AppConstants } from '../constants/AppConstants';
import { showAlertDialog } from '../host/alertDialog';
import { showLongToast } from '../host/toast';
import { getObjectValue } from '../utils/object';
import { readFlag, readText } from '../utils/read';
import type { ErrorObject } from './errorHandler';

/** Any result of a request; `error` is there when it failed. */
export interface ResultWithError {
  error?: Partial<ErrorObject> | null;
}

/** The request failed, or the server refused it with status 200. A body without `success` is no refusal. */
export const hasFailed = (result: ResultWithError & { data?: unknown }): boolean =>
  Boolean(result.error) || getObjectValue(result.data, 'success') === false;

/** The words of a body that calls itself a success tell of no failure, whatever else it lacks. */
const wordsOf = (body: unknown): string[] =>
  readFlag(body, 'success') ? [] : [readText(body, 'message'), readText(body, 'context.message')];

/**
 * The sentence for any failure, never empty: the error's, else the body's, else the general one. Takes a result, a
 * rejected response, an error record, a refused body or whatever was caught; an exception's text is not for agents.
 */
export const getErrorMsg = (failure?: unknown, general?: string): string =>
  [
    readText(failure, 'error.errorMsg'),
    readText(failure, 'errorMsg'),
    ...wordsOf(getObjectValue(failure, 'success') === false ? failure : getObjectValue(failure, 'data')),
    general,
  ].find((text) => text?.trim()) ?? AppConstants.SOMETHING_WENT_WRONG;

/** Shows the sentence for any failure in a long toast. */
export const toastFailure = (failure?: unknown, general?: string): void =>
  showLongToast(getErrorMsg(failure, general));

/** Tells the agent of a result's error record, unless `showToast` is false. Without one it stays silent. */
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
  const text = getErrorMsg(result);
  showAlertDialog('Error', text, 'Ok', () => callback?.(false, error));
  return text;
};
