/*
 * Binds the host's `PnInboxToolbar` module; its event name has a fallback, so listeners can be
 * added even without the module.
 */
import { hostModule } from './hostModule';

interface PnInboxToolbarModule {
  readonly INBOX_TOOLBAR_EVENT: string;
  initInbox(): void;
  getUnReadCount(agentId: string): Promise<number>;
  cancel(): void;
}

export const PnInboxToolbar = hostModule<PnInboxToolbarModule>('PnInboxToolbar', {
  INBOX_TOOLBAR_EVENT: 'INBOX_TOOLBAR_EVENT',
});
