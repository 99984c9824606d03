/*
 * Picks the first non-blank text: the caller's message, the config's, then the translated default.
 */
import { CommonLanguageTranslator } from './CommonLanguageTranslator';
import type { ErrorDisplay } from './ErrorDisplay';

export const getDefaultErrorMessage = (message?: string, config?: Partial<ErrorDisplay>): string =>
  message || config?.message || CommonLanguageTranslator.translate('error.default_error');
