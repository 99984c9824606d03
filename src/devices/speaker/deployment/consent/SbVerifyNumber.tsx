import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { showShortToast } from '../../../../host/toast';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { textSetting } from '../../../shared/deviceRequests';
import { MerchantCodeStep } from '../../../shared/steps/MerchantCodeStep';
import { MerchantCodeSuccess } from '../../../shared/steps/successSteps';
import { metaOf, useScreenEvents } from '../../../shared/useScreenEvents';
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { INVALID_REGISTRATION_ID, VERIFY_OTP_MSG } from '../../shared/constants/SbFlowTexts';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

export class SbVerifyNumberDataProvider extends SbDeploymentProvider {
  readonly onVerifyOtp = async (otp: string, clearCode: () => void): Promise<void> => {
    const { merchantId } = this;
    const answer = await this.ask(
      SbMappingDataSource.verifyConsent({ merchantId, otp }, this.registrationId),
    );
    if (!answer) return;
    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.SB_SERVICE_ACTIVATION_CODE_SUBMITTED, { success, errorMsg });
    if (success) return this.moves.push(ROUTERS.SbOtpSuccess, 'verifyConsent=>success', { merchantId });
    clearCode();
    this.fail(answer, 'verifyConsent');
  };

  readonly onResendOTP = async (): Promise<void> => {
    const { merchantId, registrationId } = this;
    if (registrationId)
      return this.resendConsent(SbMappingDataSource.initConsent({ merchantId }, registrationId));
    showShortToast(INVALID_REGISTRATION_ID);
    this.moves.backTo(undefined, 'onResendOTP=>failure');
  };
}

/** Step 3: the merchant agrees to the service and its terms. */
export const SbVerifyNumber = ({ phoneNumber = '' }: { phoneNumber?: string }) => {
  const { moves, onVerifyOtp, onResendOTP } = useDeploymentStep(
    ROUTERS.SbVerifyNumber,
    SbVerifyNumberDataProvider,
  );
  return (
    <MerchantCodeStep
      texts={DAZEZADI_STEPS.DazezadiVerifyNumber}
      instruction={VERIFY_OTP_MSG}
      phoneNumber={phoneNumber}
      verify={onVerifyOtp}
      resend={onResendOTP}
      terms={{
        uri: textSetting(GeneralConfigKeys.DAZEZADI_CONSENT_TnC_LINK),
        moves,
        funcName: 'termsCondition=>tcLink',
      }}
    />
  );
};

export const SbOtpSuccess = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbDeploymentProvider(life));
  useScreenEvents({ ...provider.screenFields(ROUTERS.SbOtpSuccess), meta: metaOf(params) });
  return (
    <MerchantCodeSuccess
      redirectRoute={ROUTERS.SbScanPaymentQR}
      params={params}
      redirectMessage="Proceeding to scan device QR code"
    />
  );
};
