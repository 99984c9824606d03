import { CommonLanguageTranslator } from './CommonLanguageTranslator';
import type { ErrorDisplay } from './ErrorDisplay';
import { getDefaultErrorMessage } from './getDefaultErrorMessage';

/** How a failure shows when the settings have no entry for its code. */
export const getDefaultErrorObject = (message?: string, config?: Partial<ErrorDisplay>): ErrorDisplay => ({
  title: config?.title || CommonLanguageTranslator.translate('error.please_retry'),
  message: getDefaultErrorMessage(message, config),
  image: config?.image,
  recourseInfo: config?.recourseInfo,
});
