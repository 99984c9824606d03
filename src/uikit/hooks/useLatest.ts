import { type RefObject, useLayoutEffect, useRef } from 'react';

/** The value of the last render, for what was made in an earlier one: a provider, a listener, a gesture. */
export const useLatest = <T>(value: T): RefObject<T> => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
};
