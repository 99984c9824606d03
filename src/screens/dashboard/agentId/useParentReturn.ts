import { useCallback } from 'react';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';

/**
 * The way back to the screen that opened this one; what `newRefresh` makes tells it to read its data anew.
 * Once the agent has left by another way, it does nothing.
 */
export const useParentReturn = (parentScreen: string, newRefresh: () => unknown): (() => void) => {
  const life = useScreenLife();
  return useCallback(() => {
    wayOut(life, parentScreen, { params: { isRefresh: newRefresh() } });
  }, [life, parentScreen, newRefresh]);
};
