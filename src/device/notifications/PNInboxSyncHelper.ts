import { InboxSync } from '../../host/InboxSync';

export const PNInboxSyncHelper = {
  syncPNInbox: (force = false): Promise<unknown> => InboxSync.syncOnStart(force),
};
