import { useCallback, useEffect, useRef } from 'react';
import { NavigationHelper } from '../../../routing/NavigationHelper';

/**
 * The way back to the screen that opened this one; what `newRefresh` makes tells it to read its data anew.
 * Once the agent has left by another way, it does nothing.
 */
export const useParentReturn = (parentScreen: string, newRefresh: () => unknown): (() => void) => {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => {
    if (isOpen.current) NavigationHelper.navigate(parentScreen, { isRefresh: newRefresh() });
  }, [parentScreen, newRefresh]);
};
