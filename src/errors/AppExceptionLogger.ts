import { currentScene } from '../navigation/currentScene';
import { sendExceptionReport } from './sendExceptionReport';

export const AppExceptionLogger = {
  /** Reports a caught error under the focused route's name and the name of what failed. */
  async captureException(tag: string, error: unknown): Promise<void> {
    sendExceptionReport(`${currentScene() ?? ''}_${tag}`, error);
  },
};
