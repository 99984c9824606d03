import { postBulkEvent } from '../../../analytics/postEvent';
import { ROUTERS } from '../../../constants/ROUTERS';
import { errorHandler } from '../../../errors/errorHandler';
import { getErrorMsg, hasFailed } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import type { CollectionFramework } from '../../../packages/checkout/shared/CollectionFramework';
import { readText } from '../../../utils/read';
import { CollectionFrameworkRepository, runCheckout } from '../../shared/CollectionFrameworkRepository';
import { metaOf } from '../../shared/useScreenEvents';
import { SbDataProvider } from '../core/SbDataProvider';
import { SbOCController } from '../core/SbOCController';
import { DeviceType, EntityType } from '../core/SbOrderConstants';
import type { ServiceAction } from '../core/ServiceAction';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { SbOCDataSource } from './SbOCNetworkHelper';

export const BU_ENTITY_ID = 'MERIDEL';
export const DYNAMIC_QR = 'DYNAMIC_QR';

/** What a checkout's call has come to. */
export interface CheckoutOutcome {
  body: unknown;
  /** Also for a body that says `success` false. */
  failure?: ServiceAction;
  /** The request itself has failed, or was never sent. */
  isRejected: boolean;
}

/** What the steps of ordering a speaker share. */
export class SbOCDataProvider extends SbDataProvider {
  readonly controller = SbOCController.getInstance();

  constructor(life: ScreenLife) {
    super(life, { workFlow: TQ_WORK_FLOWS.ORDER_CREATE });
  }

  get merchantId(): string {
    return this.store.getMerchantId();
  }

  get storeId(): string {
    return this.store.getStoreId();
  }

  get workflowId(): string {
    return readText(this.controller.getWorkFlowDetails(), 'workflowId');
  }

  /** The buyer as the checkout service names it. */
  get entity() {
    const { merchantId, storeId } = this;
    return { entityId: merchantId, merchantId, type: EntityType.MERCHANT, storeId };
  }

  /** That of the newest choice of a variant. */
  get checkout(): CollectionFramework | null {
    return CollectionFrameworkRepository.getCollectionFrameworkInstance(DeviceType.dazezadi);
  }

  /** The fields of a screen's enter and exit events. */
  screenFields(screenName: string) {
    const { merchantId, storeId, store } = this;
    return {
      screenName,
      flowIdentifier: store.getMappingFlowIdentifier(),
      workFlowType: TQ_WORK_FLOWS.ORDER_CREATE,
      meta: metaOf(store.getSourceParams()),
      merchantId,
      storeId,
    };
  }

  /** Once the screen has closed, the ids may be those of another flow. */
  post(eventType: string, fields: object = {}): void {
    if (!this.life.isOpen) return;
    postBulkEvent(eventType, {
      workFlowType: TQ_WORK_FLOWS.ORDER_CREATE,
      MID: this.merchantId,
      SID: this.storeId,
      ...fields,
    });
  }

  openStepAfter(finishedStep: string): void {
    this.life.whenOnTop(() => this.controller.handlesFlowNextStep(finishedStep));
  }

  /** Never rejects. The payload may have to wait for the risk context. */
  protected async execute(service: string, payload: object | Promise<object>): Promise<CheckoutOutcome> {
    const { checkout } = this;
    const result: RestResult = await Promise.resolve(payload).then(
      (fields) => runCheckout(checkout, service, fields),
      errorHandler,
    );
    const body = result.data;
    const message = readText(body, 'message') || readText(body, 'errorMsg') || getErrorMsg(result);
    return {
      body,
      failure: hasFailed(result) ? { errorCode: readText(body, 'code'), message } : undefined,
      isRejected: Boolean(result.error),
    };
  }

  /** The order's status, empty when the request has failed. */
  protected async fetchFulfilmentStatus(): Promise<{ status: string; errorMsg?: string }> {
    const request = SbOCDataSource.checkoutOrderStatusPF(this.store.getStatusFulfilmentId());
    const answer = await this.askForGood(request, { isBare: true });
    return { status: readText(answer.body, 'fulfilmentStatus'), errorMsg: answer.errorMsg };
  }

  protected chooseAgain(): void {
    this.moves.backTo(ROUTERS.SbOCPlanDetails, 'onButtonClickPF=>FAILED');
  }
}

/** The marker of a failure's sheet, whichever request has failed. */
export const ORDER_FAILURE = 'fetchEligibilePlans=>failure';
