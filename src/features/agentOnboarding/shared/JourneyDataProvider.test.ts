/*
 * Checks how long a journey without a usable next step is asked for, with the waiting modal open
 * and the server's answer stubbed.
 */
import { act } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { JourneyDataProvider } from './JourneyDataProvider';

const JOURNEY = 'GET apis/sarnet/v1/workflow/journey/ONBOARDING';

afterEach(() => jest.useRealTimers());

test('waits for a step at most five times, a second apart', async () => {
  // The answer is a success but names neither a known action nor the completed status, so the
  // journey stays undecided.
  remote.answer(JOURNEY, { success: true, data: {} });
  await renderScreen({ route: 'JourneyWaitingModal', screen: () => null });
  jest.useFakeTimers();
  await act(async () => new JourneyDataProvider().checkJourneyCompletion());
  // The first request goes out at once, so four more seconds make five: 1 + 4.
  for (let second = 0; second < 4; second += 1) {
    await act(async () => jest.advanceTimersByTime(1000));
  }
  expect(remote.requests(JOURNEY)).toHaveLength(5);
  expect(openRouteNames()).toEqual(['JourneyWaitingModal']);
  // The next second is expected to bring the error screen instead of a sixth request.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(remote.requests(JOURNEY)).toHaveLength(5);
  expect(openRouteNames()).toEqual(['JourneyError']);
});
