import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether the screen around the caller is the one that the agent sees; true outside any screen. */
export const useIsOnTop = (): boolean => {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const end of ends) {
          end?.();
        }
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};

/** As `useIsOnTop`, for code that asks in the middle of a change, before anything has been drawn again. */
export const useAskIsOnTop = (): (() => boolean) => {
  const navigation = useContext(NavigationContext);
  return () => navigation?.isFocused() ?? true;
};
