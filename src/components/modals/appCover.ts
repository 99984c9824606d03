import { useSyncExternalStore } from 'react';
import { Observable } from '../../utils/Observable';

/** True while a page lies over the whole app, dialogs included. */
export const appCover = new Observable(false);

const subscribe = (onChange: () => void) => {
  appCover.subscribe(onChange);
  return () => void appCover.unsubscribe(onChange);
};

export const useIsAppCovered = (): boolean => useSyncExternalStore(subscribe, () => appCover.value);
