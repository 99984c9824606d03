/*
 * Passes a sync request to the host, unforced by default.
 */
import { InboxSync } from '../../host/InboxSync';

export const PNInboxSyncHelper = {
  syncPNInbox: async (force = false): Promise<unknown> => InboxSync.syncOnStart(force),
};
