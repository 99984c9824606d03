/*
 * Drops what it is given; the browser host replaces this answer to print the error.
 */
import type { ExceptionLogger as Binding } from '../../../src/host/ExceptionLogger';

export const ExceptionLogger = (): typeof Binding => ({ captureException() {} });
