import { CommonLanguageTranslator } from './CommonLanguageTranslator';

/** A failure as the newer flows show it. */
export interface ErrorDisplay {
  title: string;
  message: string;
  code?: string;
  /** Pictures and navigation key come from the settings as they are, for screens that draw them. */
  image?: unknown;
  src?: unknown;
  navKey?: unknown;
  buttonCta?: string;
  recourseInfo?: unknown;
}

export const EMPTY_ERROR_OBJECT = { title: '', message: '', image: '' } as const;

/** Translated at each read, so that it follows the language and the remote texts. */
export const DefaultServerErrorConfig: Readonly<ErrorDisplay> = {
  get title() {
    return CommonLanguageTranslator.translate('general_errors.default_server_error.title');
  },
  get message() {
    return CommonLanguageTranslator.translate('general_errors.default_server_error.message');
  },
};

/** For a request that is still being worked on. Translated at each read. */
export const PollingExhaustErrorConfig: Readonly<ErrorDisplay> = {
  get title() {
    return CommonLanguageTranslator.translate('general_errors.polling_exhaust_error.title');
  },
  get message() {
    return CommonLanguageTranslator.translate('general_errors.polling_exhaust_error.message');
  },
};

export const getDefaultErrorMessage = (message?: string, config?: Partial<ErrorDisplay>): string =>
  message || config?.message || CommonLanguageTranslator.translate('error.default_error');

/** How a failure shows when the settings have no entry for its code. */
export const getDefaultErrorObject = (message?: string, config?: Partial<ErrorDisplay>): ErrorDisplay => ({
  title: config?.title || CommonLanguageTranslator.translate('error.please_retry'),
  message: getDefaultErrorMessage(message, config),
  image: config?.image,
  recourseInfo: config?.recourseInfo,
});
