import { UserContext } from '../../../context/UserContext';
import { PnInboxToolbarBridgeHelper } from '../../../device/notifications/PnInboxToolbarBridgeHelper';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { PnInboxToolbarObservable } from './PnInboxToolbarObservable';

interface BellView {
  pnUnreadCount(count: number): void;
  pnEnabled(isEnabled: boolean): void;
}

/** The bell leads to the inbox also where the host has no count for it. */
const attempt = (step: () => void): void => {
  try {
    step();
  } catch (error) {
    void AppExceptionLogger.captureException('NotificationWidget', error);
  }
};

/** Keeps the bell's counter in step with the host's inbox, from its making until `finish`. */
export class NotificationWidgetProviderImpl {
  private readonly inbox = PnInboxToolbarObservable.clazz.getInstance();

  constructor(private readonly view: BellView) {
    void this.inbox.getObservable().subscribeTo(this.readUnreadCount);
    attempt(() => PnInboxToolbarBridgeHelper.init());
    view.pnEnabled(true);
  }

  finish(): void {
    void this.inbox.getObservable().unsubscribe(this.readUnreadCount);
    attempt(() => this.inbox.cancel());
  }

  private readonly readUnreadCount = async (): Promise<void> => {
    const agentId = UserContext.getInstance().getAgentId();
    if (!agentId) {
      return;
    }
    try {
      this.view.pnUnreadCount(await PnInboxToolbarBridgeHelper.getUnReadCount(agentId));
    } catch {
      // The counter keeps what it shows.
    }
  };
}
