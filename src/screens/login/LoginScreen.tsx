import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { postBulkEvent } from '../../analytics/postEvent';
import { useDataProvider } from '../../components/hooks/useDataProvider';
import { OutlinedTextInput } from '../../components/inputs/OutlinedTextInput';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { closeSignedOutScreens } from '../../session/startSession';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { ScaledSizes } from '../../uikit/tokens/ScaledSizes';
import { LoginConstants } from './LoginConstants';
import { LoginDataProvider } from './LoginDataProvider';
import { LoginFooter } from './LoginFooter';
import { Content, Description, Page, Title } from './loginStyles';

interface LoginScreenProps {
  /** New each time that the host or a link opens the screen. */
  refresh?: unknown;
}

/** Takes the agent's mobile number and has a passcode sent to it. */
export const LoginScreen = ({ refresh }: LoginScreenProps) => {
  const [phoneNumber, setPhoneNumber] = useState('');
  const [showError, setShowError] = useState(false);
  const [errorMsg, setErrorMsg] = useState('');
  const [otpLoader, setOtpLoader] = useState(false);
  const provider = useDataProvider(
    (life) => new LoginDataProvider({ setShowError, setErrorMsg, setOtpLoader }, life),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: it may have been open before the sign-out
  useEffect(closeSignedOutScreens, [refresh]);

  const changePhoneNumber = (text: string) => {
    provider.hideError();
    setPhoneNumber(text);
  };

  const content = useRef<ScrollView>(null);

  const initiate = () => void provider.loginInitiate(phoneNumber);

  const proceed = () => {
    postBulkEvent(AnalyticsEvents.AGENT_LOGIN_PROCEED_CLICK);
    initiate();
  };

  return (
    <Page>
      {/* On a small phone the keyboard leaves no room for the error line, which comes last. */}
      <Content ref={content} onContentSizeChange={() => content.current?.scrollToEnd({ animated: false })}>
        <SvgIcon svg={IconRegistry.ZubLogo} width={ScaledSizes.n64} height={ScaledSizes.n64} />
        <Title role="heading">{LoginConstants.SIGN_IN_HEADER}</Title>
        <Description>{LoginConstants.SIGN_IN_DESCRIPTION}</Description>
        <OutlinedTextInput
          aria-label="Mobile number"
          fixedValue={LoginConstants.NUMBER_PREFIX}
          value={phoneNumber}
          onChangeText={changePhoneNumber}
          onSubmitEditing={initiate}
          keyboardType="numeric"
          regex={/\D/g}
          maxLength={AppConstants.PHONE_NUMBER_MAX_LENGTH}
          autoFocus
          errorState={{ error: showError, errorMsg }}
        />
      </Content>
      <LoginFooter
        text={AppConstants.PROCEED_BUTTON}
        isLoading={otpLoader}
        disabled={phoneNumber.length !== AppConstants.PHONE_NUMBER_MAX_LENGTH}
        onPress={proceed}
      />
    </Page>
  );
};
