import { topScreen } from '../navigation/openScreens';
import { isRecord } from '../utils/object';
import { readText } from '../utils/read';
import type { RestResult } from './types';

/** By the key of their screen. */
const listeners = new Map<string, () => void>();

const askers = new WeakMap<object, string>();

/** True when another screen is on top than the one that sent this result's request. */
export const isAskerAway = (result: unknown): boolean => {
  const key = isRecord(result) ? askers.get(result) : undefined;
  return key !== undefined && key !== topScreen().key;
};

/** Tells a screen that a request of its own was refused for want of the merchant's session. Returns what ends that. */
export const onSessionRefusal = (screenKey: string, listener: () => void): (() => void) => {
  listeners.set(screenKey, listener);
  return () => void listeners.delete(screenKey);
};

/** Call it before a request, and what it returns with the result: another screen may be on top by then. */
export const watchForSessionRefusal = (): ((result: RestResult) => RestResult) => {
  const { key } = topScreen();
  return (result) => {
    askers.set(result, key);
    if (readText(result.data, 'code') === 'SMS_VERIFICATION_EXPIRED') listeners.get(key)?.();
    return result;
  };
};
