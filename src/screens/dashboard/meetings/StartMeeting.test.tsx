import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { StartMeeting } from './StartMeeting';

const START = 'POST apis/sarnet/v1/meeting/start';
const open = () => renderScreen({ route: 'StartMeeting', screen: StartMeeting, beneath: ['ZubDashboard'] });
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('counts down from three minutes by itself, and ends the meeting at zero', async () => {
  remote.moveTo(12.9, 77.6);
  remote.answer(START, { success: true, data: {} });
  await open();
  expect(remote.lastRequest(START)?.body).toEqual({ meetingLocation: { lat: 12.9, lon: 77.6 } });
  screen.getByText('Time remaining: 03:00');
  await pass(179);
  screen.getByText('Time remaining: 00:01');
  expect(openRouteNames()).toEqual(['ZubDashboard', 'StartMeeting']);
  await pass(1);
  expect(openRouteNames()).toEqual(['ZubDashboard', 'StartMeeting', 'MeetingCompleted']);
  await pass(5);
  expect(openRouteNames()).toHaveLength(3);
});

test.each([0, -5])('a meeting with %d seconds left is over at once', async (remainingTime) => {
  remote.answer(START, { success: true, data: { qrIntent: 'q', remainingTime } });
  await open();
  expect(openRouteNames().at(-1)).toBe('MeetingCompleted');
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
  expect(openRoutes().at(-1)).toEqual({
    name: 'ErrorModal',
    params: { heading: 'ERROR', body: 'You lead another meeting' },
  });
  screen.getByText('You lead another meeting', { includeHiddenElements: true });
});

test.each<[string, (leave: () => Promise<void>) => Promise<void>]>([
  [
    'before the answer came',
    async (leave) => {
      const held = remote.hold(START);
      await open();
      await leave();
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
  await pass(10);
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});

test('a meeting that ends beneath another screen tells it when the lead is back', async () => {
  remote.answer(START, { success: true, data: { remainingTime: 5 } });
  await open();
  await act(async () => NavigationHelper.push('AddMerchant'));
  await pass(10);
  expect(openRouteNames().at(-1)).toBe('AddMerchant');
  await act(async () => NavigationHelper.goBack());
  expect(openRouteNames()).toEqual(['ZubDashboard', 'StartMeeting', 'MeetingCompleted']);
});
