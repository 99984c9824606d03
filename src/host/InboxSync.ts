/*
 * Binds the host's `InboxSync` module, looked up when `syncOnStart` is read.
 */
import { hostModule } from './hostModule';

interface InboxSyncModule {
  syncOnStart(force: boolean): Promise<unknown>;
}

export const InboxSync = hostModule<InboxSyncModule>('InboxSync');
