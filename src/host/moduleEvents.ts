import { DeviceEventEmitter, NativeEventEmitter, type NativeModule } from 'react-native';
import type { Subscription } from './deviceEvents';

/** The bindings look their members up on the host, so these are found by reading only. */
function countsListeners(module: object): module is NativeModule {
  return ['addListener', 'removeListeners'].every((name) => typeof Reflect.get(module, name) === 'function');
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
