/*
 * Pins down which sentence the agent reads for a failed request, and how it is shown. The first
 * tests run raw failures through errorHandler and look at the resulting error record; the later
 * ones hand such results, or bare bodies and exceptions, to the helpers that pick a sentence,
 * toast it or open a dialog. Remote texts are shared state: a test that sets them changes what
 * later lookups find, so they are put back to an empty object after each test. Toasts and dialogs
 * are read back through the remote control of the development host.
 */
import { remote } from '../../dev/host/remoteControl';
import { ErrorConstantsConfig } from '../config/families/ErrorConstantsConfig';
import { AppContext } from '../context/AppContext';
import { errorHandler, getConfigErrorCodeMessage } from './errorHandler';
import {
  getErrorMsg,
  handleGenericError,
  hasFailed,
  showGenericErrorAlert,
  toastFailure,
} from './getErrorMsg';

/**
 * The last resort when neither the failure nor the text table yields words. Unlike GENERIC below,
 * it still appears when the remote table has blanked its entries.
 */
const WRONG = 'Something went wrong. Please try again';
/**
 * Must equal the GENERIC_ERROR entry of ERROR_CODE_MESSAGES word for word.
 */
const GENERIC = 'Internal server error. Please try again.';

/**
 * Each call replaces the remote texts set before instead of adding to them. Await it, or a lookup
 * may still see the former texts.
 */
const setRemoteTexts = async (value: object) => {
  AppContext.getInstance();
  await ErrorConstantsConfig.clazz.getInstance().Config.setTo(value);
};

// An empty object brings the built-in sentences back, so the cases do not depend on the order in
// which they run.
afterEach(() => setRemoteTexts({}));

// The columns are case name, failure, tokenRequired and expected sentence. Status 412 with a body
// beats even a known code such as BANNED, but without a body it gives the generic sentence. Status
// 500 has its own sentence only when the body is missing; an empty object as body leads to WRONG.
// The code 'constructor' guards against finding a member that every object inherits. With
// tokenRequired false, the sign-in wording applies and codes such as SIM_ALREADY_MAPPED are
// unknown; undefined takes the parameter's default.
test.each<[string, unknown, boolean | undefined, string]>([
  ['412 with any body', { status: 412, data: { code: 'BANNED' } }, true, 'Session has expired. Retry Again'],
  ['412 without body', { status: 412 }, true, GENERIC],
  ['500 without body', { status: 500, data: null }, true, 'Internal Server error, Please try after sometime'],
  ['500 with an empty body', { status: 500, data: {} }, true, WRONG],
  [
    'a known code wins over the message',
    { status: 400, data: { code: 'INVALID_OTP', message: 'no' } },
    undefined,
    'Invalid passcode. Please re-enter valid passcode',
  ],
  ['an unknown code', { status: 400, data: { code: 'NEW', message: 'Shop is shut' } }, true, 'Shop is shut'],
  ['a code named like a method', { status: 400, data: { code: 'constructor' } }, true, WRONG],
  ['words in the context', { status: 400, data: { context: { message: 'Inner' } } }, true, 'Inner'],
  [
    'sign-in has its own words',
    { status: 400, data: { code: 'INVALID_OTP' } },
    false,
    'Invalid OTP. Please re-enter valid OTP',
  ],
  ['sign-in does not know other codes', { status: 400, data: { code: 'SIM_ALREADY_MAPPED' } }, false, WRONG],
  ['sign-in without an answer', { status: 503 }, false, GENERIC],
  ['an error of the host', new Error('host'), true, GENERIC],
  ['nothing at all', undefined, true, GENERIC],
])('%s', async (_case, failure, tokenRequired, text) => {
  const result = await errorHandler(failure, tokenRequired);
  expect(result.error.errorMsg).toBe(text);
});

// Code X has no entry in the table, so the sentence is the body's own message, 'Wait'. Status 779
// gets no special wording here.
test('the result carries the failure, its body and the error', async () => {
  const data = { code: 'X', message: 'Wait' };
  expect(await errorHandler({ status: 779, isSuccessFul: false, data })).toEqual({
    status: 779,
    isSuccessFul: false,
    data,
    error: { statusCode: 779, errorData: data, errorMsg: 'Wait', displayMode: 'TOAST' },
  });
  // An exception has neither status nor body: data becomes an empty object while errorData stays
  // undefined. toEqual treats an undefined property like an absent one, so this does not tell
  // whether a status key exists.
  expect(await errorHandler(new Error('host'))).toEqual({
    data: {},
    error: { statusCode: undefined, errorData: undefined, errorMsg: GENERIC, displayMode: 'TOAST' },
  });
});

test('remote texts replace single ones; a blanked or broken table never leaves the agent without words', async () => {
  // INVALID_OTP is replaced and NEW is added, while BANNED keeps its built-in text: the remote
  // table is merged over the built-in one entry by entry.
  await setRemoteTexts({ errorCodeMessages: { INVALID_OTP: 'Try the new one', NEW: 'New text' } });
  expect(getConfigErrorCodeMessage('INVALID_OTP')).toBe('Try the new one');
  expect(getConfigErrorCodeMessage('NEW')).toBe('New text');
  expect(getConfigErrorCodeMessage('BANNED')).toMatch(/exceeded/);

  // A blank or null entry still overrides the built-in text. The lookup then finds no words, and
  // errorHandler falls to WRONG instead of going back to the built-in sentence. NEW is gone
  // because this call replaced the earlier texts.
  await setRemoteTexts({ errorCodeMessages: { GENERIC_ERROR: '', TOKEN_AUTH_ERROR: null } });
  expect(getConfigErrorCodeMessage('NEW')).toBeUndefined();
  expect((await errorHandler(new Error('host'))).error.errorMsg).toBe(WRONG);
  expect((await errorHandler({ status: 412, data: {} })).error.errorMsg).toBe(WRONG);

  // A null table takes the built-in texts away as well: BANNED no longer finds its sentence, so
  // the message in the body is used.
  await setRemoteTexts({ errorCodeMessages: null });
  const result = await errorHandler({ status: 400, data: { code: 'BANNED', message: 'Own words' } });
  expect(result.error.errorMsg).toBe('Own words');
});

test('the agent reads the sentence in a toast or a dialog', async () => {
  const result = await errorHandler({ status: 400, data: { message: 'Shop is shut' } });
  // With false as second argument the sentence is only returned, which is why the toast list is
  // still empty. Without that argument the same call also shows it.
  expect(handleGenericError(result, false)).toBe('Shop is shut');
  expect(remote.toasts()).toEqual([]);
  expect(handleGenericError(result)).toBe('Shop is shut');
  expect(remote.toasts()).toEqual(['Shop is shut']);

  // The callback must wait for the press: it runs once, after 'Ok', and receives false and the
  // error record. The sentence itself is returned at once, without waiting for the agent.
  const onRead = jest.fn();
  expect(showGenericErrorAlert(result, onRead)).toBe('Shop is shut');
  const [dialog] = remote.dialogs();
  expect(dialog).toMatchObject({ title: 'Error', message: 'Shop is shut' });
  expect(onRead).not.toHaveBeenCalled();
  dialog?.press('Ok');
  expect(onRead.mock.calls).toEqual([[false, result.error]]);

  // Both helpers answer undefined for a result without an error, so a caller may pass a success
  // through them.
  const success = { data: {}, error: undefined };
  expect([handleGenericError(success), showGenericErrorAlert(success)]).toEqual([undefined, undefined]);
  // getErrorMsg differs from the two helpers above: given nothing at all, it still returns a
  // sentence.
  expect([getErrorMsg(result), getErrorMsg(undefined)]).toEqual(['Shop is shut', WRONG]);
});

/**
 * A body that reports failure by its own flag, as can happen with status 200.
 */
const refusal = { success: false, message: 'Shop is shut' };

// The cases fix the order of sources: the error record's errorMsg, then the body's message, then
// the message in its context. Empty or blank words are passed over, as ' ' gives way to 'Too far',
// and a message that is an object is not taken as a sentence. In a bare body, the message beside
// success: false wins over the one nested in data. The 'Done' of a success and the technical text
// of an exception must not reach the agent, so both end in WRONG.
it.each([
  ['an error record before the body', { data: refusal, error: { errorMsg: 'No stock' } }, 'No stock'],
  ['a refusal with status 200', { data: refusal }, 'Shop is shut'],
  ['a refusal beside an empty error record', { data: refusal, error: { errorMsg: '' } }, 'Shop is shut'],
  ['words in the context', { data: { message: ' ', context: { message: 'Too far' } } }, 'Too far'],
  ['a bare body', { ...refusal, data: { message: 'Welcome' } }, 'Shop is shut'],
  ['a bare error record', { errorMsg: 'No stock' }, 'No stock'],
  ['a refusal without words', { data: { success: false, message: { en: 'x' } }, error: {} }, WRONG],
  ['a success that lacks its data', { data: { success: true, message: 'Done', data: null } }, WRONG],
  ['an exception', new TypeError('x is not a function'), WRONG],
  ['nothing', null, WRONG],
])('has a sentence for %s', (_, failure, sentence) => {
  toastFailure(failure);
  // Comparing the whole list also proves that one failure gives exactly one toast.
  expect(remote.toasts()).toEqual([sentence]);
});

// The second argument replaces only the last resort: the refusal keeps its own message, while {}
// yields GENERIC. An empty string would leave the agent without words, so WRONG is used instead.
it("takes the caller's general sentence last, unless it is empty", () => {
  expect(getErrorMsg({ data: refusal }, GENERIC)).toBe('Shop is shut');
  expect([getErrorMsg({}, GENERIC), getErrorMsg({}, '')]).toEqual([GENERIC, WRONG]);
});

// Failure needs a sign of its own, here an error record with words or success: false. A body
// without a success flag, such as { id: 1 }, or null as data does not count as failed.
it.each([
  [{ data: {}, error: { errorMsg: 'No stock' } }, true],
  [{ data: refusal }, true],
  [{ data: { success: true } }, false],
  [{ data: { id: 1 } }, false],
  [{ data: null }, false],
])('tells whether %j has failed', (result, failed) => {
  expect(hasFailed(result)).toBe(failed);
});
