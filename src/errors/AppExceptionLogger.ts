import { ExceptionLogger } from '../host/ExceptionLogger';
import { currentScene } from '../navigation/currentScene';

/** Reports caught errors to the crash reporter, under the focused route's name and the caller's tag. */
export const AppExceptionLogger = {
  async captureException(tag: string, error: unknown): Promise<void> {
    try {
      const report: unknown = ExceptionLogger.captureException(`${currentScene() ?? ''}_${tag}`, error);
      Promise.resolve(report).catch(() => {});
    } catch {
      // A report that cannot be made must not become a second failure for the code that reports.
    }
  },
};
