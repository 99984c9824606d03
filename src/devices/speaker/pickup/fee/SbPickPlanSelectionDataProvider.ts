/*
 * Loads the cancellation plans for a scanned device and freezes the one the agent confirms.
 * Fetching must come first, because it stores the order reference id that the freeze sends. A
 * successful freeze clears the stored pickup images and moves the flow on; failures lead back to
 * the previous screen, mostly with an error on top. Each request is followed by a check for a
 * missing answer, after which nothing more happens.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import type { FeePlan } from '../../../shared/fee/FeePlan';
import { readFeePlans } from '../../../shared/fee/FeePlan';
import { showSkipOtpLimit } from '../../../shared/fee/SkipOtpCard';
import { forgetPickupImages } from '../../../shared/pickup/imageCategories';
import { watchRiskContext } from '../../../shared/watchRiskContext';
import { PICK_UP_STEPS } from '../../core/FlowToActionMap';
import {
  HURDLE_NOT_VERIFIED,
  SKIP_OTP_LIMIT_REACHED_STATUS_CODE,
} from '../../shared/constants/SbFlowConstants';
import {
  NO_PLAN_FOUND,
  SKIP_OTP_LIMIT_REACHED_DESCRIPTION,
  SKIP_OTP_LIMIT_REACHED_TEXT,
} from '../../shared/constants/SbServiceTexts';
import { SbPickupProvider } from '../SbPickupProvider';
import { SbReverseNetworkHelper } from '../SbReverseNetworkHelper';

const GENERAL_FAILURE = 'Something Went Wrong. Please try again';
const GO_BACK = 'SbPickPlanSelectionProvider=>navigateBack';
const CONFIRM_FAILED = 'planSelectionConfirm=>failure';

export class SbPickPlanSelectionDataProvider extends SbPickupProvider {
  readonly state = new ViewState({ plans: [] as FeePlan[], isLoading: true, isConfirming: false });
  /**
   * Watching starts with the provider, so the context is gathered while the agent reads the plans
   * and is awaited at the confirmation.
   */
  private readonly riskContext = watchRiskContext(this.life);

  readonly navigateBack = (): void => this.moves.goNavBack(GO_BACK);

  readonly fetchPlans = async (): Promise<void> => {
    const request = SbReverseNetworkHelper.getPlansFromCheckout({
      entity: this.entity,
      productType: 'DAZEZADI',
      productCategory: 'DEVICE',
      productId: this.store.getDeviceId(),
      buEntityId: 'MERIDEL',
      referenceId: this.flowId,
    });
    const answer = await this.ask(request, { isBare: true });
    if (!answer) return;

    // A failed answer and a successful one without usable plans both become an empty list and take
    // the same exit; NO_PLAN_FOUND is shown when the answer has no message of its own.
    const plans = answer.success ? readFeePlans(answer.body) : [];
    this.state.update({ plans, isLoading: false });
    if (plans.length > 0) {
      this.postSpelledOut(AnalyticsEvents.SB_REVERSE_PICKUP_PLAN_FETCH_SUCCESS, { success: true });
      this.store.setOrderReferenceId(readText(answer.body, 'orderReferenceId'));
    } else {
      this.leaveWith(answer.errorMsg ?? NO_PLAN_FOUND, 'fetchPlans=>failure', GO_BACK);
      this.postSpelledOut(AnalyticsEvents.SB_REVERSE_PICKUP_PLAN_FETCH_FAILURE, { success: false });
    }
  };

  /**
   * Runs under isConfirming, one confirmation at a time, so a second press cannot freeze twice.
   */
  readonly planSelectionConfirm = (plan: FeePlan) =>
    this.state.oneAtATime('isConfirming', async () => {
      try {
        const clientContext = await this.riskContext();
        // The agent may leave while the risk context is awaited; the plan is then not frozen.
        if (this.life.isOpen) await this.freeze(plan, clientContext);
      } catch (failure) {
        this.leaveWith(getErrorMsg(failure, GENERAL_FAILURE), CONFIRM_FAILED);
      }
    });

  private async freeze(plan: FeePlan, clientContext: string): Promise<void> {
    const skipOtp = this.store.getReversePickupSkipOTP();
    const ids = { serviceRequestId: this.flowId, orderReferenceId: this.store.getOrderReferenceId() };
    // Stored before the answer arrives, so it names the plan last pressed even if the freeze
    // fails.
    this.store.setVandrelReferenceId(plan.vandrelReferenceId);
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_PICKUP_PLAN_FREEZE_INIT, { ...ids, isSkipOtp: skipOtp });
    const request = SbReverseNetworkHelper.checkoutPlanSelect({
      ...ids,
      selectedFee: plan.fee,
      buEntityId: 'MERIDEL',
      entity: this.entity,
      skipOtp,
      clientContext,
    });
    const answer = await this.ask(request, { isBare: true });
    if (!answer) return;

    const { success } = answer;
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_PICKUP_PLAN_FREEZE_RESOLVED, {
      ...ids,
      success,
      isSkipOtp: skipOtp,
    });
    if (success) {
      // Awaited before the next step, so that step cannot find images kept from an earlier pickup.
      await forgetPickupImages();
      this.handlesFlowNextStep(PICK_UP_STEPS.SbPickPlanSelection);
    } else if (answer.statusCode === SKIP_OTP_LIMIT_REACHED_STATUS_CODE) {
      this.life.whenOnTop(() =>
        showSkipOtpLimit(SKIP_OTP_LIMIT_REACHED_TEXT, SKIP_OTP_LIMIT_REACHED_DESCRIPTION, () =>
          this.moves.goNavBack(CONFIRM_FAILED),
        ),
      );
    } else if (skipOtp && answer.errorCode === HURDLE_NOT_VERIFIED) {
      // A skipped code that the server does not accept leads back without an error. The same error
      // code without a skip falls through to the error below.
      this.moves.goNavBack('planSelectionConfirm=>hurdleBackClicked');
    } else {
      this.leaveWith(answer.errorMsg, CONFIRM_FAILED);
    }
  }

  /**
   * The back move and the error are tracked under separate names: fetchPlans gives both, while a
   * failed confirmation leaves the back move unnamed.
   */
  private leaveWith(body: string | undefined, funcName: string, backFuncName?: string): void {
    this.moves.failTo({ funcName: backFuncName, backAction: 'goNavBack' }, funcName, {
      body,
      trackedAs: 'navigate',
    });
  }
}
