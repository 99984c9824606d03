/*
 * Meets the binding with a screenshot call that does nothing.
 */
import type { SECURITY as Binding } from '../../../src/host/Security';

export const SECURITY = (): typeof Binding => ({ preventScreenshot() {} });
