/*
 * Turns a failed response into one sentence for the agent. A response with a body is matched by
 * its status or by the body's code, then by the backend's own words; one without a body gets a
 * general text. The steps are joined by ||, so a blank text moves on to the next one.
 */
import { AppConstants } from '../constants/AppConstants';
import { isRecord } from '../utils/object';
import { readText } from '../utils/read';
import { errorText } from './errorText';
import { getConfigErrorCodeMessage } from './getConfigErrorCodeMessage';
import { getErrorConstantsConfig } from './getErrorConstantsConfig';
import { LoginErrorMessages } from './LoginErrorMessages';
import { StatusCodes } from './StatusCodes';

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
  // Only an explicit false picks the login table; undefined counts as a request that carried a
  // token.
  const table = tokenRequired === false ? LoginErrorMessages : getErrorConstantsConfig().errorCodeMessages;
  const { status, data } = isRecord(response) ? response : {};
  if (data) {
    // This status is checked before the body's code, and the backend's own words are not used for
    // it.
    if (status === TOKEN_AUTH_ERROR) {
      return errorText(table, 'TOKEN_AUTH_ERROR') || AppConstants.SOMETHING_WENT_WRONG;
    }
    return errorText(table, readText(data, 'code')) || getMsgFromBackendResponse(response);
  }
  const code = status === INTERNAL_SERVER_ERROR ? errorText(table, 'INTERNAL_SERVER_ERROR') : undefined;
  return code || getConfigErrorCodeMessage('GENERIC_ERROR') || AppConstants.SOMETHING_WENT_WRONG;
};
