/*
 * Tests the session countdown against a simulated host timer and a fake clock. Tests start or
 * clear sessions through the timer provider, the mounted countdown passes its state to a callback,
 * and the host's answer about the time left settles what happens at zero, on a return to the app
 * and at mount. The store's modal state shows whether the session was declared expired.
 */
import { remote } from '../../../dev/host/remoteControl';
import { letTimePass } from '../../../test/steps';
import { AppConfig } from '../../config/families/general/AppConfig';
import { AppContext } from '../../context/AppContext';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { AppStore } from '../../store/AppStore';
import { openOTPModal, openSessionExpiredModal } from '../../store/ModalActions';
import { type CountdownState, SessionCountdown } from './SessionCountdown';

const timer = new TimerDataProvider();
let drawn: CountdownState = { running: false, counter: 0 };
let countdown: SessionCountdown | undefined;
/**
 * Read anew at each host call, so a test can change the answer midway; a promise leaves the host's
 * answer open until the test resolves it.
 */
let timeLeft: number | Promise<number>;

const modal = () => AppStore.getState().modal;
const started = () => remote.calls('KycTimer.startKycTimer').map(([ms]) => ms);

/**
 * Removes the countdown before it, so that only one listens at a time, and lets the host's first
 * answer come in before the test goes on.
 */
const mount = async () => {
  countdown?.unmount();
  countdown = new SessionCountdown(AppStore.dispatch, (state) => {
    drawn = state;
  });
  countdown.mount();
  await letTimePass(0);
};

beforeEach(async () => {
  jest.useFakeTimers();
  timeLeft = 0;
  remote.answerCall('KycTimer.getTimeLeft', async () => timeLeft);
  await mount();
});

afterEach(() => {
  timer.clearTimer();
  countdown?.unmount();
  jest.useRealTimers();
});

test('without a session nothing is said to have expired', async () => {
  remote.leaveAndReturn();
  await letTimePass(100);
  expect(modal().openSessionExpired).toBe(false);
});

test('a session counts down each second and starts the host countdown once', async () => {
  timer.startTimer();
  expect(drawn).toEqual({ running: true, counter: 900 });
  await letTimePass(3000);
  expect(drawn.counter).toBe(897);
  timer.startTimer(120000);
  expect(drawn.counter).toBe(120);
  // The second start shortens the running countdown to 120 seconds, but the host keeps the one it
  // was first given.
  expect(started()).toEqual([900000]);
  timer.clearTimer();
  expect(drawn).toEqual({ running: false, counter: 0 });
  expect(remote.calls('KycTimer.stopKycTimer')).toHaveLength(1);
});

test('at zero the host decides: with time left the session goes on, without it ends', async () => {
  timer.startTimer(2000);
  timeLeft = 42900;
  await letTimePass(2000);
  // The host's 42,900 ms become 42 whole seconds; the rest is dropped.
  expect(drawn).toEqual({ running: true, counter: 42 });
  timeLeft = 0;
  await letTimePass(42000);
  expect(drawn.running).toBe(false);
  expect(timer.isTimerRunning()).toBe(false);
  // The session has already ended, but the dialog follows a moment later, within the next 100 ms.
  expect(modal().openSessionExpired).toBe(false);
  await letTimePass(100);
  expect(modal().openSessionExpired).toBe(true);
});

test('a return to the app follows the host, and leaves open what the agent works in', async () => {
  timer.startTimer(60000);
  AppStore.dispatch(openOTPModal());
  AppStore.dispatch(openSessionExpiredModal());
  timeLeft = 10000;
  remote.leaveAndReturn();
  await letTimePass(0);
  expect(drawn.counter).toBe(10);
  await letTimePass(100);
  // With 10 seconds left on the host, the expiry dialog is withdrawn while the passcode dialog
  // stays open.
  expect(modal()).toMatchObject({ openOTP: true, openSessionExpired: false });
});

test('the time in the background is taken off once', async () => {
  timer.startTimer();
  jest.setSystemTime(Date.now() + 180000);
  // After 180 seconds away the host has 720 of the 900 left, and one more second gives 719. Taking
  // the absence off a second time would give 539.
  timeLeft = 720000;
  remote.leaveAndReturn();
  await letTimePass(1000);
  expect(drawn.counter).toBe(719);
  expect([started(), remote.calls('KycTimer.stopKycTimer')]).toEqual([[900000], []]);
});

test('a countdown that the host kept is taken up again', async () => {
  timeLeft = 300000;
  await mount();
  expect(drawn).toEqual({ running: true, counter: 300 });
  expect(started()).toEqual([300000]);
  expect(timer.isTimerRunning()).toBe(true);
});

test('an answer about a session that has ended meanwhile does not revive it', async () => {
  timer.startTimer(60000);
  let answer: (ms: number) => void = () => {};
  timeLeft = new Promise((resolve) => {
    answer = resolve;
  });
  // The return asks the host, whose answer stays pending while the session is cleared; the 50
  // seconds it then reports must not start a new one.
  remote.leaveAndReturn();
  await letTimePass(0);
  timer.clearTimer();
  answer(50000);
  await letTimePass(0);
  expect(drawn.running).toBe(false);
  expect(timer.isTimerRunning()).toBe(false);
});

// The setting is in milliseconds and is cut to whole seconds: 120999 gives 120. Empty, unreadable
// or negative values fall back to 900 seconds.
test.each([
  ['900500', 900],
  ['', 900],
  ['soon', 900],
  [-5, 900],
  ['120999', 120],
])('the setting %j gives sessions of %i seconds', async (setting, seconds) => {
  AppContext.getInstance();
  await letTimePass(0);
  await AppConfig.clazz.getInstance().Config.setTo({ generalConfig: { SESSION_TIMER_REMAINING: setting } });
  await mount();
  timer.startTimer();
  expect(drawn.counter).toBe(seconds);
});
