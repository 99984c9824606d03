/*
 * Runs the lead's meeting screen against a simulated phone and server, from the position through
 * the start request to the countdown. The tests set the server's answer first, because opening the
 * screen already sends the request. Time is then moved by hand, and the list of open routes shows
 * whether the meeting has ended. A further group checks that nothing of the meeting goes on once
 * the lead has left.
 */
import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { letTimePass, topRoute, topRouteName } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { StartMeeting } from './StartMeeting';

const START = 'POST apis/sarnet/v1/meeting/start';
const open = () => renderScreen({ route: 'StartMeeting', screen: StartMeeting, beneath: ['ZubDashboard'] });

// Fake timers have to be in place before the screen opens, or the countdown would run on real
// seconds.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('counts down from three minutes by itself, and ends the meeting at zero', async () => {
  remote.moveTo(12.9, 77.6);
  // The answer names no remaining time, so the default of 180 seconds applies.
  remote.answer(START, { success: true, data: {} });
  await open();
  expect(remote.lastRequest(START)?.body).toEqual({ meetingLocation: { lat: 12.9, lon: 77.6 } });
  screen.getByText('Time remaining: 03:00');
  // 179 ticks leave 180 - 179 = 1 second, which must not yet end the meeting.
  await letTimePass(179_000);
  screen.getByText('Time remaining: 00:01');
  expect(openRouteNames()).toEqual(['ZubDashboard', 'StartMeeting']);
  await letTimePass(1000);
  expect(openRouteNames()).toEqual(['ZubDashboard', 'StartMeeting', 'MeetingCompleted']);
  // Five more seconds must not push a second MeetingCompleted, which shows that the interval was
  // stopped at zero.
  await letTimePass(5000);
  expect(openRouteNames()).toHaveLength(3);
});

// A negative time is raised to 0, so -5 takes the same way as 0 and no interval is started.
test.each([0, -5])('a meeting with %d seconds left is over at once', async (remainingTime) => {
  remote.answer(START, { success: true, data: { qrIntent: 'q', remainingTime } });
  await open();
  expect(topRouteName()).toBe('MeetingCompleted');
});

test('a text too long for a QR code is reported, and the meeting goes on', async () => {
  remote.answer(START, { success: true, data: { qrIntent: 'q'.repeat(5000) } });
  await open();
  screen.getByText('Time remaining: 03:00');
  expect(remote.calls('ExceptionLogger.captureException')).toHaveLength(1);
});

test('a refusal is shown, and stays readable beneath its message', async () => {
  remote.fail(START, 400, 'X', 'You lead another meeting');
  await open();
  expect(topRoute()).toEqual({
    name: 'ErrorModal',
    params: { heading: 'ERROR', body: 'You lead another meeting' },
  });
  // The modal lies above the screen, so the text beneath it is found only among hidden elements.
  screen.getByText('You lead another meeting', { includeHiddenElements: true });
});

test.each<[string, (leave: () => Promise<void>) => Promise<void>]>([
  [
    'before the answer came',
    async (leave) => {
      const held = remote.hold(START);
      await open();
      await leave();
      // With one second left, a countdown started by mistake would end well within the ten seconds
      // that follow.
      await act(async () => held.answer({ success: true, data: { remainingTime: 1 } }));
    },
  ],
  [
    'before the position came',
    async (leave) => {
      let found: (position: object) => void = () => {};
      remote.answerCall('Geolocation.getCurrentPosition', (_options, success) => {
        found = success as typeof found;
      });
      await open();
      await leave();
      await act(async () => found({ coords: { latitude: 1, longitude: 2, accuracy: 5 } }));
      // Without a lead on the screen the server must not hear of a meeting at all.
      expect(remote.requests(START)).toEqual([]);
    },
  ],
  [
    'during the countdown',
    async (leave) => {
      remote.answer(START, { success: true, data: { qrIntent: 'q', remainingTime: 3 } });
      await open();
      await leave();
    },
  ],
])('leaving %s ends the meeting on this phone', async (_case, run) => {
  await run(() => act(async () => remote.pressBack()));
  await letTimePass(10_000);
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});

test('a meeting that ends beneath another screen tells it when the lead is back', async () => {
  remote.answer(START, { success: true, data: { remainingTime: 5 } });
  await open();
  await act(async () => NavigationHelper.push('AddMerchant'));
  // The five seconds run out under AddMerchant, and MeetingCompleted has to wait until that screen
  // is gone.
  await letTimePass(10_000);
  expect(topRouteName()).toBe('AddMerchant');
  await act(async () => NavigationHelper.goBack());
  expect(openRouteNames()).toEqual(['ZubDashboard', 'StartMeeting', 'MeetingCompleted']);
});
