/*
 * Looks the code up in the error texts currently in force.
 */
import { errorText } from './errorText';
import { getErrorConstantsConfig } from './getErrorConstantsConfig';

export const getConfigErrorCodeMessage = (code: string): string | undefined =>
  errorText(getErrorConstantsConfig().errorCodeMessages, code);
