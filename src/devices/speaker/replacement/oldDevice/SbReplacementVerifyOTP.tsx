/*
 * Has the merchant's code verified and then raises the service request for the pickup. Three flags
 * on the provider record what has been achieved: whether the request exists, whether the current
 * session is verified and whether the merchant has ever agreed. They let the agent come back to
 * this step and go on without a second request, and they decide whether back may leave the flow. A
 * resent code starts a new session and calls for a new verification, but it does not undo the
 * other two.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { followUp } from '../../../../routing/followUp';
import { PICKUP_REQUESTED } from '../../../shared/constants/deviceFlowTexts';
import { askToLeaveFlow } from '../../../shared/deadEnd';
import { hasGoneThrough } from '../../../shared/hasGoneThrough';
import { forgetPickupImages } from '../../../shared/pickup/imageCategories';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { MerchantCodeStep } from '../../../shared/steps/MerchantCodeStep';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { SB_REVERSE_VERIFY_OTP_TEXT } from '../../shared/constants/SbServiceTexts';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

class SbRVerifyOTPDataProvider extends SbReplacementProvider {
  /** Back on the item list leads here, and a replacement has only one service request. */
  private isRequestRaised = false;
  /**
   * Belongs to the current session only: a verified code sets it and a new session token clears
   * it.
   */
  private isSessionVerified = false;

  /**
   * Once set it stays set, even after a resend, because the merchant has already agreed to give
   * the speaker up.
   */
  private hasConsent = false;

  /** A merchant who won't tell the code keeps the speaker. */
  readonly onBack = (): unknown => (this.hasConsent ? stayHere() : askToLeaveFlow());

  /**
   * The request is started here and its promise handed on. When it fails the earlier session stays
   * in use, and the code already sent is still accepted.
   */
  readonly onResendOTP = (): Promise<void> => this.resendConsent(this.replacePickupConsentInit());

  readonly handleVerify = async (otp: string, clearCode: () => void): Promise<void> => {
    // After coming back from the item list nothing is left to ask, so the list opens again without
    // a code and without a request.
    if (this.isRequestRaised && this.isSessionVerified) return this.openItems();
    const { merchantId, flowId } = this;
    this.post(AnalyticsEvents.SB_REPLACEMENT_PICKUP_PASSCODE_SUBMITTED, { flowId });
    const answer = await this.ask(SbReplacementDataSource.verifyConsent(flowId, { merchantId, otp }));
    if (!answer) return;
    const { success, errorMsg } = answer;
    if (success) return this.handleCreateRequest();
    this.post(AnalyticsEvents.SB_REPLACEMENT_VERIFY_PASSCODE_RESOLUTION_FAILURE, { success, errorMsg });
    // The rejected code is emptied before the error covers the screen, so the agent types into an
    // empty field afterwards.
    clearCode();
    this.fail(answer, 'handleVerify');
  };

  /** A resend opens a new session, which counts only with its own code. */
  override setSessionToken(token: string): void {
    // The base class stores the token; this override only adds that the new session is not
    // verified yet.
    super.setSessionToken(token);
    this.isSessionVerified = false;
  }

  private async handleCreateRequest(): Promise<void> {
    const { merchantId, storeId, flowId } = this;
    this.post(AnalyticsEvents.SB_REPLACEMENT_VERIFY_PASSCODE_RESOLUTION_SUCCESS, { success: true });
    // Both flags are set before the service request goes out. If that request is refused, the
    // merchant has still agreed, and back no longer offers to leave.
    this.isSessionVerified = true;
    this.hasConsent = true;
    // Reached with a request already raised when a code was resent and verified after coming back.
    // The new session counts, but the request is not repeated.
    if (this.isRequestRaised) return this.openItems();
    const answer = await this.askForGood(
      SbReplacementDataSource.deviceReplaceCreateRequest(flowId, { merchantId }),
    );
    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.SB_REPLACEMENT_SERVICE_REQUEST_RESOLUTION, {
      success,
      errorMsg,
      MID: merchantId,
      SID: storeId,
    });
    if (!hasGoneThrough(flowId, 'service/request', answer)) return this.fail(answer, 'handleCreateRequest');
    // Set only once the request counts as done, so after a refusal the next press verifies the
    // code and tries again.
    this.isRequestRaised = true;
    followUp(
      this.life,
      () => {
        // Leftover photos are removed only when the request is first raised. Later passes open the
        // items directly, so photos taken in the meantime survive going back and forth.
        void forgetPickupImages();
        this.openItems();
      },
      PICKUP_REQUESTED,
    );
  }

  private openItems(): void {
    this.moves.push(ROUTERS.SbReplacementListItems, 'handleCreateRequest=>success');
  }
}

/** Step 3: the merchant agrees to the replacement. */
export const SbReplacementVerifyOTP = () => {
  const { store, handleVerify, onResendOTP, onBack } = useReplacementStep(SbRVerifyOTPDataProvider);
  return (
    <MerchantCodeStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementOTPVerify}
      onBack={onBack}
      instruction={`${SB_REVERSE_VERIFY_OTP_TEXT} `}
      phoneNumber={store.getPhoneNumber()}
      verify={handleVerify}
      resend={onResendOTP}
    />
  );
};
