import { useEffect } from 'react';
import { useLatest } from '../../uikit/hooks/useLatest';

/** Runs the newest `start` when the screen first shows, and again for each new `refresh`, compared by identity. */
export const useOnOpen = (start: () => unknown, refresh?: unknown): void => {
  const latest = useLatest(start);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `refresh` is what asks for the next run
  useEffect(() => void latest.current(), [refresh]);
};
