/*
 * Follows an agent from the choice of meetings through the position and the scanner to the marked
 * attendance, and a lead to a meeting of their own. Phone and server are simulated: positions and
 * answers are either set beforehand or held back and released in mid-test. The held ones show what
 * happens when the agent has moved to another screen meanwhile. Most checks compare the whole list
 * of open routes, so a screen left behind is noticed as well as a missing one.
 */
import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import { RnAppPrefsConfig } from '../../../config/families/rnAppPrefs/RnAppPrefsConfig';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { GateMeetingModal } from './GateMeetingModal';
import { MeetingAttended } from './MeetingAttended';
import { StartMeeting } from './StartMeeting';

const ATTEND = 'POST apis/sarnet/v1/meeting/attend';
const open = () =>
  renderScreen({ route: 'GateMeetingModal', screen: GateMeetingModal, beneath: ['ZubDashboard'] });

/**
 * Stands in for the camera by calling the handler that the scanner route received in its params.
 * It has to run while the scanner is on top, since otherwise the optional call does nothing.
 */
const scan = async (code: string, isRead = true) => {
  const scanner = topRoute()?.params as { onProcessQR: (scan: object, isRead: boolean) => void } | undefined;
  await act(async () => scanner?.onProcessQR({ code }, isRead));
};

// Each row gives the server's answer, the route and params it must lead to, and the error text
// expected in the analytics event. A refusal without a message shows a general text to the agent,
// while the event keeps an empty one.
test.each([
  ['accepted', () => remote.answer(ATTEND, { success: true }), 'MeetingAttended', {}, ''],
  [
    'refused',
    () => remote.fail(ATTEND, 400, 'X', 'The meeting is over'),
    'ErrorModal',
    { heading: 'Error', body: 'The meeting is over' },
    'The meeting is over',
  ],
  [
    'refused without a word',
    () => remote.answer(ATTEND, { success: false }),
    'ErrorModal',
    { heading: 'Error', body: 'Something went wrong. Please try again' },
    '',
  ],
])('an attendance that is %s', async (_case, arrange, route, params, errorMsg) => {
  arrange();
  remote.moveTo(12.9, 77.6);
  await open();
  await press('JOIN MEETING');
  // The choice has made way for the scanner.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'ScanContainer']);
  // A scan marked as not read and a scan with an empty code are both ignored, and the scanner
  // stays usable for the real one.
  await scan('zub-meeting:1', false);
  await scan('');
  expect(remote.requests(ATTEND)).toEqual([]);

  await scan('zub-meeting:1');
  const currentLocation = { lat: 12.9, lon: 77.6 };
  expect(remote.lastRequest(ATTEND)?.body).toEqual({ qrIntent: 'zub-meeting:1', currentLocation });
  expect(topRoute()).toEqual({ name: route, params });
  // The event is sent for refused attempts too, so this holds for all three rows.
  expect(remote.events('JOIN_GATE_MEETING_ATTEMPTED')[0]?.data).toMatchObject({
    meetingIntent: 'zub-meeting:1',
    errorMsg,
  });
});

test('without a position nothing is scanned and the choice closes', async () => {
  await RnAppPrefsConfig.clazz.getInstance().Config.setTo({ locationErrorConfig: { killSwitchOff: true } });
  // The failure is set before the choice opens, so the search for a position ends as soon as it is
  // asked for.
  remote.failPosition(3);
  await open();
  await press('JOIN MEETING');
  expect(remote.toasts()).toContain('Error while capturing location, please retry again');
  expect(openRouteNames()).toEqual(['ZubDashboard']);
  // The waiting text must not outlive the failed search.
  expect(screen.queryByText('Please wait, the location is being updated')).toBeNull();
});

// StartMeeting looks for the position by itself when it opens, so its row has nothing to press.
test.each([
  ['GateMeetingModal', GateMeetingModal, () => press('JOIN MEETING')],
  ['StartMeeting', StartMeeting, async () => {}],
])('what was opened over %s meanwhile stays when no position comes', async (route, meeting, locate) => {
  await RnAppPrefsConfig.clazz.getInstance().Config.setTo({ locationErrorConfig: { killSwitchOff: true } });
  // Replaced by the phone's own error callback once the position is asked for, which lets the test
  // choose the moment of failure.
  let refuse = (_error: { code: number }) => {};
  remote.answerCall('Geolocation.getCurrentPosition', (_options, _success, error) => {
    refuse = error as typeof refuse;
  });
  await renderScreen({ route, screen: meeting, beneath: ['ZubDashboard'] });
  await locate();
  await act(async () => NavigationHelper.push('AddMerchant'));
  // On failure a meeting screen normally closes. Here AddMerchant lies on top, and closing the top
  // screen blindly would take away the wrong one.
  await act(async () => refuse({ code: 3 }));
  expect(remote.toasts()).toContain('Error while capturing location, please retry again');
  expect(openRouteNames()).toEqual(['ZubDashboard', route, 'AddMerchant']);
});

test('a position that comes when the agent has turned to something else opens no scanner', async () => {
  let find = (_position: object) => {};
  remote.answerCall('Geolocation.getCurrentPosition', (_options, success) => {
    find = success as typeof find;
  });
  await open();
  await press('JOIN MEETING');
  await act(async () => NavigationHelper.push('AddMerchant'));
  await act(async () => find({ coords: { latitude: 1, longitude: 2, accuracy: 5 } }));
  // The choice is still there beneath AddMerchant, as it gives way only when the scanner really
  // opens.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'GateMeetingModal', 'AddMerchant']);
});

test('a lead opens a meeting of their own', async () => {
  await open();
  await press('CREATE MEETING');
  // The choice is gone from the list, so going back from the meeting leads to the dashboard.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'StartMeeting']);
});

// TaskList lies between the two screens; a plain step back would stop there.
test('back from the attended meeting leads home, past what lies between', async () => {
  await renderScreen({
    route: 'MeetingAttended',
    screen: MeetingAttended,
    beneath: ['ZubDashboard', 'TaskList'],
  });
  screen.getByText('Your attendance is marked present');
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});

// The agent leaves the scanner before the answer comes. The outcome is then told by a toast, since
// a new screen or a modal would interrupt what the agent is doing now.
test.each([
  [{ success: true }, 'Your attendance is marked present'],
  [{ success: false, message: 'The meeting is over' }, 'The meeting is over'],
])('an agent who has gone on is told of %j by a toast', async (answer, toast) => {
  const held = remote.hold(ATTEND);
  await open();
  await press('JOIN MEETING');
  await scan('zub-meeting:1');
  await act(async () => NavigationHelper.push('AddMerchant'));
  await act(async () => held.answer(answer));
  expect(topRouteName()).toBe('AddMerchant');
  expect(remote.toasts()).toEqual([toast]);
});
