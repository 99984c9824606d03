import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { uuidV4 } from '../../../host/uuid';
import { readShown, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { answerOf } from '../../shared/DeviceAnswer';
import { beginFlowSession } from '../../shared/flowSession';
import { getEntryPoint } from '../../shared/getEntryPoint';
import { DeviceType } from '../core/SbOrderConstants';
import { readFirstAction } from '../core/ServiceAction';
import { readOrderStore } from '../core/storeOf';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { SbOrderFulfillDataSource } from './SbOrderFulfillNetworkHelper';
import { SbWorkFlowBaseDataProvider } from './SbWorkFlowBaseDataProvider';
import { SmartDeviceJourneyFlow } from './SmartDeviceJourneyFlow';

/** The order as a task's step, a push or a link names it. */
export type SbOrderDetailsParams = {
  ORDER_ID?: string;
  FLOW_ID?: string;
  SKU?: string;
  merchantId?: string;
  storeId?: string;
  taskInstanceId?: string;
};

const ORDER_FIELDS = ['ORDER_ID', 'FLOW_ID', 'SKU', 'merchantId', 'storeId', 'taskInstanceId'];

const SERVICE = 'REGISTRATION_PRE_FULFILLMENT';

export const readOrder = (params: unknown): SbOrderDetailsParams =>
  Object.fromEntries(ORDER_FIELDS.map((field) => [field, readShown(params, field) || undefined]));

export class SbOrderDetailsProviderImpl extends SbWorkFlowBaseDataProvider {
  readonly state = new ViewState({ isLoading: false, storeName: '', locality: '' });

  /** Also when a push names another order for the open screen: no answer about the last one counts from here on. */
  async loadStoreDetails(order: SbOrderDetailsParams): Promise<void> {
    const { merchantId, storeId = '' } = order;
    const isNewest = this.life.newest();
    beginFlowSession(this.life);
    this.takeOrder(order);
    this.state.update({ isLoading: Boolean(merchantId), storeName: '', locality: '' });
    if (!merchantId) return this.handleError(undefined);

    const answer = await this.fetchMerchantDetails(merchantId, storeId);
    if (!answer || !isNewest()) return;
    this.state.update({ isLoading: false });
    if (answer.success) this.state.update(readOrderStore(answer.data, storeId));
    else this.handleError(answer.errorMsg);
  }

  async onProceed(order: SbOrderDetailsParams, sourceScreen: string): Promise<void> {
    if (this.state.value.isLoading) return;
    const isNewest = this.life.newest();
    // Another flow may have used the stores while this screen lay beneath it.
    this.takeOrder(order);
    const context = this.flow.getClientServiceContext();
    const body = {
      buyer: this.getBuyerContext(),
      clientServiceContext: { type: SERVICE, ...context },
      entryPoint: getEntryPoint({ sourceScreen, taskId: order.taskInstanceId }),
    };
    const fields = {
      workFlowType: TQ_WORK_FLOWS.ORDER_FULFILLMENT,
      flowId: context.flowId,
      registrationId: context.checkoutOrderId,
    };
    this.state.update({ isLoading: true });
    postBulkEvent(AnalyticsEvents.TQ_ORDER_FULFILLMENT_CALLED, fields);

    const answer = await answerOf(SbOrderFulfillDataSource.serviceInit(body));
    if (!isNewest()) return;
    this.state.update({ isLoading: false });
    const { data, errorMsg = '', errorCode } = answer;
    const success = answer.success && this.startJourney(data);
    if (!answer.success) this.handleError(readFirstAction(data)?.message || errorMsg);
    const workflowId = success === answer.success ? readText(data, 'workflowId') : '';
    postBulkEvent(AnalyticsEvents.TQ_ORDER_FULFILLMENT_RESOLVED, {
      ...fields,
      success,
      errorMsg,
      errorCode,
      workflowId,
    });
  }

  private takeOrder(sourceParams: SbOrderDetailsParams): void {
    const { ORDER_ID, FLOW_ID, SKU, merchantId, storeId } = sourceParams;
    this.flow.setWorkFlowConfig({
      storeId,
      merchantId,
      sourceParams,
      workFlowContext: { variant: SKU, flowId: FLOW_ID, checkoutOrderId: ORDER_ID },
    });
    this.store.setSourceParams(sourceParams);
    this.store.setTQVariant(SKU ?? '');
  }

  /** False when the journey has refused the steps, and told the agent so. */
  private startJourney(initData: unknown): boolean {
    this.flow.setWorkFlowConfig({
      workflowId: readText(initData, 'workflowId'),
      serviceType: SERVICE,
      FlowIdentifier: uuidV4(),
    });
    const routes = { successRedirectRoute: ROUTERS.TaskSteps, sessionExpiryRoute: ROUTERS.SbOrderDetails };
    const journey = SmartDeviceJourneyFlow.create(initData, DeviceType.dazezadi, routes, this.moves);
    journey?.moveToInitialStep(this.moves);
    return Boolean(journey);
  }
}
