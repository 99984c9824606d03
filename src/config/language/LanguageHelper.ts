/*
 * Turns the stored language code into the translator's locale and texts. setLanguage reads the
 * code, sets the locale, then takes the maps from the app config, the chosen language first and
 * the default after it.
 */
import { AppContext } from '../../context/AppContext';
import { isRecord } from '../../utils/object';
import { readRecord } from '../../utils/read';
import { DEFAULT_LANGUAGE_CODE, Translator } from '../../utils/Translator';
import { LanguageContext } from './LanguageContext';

const languageContext = () => LanguageContext.clazz.getInstance();

export const LanguageHelper = {
  /** Applies the stored language; texts show in the earlier one until the storage has answered. */
  setLanguage(): void {
    languageContext()
      .getLanguageContext()
      .then(LanguageHelper.setLanguageSuccessHandler)
      // An unreadable code leaves the translator in its own language.
      .catch(() => {});
  },

  getCurrentLocale: (): Promise<string> => languageContext().getLanguageContext(),

  // Returns without waiting for the clear to finish.
  deleteCurrentLocale: (): void => languageContext().deleteValue(),

  setLanguageSuccessHandler(code: string): void {
    Translator.setCurrentLocale(code);
    LanguageHelper.getLatestLanguageFileFromConfig(code);
  },

  getLatestLanguageFileFromConfig(code: string): void {
    LanguageHelper.getLanguageFileFromConfig(code);
    // The default map supplies texts the chosen one lacks: hi loads two maps, the default code
    // just one.
    if (code !== DEFAULT_LANGUAGE_CODE) {
      LanguageHelper.getLanguageFileFromConfig(DEFAULT_LANGUAGE_CODE);
    }
  },

  getLanguageFileFromConfig(code: string): void {
    // The code hi selects language_hi; without such a record the translator's map for that code is
    // not updated.
    const map = readRecord(AppContext.getInstance().getAppConfig(), 'languagesConfig')[`language_${code}`];
    if (isRecord(map)) {
      Translator.updateNetworkLocaleConfigMap(code, map);
    }
  },
};
