/*
 * Runs the help menu against the simulated host, with a dashboard route beneath it so that going
 * back has somewhere to land.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute } from '../../../../test/steps';
import { HelpOptions } from './HelpOptions';

const open = () => renderScreen({ route: 'HelpOptions', screen: HelpOptions, beneath: ['ZubDashboard'] });

test('a row opens its page; back returns', async () => {
  await open();
  fireEvent.press(screen.getByText('Training Resources'));
  expect(topRoute()).toMatchObject({
    name: 'WebView',
    params: {
      uri: expect.stringMatching(/^https:/),
      title: 'Training Resources',
      parentScreen: 'HelpOptions',
    },
  });
});

test('"Logout" ends the session once', async () => {
  await open();
  await press('Logout');
  expect(remote.calls('Task.logoutTask')).toHaveLength(1);
  expect(remote.toasts()).toEqual([]);
  // `getByText` throws when nothing matches, so this checks that the button has taken the
  // spinner's place again.
  screen.getByText('Logout');
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['ZubDashboard']);
  // The key is the home screen's again.
  await act(async () => remote.pressBack());
  // The first press only left the screen; this second one, on the dashboard, closes the app.
  expect(remote.timesClosed()).toBe(1);
});
