/*
 * Checks which of the two stored codes decides the language and where the translated texts come
 * from. Codes are planted in the host's storage as raw JSON text, and settle lets the pending
 * reads finish before the result is checked.
 */
import { remote } from '../../../dev/host/remoteControl';
import { settle } from '../../../test/steps';
import { AppContext } from '../../context/AppContext';
import { Translator } from '../../utils/Translator';
import { AppConfig } from '../families/general/AppConfig';
import { LanguageHelper } from './LanguageHelper';

const text = () => new Translator('TEST', {}).translate('greeting');

// The Translator keeps locale and maps statically, so what one case sets would otherwise reach the
// next.
beforeEach(() => {
  Translator.setCurrentLocale('en');
  Translator.updateNetworkLocaleConfigMap('hi', {});
});

// The stored text is JSON, so a code carries its own quotes. In the last row the closing quote is
// absent, and the locale stays en although the older key holds hi.
test.each([
  ['nothing', {}, 'en'],
  ['an empty older code', { LANGUAGE_KEY: '""' }, 'en'],
  ['an older code', { LANGUAGE_KEY: '"hi"' }, 'hi'],
  ['both codes', { LANGUAGE_KEY: '"en"', LANGUAGE_CONTEXT_NEW_LANGUAGE_CONTEXT_NEW: '"hi"' }, 'hi'],
  ['an unreadable code', { LANGUAGE_KEY: '"hi"', LANGUAGE_CONTEXT_NEW_LANGUAGE_CONTEXT_NEW: '"h' }, 'en'],
])('with %s stored', async (_case, stored, locale) => {
  for (const [key, value] of Object.entries(stored)) {
    remote.store(key, value);
  }
  LanguageHelper.setLanguage();
  await settle();
  expect(Translator.getCurrentLocale()).toBe(locale);
});

test('the texts of the language come from the remote maps, missing ones from the English map', async () => {
  AppContext.getInstance();
  await AppConfig.clazz.getInstance().Config.setTo({
    languagesConfig: {
      language_en: { greeting: 'Hello', farewell: 'Bye' },
      language_hi: { greeting: 'नमस्ते' },
    },
  });
  remote.store('LANGUAGE_KEY', '"hi"');
  LanguageHelper.setLanguage();
  await settle();
  expect(text()).toBe('नमस्ते');
  // The hi map has no farewell, so the English map answers.
  expect(new Translator('TEST', {}).translate('farewell')).toBe('Bye');
});

test('a dropped code falls back to the older one', async () => {
  remote.store('LANGUAGE_KEY', '"hi"');
  remote.store('LANGUAGE_CONTEXT_NEW_LANGUAGE_CONTEXT_NEW', '"en"');
  expect(await LanguageHelper.getCurrentLocale()).toBe('en');
  LanguageHelper.deleteCurrentLocale();
  await settle();
  expect(await LanguageHelper.getCurrentLocale()).toBe('hi');
});
