import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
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
  readonly handleVerify = async (otp: string, clearCode: () => void): Promise<void> => {
    const { merchantId, flowId } = this;
    this.post(AnalyticsEvents.SB_REVERSE_PICKUP_PASSCODE_SUBMITTED, { flowId });
    const answer = await this.ask(SbReverseDataSource.verifyConsent(flowId, { merchantId, otp }));
    if (!answer) return;
    const { success, errorMsg } = answer;
    if (success) return this.handleCreateRequest();
    this.post(AnalyticsEvents.SB_REVERSE_VERIFY_PASSCODE_RESOLUTION_FAILURE, { success, errorMsg });
    clearCode();
    this.moves.showError('handleVerify=>consentError', { body: errorMsg });
  };

  readonly resend = (): Promise<void> =>
    this.resendConsent(SbReverseDataSource.initConsent(this.flowId, { merchantId: this.merchantId }));

  private async handleCreateRequest(): Promise<void> {
    const { merchantId, flowId } = this;
    this.post(AnalyticsEvents.SB_REVERSE_VERIFY_PASSCODE_RESOLUTION_SUCCESS, { success: true });
    const answer = await this.ask(SbReverseDataSource.reversePickupCreateRequest(flowId, { merchantId }));
    if (!answer) return;
    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.SB_REVERSE_SERVICE_REQUEST_RESOLUTION, { success, errorMsg });
    if (!success) return this.moves.showError('handleCreateRequest=>failure', { body: errorMsg });
    void forgetPickupImages();
    this.moves.push(ROUTERS.SbPickupListItems, 'handleCreateRequest=>success');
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
