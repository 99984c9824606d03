import { CommonLanguageTranslator } from './CommonLanguageTranslator';
import type { ErrorDisplay } from './ErrorDisplay';

/** For a request that is still being worked on. Translated at each read. */
export const PollingExhaustErrorConfig: Readonly<ErrorDisplay> = {
  get title() {
    return CommonLanguageTranslator.translate('general_errors.polling_exhaust_error.title');
  },
  get message() {
    return CommonLanguageTranslator.translate('general_errors.polling_exhaust_error.message');
  },
};
