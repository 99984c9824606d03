import { useSyncExternalStore } from 'react';
import { TimerDataStore } from './TimerDataStore';

const subscribe = (listener: () => void) => TimerDataStore.getInstance().subscribe(listener);
const isRunning = () => TimerDataStore.getInstance().getTimerStart();

/** Whether a merchant session runs; what depends on it draws again when one starts or ends. */
export const useIsTimerRunning = (): boolean => useSyncExternalStore(subscribe, isRunning);
