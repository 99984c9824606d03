import { useObservable } from '../utils/useObservable';
import { TimerDataStore } from './TimerDataStore';

/** Whether a merchant session runs. */
export const useIsTimerRunning = (): boolean => useObservable(TimerDataStore.getInstance().timerStart);
