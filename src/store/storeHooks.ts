import { useCallback, useRef, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useAskIsOnTop, useOnCoverChange } from '../navigation/useIsOnTop';
import type { AppDispatch } from './AppStore';
import type { RootState } from './rootReducer';

/** The store's dispatch, asynchronous actions included. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export const useAppSelector = useSelector.withTypes<RootState>();

/**
 * Whether the last request of any store action is still out. A covered screen only learns of the end: what begins then
 * is the business of the screens above it, and would draw it again unseen.
 */
export const useIsRequestRunning = (): boolean => {
  const store = useStore<RootState>();
  const isOnTop = useAskIsOnTop();
  const onCoverChange = useOnCoverChange();
  const isShown = useRef(false);

  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [store.subscribe(onChange), onCoverChange(onChange)];
      return () => {
        for (const end of ends) end();
      };
    },
    [store, onCoverChange],
  );
  return useSyncExternalStore(subscribe, () => {
    const isRunning = store.getState().ajaxStatus.state === 'inprogress';
    isShown.current = isRunning && (isShown.current || isOnTop());
    return isShown.current;
  });
};
