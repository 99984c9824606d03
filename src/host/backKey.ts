import { BackHandler } from 'react-native';
import type { Subscription } from './deviceEvents';

/** The last listener is asked first; one that returns true keeps the key from the others. */
export function addBackKeyListener(listener: () => boolean): Subscription {
  return BackHandler.addEventListener('hardwareBackPress', listener);
}

export function closeApp(): void {
  BackHandler.exitApp();
}
