/*
 * Gives an inbox screen its access to the host: the constructor subscribes to the inbox event, and
 * the methods hand their calls on to `PnInbox`. Only the message list is converted on the way,
 * from JSON text to an array.
 */
import { InboxSync } from '../../host/InboxSync';
import { PnInbox } from '../../host/PnInbox';
import { Event } from '../../utils/Event';
import { type InboxMessageModel, parseMessages } from './hostMessages';

/** The host's inbox for one inbox screen, which hears of changes until it cancels. */
export class PnInboxBridgeHelper {
  private readonly inboxEvent: Event;

  /**
   * Subscribes at once, so events that a later `initInbox` sets off already reach the callback.
   */
  constructor(onInboxEvent: (body: unknown) => void) {
    this.inboxEvent = new Event(PnInbox, PnInbox.INBOX_EVENT, onInboxEvent);
  }

  initInbox(): void {
    PnInbox.initInbox();
  }

  markSeenForInbox(): void {
    PnInbox.markSeenForInbox();
  }

  getUnReadCount(): Promise<number> {
    return PnInbox.getUnReadCount();
  }

  /**
   * Rejects when the text is no JSON array.
   */
  async getMessageList(limit: number, offset: number): Promise<InboxMessageModel[]> {
    return parseMessages(await PnInbox.getMessageList(limit, offset));
  }

  getReadCount(): Promise<number> {
    return PnInbox.getReadCount();
  }

  /** `groupingKey` is "" for a message without one. */
  deleteInboxItem(id: unknown, groupingKey: string): Promise<unknown> {
    return PnInbox.deleteInboxItem(id, groupingKey);
  }

  startReverseSync(): Promise<unknown> {
    return PnInbox.startReverseSync();
  }

  /**
   * Final for this object: a later `initInbox` does not subscribe the callback again.
   */
  cancel(): void {
    PnInbox.cancel();
    this.inboxEvent.unregister();
  }
}

export const PNInboxSyncHelper = {
  syncPNInbox: async (force = false): Promise<unknown> => InboxSync.syncOnStart(force),
};
