import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { ROUTERS } from '../../../constants/ROUTERS';
import { isRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { SmartDeviceBaseDataProvider } from '../../shared/SmartDeviceBaseDataProvider';
import { PosDataStore } from './PosDataStore';

/** The base of the card-machine screens' logic. The flow's values are those of `store`. */
export class PosDataProvider extends SmartDeviceBaseDataProvider {
  readonly store = PosDataStore.getInstance();

  get merchantId(): string {
    return this.store.getMerchantId();
  }

  get storeId(): string {
    return this.store.getStoreId();
  }

  get flowId(): string {
    return this.store.getFlowId();
  }

  /** Where a finished flow leaves the agent. */
  get homeRoute(): string {
    return readText(this.store.getSourceParams(), 'sourceScreen') || ROUTERS.PosLanding;
  }

  setSourceParams(params?: unknown): void {
    this.store.setSourceParams(isRecord(params) ? params : {});
  }

  /** For a button: unlike an answer's move, a second press must not wait for the agent's return. */
  open(route: string, funcName: string, params?: object): void {
    if (this.life.isOnTop) this.moves.push(route, funcName, params);
  }

  /** Posts an event about the flow's store. */
  post(eventType: string, fields: object = {}): void {
    postBulkEvent(eventType, { MID: this.merchantId, SID: this.storeId, ...fields });
  }

  /** Posts a single event with the flow's ids, unless the caller names others. */
  callPostEvent(eventType: string, fields: object = {}): void {
    const { merchantId, storeId, flowId } = this;
    const source = this.store.getSourceParams();
    postEvent(eventType, {
      bulk: false,
      eventData: {
        merchantId,
        storeId,
        registrationId: flowId,
        flowId,
        sourceParamMId: source?.merchantId,
        sourceParamSId: source?.storeId,
        ...fields,
      },
    });
  }
}
