/*
 * Checks the order in which the tables are searched, what comes back when none has a text, and how
 * placeholders are filled. Language and remote tables are static and outlive a test, so they are
 * reset before each one.
 */
import { Translator } from './Translator';

const failures: string[] = [];
const onFailure = (error: unknown) => failures.push(String(error));

const translator = new Translator(
  'COMMON',
  {
    en: {
      error: { network: 'Local en', only_en: 'Only en' },
      hello: 'Hi {{name}}, {{name}}! {{left}}',
      none: '',
    },
    hi: { error: { network: 'Local hi' } },
  },
  onFailure,
);

beforeEach(() => {
  failures.length = 0;
  Translator.setCurrentLocale('hi');
  Translator.updateNetworkLocaleConfigMap('hi', {});
  Translator.updateNetworkLocaleConfigMap('en', {});
});

test('remote texts come before local ones, the current language before English', () => {
  const texts = [translator.translate('error.network')];
  Translator.updateNetworkLocaleConfigMap('en', { error: { network: 'Remote en' } });
  texts.push(translator.translate('error.network'));
  Translator.updateNetworkLocaleConfigMap('hi', { error: { network: 'Remote hi' } });
  texts.push(translator.translate('error.network'));
  expect(texts).toEqual(['Local hi', 'Remote en', 'Remote hi']);
  expect(translator.translate('error.only_en')).toBe('Only en');
});

test('a locale of the call replaces the current one for the local tables', () => {
  // Remote tables are still searched by the current locale, but both are empty here.
  expect(translator.translate('error.network', null, '', 'en')).toBe('Local en');
});

test('a missing key gives the fallback with a report, or itself without one', () => {
  expect(translator.translate('error.gone')).toBe('error.gone');
  expect(failures).toEqual([]);
  expect(translator.translate('error.gone', null, 'Sorry')).toBe('Sorry');
  expect(failures).toEqual(['Error: Bundle: COMMON No value for key error.gone locale hi']);
});

// 'error' names a section, which is no text, and the empty key is turned away before any lookup.
test.each(['Please try again after sometime.', 'error', 'error.missing.network', 'constructor.name', ''])(
  '"%s" comes back unchanged',
  (text) => {
    expect(translator.translate(text)).toBe(text);
  },
);

test('an empty text is a text', () => {
  // The search goes on only past a missing value, so an empty text ends it.
  expect(translator.translate('none', null, 'fallback')).toBe('');
});

test('placeholders are filled everywhere and literally', () => {
  // `$&` would insert the match if it were used as a replacement pattern.
  expect(translator.translate('hello', { name: '$& (a+b)' })).toBe('Hi $& (a+b), $& (a+b)! {{left}}');
  expect(translator.translate('hello', {})).toBe('Hi {{name}}, {{name}}! {{left}}');
});

test('a section of the table takes no placeholders', () => {
  expect(translator.translate('error', { name: 'x' })).toBe('error');
  // The 'hi' section throws and is reported; the last look, into 'en', fails silently.
  expect(failures).toHaveLength(1);
});
