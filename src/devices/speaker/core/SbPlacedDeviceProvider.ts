import { postBulkEvent } from '../../../analytics/postEvent';
import { getObjectValue } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { beginFlowSession } from '../../shared/flowSession';
import { SbDataProvider } from './SbDataProvider';

/** What the flows share that begin with a speaker in a store: its pickup, its replacement and that of its SIM. */
export class SbPlacedDeviceProvider extends SbDataProvider {
  get merchantId(): string {
    return this.store.getMerchantId();
  }

  get storeId(): string {
    return this.store.getStoreId();
  }

  get flowId(): string {
    return this.store.getFlowId();
  }

  post(eventType: string, fields: object = {}): void {
    postBulkEvent(eventType, { MID: this.merchantId, SID: this.storeId, ...fields });
  }

  /** After troubleshooting the device is known already, and the flow goes on to `route` without a scan. */
  protected handleTroubleShootFlow(params: unknown, route: string): void {
    if (!getObjectValue(params, 'isTroubleshoot')) return;
    beginFlowSession(this.life);
    this.store.setMerchantId(readText(params, 'merchantId'));
    this.store.setDeviceId(readText(params, 'deviceId'));
    this.store.setStoreId(readText(params, 'storeId'));
    this.store.setPhoneNumber(readText(params, 'phoneNumber'));
    this.moves.push(route, 'handleTroubleShootFlow');
  }

  /** Before a scan: a push may have brought the start screen other params since it opened, or another flow its own to the store. */
  protected renewSource(params: unknown): void {
    this.setSourceParams(params);
    this.viewInterface.routeParams = params;
  }

  /** Back from the second step. After troubleshooting no scan lies behind the agent, so the screens of `flow` close. */
  protected backToScan(flow: readonly string[]): void {
    const source = this.store.getSourceParams();
    if (source?.isTroubleshoot) this.moves.backTo(readText(source, 'sourceScreen'), 'backHandler', { flow });
    else this.moves.backTo(undefined, 'backHandler');
  }

  /** Keeps the button spinning on a step to which the agent never returns. */
  protected untilClosed(): Promise<void> {
    return new Promise((resolve) => this.life.onEnd(resolve));
  }
}
