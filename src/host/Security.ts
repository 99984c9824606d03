/*
 * Binds the host's `SECURITY` module, a single on/off switch for screenshots.
 */
import { hostModule } from './hostModule';

interface SecurityModule {
  preventScreenshot(on: boolean): void;
}

export const SECURITY = hostModule<SecurityModule>('SECURITY');
