export interface Ticker {
  stop(): void;
}

interface TickerOptions {
  timeout?: number | null;
  interval?: number | null;
  /** May end the ticking through the ticker it gets; `callback` does not run then. */
  func?: (ticker: Ticker) => void;
  callback?: () => void;
}

export const callFunctionAtInterval = ({ timeout, interval, func, callback }: TickerOptions): void => {
  if (!timeout || !interval) {
    callback?.();
    return;
  }
  let ticksLeft = Math.ceil(timeout / interval);
  let isRunning = true;
  const stop = () => {
    isRunning = false;
    clearInterval(timer);
  };
  const timer = setInterval(() => {
    ticksLeft -= 1;
    func?.({ stop });
    if (isRunning && ticksLeft <= 0) {
      stop();
      callback?.();
    }
  }, interval);
};
