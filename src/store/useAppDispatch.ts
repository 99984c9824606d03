import { useDispatch } from 'react-redux';
import type { AppDispatch } from './AppStore';

/** The store's dispatch, asynchronous actions included. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
