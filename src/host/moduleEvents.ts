import { DeviceEventEmitter, NativeEventEmitter, type NativeModule } from 'react-native';
import type { Subscription } from './deviceEvents';

function countsListeners(module: object): module is NativeModule {
  return (
    'addListener' in module &&
    typeof module.addListener === 'function' &&
    'removeListeners' in module &&
    typeof module.removeListeners === 'function'
  );
}

/** Listens to an event of one host module, a binding of this folder. */
export function addModuleListener(
  module: object,
  name: string,
  callback: (body: unknown) => void,
): Subscription {
  const emitter = countsListeners(module) ? new NativeEventEmitter(module) : DeviceEventEmitter;
  return emitter.addListener(name, callback);
}
