/*
 * Checks the call-limiting helpers against a fake clock, so exact times can be expected without
 * waiting. Calls are queued as timers at set times, and the runs that come through are recorded in
 * arrays and compared. The interval helper logs its ticks and its end in one list, so their order
 * is checked too.
 */
import { callFunctionAtInterval } from './callFunctionAtInterval';
import { debounce, debounceWithDelay } from './debounce';

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(() => {
  jest.useRealTimers();
});

/** Calls the function at the given times, each call with its time. */
const callAt = (fn: (time: number) => unknown, times: number[]) => {
  for (const time of times) {
    setTimeout(() => fn(time), time);
  }
  jest.runAllTimers();
};

test('debounce acts on the first press, and again only after a whole quiet period', () => {
  const runs: number[] = [];
  // The gaps between calls are 600, 600 and 1100 ms. A suppressed press restarts the quiet period
  // too, so 1200 stays blocked although the last run was 1200 ms earlier.
  callAt(
    debounce((time: number) => runs.push(time), 1000),
    [0, 600, 1200, 2300],
  );
  expect(runs).toEqual([0, 2300]);
});

test('a clock that was set back leaves no dead button', () => {
  const press = jest.fn();
  const pressed = debounce(press, 1000);
  pressed();
  jest.setSystemTime(Date.now() - 3_600_000);
  pressed();
  expect(press).toHaveBeenCalledTimes(2);
});

test('debounce without leading runs once, at the end', () => {
  const runs: number[] = [];
  callAt(
    debounce((time: number) => runs.push(time), 1000, false),
    [0, 600],
  );
  expect(runs).toEqual([600]);
});

test('debounceWithDelay runs with the last arguments after the delay', () => {
  const start = Date.now();
  const runs: number[][] = [];
  callAt(
    debounceWithDelay((time: number) => runs.push([time, Date.now() - start]), 300),
    [0, 200],
  );
  // The call at 200 cancels the first timer and starts its own: 200 + 300 = 500.
  expect(runs).toEqual([[200, 500]]);
});

describe('callFunctionAtInterval', () => {
  const run = (timeout: number, interval: number, stopAt = 0) => {
    const calls: string[] = [];
    callFunctionAtInterval({
      timeout,
      interval,
      func: (ticker) => {
        calls.push('tick');
        // The tick is pushed first, so the length is at least 1 here and the default `stopAt` of 0
        // never stops the ticker.
        if (calls.length === stopAt) {
          ticker.stop();
        }
      },
      callback: () => calls.push('end'),
    });
    jest.advanceTimersByTime(60_000);
    return calls;
  };

  test('ticks until the time is up', () => {
    expect(run(10_000, 3000)).toEqual(['tick', 'tick', 'tick', 'tick', 'end']);
  });

  test('ends at once without an interval or a time-out', () => {
    expect([run(10_000, 0), run(0, 3000)]).toEqual([['end'], ['end']]);
  });

  test('stopped from inside, at the last tick too, it does not report the end', () => {
    expect(run(10_000, 3000, 2)).toEqual(['tick', 'tick']);
    expect(run(6000, 3000, 2)).toEqual(['tick', 'tick']);
  });
});
