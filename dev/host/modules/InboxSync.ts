/*
 * Fetches nothing; a sync merely announces that the inbox changed.
 */
import type { InboxSync as Binding } from '../../../src/host/InboxSync';
import { inboxChanged } from './PnInbox';

export const InboxSync = (): typeof Binding => ({
  async syncOnStart() {
    inboxChanged();
  },
});
