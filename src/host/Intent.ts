/*
 * Binds the host's `Intent` module; `sendIntent` hands no result back.
 */
import { hostModule } from './hostModule';

interface IntentModule {
  sendIntent(url: string): void;
}

export const Intent = hostModule<IntentModule>('Intent');
