/*
 * Runs the splash screen against a simulated host and server, and follows the start from the first
 * event to the dashboard. The tests hold, fail or replace single answers through `remote`, then
 * read the open routes and the recorded calls.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../test/renderScreen';
import { letTimePass, press } from '../../../test/steps';
import { SplashScreen } from './SplashScreen';

const PERMISSIONS = 'apis/sarnet/v1/user/permissions';
const DASHBOARD = [{ name: 'ZubDashboard', params: { isOnAppOpen: true } }];
const start = () => renderScreen({ route: 'SplashScreen', screen: SplashScreen });
const initEvents = () => remote.events('APP_INIT_ACTION').map(({ data }) => data);

test('the dashboard opens alone as soon as the permissions have been answered', async () => {
  const permissions = remote.hold(PERMISSIONS);
  await start();
  // The start waits for the permissions alone: the config sync has already been called while they
  // are still held back.
  expect(openRoutes()).toMatchObject([{ name: 'SplashScreen' }]);
  expect(remote.calls('VelistoConfigSync.syncConfig')).toHaveLength(1);
  // One event goes out before the host is asked for the agent, the other once the id is known.
  expect(initEvents()).toEqual([
    expect.objectContaining({ marker: 'INIT', appTimestamp: expect.any(Number) }),
    expect.objectContaining({ marker: 'INIT', agentId: 'AG2207190001' }),
  ]);
  permissions.answer();
  await waitFor(() => expect(openRoutes()).toEqual(DASHBOARD));
});

// With no stored list to fall back on, the failed fetch signs the agent out. The dashboard still
// opens, because the splash screen is on top.
test('an agent without known permissions is signed out and still reaches the dashboard', async () => {
  remote.fail(PERMISSIONS);
  await start();
  await waitFor(() => expect(openRoutes()).toEqual(DASHBOARD));
  expect(remote.calls('Task.logoutTask')).toHaveLength(1);
});

test('while the host cannot name the agent, the agent can ask again', async () => {
  jest.useFakeTimers();
  remote.answerCall('Task.getCurrentUser', () => Promise.reject(new Error('no answer')));
  await start();
  // The first retry is refused too, so the prompt has to come back a second time before 'AG1' ends
  // the loop.
  for (const answer of [() => Promise.reject(new Error('no answer')), async () => 'AG1']) {
    expect(remote.requests(PERMISSIONS)).toEqual([]);
    remote.answerCall('Task.getCurrentUser', answer);
    await press('Retry');
    // A press that follows at once would count as a double tap.
    await letTimePass(1000);
  }
  expect(screen.queryByText('Retry')).toBeNull();
  expect(openRoutes()).toEqual(DASHBOARD);
  jest.useRealTimers();
});
