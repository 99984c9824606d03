import { useEffect, useRef } from 'react';
import { addBackKeyListener } from '../../host/backKey';
import { useScreenLife } from '../../navigation/useScreenLife';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { useLatest } from '../../uikit/hooks/useLatest';

interface BackHandlerOptions {
  /** True ends the press; false lets it go on to the screens below. */
  customHandler?: () => boolean;
  [other: string]: unknown;
}

const goBack = (): boolean => {
  NavigationHelper.goBack();
  return true;
};

/**
 * Decides what the system's back key does while the screen lives. The first render's handler serves for
 * good, so it reads state that changes from a provider or a ref. It also serves screens above that leave the
 * key alone: a flow may block it on one screen for those that follow.
 */
export const useBackHandler = ({ customHandler }: BackHandlerOptions = {}): void => {
  const handler = useRef(customHandler ?? goBack);

  useEffect(() => {
    const listener = addBackKeyListener(handler.current);
    return () => listener.remove();
  }, []);
};

/**
 * The back key for this screen alone: under another screen it lets the key go on. The newest render's handler runs,
 * and ends the press unless it returns false. Without a handler the key steps back.
 */
export const useOnTopBackHandler = (handler: () => unknown = goBack): void => {
  const life = useScreenLife();
  const latest = useLatest(handler);
  useBackHandler({ customHandler: () => life.isOnTop && latest.current() !== false });
};
