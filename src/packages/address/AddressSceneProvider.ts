/*
 * Ties an address screen to the framework object that the manager finds for its params, and parses
 * the work flow once, on construction. Requests, events and the retry of the subclasses go through
 * that object. Where none is found, events are dropped and requests reject.
 */
import type { ScreenLife } from '../../navigation/ScreenLife';
import { OneAtATime } from '../../utils/OneAtATime';
import type { UnknownRecord } from '../../utils/object';
import { readRecord } from '../../utils/read';
import type { AddressSceneProps, AddressWorkFlow } from './addressRecords';
import { readWorkFlow } from './addressRecords';
import type { AddressFramework } from './shared/AddressFramework';
import { AddressFrameworkManager } from './shared/AddressFrameworkManager';
import { ADDRESS_SERVICES, EventConstant } from './shared/addressConstants';

/** What the map and the form have in common: the framework object, the events and the new start after a failure. */
export abstract class AddressSceneProvider {
  protected readonly framework: AddressFramework | null;
  protected readonly workFlow: AddressWorkFlow;
  /**
   * A second press on retry while the init is still running sends no second request.
   */
  private readonly retries = new OneAtATime();

  constructor(
    protected readonly life: ScreenLife,
    protected readonly scene: AddressSceneProps,
  ) {
    this.framework = AddressFrameworkManager.getInstanceOf(scene);
    this.workFlow = readWorkFlow(scene.addressData);
  }

  /** Whatever comes of it, the framework puts a new screen in this one's place. */
  readonly fireRetryEvent = () =>
    this.retries.run(async () => {
      this.log(EventConstant.ADDRESSCOLLECTION_ERRORED_RETRY_CLICKED);
      const { clientContext } = this.scene.entity;
      // The rejection is swallowed because the outcome is shown by the screen that follows; one
      // for a missing framework ends here too.
      await this.execute(ADDRESS_SERVICES.INIT_SERVICE, { clientContext }).catch(() => {});
    });

  protected async execute(service: string, payload: object): Promise<unknown> {
    const {
      entity,
      workFlowData: { workflowType },
    } = this.scene;
    // Thrown inside an async method, this reaches the caller as a rejection, just like a failed
    // request.
    if (!this.framework) throw new Error(`There is no address correction of the type ${workflowType}!`);
    const pathParams = { merchantId: entity.entityId, storeId: entity.storeId, workflowType };
    return this.framework.executeService(service, payload, pathParams, this.life);
  }

  protected log(eventName: string, data: UnknownRecord = {}): void {
    // The event's own data is spread last and wins over host metadata of the same key.
    this.framework?.handleLogging(eventName, { ...this.scene.workFlowData.eventMetaData, ...data });
  }

  protected logFailure(apiFailed: 'updateAPI' | 'getMapLocation', error: unknown): void {
    // The server's details lie under `data` of the error. A body with code 'NO' and message 'Not
    // this one' is logged as `code` 'NO' and `errorMsg` 'Not this one'.
    const { code, errorCode, message } = readRecord(error, 'data');
    this.log(EventConstant.ADDRESSCOLLECTION_ERRORED, { apiFailed, code, errorCode, errorMsg: message });
  }
}
