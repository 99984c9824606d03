/*
 * Checks which refusals `handleUnauthorizedCase` deals with itself and which it leaves to its
 * caller, and how a required update blocks the app. Refusals are recognised by their text alone,
 * compared with the configured error texts, so the tests pass in results with a given `errorMsg`
 * and watch the toasts, the timer and the open routes.
 */
import { act } from '@testing-library/react-native';
import { View } from 'react-native';
import { remote } from '../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../test/renderScreen';
import { topRoute, topRouteName } from '../../test/steps';
import { ErrorConstantsConfig } from '../config/families/ErrorConstantsConfig';
import { AppContext } from '../context/AppContext';
import { handleUnauthorizedCase } from './handleUnauthorizedCase';
import { showVersionAlert } from './SessionActions';
import { TimerDataProvider } from './TimerDataProvider';

const failed = (errorMsg: string) => ({ error: { errorMsg } });
const setErrorTexts = async (errorCodeMessages: unknown) => {
  AppContext.getInstance();
  await ErrorConstantsConfig.clazz.getInstance().Config.setTo({ errorCodeMessages });
};

test.each([undefined, {}, failed('Any other text')])('%j is left to the caller', (result) => {
  expect(handleUnauthorizedCase(result)).toBe(true);
  expect(remote.toasts()).toEqual([]);
});

test('without the texts that name the two cases no result is taken for one of them', async () => {
  // With no configured texts and no `errorMsg` in the result, a bare comparison could find two
  // missing values equal and end the session. The check for an empty message comes first, so the
  // timer runs on.
  await setErrorTexts(null);
  new TimerDataProvider().startTimer(1000);
  expect(handleUnauthorizedCase({ data: {} })).toBe(true);
  expect(new TimerDataProvider().isTimerRunning()).toBe(true);
  // Takes the null back, since the tests below need the texts to match again.
  await setErrorTexts({});
});

test('an expired verification ends the merchant session', () => {
  new TimerDataProvider().startTimer(1000);
  expect(handleUnauthorizedCase(failed('Timer ended'))).toBe(false);
  expect(remote.toasts()).toEqual(['Timer ended']);
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
});

test('a wrong onboarding stage leads back to the review', async () => {
  await renderScreen(<View />);
  // The count must stay the same: the review replaces the top screen, so going back can't return
  // to the stage that was refused.
  const before = openRoutes().length;
  await act(async () => {
    expect(handleUnauthorizedCase(failed('Invalid onboarding stage'))).toBe(false);
  });
  expect(topRouteName()).toBe('ReviewDetails');
  expect(openRoutes()).toHaveLength(before);
  expect(remote.toasts()).toEqual(['Invalid onboarding stage']);
});

// A null link must leave `updateUrl` out of the params altogether, not pass it on as null.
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
