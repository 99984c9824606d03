/*
 * Looks up the shared error texts in English or Hindi, and reports failed translations to both the
 * crash reporter and analytics.
 */
import { postBulkEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { lazy } from '../utils/lazy';
import { Translator } from '../utils/Translator';
import { sendExceptionReport } from './AppExceptionLogger';
import { en } from './translations/en';
import { hi } from './translations/hi';

/**
 * Built on first use, because it refers to CommonLanguageTranslator, a constant declared below;
 * building it at once would throw while the module loads.
 */
const translator = lazy(() => new Translator('COMMON', { en, hi }, CommonLanguageTranslator.exceptionLogger));

/** The texts that the error messages of every flow share. */
export const CommonLanguageTranslator = {
  translate(key: string, params?: Record<string, unknown>, fallback = ''): string {
    return translator().translate(key, params, fallback);
  },

  // Passed on as a bare function, so it must not rely on this. A thrown value that is no Error
  // gives the event an empty message.
  exceptionLogger(error: unknown): void {
    sendExceptionReport('TRANSLATION_FAILURE', error);
    postBulkEvent(AnalyticsEvents.TRANSLATION_FAILURE, {
      errorMessage: error instanceof Error ? error.message : '',
    });
  },
};
