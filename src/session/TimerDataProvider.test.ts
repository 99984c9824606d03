/*
 * Records what the timer tells its two setters, in the order in which they are called.
 */
import { TimerDataProvider } from './TimerDataProvider';

test('a session runs at once, with its own or the configured length, and tells the overlay the count first', () => {
  const told: unknown[] = [];
  const timer = new TimerDataProvider();
  timer.initializeSetters({
    setTimerStart: (running) => told.push(running),
    setTimeCounter: (seconds) => told.push(seconds),
  });
  timer.setSessionTotalTime(900000);

  timer.startTimer();
  expect(new TimerDataProvider().isTimerRunning()).toBe(true);
  timer.startTimer(120500);
  timer.startTimer(0);
  timer.startTimer(null);
  timer.clearTimer();
  expect(timer.isTimerRunning()).toBe(false);
  // 900000 ms gives 900 and 120500 is cut to 120. A length of 0 is kept as it is, while null falls
  // back to the configured 900.
  expect(told).toEqual([900, true, 120, true, 0, true, 900, true, 0, false]);
});
