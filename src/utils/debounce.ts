/**
 * Runs `fn` at most once per burst of calls: with `leading` at the first call, otherwise at the end.
 * A burst ends when `wait` ms have passed without a call. Each call returns the latest run's result.
 */
export const debounce = <A extends unknown[], R>(
  fn: (...args: A) => R,
  wait: number,
  leading = true,
): ((...args: A) => R | undefined) => {
  let latestCall = Number.NEGATIVE_INFINITY;
  let result: R | undefined;
  const atEnd = debounceWithDelay((...args: A) => {
    result = fn(...args);
  }, wait);

  return (...args) => {
    const now = Date.now();
    const elapsed = now - latestCall;
    latestCall = now;
    if (!leading) {
      atEnd(...args);
    } else if (elapsed >= wait || elapsed < 0) {
      // A negative time means that the clock was set back: better one press too many than a dead button.
      result = fn(...args);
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
