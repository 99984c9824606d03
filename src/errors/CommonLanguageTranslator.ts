import { postBulkEvent } from '../analytics/postBulkEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { Translator } from '../utils/Translator';
import { sendExceptionReport } from './sendExceptionReport';
import { en } from './translations/en';
import { hi } from './translations/hi';

let translator: Translator | undefined;

/** The texts that the error messages of every flow share. */
export const CommonLanguageTranslator = {
  translate(key: string, params?: Record<string, unknown>, fallback = ''): string {
    translator ??= new Translator('COMMON', { en, hi }, CommonLanguageTranslator.exceptionLogger);
    return translator.translate(key, params, fallback);
  },

  exceptionLogger(error: unknown): void {
    sendExceptionReport('TRANSLATION_FAILURE', error);
    postBulkEvent(AnalyticsEvents.TRANSLATION_FAILURE, {
      errorMessage: error instanceof Error ? error.message : '',
    });
  },
};
