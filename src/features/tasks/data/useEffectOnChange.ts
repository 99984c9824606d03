import { type DependencyList, useEffect } from 'react';

/** Runs at first and whenever a signal changes, such as a param that only asks for a reload. */
export const useEffectOnChange = (run: () => void, signals: DependencyList): void => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the signals
  useEffect(() => void run(), signals);
};
