import { useAppSelector } from './useAppSelector';

/** Whether the last request of any store action is still out. */
export const useIsRequestRunning = (): boolean =>
  useAppSelector((state) => state.ajaxStatus.state === 'inprogress');
