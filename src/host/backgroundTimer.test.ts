/*
 * Checks with a faked clock that the background interval makes up missed ticks, can be cleared
 * from its own callback and copes with clock jumps.
 */
import { clearBackgroundInterval, setBackgroundInterval } from './backgroundTimer';

const START = Date.UTC(2026, 0, 1);
const SECOND = 1000;
const YEAR = 365 * 24 * 3600 * SECOND;

beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => jest.useRealTimers());

it('a countdown makes up for the time that the phone kept the app suspended', () => {
  let ticks = 0;
  const timer = setBackgroundInterval(() => {
    ticks += 1;
    if (ticks === 33) {
      clearBackgroundInterval(timer);
    }
  }, 1000);
  jest.advanceTimersByTime(2000);
  expect(ticks).toBe(2);
  // Two ticks are counted by now. The next one comes 29.4 s + 1 s later, and 30.4 rounds to 30
  // missed ticks, which makes 32.
  jest.setSystemTime(Date.now() + 29_400);
  jest.advanceTimersByTime(1000);
  expect(ticks).toBe(32);
  // Tick 33 clears the timer, so the other four seconds add nothing.
  jest.advanceTimersByTime(5000);
  expect(ticks).toBe(33);
});

// Each row gives the clock's jump and the number of ticks expected from the next firing.
it.each([
  ['a clock set back loses nothing', -YEAR, 1],
  ['a clock that jumps by years does not hold the app up', 20 * YEAR, 3600],
])('%s', (_, jump, ticks) => {
  const tick = jest.fn();
  const id = setBackgroundInterval(tick, SECOND);
  jest.setSystemTime(START + jump);
  jest.advanceTimersByTime(SECOND);
  expect(tick).toHaveBeenCalledTimes(ticks);
  clearBackgroundInterval(id);
});
