/*
 * Drives the passcode dialog through its labels and buttons, with the service answered by `remote`
 * and time moved by hand. Before each test a passcode is sent and the dialog rendered, so each
 * test begins with one SEND request made, token `t1` and a running countdown. The tests then check
 * what was requested, what the store holds and what is on the screen. Their time sums depend on
 * `press`, which itself uses up a second.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Modal, TextInput } from 'react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { letTimePass } from '../../../../test/steps';
import { ScreenLife } from '../../../navigation/ScreenLife';
import { AppStore } from '../../../store/AppStore';
import { OTPVerification } from './OTPVerification';
import { sendOTP } from './sendOTP';

const SEND = 'POST apis/merchant-onboarding/v3/fos-app/otp/send';
const VERIFY = 'POST apis/merchant-onboarding/v3/fos-app/otp/verify';
const receiver = { phoneNumber: '9000000001', profileType: 'ACQUIRER' };
/**
 * The same object goes to `sendOTP` and to the component, which shows its dialog only for the life
 * that the passcode was sent for.
 */
const life = new ScreenLife();
const onSuccess = jest.fn();
const onClose = jest.fn();

const box = (place: number) => screen.getByLabelText(`Passcode digit ${place}`);
/**
 * Empty boxes still leave their dashes: five empty ones read '----', and '1-2---' means that only
 * the first two are filled.
 */
const digits = () => [1, 2, 3, 4, 5].map((place) => box(place).props.value).join('-');
/**
 * Puts one digit in each box from the first on, so '123' leaves boxes 4 and 5 empty.
 */
const type = (passcode: string) => {
  for (const [i, digit] of [...passcode].entries()) fireEvent.changeText(box(i + 1), digit);
};
const backspace = (place: number) =>
  fireEvent(box(place), 'keyPress', { nativeEvent: { key: 'Backspace' }, preventDefault() {} });
/**
 * The second before the touch counts in the countdown tests: this 1000 and a wait of 119000 make
 * up a pause of 120 seconds.
 */
const press = async (text: string) => {
  await letTimePass(1000);
  fireEvent.press(screen.getByText(text));
  await letTimePass(0);
};
const isOpen = () => AppStore.getState().modal.openOTP;
/**
 * A refusal with status 400. `context` can carry `retryAfter`, the length of the pause in seconds.
 */
const fail = (code: string, message: string, context: object) =>
  remote.answer(VERIFY, { success: false, code, message, context }, 400);

beforeEach(async () => {
  // Has to come before the render, because mounting the dialog starts its countdown.
  jest.useFakeTimers();
  jest.clearAllMocks();
  remote.answer(SEND, { success: true, data: { token: 't1' } });
  // Without this the component draws nothing, as no passcode would have been asked for under this
  // life.
  await AppStore.dispatch(sendOTP(life, 'TEST', receiver));
  await renderScreen(
    <OTPVerification profileType="ACQUIRER" life={life} onSuccess={onSuccess} onCloseOTPModal={onClose} />,
  );
});

afterEach(() => jest.useRealTimers());

test('the keyboard opens once the dialog shows: before that a phone has none for it', async () => {
  const focus = jest.spyOn(screen.UNSAFE_getAllByType(TextInput)[0]?.instance, 'focus');
  await letTimePass(1000);
  expect(focus).not.toHaveBeenCalled();
  // Only the modal's show event starts the 100 ms wait for the focus. The second that passed
  // before it must not.
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  await letTimePass(100);
  expect(focus).toHaveBeenCalledTimes(1);
});

test('digits can be corrected from the box behind them', async () => {
  type('123');
  // Box 4 is empty, so the digit in box 3 goes instead.
  backspace(4);
  expect(digits()).toBe('1-2---');
  backspace(2);
  backspace(1);
  // The first box is already empty and none stands before it, so nothing changes.
  backspace(1);
  expect(digits()).toBe('----');
});

test('digits typed faster than the focus moves are not lost, and take the place of none', () => {
  fireEvent.changeText(box(1), '1');
  fireEvent.changeText(box(1), '12');
  expect(digits()).toBe('1-2---');
  // The digits run on from box 2 to box 5, and the two left over are dropped.
  fireEvent.changeText(box(2), '234567');
  expect(digits()).toBe('1-2-3-4-5');
  // Box 2 already holds a digit, so the extra 9 does not replace it.
  fireEvent.changeText(box(1), '19');
  expect(digits()).toBe('1-2-3-4-5');
});

test('a verified passcode hands its session to the host and closes the dialog', async () => {
  remote.answer(VERIFY, { success: true, data: { verified: true, sessionToken: 's1' } });
  type('12345');
  fireEvent(box(5), 'submitEditing');
  // The second submit comes while the first is still being verified, and must not make a second
  // request.
  fireEvent(box(5), 'submitEditing');
  await letTimePass(0);
  expect(remote.requests(VERIFY).map(({ body }) => body)).toEqual([
    { phoneNumber: '9000000001', token: 't1', otp: '12345', profileType: 'ACQUIRER' },
  ]);
  expect(remote.calls('SET_TOKEN.setToken')).toEqual([['s1']]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);
  expect(AppStore.getState().otp.token).toBe('');
});

test.each([
  [{ success: false, message: 'Wrong passcode' }, 'Wrong passcode'],
  [{ success: true, message: 'Done', data: { verified: false } }, 'Something went wrong. Please try again'],
])('the answer %j with status 200 is no success, and says so', async (body, text) => {
  remote.answer(VERIFY, body);
  type('12345');
  await press('SUBMIT');
  expect(screen.getByText(text)).toBeTruthy();
  expect(onSuccess).not.toHaveBeenCalled();
  expect(isOpen()).toBe(true);
});

test('after too many tries the service is left alone until its time is over', async () => {
  fail('LOCKED', 'Too many tries', { retryAfter: 120 });
  type('12345');
  await press('SUBMIT');
  expect(screen.getByText('Too many tries')).toBeTruthy();
  // A refusal empties all the boxes, so the passcode has to be typed again.
  expect(digits()).toBe('----');
  type('12345');
  await press('SUBMIT');
  expect(remote.requests(VERIFY)).toHaveLength(1);
  // A tick shows the count before lowering it: one second into the pause the text is still 02:00
  // while 119 remain.
  expect(screen.getByText(/02:00/)).toBeTruthy();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(isOpen()).toBe(true);
  // With the second spent in the last press this makes 120, which ends the pause. The digits typed
  // during it are still in place.
  await letTimePass(119000);
  await press('SUBMIT');
  expect(remote.requests(VERIFY)).toHaveLength(2);
});

test('a resend that the service answers with a pause stops the tries for as long', async () => {
  await letTimePass(60000);
  // The send succeeds and still carries a pause, which takes the place of the ordinary countdown.
  remote.answer(SEND, { success: true, data: { token: 't2' }, context: { retryAfter: 120 } });
  await press('RESEND');
  type('12345');
  await press('SUBMIT');
  await letTimePass(60000);
  await press('SUBMIT');
  expect(remote.requests(VERIFY)).toEqual([]);
  await letTimePass(60000);
  await press('SUBMIT');
  expect(remote.requests(VERIFY)[0]?.body).toMatchObject({ token: 't2' });
});

test('after a refusal that is dealt with elsewhere the passcode can be sent again', async () => {
  fail('SMS_VERIFICATION_EXPIRED', '', {});
  type('12345');
  await press('SUBMIT');
  // Nothing is typed in between, so a second request shows that the boxes kept their digits and
  // that the first try is no longer in progress.
  await press('SUBMIT');
  expect(remote.requests(VERIFY)).toHaveLength(2);
});

test('after the countdown the passcode can be asked for again, or the dialog closed', async () => {
  await letTimePass(1000);
  expect(screen.getByText(/00:59/)).toBeTruthy();
  // The countdown is still running, so the button is disabled and the only request is the one made
  // before the test.
  await press('RESEND');
  expect(remote.requests(SEND)).toHaveLength(1);
  await letTimePass(58000);
  await press('RESEND');
  expect(remote.requests(SEND)).toHaveLength(2);
  await letTimePass(60000);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);
});

test('a passcode that could not be sent opens nothing', async () => {
  fireEvent.press(screen.getByLabelText('Close'));
  remote.fail(SEND, 400, 'X', 'No such merchant');
  const callback = jest.fn();
  await AppStore.dispatch(sendOTP(life, 'TEST', receiver, callback));
  expect(callback).toHaveBeenCalledWith(false, expect.anything());
  expect(remote.toasts()).toEqual(['No such merchant']);
  expect(AppStore.getState().ajaxStatus.state).toBe('completed');
});
