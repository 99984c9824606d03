/*
 * Follows the app's state for a component: it returns the current state and calls back on changes.
 * The listener compares each new state with the last one in a ref, tells of a return or a
 * departure first, and then passes on the change itself.
 */
import { useEffect, useRef, useState } from 'react';
import { addAppStateListener, currentAppState } from '../../host/appState';

export const AppStateConstant = {
  ACTIVE: 'active',
  BACKGROUND: 'background',
  INACTIVE: 'inactive',
} as const;

interface AppStateCallbacks {
  onChange?: (state: string) => void;
  onForeground?: () => void;
  onBackground?: () => void;
}

const awayStates: readonly string[] = [AppStateConstant.INACTIVE, AppStateConstant.BACKGROUND];

export const useAppStateListener = ({
  onChange,
  onForeground,
  onBackground,
}: AppStateCallbacks = {}): {
  appState: string;
} => {
  const [appState, setAppState] = useState(currentAppState);
  // Several changes can arrive before the next render.
  const lastState = useRef(appState);

  useEffect(() => {
    const listener = addAppStateListener((state) => {
      const wasActive = lastState.current === AppStateConstant.ACTIVE;
      // Stored at once, so that of 'inactive' and 'background' in a row just the first counts as
      // leaving.
      lastState.current = state;
      if (state === AppStateConstant.ACTIVE && !wasActive) {
        onForeground?.();
      } else if (wasActive && awayStates.includes(state)) {
        onBackground?.();
      }
      setAppState(state);
      onChange?.(state);
    });
    // Callbacks written inline are new in each render and renew the subscription; the ref carries
    // the last state across.
    return () => listener.remove();
  }, [onChange, onForeground, onBackground]);

  return { appState };
};
