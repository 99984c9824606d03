export type BackgroundInterval = ReturnType<typeof setInterval>;

/** More than any countdown needs. A phone that finds its date after years would stand still over the others. */
const MOST_MISSED_TICKS = 3600;

const running = new Set<BackgroundInterval>();

/**
 * A tick that keeps count while the app is in the background. The platform may suspend timers there, so ticks
 * are counted by the clock and missed ones are made up as soon as it lets us run: a countdown is right again
 * when the app returns.
 */
export function setBackgroundInterval(callback: () => void, ms: number): BackgroundInterval {
  let counted = Date.now();
  const id = setInterval(() => {
    const now = Date.now();
    if (now < counted - ms) {
      // The phone's clock was set back.
      counted = now - ms;
    }
    counted = Math.max(counted, now - MOST_MISSED_TICKS * ms);
    for (let due = Math.round((now - counted) / ms); due > 0 && running.has(id); due--) {
      counted += ms;
      callback();
    }
  }, ms);
  running.add(id);
  return id;
}

export function clearBackgroundInterval(id: BackgroundInterval | null | undefined): void {
  if (id !== null && id !== undefined) {
    running.delete(id);
    clearInterval(id);
  }
}
