import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Subscribes to the moments in which the screen around the caller is covered or on top again. */
export const useOnCoverChange = (): ((onChange: () => void) => () => void) => {
  const navigation = useContext(NavigationContext);
  return useCallback(
    (onChange) => {
      const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const end of ends) {
          end?.();
        }
      };
    },
    [navigation],
  );
};

/** As `useIsOnTop`, for code that asks in the middle of a change, before anything has been drawn again. */
export const useAskIsOnTop = (): (() => boolean) => {
  const navigation = useContext(NavigationContext);
  return () => navigation?.isFocused() ?? true;
};

/** Whether the screen around the caller is the one that the agent sees; true outside any screen. */
export const useIsOnTop = (): boolean => useSyncExternalStore(useOnCoverChange(), useAskIsOnTop());
