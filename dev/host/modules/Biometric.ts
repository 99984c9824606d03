/*
 * Takes the request and does nothing, so the call itself brings no outcome.
 */
import type { Biometric as Binding } from '../../../src/host/Biometric';

export const Biometric = (): typeof Binding => ({ authenticate() {} });
