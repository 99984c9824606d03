import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { LegacyNav } from '../../../device/notifications/NavHelper';
import { PNInboxSyncHelper, PnInboxBridgeHelper } from '../../../device/notifications/PnInboxBridgeHelper';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { redirectNotification } from '../../../routing/redirectNotification';
import { createList, type InboxSection } from './createList';
import { inboxConstants } from './inboxConstants';

export interface InboxView {
  messageList: (sections: InboxSection[]) => void;
  unreadCount: (count: number) => void;
  loader: (isLoading: boolean) => void;
}

const report = (error: unknown) => void AppExceptionLogger.captureException('NotificationInbox', error);

const sync = (): void => {
  PNInboxSyncHelper.syncPNInbox().catch(report);
};

/** The host's inbox. The host tells when it is ready and when it has changed; the list is read then. */
export class PersistentNotificationProviderImpl {
  private readonly inbox = new PnInboxBridgeHelper((body) => this.getData(Boolean(body)));
  private readonly limit = inboxConstants.INITIAL_NOTIFICATION_LIST_SIZE;
  private readonly offset = 0;

  constructor(private readonly view: InboxView) {
    this.initializeInbox();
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
    this.getMessageList().catch(report);
    this.getUnreadCount().catch(report);
  }

  async getMessageList(): Promise<void> {
    this.view.messageList(createList(await this.inbox.getMessageList(this.limit, this.offset)));
    this.view.loader(false);
  }

  async getUnreadCount(): Promise<void> {
    this.view.unreadCount(await this.inbox.getUnReadCount());
  }

  /** The list changes with the host's next event. */
  async deletePNInbox(id: unknown, groupingKey: string): Promise<void> {
    try {
      await this.inbox.deleteInboxItem(id, groupingKey);
    } catch {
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
    this.inbox.markSeenForInbox();
    this.inbox.cancel();
  }
}
