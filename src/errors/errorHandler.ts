import { isRecord } from '../utils/object';
import { type ErrorObject, getErrorObj } from './getErrorObj';

/** What a failed request resolves with: the failure's own fields, its body and the error to show. */
export interface FailedResult extends Record<string, unknown> {
  /** The server's body; an empty record when it sent none. */
  data: unknown;
  error: ErrorObject;
}

export const errorHandler = async (failure: unknown, tokenRequired = true): Promise<FailedResult> => {
  const fields = isRecord(failure) ? failure : {};
  return { ...fields, data: fields.data || {}, error: getErrorObj(failure, tokenRequired) };
};
