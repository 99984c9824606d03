import { createObjectKeysMap } from '../config/core/createObjectKeysMap';
import { ERROR_CODE_MESSAGES } from './ERROR_CODE_MESSAGES';

/** The built-in error codes, each under its own name. */
export const ErrorCodeKeys = createObjectKeysMap(ERROR_CODE_MESSAGES);
