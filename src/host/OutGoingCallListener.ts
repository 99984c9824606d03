/*
 * Binds the host's `OutGoingCallListener` module; both calls answer by promise, with untyped
 * results.
 */
import { hostModule } from './hostModule';

interface OutGoingCallListenerModule {
  getPhoneStatePermission(): Promise<unknown>;
  register(phoneNumber: string, call: object): Promise<unknown>;
}

export const OutGoingCallListener = hostModule<OutGoingCallListenerModule>('OutGoingCallListener');
