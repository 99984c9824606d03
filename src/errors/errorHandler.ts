import { createObjectKeysMap } from '../config/core/createObjectKeysMap';
import { AppConstants } from '../constants/AppConstants';
import { AppContext } from '../context/AppContext';
import { isRecord, ownEntry } from '../utils/object';
import { readText } from '../utils/read';
import { ERROR_CODE_MESSAGES } from './ERROR_CODE_MESSAGES';
import { LoginErrorMessages } from './LoginErrorMessages';
import { StatusCodes } from './StatusCodes';

/** The built-in error codes, each under its own name. */
export const ErrorCodeKeys = createObjectKeysMap(ERROR_CODE_MESSAGES);

/** A table's text for a code; none when the table lacks it, or when remote settings blanked or broke it. */
export const errorText = (table: unknown, code: unknown): string | undefined => {
  const text = ownEntry(table, code);
  return typeof text === 'string' ? text : undefined;
};

/** The error texts in force: the built-in ones with the remote ones merged over them. */
export const getErrorConstantsConfig = () => AppContext.getInstance().getErrorConstants();

export const getConfigErrorCodeMessage = (code: string): string | undefined =>
  errorText(getErrorConstantsConfig().errorCodeMessages, code);

const { INTERNAL_SERVER_ERROR, TOKEN_AUTH_ERROR } = StatusCodes.STATUS_CODE;

/** The backend's own words, for codes that the app has no sentence for. */
export const getMsgFromBackendResponse = (response: unknown): string =>
  readText(response, 'data.message') ||
  readText(response, 'data.context.message') ||
  AppConstants.SOMETHING_WENT_WRONG;

/** The one sentence that tells the agent about a failed request. */
export const getErrorMsgFromConfig = ({
  response,
  tokenRequired,
}: {
  response: unknown;
  tokenRequired?: boolean;
}): string => {
  const table = tokenRequired === false ? LoginErrorMessages : getErrorConstantsConfig().errorCodeMessages;
  const { status, data } = isRecord(response) ? response : {};
  if (data) {
    if (status === TOKEN_AUTH_ERROR) {
      return errorText(table, 'TOKEN_AUTH_ERROR') || AppConstants.SOMETHING_WENT_WRONG;
    }
    return errorText(table, readText(data, 'code')) || getMsgFromBackendResponse(response);
  }
  const code = status === INTERNAL_SERVER_ERROR ? errorText(table, 'INTERNAL_SERVER_ERROR') : undefined;
  return code || getConfigErrorCodeMessage('GENERIC_ERROR') || AppConstants.SOMETHING_WENT_WRONG;
};

export interface ErrorObject {
  /** HTTP or pseudo status; none when the request failed without an answer. */
  statusCode: number | undefined;
  /** The server's error body as it came. */
  errorData: unknown;
  /** The sentence to show. */
  errorMsg: string;
  displayMode: 'TOAST';
}

export const getErrorObj = (response: unknown, tokenRequired?: boolean): ErrorObject => {
  const { status, data } = isRecord(response) ? response : {};
  return {
    statusCode: typeof status === 'number' ? status : undefined,
    errorData: data,
    errorMsg: getErrorMsgFromConfig({ response, tokenRequired }),
    displayMode: 'TOAST',
  };
};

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
