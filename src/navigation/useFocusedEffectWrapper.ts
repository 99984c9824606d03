import { useFocusEffect } from '@react-navigation/native';
import { type DependencyList, useCallback } from 'react';

/**
 * Runs the callback each time the calling screen gains focus, and what it returned when the
 * screen loses focus or goes away. Without dependencies the first render's callback stays.
 */
export const useFocusedEffectWrapper = (
  // biome-ignore lint/suspicious/noConfusingVoidType: an effect may return nothing or its cleanup
  callback: () => void | (() => void),
  dependencies: DependencyList = [],
): void => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the dependencies
  useFocusEffect(useCallback(callback, dependencies));
};
