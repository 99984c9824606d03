import { CommonLanguageTranslator } from './CommonLanguageTranslator';
import type { ErrorDisplay } from './ErrorDisplay';

/** Translated at each read, so that it follows the language and the remote texts. */
export const DefaultServerErrorConfig: Readonly<ErrorDisplay> = {
  get title() {
    return CommonLanguageTranslator.translate('general_errors.default_server_error.title');
  },
  get message() {
    return CommonLanguageTranslator.translate('general_errors.default_server_error.message');
  },
};
