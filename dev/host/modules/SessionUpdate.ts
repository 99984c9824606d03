/*
 * Checks that length and interval are whole numbers and keeps neither: 4 passes, while 4.5, "4" or
 * undefined throws.
 */
import type { SessionUpdate as Binding } from '../../../src/host/SessionUpdate';

export const SessionUpdate = (): typeof Binding => ({
  init(_merchantPhone, _role, otpLength, otpRetryIntervalMs) {
    if (![otpLength, otpRetryIntervalMs].every(Number.isInteger)) {
      throw new TypeError(
        `Length and interval are whole numbers, not ${otpLength} and ${otpRetryIntervalMs}`,
      );
    }
  },
});
