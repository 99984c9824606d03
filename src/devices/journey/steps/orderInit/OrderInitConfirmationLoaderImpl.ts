import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { SERVICES } from '../../../../packages/checkout/shared/checkoutConstants';
import { followUp } from '../../../../routing/followUp';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { callFunctionAtInterval } from '../../../../utils/callFunctionAtInterval';
import { readFlag, readList, readRecord, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { CollectionFrameworkRepository, runCheckout } from '../../../shared/CollectionFrameworkRepository';
import { POS_LINK_SUCCESS } from '../../../shared/constants/deviceFlowTexts';
import { failureSheet } from '../../../shared/DeviceAnswer';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { errorHandlerMapping, replacePlaceholders } from '../../common/JourneyUtils';
import { WaitingStepProvider } from '../../common/WaitingStepProvider';
import { ButtonText, DmsFlowConstants } from '../../config/DmsFlowConstants';
import {
  FULFILMENT_STATUS,
  ORDER_STATUS,
  PAYMENT_STATUS,
  type WaitingStatus,
  WorkFlow,
} from '../../shared/DevicesJourneyEnums';
import { OrderInitConfirmationLoaderDataSource } from './OrderInitConfirmationLoaderNetworkHelper';

const FULFILMENT_ALREADY_EXIST_ERROR_CODE = 'FULFILMENT_ALREADY_EXIST';
const POLLING = { timeout: 20000, interval: 5000 };

interface OrderState {
  isLoading: boolean;
  paymentQRIntent: string;
  isPollingCheckRunning: boolean;
  status?: WaitingStatus;
}

const processFulfilmentStatus = (fulfilmentStatus: string, isPaymentFailed: boolean): WaitingStatus => {
  switch (fulfilmentStatus) {
    case FULFILMENT_STATUS.CONFIRMED:
      return ORDER_STATUS.SUCCESS;
    case FULFILMENT_STATUS.FAILED:
      return ORDER_STATUS.FAILED;
    case FULFILMENT_STATUS.IN_PROGRESS:
      return isPaymentFailed ? ORDER_STATUS.RETRY : ORDER_STATUS.PENDING;
    case FULFILMENT_STATUS.CREATED:
      return isPaymentFailed ? ORDER_STATUS.FAILED : ORDER_STATUS.PENDING;
    default:
      return ORDER_STATUS.PENDING;
  }
};

/** Turns the confirmed fee into an order, and follows it until it is done or has failed. */
export class OrderInitConfirmationLoaderImpl extends WaitingStepProvider {
  readonly state = new ViewState<OrderState>({
    isLoading: true,
    paymentQRIntent: '',
    isPollingCheckRunning: false,
  });
  private readonly collectionFrameWork = CollectionFrameworkRepository.getCollectionFrameworkInstance(
    this.meta.deviceTypeAlias,
  );

  readonly start = (): Promise<void> => this.orderInit(this.fetchLocation());

  readonly onStatusButtonClick = (): void => {
    const { status = '' } = this.state.value;
    const { merchantId, storeId, fulfilmentReferenceId } = this.meta;
    this.dispatchEvent(AnalyticsEvents.SB_REVERSE_PICKUP_CHECK_STATUS_BTN, {
      status,
      MID: merchantId,
      SID: storeId,
      flowId: fulfilmentReferenceId,
      workFlow: undefined,
    });
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_ORDER_STATUS_CHECK_BTN, { status });
    if (status === ORDER_STATUS.FAILED) this.redirectToSourceScreen();
    else void this.getOrderStatus();
  };

  private redirectToSourceScreen(): void {
    this.leave('onStatusButtonClick=>redirectToSourceScreen=>success');
  }

  private async orderInit(riskContext: () => Promise<string | undefined>): Promise<void> {
    const retry = () => this.orderInit(riskContext);
    this.state.update({ isLoading: true });
    const payload = this.buildOrderInitRequestPayload(await riskContext());
    if (!this.life.isOpen) return;
    const order = payload && runCheckout(this.collectionFrameWork, SERVICES.INITIATE_FULFILMENT, payload);
    const answer = order && (await this.record(order, { isBare: true }));
    if (!this.life.isOpen) {
      if (answer?.success) followUp(this.life, undefined, POS_LINK_SUCCESS);
      else if (answer) showErrorModal(this.life, failureSheet(answer));
      return;
    }
    this.state.update({ isLoading: false });

    // The analytics know this event under the last step's name.
    const report = (fields: object) =>
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_ORDER_INIT_START, {
        workFlow: WorkFlow.SUCCESS,
        ...fields,
      });
    if (!answer?.success) {
      const error = errorHandlerMapping(answer);
      report({ success: false, errorMsg: error.message });
      if (error.errorCode === FULFILMENT_ALREADY_EXIST_ERROR_CODE) {
        noteMayBePaid(this.life);
        return this.getOrderStatus();
      }
      return this.offer(error, ButtonText.RETRY, retry);
    }

    const fulfilmentId = readText(answer.body, 'fulfilmentId');
    if (!fulfilmentId) {
      const body = DmsFlowConstants.DEFAULT_ERROR_MESSAGE;
      const sheet = { body, actionText: ButtonText.RETRY, isCancellable: false, action: retry };
      return this.serviceMoves.showError('orderInit=>failure', this.halt.watch(body, sheet));
    }

    report({ success: true, fulfilmentId });
    const paymentQRIntent = readText(answer.data, 'intentUrl');
    this.state.update({ paymentQRIntent });
    if (paymentQRIntent && readFlag(this.params, 'enablePolling')) this.poll();
    else await this.getOrderStatus();
  }

  /** Nothing when the order must carry a risk context and there is none. */
  private buildOrderInitRequestPayload(clientContext: string | undefined): object | undefined {
    const order = replacePlaceholders(
      readRecord(this.params, 'orderInitRequestPayload.structure'),
      this.meta,
    );
    if (!readFlag(this.params, 'orderInitRequestPayload.passClientContext')) return order;
    return clientContext === undefined ? undefined : { ...order, clientContext };
  }

  private get isOver(): boolean {
    const { status } = this.state.value;
    return status === ORDER_STATUS.SUCCESS || status === ORDER_STATUS.FAILED;
  }

  private poll(): void {
    this.state.update({ isPollingCheckRunning: true });
    callFunctionAtInterval({
      ...POLLING,
      func: (ticker) => (this.isOver || !this.life.isOpen ? ticker.stop() : void this.getOrderStatus()),
      callback: () => this.state.update({ isPollingCheckRunning: false }),
    });
  }

  /** Queries may overlap: the first final status stands. */
  private readonly getOrderStatus = async (): Promise<void> => {
    if (this.isOver) return;
    this.state.update({ status: ORDER_STATUS.LOADING });
    const answer = await this.askForGood(
      OrderInitConfirmationLoaderDataSource.checkoutOrderStatus(this.meta.fulfilmentReferenceId),
      { isBare: true },
    );
    if (this.isOver) return;

    const report = (fields: object) =>
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_ORDER_STATUS_CHECK, fields);
    const fulfilmentStatus = answer.success ? readText(answer.body, 'fulfilmentStatus') : '';
    if (answer.success) report({ success: fulfilmentStatus !== '', status: fulfilmentStatus });
    if (!fulfilmentStatus) {
      const error = errorHandlerMapping(answer);
      report({ success: false, errorMsg: error.message });
      this.state.update({ status: ORDER_STATUS.ERROR });
      // Failed ticks pile up no sheets. The page keeps its button, and the merchant their code.
      if (this.life.isOnTop) this.offerOverPage(error, ButtonText.RETRY, this.getOrderStatus);
      return;
    }

    const terminalFulfilmentStates = readList(
      this.params,
      'orderInitConfirmationMeta.terminalFulfilmentStates',
    );
    const isPaymentFailed = readText(answer.body, 'paymentStatus') === PAYMENT_STATUS.FAILED;
    const status = terminalFulfilmentStates.includes(fulfilmentStatus)
      ? ORDER_STATUS.SUCCESS
      : processFulfilmentStatus(fulfilmentStatus, isPaymentFailed);
    this.state.update({ status });
    if (status === ORDER_STATUS.FAILED) noteMayBePaid(this.life, false);
    if (status === ORDER_STATUS.SUCCESS) followUp(this.life, this.onComplete);
  };
}
