/**
 * Runs `fn` at most once per burst of calls: with `leading` at the first call, otherwise at the end.
 * A burst ends when `wait` ms have passed without a call. Each call returns the latest run's result.
 */
export const debounce = <A extends unknown[], R>(
  fn: (...args: A) => R,
  wait: number,
  leading = true,
): ((...args: A) => R | undefined) => {
  let isQuietPeriodRunning = false;
  let latestCall = 0;
  let latestArgs: A;
  let result: R | undefined;

  const onTimer = () => {
    const elapsed = Date.now() - latestCall;
    // A clock set back gives a negative time: the quiet period ends then instead of growing.
    if (elapsed >= 0 && elapsed < wait) {
      setTimeout(onTimer, wait - elapsed);
      return;
    }
    isQuietPeriodRunning = false;
    if (!leading) {
      result = fn(...latestArgs);
    }
  };

  return (...args) => {
    latestCall = Date.now();
    latestArgs = args;
    if (!isQuietPeriodRunning) {
      isQuietPeriodRunning = true;
      setTimeout(onTimer, wait);
      if (leading) {
        result = fn(...args);
      }
    }
    return result;
  };
};

/** Runs `fn` once, `delay` ms after the last call, with that call's arguments. */
export const debounceWithDelay = <A extends unknown[]>(
  fn: (...args: A) => void,
  delay: number,
): ((...args: A) => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    clearTimeout(timer);
    timer = setTimeout(() => fn(...args), delay);
  };
};
