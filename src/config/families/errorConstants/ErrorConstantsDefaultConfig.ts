import { ERROR_CODE_MESSAGES } from '../../../errors/ERROR_CODE_MESSAGES';

export const ErrorConstantsDefaultConfig = {
  config: { errorCodeMessages: ERROR_CODE_MESSAGES },
};
