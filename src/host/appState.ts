/*
 * Gives the app's present state and a way to hear of changes.
 */
import { AppState } from 'react-native';
import type { Subscription } from './deviceEvents';

/** "active", "inactive" or "background". */
export function currentAppState(): string {
  return AppState.currentState;
}

/**
 * Reports changes only; for the state at the start, read `currentAppState`.
 */
export function addAppStateListener(callback: (state: string) => void): Subscription {
  return AppState.addEventListener('change', callback);
}
