import { AppConstants } from '../constants/AppConstants';
import type { ErrorObject } from './getErrorObj';

/** Any result of a request; `error` is there when it failed. */
export interface ResultWithError {
  error?: Partial<ErrorObject> | null;
}

export const getErrorMsg = (result?: ResultWithError | null): string =>
  result?.error ? (result.error.errorMsg ?? '') : AppConstants.SOMETHING_WENT_WRONG;
