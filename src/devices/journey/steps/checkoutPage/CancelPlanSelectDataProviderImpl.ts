import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { SERVICES } from '../../../../packages/checkout/shared/checkoutConstants';
import { isRecord } from '../../../../utils/object';
import { readList, readText, readTexts } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { CollectionFrameworkRepository, runCheckout } from '../../../shared/CollectionFrameworkRepository';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import type { FeeCardTexts } from '../../../shared/fee/FeeCard';
import type { FeePlan } from '../../../shared/fee/FeePlan';
import { readFeePlans } from '../../../shared/fee/FeePlan';
import { showSkipOtpLimit } from '../../../shared/fee/SkipOtpCard';
import { errorHandlerMapping, messageOf } from '../../common/JourneyUtils';
import { StepProvider } from '../../common/StepProvider';
import { ButtonText, DmsFlowConstants } from '../../config/DmsFlowConstants';
import type { JourneyPlan } from '../../engine/journeyState';
import { JourneyContexts } from '../../engine/journeyState';
import {
  checkoutPlanRequestBuilder,
  getPaymentOptionsRequestPayload,
  selectPricingPlanRequestPayload,
} from './checkoutRequests';

const CancelPlanSelectConstants = Object.freeze({
  NO_PLAN_FOUND: 'No cancellation plan has been set for this merchant.',
  SKIP_OTP_LIMIT_REACHED_STATUS_CODE: 429,
  HURDLE_NOT_VERIFIED: 'HURDLE_NOT_VERIFIED',
});

interface FeeState {
  plans: readonly FeePlan[];
  isLoading: boolean;
  /** Why there are no plans. */
  failure?: string;
}

/** Prices the service, and fixes the fee that the agent confirms. */
export class CancelPlanSelectDataProviderImpl extends StepProvider {
  readonly state = new ViewState<FeeState>({ plans: [], isLoading: true });
  private readonly collectionFrameWork = CollectionFrameworkRepository.getCollectionFrameworkInstance(
    this.meta.deviceTypeAlias,
  );
  private references = { orderReferenceId: '', fulfilmentReferenceId: '' };
  private clientContext?: () => Promise<string | undefined>;

  /** The settings have the cards' texts by the plan's place. */
  cardTexts(index: number): Omit<FeeCardTexts, 'offerColor'> | undefined {
    const texts = readList(this.params, 'pricingSuggestionsMeta.fees')[index];
    return isRecord(texts)
      ? {
          title: readText(texts, 'title'),
          offerTag: readText(texts, 'offerTag'),
          description: readTexts(texts, 'description'),
        }
      : undefined;
  }

  readonly fetchPlans = async (): Promise<void> => {
    this.clientContext = this.fetchLocation();
    this.state.update({ failure: undefined });
    const { workFlowId, merchantId, storeId, deviceId, cadraDeviceType } = this.meta;
    const answer = await this.run(
      SERVICES.PRICING_PLAN_SUGGESTIONS,
      checkoutPlanRequestBuilder(workFlowId, merchantId, storeId, deviceId, cadraDeviceType),
    );
    if (!answer) return;
    const { body } = answer;
    const plans = answer.success ? readFeePlans(body) : [];

    if (!plans.some(({ fee }, index) => fee && this.cardTexts(index))) {
      const error = answer.success
        ? { message: CancelPlanSelectConstants.NO_PLAN_FOUND }
        : errorHandlerMapping(answer);
      this.state.update({ isLoading: false, failure: messageOf(error) });
      this.offer(error, ButtonText.RETRY, this.fetchPlans);
      return this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_PLAN_FETCH_FAILURE, {
        errorMsg: error.message,
        success: false,
      });
    }

    this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_PLAN_FETCH_SUCCESS, { success: true });
    this.references = {
      orderReferenceId: readText(body, 'orderReferenceId'),
      fulfilmentReferenceId: readText(body, 'fulfilmentReferenceId'),
    };
    this.keep({
      ...this.references,
      subscriptionId: readText(body, 'context.serviceContext.subscriptionId'),
    });
    this.state.update({ plans, isLoading: false });
  };

  readonly planSelectionConfirm = (selectedPlan: FeePlan, isSkipOtp = false) =>
    this.state.oneAtATime('isLoading', async () => {
      const clientContext = await this.clientContext?.();
      if (!this.life.isOpen) return;
      this.keep({ vandrelReferenceId: selectedPlan.vandrelReferenceId });
      const ids = {
        serviceRequestId: this.meta.workFlowId,
        orderReferenceId: this.references.orderReferenceId,
      };
      const fields = { ...ids, isSkipOtp };
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_PLAN_FREEZE_INIT, fields);

      const { merchantId: entityId, storeId } = this.meta;
      const plan = { ...ids, entityId, storeId, selectedPlan, skipOtp: isSkipOtp, clientContext };
      // No fee is fixed without the risk context.
      const answer =
        clientContext === undefined
          ? undefined
          : await this.run(SERVICES.SELECT_PRICING_PLAN, selectPricingPlanRequestPayload(plan));
      if (!this.life.isOpen) return;
      if (answer?.success) {
        this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_PLAN_FREEZE_RESOLVED, fields);
        return this.getPaymentOptions();
      }

      const error = errorHandlerMapping(answer);
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_PLAN_FREEZE_FAILED, {
        ...fields,
        success: false,
        errorMsg: error.message,
      });
      if (isSkipOtp && error.errorCode === CancelPlanSelectConstants.HURDLE_NOT_VERIFIED) return;
      if (error.statusCode === CancelPlanSelectConstants.SKIP_OTP_LIMIT_REACHED_STATUS_CODE)
        this.showOtpLimitBreachedAlert();
      else this.handleErrorCode(error);
    });

  readonly onSkipOtpClickCallback = (selectedPlan: FeePlan) => this.planSelectionConfirm(selectedPlan, true);

  readonly navigateToSourceScreen = (): void => {
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_KEEP_DEVICE_CTA_CLICK);
    this.leave('navigateToSourceScreen=>navigate');
  };

  private async getPaymentOptions(): Promise<void> {
    const { workFlowId: serviceRequestId, merchantId, storeId, paymentOptions } = this.meta;
    const answer = await this.run(
      SERVICES.PAYMENT_OPTIONS,
      getPaymentOptionsRequestPayload({
        ...this.references,
        serviceRequestId,
        merchantId,
        storeId,
        paymentOptions,
      }),
    );
    if (!answer) return;
    const paymentType = readText(answer.body, 'supportedPaymentOptions[0].supportedPaymentTypes[0]');
    const instrumentType = readText(answer.body, 'supportedPaymentOptions[0].instrumentType');

    if (!answer.success || !paymentType || !instrumentType) {
      const message = (!answer.success && readText(answer.body, 'message')) || DmsFlowConstants.DEFAULT_ERROR;
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_PLAN_FETCH_PAYMENT_OPTIONS_FAILURE, {
        success: false,
        errorMsg: message,
      });
      return this.handleErrorCode({ errorCode: answer.errorCode, message });
    }
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_PLAN_FETCH_PAYMENT_OPTIONS_SUCCESS, { success: true });
    this.keep({ paymentType, instrumentType });
    this.onComplete();
  }

  private showOtpLimitBreachedAlert(): void {
    showSkipOtpLimit(
      'Skip OTP Limit Reached',
      'You have exhausted the maximum number of reverse pickups allowed without OTP. Please try after 24 hours',
      () => this.screen.onBack(this.text('routeName'), true, 'planSelectionConfirm=>failure'),
    );
  }

  private run(service: string, payload: object): Promise<DeviceAnswer | undefined> {
    return this.send(runCheckout(this.collectionFrameWork, service, payload));
  }

  private keep(plan: JourneyPlan): void {
    this.screen.setJourneyMeta(JourneyContexts.PlanContext(plan));
  }
}
