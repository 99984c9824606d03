/*
 * Binds the host's `Hurdle` module, looked up anew at each use.
 */
import { hostModule } from './hostModule';

interface HurdleModule {
  resumeHurdle(workflowId: string): void;
}

export const Hurdle = hostModule<HurdleModule>('Hurdle');
