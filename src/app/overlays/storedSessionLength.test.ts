/*
 * Checks that a session length kept from an earlier run replaces the default before a session
 * starts.
 */
import { remote } from '../../../dev/host/remoteControl';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { AppStore } from '../../store/AppStore';
import { SessionCountdown } from './SessionCountdown';

// In a file of its own: the settings are read once per process.
test('a session length delivered in an earlier run holds from the cold start on', async () => {
  remote.store(
    'appConfig_appConfig',
    JSON.stringify({ generalConfig: { SESSION_TIMER_REMAINING: '120000' } }),
  );
  const draw = jest.fn();
  const countdown = new SessionCountdown(AppStore.dispatch, draw);
  countdown.mount();
  // mount reads the stored settings asynchronously; this turn lets them arrive, and 120000 ms then
  // become a counter of 120 instead of 900.
  await new Promise((resolve) => setTimeout(resolve));
  new TimerDataProvider().startTimer();
  expect(draw).toHaveBeenLastCalledWith({ running: true, counter: 120 });
  countdown.unmount();
});
