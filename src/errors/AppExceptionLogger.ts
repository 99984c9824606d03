import { ExceptionLogger } from '../host/ExceptionLogger';
import { currentScene } from '../navigation/navigationRef';

/** Hands a report to the crash reporter. Never fails: a lost report must not become a second failure. */
export const sendExceptionReport = (tag: string, error: unknown): void => {
  try {
    const report: unknown = ExceptionLogger.captureException(tag, error);
    Promise.resolve(report).catch(() => {});
  } catch {
    // Nobody is left to tell.
  }
};

export const AppExceptionLogger = {
  /** Reports a caught error under the focused route's name and the name of what failed. */
  async captureException(tag: string, error: unknown): Promise<void> {
    sendExceptionReport(`${currentScene() ?? ''}_${tag}`, error);
  },
};

/** Where code writes its debug lines. It writes nothing anywhere: hot paths call it with whatever they hold. */
export class DevConsole {
  log: (message?: unknown, level?: unknown, value?: unknown, further?: unknown) => void = () => {};
  options = { color: 'black', fontStyle: 'normal', padding: '20px', border: '1px solid' };

  static instance = new DevConsole();

  static getInstance(): DevConsole {
    return DevConsole.instance;
  }
}
