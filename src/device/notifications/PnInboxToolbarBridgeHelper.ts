import { PnInboxToolbar } from '../../host/PnInboxToolbar';
import { Event } from '../../utils/Event';
import { SingletonWrapper } from '../../utils/SingletonWrapper';

type OnToolbarEvent = (body: unknown) => void;

let bell: PnInboxToolbarBridgeHelper | undefined;

/** The unread badge of the dashboard's bell. */
export class PnInboxToolbarBridgeHelper {
  /** Its first caller's callback hears the host for the rest of the process. */
  static readonly clazz = new SingletonWrapper((onToolbarEvent: OnToolbarEvent = () => {}) => {
    bell = new PnInboxToolbarBridgeHelper(onToolbarEvent);
    return bell;
  });

  private pnInboxToolbarEvent: Event | undefined;

  private constructor(private readonly onToolbarEvent: OnToolbarEvent) {
    this.listen();
  }

  /** Starts the badge updates, also for a bell that comes after a `cancel`. */
  static init(): void {
    bell?.listen();
    PnInboxToolbar.initInbox();
  }

  static getUnReadCount(agentId: string): Promise<number> {
    return PnInboxToolbar.getUnReadCount(agentId);
  }

  cancel(): void {
    PnInboxToolbar.cancel();
    this.pnInboxToolbarEvent?.unregister();
    this.pnInboxToolbarEvent = undefined;
  }

  private listen(): void {
    this.pnInboxToolbarEvent ??= new Event(
      PnInboxToolbar,
      PnInboxToolbar.INBOX_TOOLBAR_EVENT,
      this.onToolbarEvent,
    );
  }
}
