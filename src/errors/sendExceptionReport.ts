import { ExceptionLogger } from '../host/ExceptionLogger';

/** Hands a report to the crash reporter. Never fails: a lost report must not become a second failure. */
export const sendExceptionReport = (tag: string, error: unknown): void => {
  try {
    const report: unknown = ExceptionLogger.captureException(tag, error);
    Promise.resolve(report).catch(() => {});
  } catch {
    // Nobody is left to tell.
  }
};
