/*
 * Keeps the inbox screen's state in step with the host. The host's events and the user's refreshes
 * both end in `getData`, which starts the list read and the count read side by side; each writes
 * its own part of the state. Whether the last finished read succeeded is remembered until the
 * screen ends, as it decides if the messages may be marked as seen.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { LegacyNav } from '../../../device/notifications/NavHelper';
import { PNInboxSyncHelper, PnInboxBridgeHelper } from '../../../device/notifications/PnInboxBridgeHelper';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { redirectNotification } from '../../../routing/redirectNotification';
import { ViewState } from '../../../utils/ViewState';
import { createList, type InboxSection } from './createList';
import { inboxConstants } from './inboxConstants';

interface InboxState {
  /** Undefined until a read has succeeded. */
  sections?: InboxSection[];
  unreadCount: number;
  hasFailed: boolean;
}

const report = (error: unknown) => void AppExceptionLogger.captureException('NotificationInbox', error);

/**
 * Nobody waits for this; a failure is reported and does not stop the reads that follow.
 */
const sync = (): void => {
  PNInboxSyncHelper.syncPNInbox().catch(report);
};

/** The host's inbox. The host tells when it is ready and when it has changed; the list is read then. */
export class PersistentNotificationProviderImpl {
  readonly state = new ViewState<InboxState>({ unreadCount: 0, hasFailed: false });
  /**
   * An event with a truthy body also asks for a sync; one without only reads again.
   */
  private readonly inbox = new PnInboxBridgeHelper((body) => this.getData(Boolean(body)));
  private readonly limit = inboxConstants.INITIAL_NOTIFICATION_LIST_SIZE;
  private readonly offset = 0;
  /** The last read that has ended brought its list: the agent can have seen what the host holds. */
  private isListShown = false;

  constructor(private readonly life: ScreenLife) {
    // The field initialisers have run by now, so an event that follows `initInbox` at once finds
    // `state` and `inbox` ready.
    this.initializeInbox();
    life.onEnd(() => this.finish());
  }

  initializeInbox(): void {
    this.inbox.initInbox();
    sync();
    postBulkEvent(AnalyticsEvents.EVENT_CLICK_NOTIFICATION_BELL);
  }

  getData(withSync = false): void {
    if (withSync) {
      sync();
    }
    void this.getMessageList();
    this.getUnreadCount().catch(report);
  }

  async getMessageList(): Promise<void> {
    // Reads can overlap: if a second starts before the first has answered, the first is no longer
    // the newest and its late result must not overwrite the second's.
    const isNewest = this.life.newest('messages');
    // Clears an earlier failure, so a retry without any list shows the loader instead of the
    // error.
    this.state.update({ hasFailed: false });
    try {
      const sections = createList(await this.inbox.getMessageList(this.limit, this.offset));
      if (!isNewest()) return;
      this.isListShown = true;
      this.state.update({ sections });
    } catch (error) {
      // Comes before the check for the newest read: an outdated failure is still reported, though
      // it changes no state.
      report(error);
      if (!isNewest()) return;
      // Old rows may still be showing, but the host can hold newer messages that never appeared,
      // so leaving now must not mark them.
      this.isListShown = false;
      this.state.update({ hasFailed: true });
    }
  }

  async getUnreadCount(): Promise<void> {
    // Has its own key, so a count read and a list read do not outdate each other.
    const isNewest = this.life.newest('count');
    const unreadCount = await this.inbox.getUnReadCount();
    if (isNewest()) this.state.update({ unreadCount });
  }

  /** The list changes with the host's next event. */
  async deletePNInbox(id: unknown, groupingKey: string): Promise<void> {
    try {
      await this.inbox.deleteInboxItem(id, groupingKey);
    } catch {
      // Ends here so that the event below counts only deletions that went through.
      return;
    }
    postBulkEvent(AnalyticsEvents.NOTIF_INBOX_MESSAGE_DELETED, {
      message_id: String(id),
      notification_inbox_groupingKey: groupingKey,
    });
  }

  navigate(nav: LegacyNav, id: unknown, groupingKey: string): void {
    redirectNotification({ nav }, false);
    postBulkEvent(AnalyticsEvents.NOTIF_INBOX_MESSAGE_CLICKED, {
      inbox_key: nav.key,
      inbox_params: JSON.stringify(nav.params),
      message_id: String(id),
      notification_inbox_groupingKey: groupingKey,
    });
  }

  finish(): void {
    // Names no messages, so it covers the whole inbox; the flag is what keeps unseen ones from
    // being marked.
    if (this.isListShown) this.inbox.markSeenForInbox();
    this.inbox.cancel();
  }
}
