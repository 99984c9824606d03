/*
 * Tests how the controller turns hurdle events from the host into navigation and analytics. Each
 * test starts on the dashboard with one subscription; most raise a hurdle through the simulated
 * host and compare the top route and the recorded events.
 */
import { act } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { topRoute, topRouteName } from '../../../../test/steps';
import { HurdleConfig } from '../../../config/families/HurdleConfig';
import { topScreen } from '../../../navigation/openScreens';
import { HurdleController } from './HurdleController';

/**
 * The controller is a singleton shared by these tests, so each subscription has to be given back
 * afterwards.
 */
const controller = HurdleController.clazz.getInstance();
const hurdles = () => remote.events('HURDLE_EVENT').map(({ data }) => data);
const raise = (...hurdle: Parameters<typeof remote.raiseHurdle>) =>
  act(async () => remote.raiseHurdle(...hurdle));

beforeEach(async () => {
  await renderScreen({ route: 'ZubDashboard', screen: () => null });
  controller.subscribeHurdleListener();
});

afterEach(() => controller.removeHurdleListener());

const courses = 'zubAgentCourseStatusRestrictionsKey';

test('a hurdle opens its screen, which later sends the agent back and lets the host go on', async () => {
  await raise(courses, 'W1', false);
  expect(topRoute()).toEqual({
    name: 'TrelvinCourseListingModal',
    params: { fromHurdle: true, hurdleInvokeRoute: 'ZubDashboard', hurdleWorkflowId: 'W1' },
  });
  expect(hurdles()).toMatchObject([
    { workflowId: 'W1', screen: 'TrelvinCourseListingModal', parentScreen: 'ZubDashboard', optional: false },
  ]);

  // Leaving the hurdle's screen must lead back to the dashboard and tell the host once, with the
  // same workflow id.
  await act(async () => controller.resumeHurdle(topScreen(), 'ZubDashboard', 'W1'));
  expect(topRouteName()).toBe('ZubDashboard');
  expect(remote.calls('Hurdle.resumeHurdle')).toEqual([['W1']]);
  expect(remote.events('HURDLE_REPLAY')).toHaveLength(1);
});

test('settings decide where a hurdle leads, but not that it is one', async () => {
  const entry = (route: string) => ({ blocking: { route, routeParams: { fromHurdle: false, title: 'T' } } });
  // The controller keeps the settings it last loaded, so it must load again to see these. The
  // `fromHurdle: false` in them must lose to the controller's `true`.
  HurdleConfig.hurdleConfigCache = { workflows: { 'a.b': entry('Sos'), unknown: entry('NoSuchScreen') } };
  await controller.initializeConfig();

  await raise('a.b', 'W1', false);
  expect(topRoute()).toMatchObject({ name: 'Sos', params: { fromHurdle: true, title: 'T' } });

  // This hurdle may be skipped, but `a.b` has only a `blocking` entry: no screen opens, yet the
  // event is still posted.
  await raise('a.b', 'W2', true);
  await raise('unknown', 'W3', false);
  // A name that every plain object inherits; it must not pass for a configured workflow.
  await raise('constructor', 'W4', false);
  expect(topRouteName()).toBe('Sos');
  expect(hurdles()).toMatchObject([
    { screen: 'Sos' },
    { workflowId: 'W2', optional: true },
    { workflowId: 'W3', screen: 'NoSuchScreen' },
    { workflowId: 'W4' },
  ]);
});

// Covers a missing text, broken JSON, JSON that is no object, and objects lacking the id or the
// response.
test.each([undefined, 'no JSON', 'null', '{}', '{"workflowId":"W1"}', '{"hurdleResponse":{}}'])(
  'the unreadable hurdle %s changes nothing',
  async (errorResponse) => {
    await act(async () => remote.emit('BELMOR_HURDLE_EVENT', { errorResponse }));
    expect(topRouteName()).toBe('ZubDashboard');
    expect(hurdles()).toEqual([]);
  },
);

test('one listener serves while any landing screen lives', async () => {
  // The second subscription raises the count to 2 but adds no second listener, so the two hurdles
  // raised before the last removal give two events, not three.
  controller.subscribeHurdleListener();
  await raise(courses);
  controller.removeHurdleListener();
  await raise(courses);
  expect(hurdles()).toHaveLength(2);

  controller.removeHurdleListener();
  await raise(courses);
  expect(hurdles()).toHaveLength(2);
});
