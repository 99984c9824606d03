import { BackHandler, DeviceEventEmitter } from 'react-native';
import type { Subscription } from './deviceEvents';

/** The last listener is asked first; one that returns true keeps the key from the others. */
export function addBackKeyListener(listener: () => boolean): Subscription {
  return BackHandler.addEventListener('hardwareBackPress', listener);
}

/** For a dialog, which takes the key from the screens: they get it all the same. */
export function handOnBackKey(): void {
  DeviceEventEmitter.emit('hardwareBackPress');
}

export function closeApp(): void {
  BackHandler.exitApp();
}
