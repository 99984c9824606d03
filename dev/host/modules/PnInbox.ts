/*
 * Serves the inbox from host.inbox and announces changes by events. These carry no content, so the
 * messages and counts have to be read through the methods here.
 */
import type { PnInbox as Binding } from '../../../src/host/PnInbox';
import { emitSoon } from '../emit';
import type { HostState } from '../HostState';
import { INBOX_TOOLBAR_EVENT } from './PnInboxToolbar';

export const INBOX_EVENT = 'INBOX_EVENT';

/** Without a body: a true one would ask for a sync, whose event would ask for the next. */
export function inboxChanged(): void {
  emitSoon(INBOX_EVENT);
  emitSoon(INBOX_TOOLBAR_EVENT);
}

export const PnInbox = (host: HostState): typeof Binding => ({
  INBOX_EVENT,
  initInbox: inboxChanged,
  markSeenForInbox() {
    for (const message of host.inbox) {
      message.seen = true;
    }
    // The messages are changed in place and the list keeps its members; only the toolbar's event
    // is sent.
    emitSoon(INBOX_TOOLBAR_EVENT);
  },
  getUnReadCount: async () => host.inbox.filter((message) => !message.seen).length,
  getReadCount: async () => host.inbox.filter((message) => message.seen).length,
  // A limit of 10 with offset 20 gives the messages at 20 to 29; an offset past the end gives an
  // empty array.
  getMessageList: async (limit, offset) => JSON.stringify(host.inbox.slice(offset, offset + limit)),
  async deleteInboxItem(id) {
    const others = host.inbox.filter((message) => message.id !== id);
    // An equal length means that no message had the id; it throws before anything is replaced or
    // announced.
    if (others.length === host.inbox.length) {
      throw new Error(`The inbox has no message ${id}`);
    }
    host.inbox = others;
    inboxChanged();
  },
  async startReverseSync() {
    inboxChanged();
  },
  cancel() {},
});
