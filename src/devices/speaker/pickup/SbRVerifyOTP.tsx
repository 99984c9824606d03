/*
 * Takes the code with which the merchant consents to a legacy pickup, and raises the service
 * request once the code is accepted. Verifying and creating run one after the other inside a
 * single promise, and back is held for the whole of it. A wrong code leaves the merchant here with
 * an empty field, whereas a created request clears the stored photos and leads to the list of
 * items.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { holdBack } from '../../../navigation/holdBack';
import { followUp } from '../../../routing/followUp';
import { PICKUP_REQUESTED } from '../../shared/constants/deviceFlowTexts';
import { failureSheet } from '../../shared/DeviceAnswer';
import { hasGoneThrough } from '../../shared/hasGoneThrough';
import { forgetPickupImages } from '../../shared/pickup/imageCategories';
import { MerchantCodeStep } from '../../shared/steps/MerchantCodeStep';
import { useScreenEvents } from '../../shared/useScreenEvents';
import { SB_REVERSE_PICKUP_STEPS } from '../core/SbFlowSteps';
import {
  SB_REVERSE_VERIFY_OTP_DESCRIPTION,
  SB_REVERSE_VERIFY_OTP_TEXT,
} from '../shared/constants/SbServiceTexts';
import { SbPickupProvider } from './SbPickupProvider';
import { SbReverseDataSource } from './SbReverseNetworkHelper';

export class SbRVerifyOTPDataProvider extends SbPickupProvider {
  /** Back waits: whoever leaves before the request is there would raise a second one. */
  readonly handleVerify = (otp: string, clearCode: () => void): Promise<void> =>
    holdBack(this.life, this.verify(otp, clearCode));

  /**
   * Returns the promise of `handleCreateRequest` on success, so the hold on back lasts until the
   * request is settled and not just until the code is accepted.
   */
  private async verify(otp: string, clearCode: () => void): Promise<void> {
    const { merchantId, flowId } = this;
    this.post(AnalyticsEvents.SB_REVERSE_PICKUP_PASSCODE_SUBMITTED, { flowId });
    const answer = await this.ask(SbReverseDataSource.verifyConsent(flowId, { merchantId, otp }));
    if (!answer) return;
    const { success, errorMsg } = answer;
    if (success) return this.handleCreateRequest();
    this.post(AnalyticsEvents.SB_REVERSE_VERIFY_PASSCODE_RESOLUTION_FAILURE, { success, errorMsg });
    // Cleared before the error shows, so the merchant returns to an empty field. The flow itself
    // is unchanged and the same flow id serves the next try.
    clearCode();
    this.moves.showError('handleVerify=>consentError', { body: errorMsg });
  }

  /**
   * Repeats the consent request that the reason step sent, for the same flow id.
   */
  readonly resend = (): Promise<void> =>
    this.resendConsent(SbReverseDataSource.initConsent(this.flowId, { merchantId: this.merchantId }));

  /**
   * Reached only after an accepted code. The success event of the code is posted first, so it is
   * recorded even if the request then fails.
   */
  private async handleCreateRequest(): Promise<void> {
    const { merchantId, storeId, flowId } = this;
    const ids = { MID: merchantId, SID: storeId };
    this.post(AnalyticsEvents.SB_REVERSE_VERIFY_PASSCODE_RESOLUTION_SUCCESS, { success: true });
    const answer = await this.askForGood(
      SbReverseDataSource.reversePickupCreateRequest(flowId, { merchantId }),
    );
    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.SB_REVERSE_SERVICE_REQUEST_RESOLUTION, { success, errorMsg, ...ids });
    // The answer's `success` alone does not decide here: `hasGoneThrough` gets the flow id, the
    // operation and the whole answer, and only its "no" shows the error.
    if (!hasGoneThrough(flowId, 'service/request', answer))
      return this.moves.showError('handleCreateRequest=>failure', failureSheet(answer));
    followUp(
      this.life,
      () => {
        // Photos kept from before must not turn up in the new pickup. The result is not awaited,
        // so clearing them does not delay the next screen.
        void forgetPickupImages();
        this.moves.push(ROUTERS.SbPickupListItems, 'handleCreateRequest=>success');
      },
      PICKUP_REQUESTED,
    );
  }
}

/** Step 3 of the legacy path: the merchant agrees to the pickup. */
export const SbRVerifyOTP = () => {
  const provider = useDataProvider((life) => new SbRVerifyOTPDataProvider(life));
  const { merchantId, flowId } = provider;
  useScreenEvents({ ...provider.screenFields(ROUTERS.SbRVerifyOTP), merchantId, flowId });
  return (
    <MerchantCodeStep
      texts={SB_REVERSE_PICKUP_STEPS.SbPickupOTPVerify}
      instruction={`${SB_REVERSE_VERIFY_OTP_TEXT} `}
      phoneNumber={provider.store.getPhoneNumber()}
      verify={provider.handleVerify}
      resend={provider.resend}
      note={SB_REVERSE_VERIFY_OTP_DESCRIPTION}
    />
  );
};
