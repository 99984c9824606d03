/*
 * Checks that the button and the back key both leave the success screen for a home screen that has
 * been built anew.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { navigationRef } from '../../../navigation/navigationRef';
import { UploadYourPhotoSuccess } from './UploadYourPhotoSuccess';

/**
 * Each route instance has its own key, so a changed key proves a new home screen where name and
 * params alone could not.
 */
const homeKey = () => navigationRef.current?.getRootState()?.routes[0]?.key;

test.each([
  ['its button', () => fireEvent.press(screen.getByText('GOT IT!'))],
  ['the back key', () => remote.pressBack()],
])('%s leads to a home screen that learns of the photo', async (_case, leave) => {
  await renderScreen({
    route: 'AgentIDUploadYourPhotoSuccess',
    screen: UploadYourPhotoSuccess,
    beneath: ['ZubDashboard'],
  });
  const oldHome = homeKey();
  await act(async () => void leave());
  expect(openRoutes()).toEqual([{ name: 'ZubDashboard', params: {} }]);
  expect(homeKey()).not.toBe(oldHome);
});
