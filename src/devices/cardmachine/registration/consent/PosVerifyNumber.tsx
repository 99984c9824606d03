/*
 * Checks the code that the merchant reads out and confirms it with a success page. The provider
 * takes the registration id as `flowId` and uses it both to verify a code and to request a new
 * one. An accepted code leads to `PosOtpSuccess`, which passes its params on to `PosOtpVerified`
 * with the order step as the next route.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { showShortToast } from '../../../../host/toast';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { readText } from '../../../../utils/read';
import { textSetting } from '../../../shared/deviceRequests';
import { MerchantCodeStep } from '../../../shared/steps/MerchantCodeStep';
import { metaOf } from '../../../shared/useScreenEvents';
import { INVALID_REGISTRATION_ID, VERIFY_OTP_MSG } from '../../../speaker/shared/constants/SbFlowTexts';
import { PosOtpVerified } from '../../core/PosOtpVerified';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

export class PosVerifyNumberDataProvider extends PosRegistrationProvider {
  /**
   * An arrow property keeps `this` bound, because the step receives the function as a bare prop.
   */
  readonly onVerifyOtp = async (otp: string, clearCode: () => void): Promise<void> => {
    const { merchantId, flowId } = this;
    const answer = await this.ask(PosRegistrationDataSource.verifyConsent({ merchantId, otp }, flowId));
    if (!answer) return;
    const outcome = { success: answer.success, errorMsg: answer.errorMsg };
    // Reports each answered attempt, refused ones included; the verified event further down
    // follows for accepted codes alone.
    this.report(AnalyticsEvents.POS_SERVICE_ACTIVATION_CODE_SUBMITTED, outcome);
    if (!answer.success) {
      // The typed code is cleared on a refusal, while a missing answer returns earlier and leaves
      // it in place.
      clearCode();
      return this.fail(answer, 'onVerifyOtp');
    }
    this.report(AnalyticsEvents.POS_SERVICE_ACTIVATION_OTP_VERIFIED, outcome);
    this.moves.push(ROUTERS.PosOtpSuccess, 'onVerifyOtp=>success', { merchantId });
  };

  readonly onResendOTP = async (): Promise<void> => {
    const { merchantId, flowId } = this;
    // A new code has to belong to a registration. With an empty id no request is made: the agent
    // sees a toast and is taken back instead.
    if (flowId) {
      await this.resendConsent(PosRegistrationDataSource.initConsent({ merchantId }, flowId));
    } else {
      showShortToast(INVALID_REGISTRATION_ID);
      this.moves.backTo(undefined, 'onResendOTP=>INVALID_REGISTRATION_ID');
    }
  };
}

/** Step 4: the merchant agrees to the service and its terms. */
export const PosVerifyNumber = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new PosVerifyNumberDataProvider(life));
  useScreenTransition({ ...provider.orderFields(), meta: metaOf(params) });
  return (
    <MerchantCodeStep
      texts={PosFlowConstants.POS_STEPS.POSVerifyNumber}
      instruction={VERIFY_OTP_MSG}
      phoneNumber={readText(params, 'phoneNumber')}
      verify={provider.onVerifyOtp}
      resend={provider.onResendOTP}
      terms={{
        uri: textSetting(GeneralConfigKeys.POS_CONSENT_TnC_LINK),
        moves: provider.moves,
        funcName: 'SERVICE_TERMS_AND_CONDITIONS=>onPress',
      }}
    />
  );
};

export const PosOtpSuccess = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new PosRegistrationProvider(life));
  useScreenTransition({ ...provider.orderFields(), meta: metaOf(params) });
  return <PosOtpVerified next={ROUTERS.PosCreateOrderLoader} params={params} />;
};
