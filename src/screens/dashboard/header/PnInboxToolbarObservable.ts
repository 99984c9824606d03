import { ConfigKeyObserver } from '../../../config/core/ConfigKeyObserver';
import { CoreConfig } from '../../../config/core/CoreConfig';
import { PnInboxToolbarBridgeHelper } from '../../../device/notifications/PnInboxToolbarBridgeHelper';
import { SingletonWrapper } from '../../../utils/SingletonWrapper';

/** Tells its subscribers each time the host reports a change of the notification inbox. */
export class PnInboxToolbarObservable extends CoreConfig {
  static readonly tag = 'PN_TOOLBAR_TAG';
  static readonly clazz = new SingletonWrapper(
    () => new PnInboxToolbarObservable(PnInboxToolbarObservable.tag),
  );

  private readonly observable = new ConfigKeyObserver(undefined, this, PnInboxToolbarObservable.tag);
  private readonly bridge = PnInboxToolbarBridgeHelper.clazz.getInstance(() => this.onToolbarEvent());

  getObservable(): ConfigKeyObserver {
    return this.observable;
  }

  cancel(): void {
    this.bridge.cancel();
  }

  /** Each call counts, though the value stays the same. */
  private onToolbarEvent(): void {
    void this.observable.setTo(true);
  }
}
