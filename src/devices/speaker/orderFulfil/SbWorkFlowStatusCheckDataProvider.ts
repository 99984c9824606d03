import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { ViewState } from '../../../utils/ViewState';
import { DAZEZADI_LINK_SUCCESS } from '../../shared/constants/deviceFlowTexts';
import { noteMayBePaid } from '../../shared/deadEnd';
import type { StatusSource } from '../../shared/status/useStatusCountdown';
import { SB_ORDER_FULFILLMENT_STATUS } from '../shared/constants/SbFlowConstants';
import { isMandateEnabled, mandateStartRoute, openDeploymentSurvey } from '../shared/openSbSurvey';
import { SbOrderFulfillDataSource } from './SbOrderFulfillNetworkHelper';
import { SbWorkFlowBaseDataProvider } from './SbWorkFlowBaseDataProvider';

const { COMPLETED, FAILED } = SB_ORDER_FULFILLMENT_STATUS;

/** The mandate's pages make one of their own, to end the fulfilment with the same survey. */
export class SbWorkFlowStatusCheckDataProvider extends SbWorkFlowBaseDataProvider {
  readonly state = new ViewState({ isContinuing: false });
  /** Read once: the countdown also draws under a push or link, while the store holds another order. */
  private readonly flowId = this.flow.getClientServiceContext().flowId;

  statusSource(): StatusSource {
    const { flowId } = this;
    return {
      request: () => SbOrderFulfillDataSource.checkOrderStatus(flowId, this.journey.serviceType),
      field: 'status',
      completed: [COMPLETED],
      failed: [FAILED],
      onAnswer: (status, { errorMsg }) => {
        const success = status === COMPLETED;
        this.post(AnalyticsEvents.SB_ORDER_STATUS_CHECK, { success, errorMsg, status, workFlowId: flowId });
        if (!status && errorMsg) this.handleError(errorMsg);
      },
      onFailed: () => noteMayBePaid(this.life, false),
      onCompleted: () => void this.continueHandler(),
      successText: DAZEZADI_LINK_SUCCESS,
    };
  }

  onCheckStatusButtonPress(orderStatusState: string, check: () => unknown): void {
    this.post(AnalyticsEvents.SB_SETUPFEES_CHECK_STATUS_BTN, { orderStatusState });
    if (orderStatusState === FAILED) this.journey.redirectToSessionExpiry(this.moves);
    // The agent is still here when the survey's address could not be had.
    else if (orderStatusState === COMPLETED) void this.continueHandler();
    else check();
  }

  openSbSurvey(): Promise<void> {
    return openDeploymentSurvey(this.life, {
      merchantId: this.flow.getMerchantId(),
      storeId: this.flow.getStoreId(),
      registrationId: this.getWorkFlowId(),
      successRoute: ROUTERS.SbWorkFlowSuccess,
    });
  }

  private continueHandler(): Promise<void> {
    return this.state.oneAtATime('isContinuing', async () => {
      if (!isMandateEnabled()) return this.openSbSurvey();
      this.mappingMoves.navigate(mandateStartRoute(), 'continueHandler', {
        deviceId: this.flow.getDeviceId(),
        parentScreen: ROUTERS.SbWorkFlowStatusCheck,
        merchantInfo: { merchantId: this.flow.getMerchantId() },
      });
    });
  }
}
