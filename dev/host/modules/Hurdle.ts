/*
 * Takes the call to resume and does nothing further.
 */
import type { Hurdle as Binding } from '../../../src/host/Hurdle';

export const Hurdle = (): typeof Binding => ({ resumeHurdle() {} });
