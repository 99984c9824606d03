import { useCallback, useSyncExternalStore } from 'react';
import type { Observable } from './Observable';

/** The present value; what depends on it draws again when it changes. */
export const useObservable = <T>(observable: Observable<T>): T => {
  const subscribe = useCallback(
    (onChange: () => void) => {
      observable.subscribe(onChange);
      return () => void observable.unsubscribe(onChange);
    },
    [observable],
  );
  return useSyncExternalStore(subscribe, () => observable.value);
};
