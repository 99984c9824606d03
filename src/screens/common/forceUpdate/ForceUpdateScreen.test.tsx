/*
 * Opens the force update screen with four sets of params and takes each down the same path: title,
 * shown event, update button, back key.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { topRouteName } from '../../../../test/steps';
import { deploymentSettings } from '../../../constants/deploymentSettings';
import { ForceUpdateScreen } from './ForceUpdateScreen';

const open = (params?: object) =>
  renderScreen({ route: 'ForceUpdateScreen', screen: ForceUpdateScreen, params, beneath: ['ZubDashboard'] });

// A row holds the params, then the title, address and fromHurdle they must lead to. An empty
// updateUrl has to act like a missing one.
it.each([
  [undefined, 'Please Update your App', deploymentSettings.APP_UPDATE_URL, false],
  [{ updateUrl: '' }, 'Please Update your App', deploymentSettings.APP_UPDATE_URL, false],
  [{ updateUrl: 'https://new.example/app' }, 'Please Update your App', 'https://new.example/app', false],
  [
    { title: 'Please update your app', fromHurdle: true },
    'Please update your app',
    deploymentSettings.APP_UPDATE_URL,
    true,
  ],
])('opened with %j it leads to the update and nowhere else', async (params, title, url, fromHurdle) => {
  await open(params);
  expect(screen.getByText(title)).toBeOnTheScreen();
  // An array in toMatchObject must also match in length, so an event posted twice fails here.
  expect(remote.events('APP_FORCE_UPDATE_MODAL_SHOWN')).toMatchObject([{ data: { url, fromHurdle } }]);
  fireEvent.press(screen.getByText('UPDATE NOW'));
  expect(remote.openedUrls()).toEqual([url]);
  // Back must neither uncover the dashboard beneath nor close the app.
  remote.pressBack();
  expect(topRouteName()).toBe('ForceUpdateScreen');
  expect(remote.timesClosed()).toBe(0);
});
