/*
 * Guards the shared error texts: the listed keys and those in the default error code mapping must
 * have a text in English and in Hindi, and a missing text must be reported.
 */
import { remote } from '../../dev/host/remoteControl';
import { DefaultErrorCodeMapping } from '../config/families/general/DefaultErrorCodeMapping';
import { Translator } from '../utils/Translator';
import { CommonLanguageTranslator } from './CommonLanguageTranslator';

const sharedKeys = [
  'general_errors.polling_exhaust_error.title',
  'general_errors.polling_exhaust_error.message',
  'general_errors.default_server_error.title',
  'general_errors.default_server_error.message',
  'error.default_error',
  'error.please_retry',
  'error.network_error',
  'error.server_error',
];
/**
 * Taken from the mapping itself, so a newly added error code is checked without a change here.
 */
const codeKeys = Object.values(DefaultErrorCodeMapping).flatMap(({ title, message }) => [title, message]);

test('every text that the error messages name exists in both languages', () => {
  const textsIn = (locale: string) => {
    Translator.setCurrentLocale(locale);
    return [...sharedKeys, ...codeKeys].map((key) => CommonLanguageTranslator.translate(key));
  };
  const [english, hindi] = [textsIn('en'), textsIn('hi')];
  // An empty mapping would let the checks below pass without testing a single error code.
  expect(codeKeys).not.toEqual([]);
  // A result that begins like a key, for example "error.server_error", counts as untranslated.
  expect(english.filter((text) => /^\w+\.\w/.test(text))).toEqual([]);
  // Each Hindi text needs at least one Devanagari character, so an English text left in the Hindi
  // bundle fails.
  expect(hindi.filter((text) => !/[\u0900-\u097f]/.test(text))).toEqual([]);
});

test('a text that is missing despite a fallback is reported twice: as exception and as event', () => {
  Translator.setCurrentLocale('en');
  expect(CommonLanguageTranslator.translate('gone.key', {}, 'Sorry')).toBe('Sorry');
  const errorMessage = 'Bundle: COMMON No value for key gone.key locale en';
  expect(remote.calls('ExceptionLogger.captureException')).toEqual([
    ['TRANSLATION_FAILURE', expect.objectContaining({ message: errorMessage })],
  ]);
  expect(remote.events('TRANSLATION_FAILURE')).toMatchObject([{ data: { errorMessage } }]);
});
