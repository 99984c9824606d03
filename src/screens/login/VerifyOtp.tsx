import { useEffect, useState } from 'react';
import { postBulkEvent } from '../../analytics/postEvent';
import { useDataProvider } from '../../components/hooks/useDataProvider';
import { CountdownEnabledComponent } from '../../components/otp/CountdownEnabledComponent';
import { VerifyOtpTextInput } from '../../components/otp/VerifyOtpTextInput';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { LoginErrorMessages } from '../../errors/LoginErrorMessages';
import { BackButton } from '../../uikit/bars/BackButton';
import { useLatest } from '../../uikit/hooks/useLatest';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { ScaledSizes } from '../../uikit/tokens/ScaledSizes';
import { LoginConstants } from './LoginConstants';
import { LoginFooter } from './LoginFooter';
import { LoginOtpDataProvider, type OtpParams } from './LoginOtpDataProvider';
import {
  Content,
  CountdownText,
  Page,
  PhoneNumber,
  ResendContent,
  ResendRow,
  ResendText,
  SentTo,
} from './loginStyles';

const { NUMBER_PREFIX, ENTER_OTP_TEXT, RESEND_OTP_TEXT, RESEND_OTP_TIMER } = LoginConstants;

const withPrefix = (phoneNumber: string): string => `${NUMBER_PREFIX} ${phoneNumber}`;
const resendIn = (timeText: string): string => `${RESEND_OTP_TEXT} in ${timeText}`;

/** Takes the passcode that was sent to the agent's number and signs the agent in. */
export const VerifyOtp = ({ phoneNumber = '', otpToken = '' }: Partial<OtpParams>) => {
  const { theme } = useThemeInComp();
  const [otp, setOtp] = useState('');
  const [showError, setShowError] = useState(false);
  const [errorMsg, setErrorMsg] = useState('');
  const [otpLoader, setOtpLoader] = useState(false);
  const [resends, setResends] = useState(0);
  const params = useLatest<OtpParams>({ phoneNumber, otpToken });
  const provider = useDataProvider(
    (life) =>
      new LoginOtpDataProvider(
        () => params.current,
        { setOtp, setShowError, setErrorMsg, setOtpLoader },
        life,
      ),
  );

  useEffect(() => {
    postBulkEvent(AnalyticsEvents.AGENT_LOGIN_OTP_VERIFICATION_PAGE_SEEN);
  }, []);

  const changeOtp = (text: string) => {
    provider.hideError();
    setOtp(text);
  };

  const verify = (text: string) => void provider.verifyOtp(text);

  const resend = () => {
    postBulkEvent(AnalyticsEvents.AGENT_LOGIN_OTP_VERIFICATION_RESEND_CLICK);
    setOtp('');
    provider.hideError();
    setResends(resends + 1);
    void provider.loginInitiate(phoneNumber);
  };

  return (
    <Page>
      <Content>
        <BackButton iconColor={theme.color.text.dark} />
        <SentTo>
          {ENTER_OTP_TEXT}
          <PhoneNumber>{withPrefix(phoneNumber)}</PhoneNumber>
        </SentTo>
        <VerifyOtpTextInput
          // What the entry says about the last passcode goes when a new one is sent.
          key={resends}
          otp={otp}
          onChange={changeOtp}
          otpLength={AppConstants.OTP_MAX_LENGTH}
          verifyOtp={verify}
          invalidOtpErrorMsg={LoginErrorMessages.INVALID_OTP}
          verifyOtpApiErrorMsg={showError ? errorMsg : ''}
        />
        <ResendRow>
          <CountdownEnabledComponent
            countdownSeconds={RESEND_OTP_TIMER}
            initiallyStartCountdown
            disabled={otpLoader}
            onPress={resend}
            renderActualComponent={() => (
              <ResendContent>
                <SvgIcon
                  svg={IconRegistry.Refresh}
                  fill={theme.color.text.secondary}
                  width={ScaledSizes.n20}
                  height={ScaledSizes.n20}
                />
                <ResendText>{RESEND_OTP_TEXT}</ResendText>
              </ResendContent>
            )}
            renderCountdownComponent={(timeText: string) => (
              <CountdownText>{resendIn(timeText)}</CountdownText>
            )}
          />
        </ResendRow>
      </Content>
      <LoginFooter
        text={AppConstants.VERIFY_BUTTON}
        isLoading={otpLoader}
        disabled={otp.length !== AppConstants.OTP_MAX_LENGTH}
        onPress={() => verify(otp)}
      />
    </Page>
  );
};
