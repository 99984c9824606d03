/*
 * Changes the phone's app state and connectivity and tells the app. Each setter stores the new
 * value first, then adjusts the page in a browser, then emits the event, so listeners already read
 * the new value. Setting the value that already holds does nothing.
 */
import { emit } from './emit';
import type { PhoneScreen } from './PhoneScreen';

/** A browser tells by its page what a phone tells by events. */
const isBrowser = typeof document !== 'undefined';

export function setAppState(screen: PhoneScreen, state: PhoneScreen['appState']): void {
  if (screen.appState === state) {
    return;
  }
  screen.appState = state;
  if (isBrowser) {
    // An own property shadows the read-only getter of the prototype; without configurable the next
    // change would throw.
    Object.defineProperty(document, 'visibilityState', {
      configurable: true,
      value: state === 'active' ? 'visible' : 'hidden',
    });
    document.dispatchEvent(new Event('visibilitychange'));
  }
  emit('appStateDidChange', { app_state: state });
}

export const connectivity = (screen: PhoneScreen): object => ({
  type: screen.isOnline ? 'cellular' : 'none',
  isConnected: screen.isOnline,
  isInternetReachable: screen.isOnline,
  details: null,
});

export function setOnline(screen: PhoneScreen, isOnline: boolean): void {
  if (screen.isOnline === isOnline) {
    return;
  }
  screen.isOnline = isOnline;
  if (isBrowser) {
    Object.defineProperty(navigator, 'onLine', { configurable: true, value: isOnline });
  }
  emit('netInfo.networkStatusDidChange', connectivity(screen));
}
