/*
 * Plays through a call for help on a simulated phone: holding the button, letting go, sending,
 * failing and opening the page again. Fake timers drive the countdown, while remote plays the
 * server and the position, so a test can keep an answer back and look at the page in between.
 * Beside the texts, the tests count requests, because one long press must send one alert, and a
 * failed alert must leave the way open for another.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { letTimePass } from '../../../../test/steps';
import { AppConstants } from '../../../constants/AppConstants';
import { AppContext } from '../../../context/AppContext';
import { AppServerTime } from '../../../context/AppServerTime';
import { UserContext } from '../../../context/UserContext';
import { LocationHelper } from '../../../device/LocationHelper';
import { ScreenLife } from '../../../navigation/ScreenLife';
import { SosContainer } from './SosContainer';
import { SosCountdown } from './SosCountdown';

const SOS = 'POST apis/merchant-onboarding/v1/fos-app/helpdesk/sos';
const { SOS_SENDING, SOS_SENT, SOS_FAILED, SOS_SENT_TEXT, SOS_CANCEL, LOCATION_ERROR } = AppConstants;

const open = () => renderScreen({ route: 'Sos', screen: SosContainer, beneath: ['ZubDashboard'] });
/**
 * The seconds are part of the label and change, so the button is looked up anew at each use. The
 * pattern accepts one or more spaces before the digit.
 */
const button = () => screen.getByLabelText(/^SOS +\d sec$/);
const press = () => fireEvent(button(), 'pressIn');
const letGo = () => fireEvent(button(), 'pressOut');

/** Else the phone remembers the position of an earlier test. */
const hasNeverBeenLocated = () =>
  jest.spyOn(AppContext.getInstance(), 'getLastKnownLocation').mockReturnValueOnce({});

beforeEach(() => {
  // Months count from 0, so this is ten in the evening of 10 June.
  jest.useFakeTimers({ now: new Date(2025, 5, 10, 22) });
  remote.moveTo(12.9, 77.6);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('holding for four seconds sends the position once; the alert stays for the rest of the day', async () => {
  remote.answer(SOS, { success: true, data: { ticketId: 'T1' } });
  const view = await open();
  press();
  // The press itself takes off the first second, so '4 sec' shows without a wait and the next
  // three texts follow a second apart. The wait after the loop completes the four seconds.
  for (const text of ['4 sec', '3 sec', '2 sec', '1 sec']) {
    await letTimePass(text === '4 sec' ? 0 : 1000);
    screen.getByText(text);
  }
  expect(remote.requests()).toEqual([]);
  await letTimePass(1000);
  screen.getByText(SOS_SENT);
  // The button is never let go here, and still no second request or event may follow.
  await letTimePass(5000);
  screen.getByText(SOS_SENT_TEXT);
  expect(remote.requests(SOS).map(({ body }) => body)).toEqual([{ latitude: 12.9, longitude: 77.6 }]);
  expect(remote.events('SOS_REQUESTED')).toHaveLength(1);
  view.unmount();

  const secondView = await open();
  await letTimePass(0);
  screen.getByText(SOS_SENT_TEXT);
  secondView.unmount();

  // Only about three hours later, but past midnight: the day counts, not the time that has passed.
  jest.setSystemTime(new Date(2025, 5, 11, 1));
  await open();
  await letTimePass(0);
  screen.getByText('5 sec');
});

test('while the alert is on its way nobody is said to have it', async () => {
  // Clears what was recorded before, so that the calls compared below are those of this test.
  const readOut = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const held = remote.hold(SOS);
  await open();
  press();
  // Six seconds more than the countdown needs, with the answer still held back.
  await letTimePass(10_000);
  screen.getByText(SOS_SENDING);
  expect(screen.queryByText(SOS_SENT)).toBeNull();
  expect(screen.queryByText(SOS_SENT_TEXT)).toBeNull();
  expect(readOut.mock.calls).toEqual([[SOS_SENDING]]);
  await act(async () => held.answer({ success: true, data: { ticketId: 'T1' } }));
  screen.getByText(SOS_SENT);
  screen.getByText(SOS_SENT_TEXT);
  expect(readOut).toHaveBeenLastCalledWith(`${SOS_SENT} ${SOS_SENT_TEXT}`);
});

test.each([0, 2000])('letting go after %i ms sends nothing', async (ms) => {
  await open();
  press();
  // At 0 the wait is left out altogether, so the release follows the press with no time in
  // between.
  if (ms) {
    await letTimePass(ms);
  }
  letGo();
  // Longer than a whole countdown, so a timer that ran on after the release would show up as a
  // request.
  await letTimePass(10_000);
  screen.getByText('5 sec');
  expect(remote.requests()).toEqual([]);
});

test('letting go after the alert has gone out changes nothing', () => {
  const secondsLeft = jest.fn();
  const ended = jest.fn();
  // Used without the screen, because the page no longer shows the button once the countdown has
  // ended, and release and start could not be reached through it.
  const countdown = new SosCountdown({ secondsLeft, ended }, new ScreenLife());
  countdown.start();
  jest.advanceTimersByTime(4000);
  countdown.release();
  countdown.start();
  jest.advanceTimersByTime(10_000);
  expect(secondsLeft).toHaveBeenLastCalledWith(0);
  expect(ended).toHaveBeenCalledTimes(1);
});

test('leaving the screen stops the countdown', async () => {
  await open();
  press();
  await letTimePass(2000);
  fireEvent.press(screen.getByLabelText(SOS_CANCEL));
  await letTimePass(10_000);
  expect(openRouteNames()).toEqual(['ZubDashboard']);
  expect(remote.requests()).toEqual([]);
});

// The second row has status 200, so the success flag in the body must be looked at as well.
test.each([
  ['a refusal', { success: false, message: 'No team on duty' }, 400],
  ['an answer without words', { success: false }, 200],
])('%s shows as a failure and is forgotten', async (_, body, status) => {
  remote.answer(SOS, body, status);
  const view = await open();
  press();
  await letTimePass(4000);
  screen.getByText(SOS_FAILED);
  expect(screen.queryByText(SOS_SENT)).toBeNull();
  expect(screen.queryByText(SOS_SENT_TEXT)).toBeNull();
  // A stored status would make the next visit show a sent alert instead of the button.
  expect(remote.stored('SOS_STATUS')).toBeNull();
  view.unmount();
  await open();
  screen.getByText('5 sec');
});

test('an agent who has closed the page still learns that the alert did not go out', async () => {
  const held = remote.hold(SOS);
  await open();
  press();
  await letTimePass(4000);
  // With the page gone before the answer, the failure reaches the agent as a toast.
  await act(async () => remote.pressBack());
  await act(async () => held.answer({ success: false }));
  expect(remote.toasts()).toEqual(['SOS failed: Something went wrong. Please try again']);
});

test('an alert called before the phone knows its position goes out with the first one', async () => {
  // Does nothing until the phone is asked for its position; then it holds the success callback of
  // that request, and the test calls it when it wants the position found.
  let found: (position: object) => void = () => {};
  remote.answerCall('Geolocation.getCurrentPosition', (_options, success) => {
    found = success as typeof found;
  });
  remote.answer(SOS, { success: true, data: { ticketId: 'T1' } });
  await open();
  press();
  // The countdown is long over, but without a position the request has to wait, and the page says
  // that it is sending.
  await letTimePass(10_000);
  screen.getByText(SOS_SENDING);
  expect(remote.requests()).toEqual([]);
  await act(async () => found({ coords: { latitude: 12.9, longitude: 77.6, accuracy: 5 }, timestamp: 1 }));
  screen.getByText(SOS_SENT);
  // Leaves time for a second alert, which must not come.
  await letTimePass(20_000);
  expect(remote.requests(SOS)).toHaveLength(1);
});

test.each<[string, () => void]>([
  ['never answers', () => remote.answerCall('Geolocation.getCurrentPosition', () => {})],
  ['finds none', () => remote.failPosition(3)],
])(
  'indoors, where the phone %s, the last known position goes out, and no dialog is in the way',
  async (_way, goIndoors) => {
    remote.answer(SOS, { success: true, data: { ticketId: 'T1' } });
    const locate = (callback?: () => void) => act(async () => void LocationHelper.enableLocation(callback));
    // This search still succeeds and gives the phone a position to remember; goIndoors then takes
    // away the means to find a new one.
    await locate();
    goIndoors();
    await locate();
    await open();
    // Another screen's search ends here too.
    await locate(() => {});
    await letTimePass(1000);
    expect(screen.queryByText('Location Error')).toBeNull();
    // Compared by identity at the end: sending the remembered position must not make it the
    // current one.
    const current = AppContext.getInstance().getCurrentLocation();
    press();
    await letTimePass(20_000);
    screen.getByText(SOS_SENT);
    expect(remote.requests(SOS).map(({ body }) => body)).toEqual([{ latitude: 12.9, longitude: 77.6 }]);
    expect(AppContext.getInstance().getCurrentLocation()).toBe(current);
  },
);

test('a phone that finds its position only after the first search still sends it', async () => {
  remote.answer(SOS, { success: true, data: { ticketId: 'T1' } });
  hasNeverBeenLocated();
  remote.failPosition(3);
  await open();
  await letTimePass(1000);
  // The search made at opening has failed by now; one made from here on succeeds.
  remote.failPosition(null);
  press();
  await letTimePass(5000);
  screen.getByText(SOS_SENT);
});

test('without a position nothing is sent, and the agent is told so', async () => {
  hasNeverBeenLocated();
  remote.answerCall('Geolocation.getCurrentPosition', () => {});
  await open();
  press();
  // Four seconds go to the countdown, which leaves fifteen in which the wait for a position must
  // end in a failure.
  await letTimePass(19_000);
  screen.getByText(SOS_FAILED);
  screen.getByText(LOCATION_ERROR);
  expect(remote.requests()).toEqual([]);
});

test('the next agent on the phone can call for help on the same day', async () => {
  UserContext.getInstance().setUserInfo({ userId: 'AG1' });
  const held = remote.hold(SOS);
  const view = await open();
  press();
  await letTimePass(5000);
  view.unmount();
  // The first agent's alert is still unanswered at this point. Its success arrives under the
  // second agent and must not count as that agent's own.
  UserContext.getInstance().setUserInfo({ userId: 'AG2' });
  await act(async () => held.answer({ success: true, data: { ticketId: 'T1' } }));

  await open();
  await letTimePass(0);
  screen.getByText('5 sec');
});

test('a clock that was hours ahead at one call for help does not take away the next day’s', async () => {
  // An hour has 3,600,000 milliseconds, so an ahead of 5 moves the clock of remote by minus five
  // hours, and -5 by plus five. The sync comes last, when both clocks are set.
  const setClock = async (phone: Date, ahead: number) => {
    jest.setSystemTime(phone);
    remote.moveClock(-ahead * 3_600_000);
    await AppServerTime.syncServerDateToAppDate();
  };
  remote.answer(SOS, { success: true });
  // The phone says one at night on the 11th but is five hours ahead, so it is really eight in the
  // evening of the 10th.
  await setClock(new Date(2025, 5, 11, 1), 5);
  const view = await open();
  press();
  await letTimePass(5000);
  screen.getByText(SOS_SENT);
  view.unmount();

  // Now the phone is five hours behind, and ten in the morning means three in the afternoon of the
  // 11th. The phone showed the same date at both calls; only the corrected time tells the two days
  // apart.
  await setClock(new Date(2025, 5, 11, 10), -5);
  await open();
  await letTimePass(0);
  screen.getByText('5 sec');
});
