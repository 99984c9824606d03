/*
 * Checks the code that the merchant received and, when it is right, opens the scan of the new SIM.
 * The workflow and its consent must already have been started, because both verifying and
 * resending work on the flow id held by the provider.
 */
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { MerchantCodeStep } from '../../shared/steps/MerchantCodeStep';
import { SB_SIM_REPLACEMENT_STEPS } from '../core/SbFlowSteps';
import { SbDataSource } from '../core/SbNetworkhelper';
import { SIM_REPLACEMENT_OTP_TEXT } from '../shared/constants/SbFlowTexts';
import { SB_REVERSE_VERIFY_OTP_TEXT } from '../shared/constants/SbServiceTexts';
import { SbSimReplProvider, useSimReplStep } from './SbSimReplProvider';

export class SbSimReplVerifyOTPDataProvider extends SbSimReplProvider {
  /**
   * Asks for consent again within the same workflow; no new flow id is fetched, so a failed resend
   * leaves the current flow usable.
   */
  readonly resend = (): Promise<void> => this.resendConsent(this.consentInit());

  readonly handleVerify = async (otp: string, clearCode: () => void): Promise<void> => {
    const { merchantId, flowId } = this;
    this.postOfFlow(AnalyticsEvents.SB_SIM_REPLACEMENT_PASSCODE_SUBMITTED);
    const answer = await this.ask(SbDataSource.verifyConsent(this.flowType, flowId, { merchantId, otp }));
    // Without an answer the method ends here: no result event, no error, and the typed code stays.
    if (!answer) return;

    const { success, errorMsg } = answer;
    if (success) {
      this.post(AnalyticsEvents.SB_SIM_REPLACEMENT_VERIFY_PASSCODE_RESOLUTION_SUCCESS, { success });
      this.moves.push(ROUTERS.SbSimReplScanSIMQR, 'handleVerify=>success');
      // The caller gets this promise, so verify is not over at the push but only when untilClosed
      // settles.
      return this.untilClosed();
    }
    this.post(AnalyticsEvents.SB_SIM_REPLACEMENT_VERIFY_PASSCODE_RESOLUTION_FAILURE, { success, errorMsg });
    // Empties the field along with the error, so that the refused code can't simply be sent again.
    clearCode();
    this.moves.showError('handleVerify=>failure', { body: errorMsg });
  };
}

/** Step 3: the merchant agrees to the new SIM. */
export const SbSimReplVerifyOTP = () => {
  const { store, handleVerify, resend } = useSimReplStep(
    ROUTERS.SbSimReplVerifyOTP,
    SbSimReplVerifyOTPDataProvider,
  );
  return (
    <MerchantCodeStep
      texts={SB_SIM_REPLACEMENT_STEPS.SbSimReplVerifyOTP}
      instruction={`${SB_REVERSE_VERIFY_OTP_TEXT} `}
      phoneNumber={store.getPhoneNumber()}
      verify={handleVerify}
      resend={resend}
      note={SIM_REPLACEMENT_OTP_TEXT}
    />
  );
};
