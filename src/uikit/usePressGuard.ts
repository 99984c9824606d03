import { useState } from 'react';
import { debounce } from '../utils/debounce';
import { useLatest } from './useLatest';

/** A second tap within this time is taken for a double tap. */
const QUIET_PERIOD_MS = 1000;

/** A handler that runs the current `onPress` at the first of several quick presses, without arguments. */
export const usePressGuard = (onPress: (() => void) | null | undefined) => {
  const latest = useLatest(onPress);
  const [guarded] = useState(() => {
    const run = debounce(() => latest.current?.(), QUIET_PERIOD_MS);
    // Taps on a button that is busy must not make it deaf to the first one that counts.
    return () => latest.current && run();
  });
  return guarded;
};
