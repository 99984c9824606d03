/*
 * Counts the messages in the host state that are not yet seen, afresh on each call, and answers
 * initInbox with an event that has no body.
 */
import type { PnInboxToolbar as Binding } from '../../../src/host/PnInboxToolbar';
import { emitSoon } from '../emit';
import type { HostState } from '../HostState';

export const INBOX_TOOLBAR_EVENT = 'INBOX_TOOLBAR_EVENT';

export const PnInboxToolbar = (host: HostState): typeof Binding => ({
  INBOX_TOOLBAR_EVENT,
  initInbox: () => emitSoon(INBOX_TOOLBAR_EVENT),
  getUnReadCount: async () => host.inbox.filter((message) => !message.seen).length,
  cancel() {},
});
