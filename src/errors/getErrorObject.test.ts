/*
 * Checks which texts getErrorObject gives for a failure: the entry for module and code first, then
 * the backend's words, then the defaults. The cases share the global locale and settings, so the
 * locale is put back after each test, while the settings written by the last test stay in place.
 */
import { AppConfig } from '../config/families/general/AppConfig';
import { AppContext } from '../context/AppContext';
import { Translator } from '../utils/Translator';
import { getErrorObject } from './getErrorObject';

/**
 * Status 400 stands for an ordinary refusal; a case passes its own status only when the status
 * matters.
 */
const failure = (code?: string, message?: string, status = 400) => ({ status, data: { code, message } });
const DEFAULT_TITLE = 'Something went wrong';
const DEFAULT_MESSAGE = 'We could not complete your request. Please try again after some time';

afterEach(() => Translator.setCurrentLocale('en'));

test('a known code of the module shows its own texts', async () => {
  // The backend's word 'sql' must not reach the agent, because a known entry brings its own
  // message.
  expect(await getErrorObject(failure('DAO_ERROR', 'sql'), 'LEAD_MANAGEMENT')).toEqual({
    title: 'Lead not saved',
    message: 'We could not save the lead. Please try again after some time',
    code: 'DAO_ERROR',
    buttonCta: '',
    recourseInfo: '',
  });
});

test('a known code keeps its built-in texts when the settings cannot be read', async () => {
  // Only the next getInstance call throws, which is the one made while the mapping is read.
  jest.spyOn(AppContext, 'getInstance').mockImplementationOnce(() => {
    throw new Error('settings');
  });
  expect(await getErrorObject(failure('DAO_ERROR'), 'LEAD_MANAGEMENT')).toMatchObject({
    title: 'Lead not saved',
  });
});

// Each row holds the case name, the failure and the expected message. Without a code the status
// decides and the backend's words are ignored; with one, even status 779 is passed over.
test.each<[string, unknown, string]>([
  [
    'a long poll that ran out',
    { status: 779 },
    'We have not received an answer yet. Please try again after some time',
  ],
  ['no connection', { status: 780 }, DEFAULT_MESSAGE],
  ['words without a code', failure(undefined, 'sql'), DEFAULT_MESSAGE],
  ['an error of the host', new Error('host'), DEFAULT_MESSAGE],
  ['nothing at all', undefined, DEFAULT_MESSAGE],
  ['an unknown code with words', failure('NEW', 'Lead is closed'), 'Lead is closed'],
  ['an unknown code without words', failure('NEW'), DEFAULT_MESSAGE],
  ['a code beats the status', failure('NEW', 'Lead is closed', 779), 'Lead is closed'],
])('%s', async (_case, failed, message) => {
  expect((await getErrorObject(failed, 'LEAD_MANAGEMENT')).message).toBe(message);
});

test('a caller without a module name asks for the bare code, own entries only', async () => {
  const shown = { title: DEFAULT_TITLE, message: DEFAULT_MESSAGE };
  // The entry is stored as LEAD_MANAGEMENT_DAO_ERROR, so the bare DAO_ERROR finds nothing and gets
  // the defaults.
  expect(await getErrorObject(failure('DAO_ERROR'))).toMatchObject({ ...shown, code: 'DAO_ERROR' });
  // Every plain object inherits 'constructor', so a lookup that went beyond own entries would find
  // something here.
  expect(await getErrorObject(failure('constructor'))).toMatchObject({ ...shown, code: 'constructor' });
  expect(await getErrorObject(failure('NEW', 'words'), '', false)).toEqual({
    title: '',
    message: '',
    image: '',
    code: 'NEW',
  });
});

test('default texts follow the language, and remote entries may hold plain texts', async () => {
  // The object is fetched in English but read after the switch to Hindi, so its message has to be
  // looked up on reading, not stored.
  const shown = await getErrorObject(undefined);
  Translator.setCurrentLocale('hi');
  expect(shown.message).toMatch(/अनुरोध/);

  AppContext.getInstance();
  await AppConfig.clazz
    .getInstance()
    .Config.setTo({ errorCodeMapping: { FORMS_SHUT: { title: 'Forms are shut', navKey: 'help' } } });
  // Module FORMS and code SHUT join to the key FORMS_SHUT; a title that is no translation key
  // comes back as it stands.
  expect(await getErrorObject(failure('SHUT'), 'FORMS')).toMatchObject({
    title: 'Forms are shut',
    message: '',
    navKey: 'help',
  });
});
