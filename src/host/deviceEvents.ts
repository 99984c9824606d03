/*
 * Adds and removes listeners on the platform's shared device event emitter.
 */
import { DeviceEventEmitter } from 'react-native';

export interface Subscription {
  remove(): void;
}

export function addDeviceListener(name: string, callback: (body: unknown) => void): Subscription {
  return DeviceEventEmitter.addListener(name, callback);
}

/**
 * This drops every caller's listeners for the name; to end just one, call `remove` on its
 * subscription.
 */
export function removeAllDeviceListeners(name: string): void {
  DeviceEventEmitter.removeAllListeners(name);
}
