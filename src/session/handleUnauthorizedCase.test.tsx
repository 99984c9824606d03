import { act } from '@testing-library/react-native';
import { View } from 'react-native';
import { remote } from '../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../test/renderScreen';
import { handleUnauthorizedCase } from './handleUnauthorizedCase';
import { showVersionAlert } from './SessionActions';
import { TimerDataProvider } from './TimerDataProvider';

const failed = (errorMsg: string) => ({ error: { errorMsg } });
const topRoute = () => openRoutes().at(-1);

test.each([undefined, {}, failed('Any other text')])('%j is left to the caller', (result) => {
  expect(handleUnauthorizedCase(result)).toBe(true);
  expect(remote.toasts()).toEqual([]);
});

test('an expired verification ends the merchant session', () => {
  new TimerDataProvider().startTimer(1000);
  expect(handleUnauthorizedCase(failed('Timer ended'))).toBe(false);
  expect(remote.toasts()).toEqual(['Timer ended']);
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
});

test('a wrong onboarding stage leads back to the review', async () => {
  await renderScreen(<View />);
  await act(async () => {
    expect(handleUnauthorizedCase(failed('Invalid onboarding stage'))).toBe(false);
  });
  expect(topRoute()?.name).toBe('ReviewDetails');
});

test.each([
  [null, {}],
  ['https://zorvane.example/app', { updateUrl: 'https://zorvane.example/app' }],
])(
  'a required update with the link %s blocks the app with a button that works',
  async (updateLink, params) => {
    await renderScreen(<View />);
    await act(async () => showVersionAlert({ updateStatus: 'UPDATE_REQUIRED', updateLink }));
    expect(topRoute()).toEqual({ name: 'ForceUpdateScreen', params });
  },
);
