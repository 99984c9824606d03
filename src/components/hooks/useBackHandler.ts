import { useEffect, useRef } from 'react';
import { addBackKeyListener } from '../../host/backKey';
import { NavigationHelper } from '../../routing/NavigationHelper';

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
