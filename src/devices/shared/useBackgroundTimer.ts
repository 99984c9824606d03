import { useEffect, useState } from 'react';
import { clearBackgroundInterval, setBackgroundInterval } from '../../host/backgroundTimer';
import { useLatest } from '../../uikit/hooks/useLatest';

const TICK_MS = 1000;

/** Counts down from the first draw on, also while the app is in the background. */
export const useBackgroundTimer = (durationMs: number, onDone?: () => void) => {
  const [timeRemaining, setTimeRemaining] = useState(durationMs);
  const [isStarted, setStarted] = useState(true);
  const done = useLatest(onDone);
  const isOver = !(timeRemaining > 0);

  useEffect(() => {
    if (isOver) return done.current?.();
    if (!isStarted) return;
    const ticker = setBackgroundInterval(() => setTimeRemaining((ms) => Math.max(0, ms - TICK_MS)), TICK_MS);
    return () => clearBackgroundInterval(ticker);
  }, [isOver, isStarted, done]);

  return {
    timeRemaining,
    startTimer: () => setStarted(true),
    stopTimer: () => setStarted(false),
    resetTimer: () => {
      setStarted(false);
      setTimeRemaining(durationMs);
    },
  };
};
