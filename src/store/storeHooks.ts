import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch } from './AppStore';
import type { RootState } from './rootReducer';

/** The store's dispatch, asynchronous actions included. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export const useAppSelector = useSelector.withTypes<RootState>();

/** Whether the last request of any store action is still out. */
export const useIsRequestRunning = (): boolean =>
  useAppSelector((state) => state.ajaxStatus.state === 'inprogress');
