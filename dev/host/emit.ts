import { DeviceEventEmitter } from 'react-native';

/** Both event channels of the platform end here; an event without a body must have no argument at all. */
export function emit(name: string, ...body: [] | [unknown]): void {
  DeviceEventEmitter.emit(name, ...body);
}

/** As an event that a module sends in answer to a call: after the call has returned. */
export function emitSoon(name: string, ...body: [] | [unknown]): void {
  void Promise.resolve().then(() => emit(name, ...body));
}

/** Whether anything in the app listens to the event now. */
export const isHeard = (name: string): boolean => DeviceEventEmitter.listenerCount(name) > 0;
