import type { ReactNode } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { CountdownEnabledComponent } from '../../../components/otp/CountdownEnabledComponent';
import { VerifyOtpTextInput } from '../../../components/otp/VerifyOtpTextInput';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { LoginErrorMessages } from '../../../errors/LoginErrorMessages';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H12PrimaryBoldText,
  H14GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { MAPPING_RESEND_OTP_TIMER } from '../constants/deviceFlowConstants';
import { AGENT_CONSENT_TEXT, RESEND_SMS, SERVICE_TERMS_CONDITION_TEXT } from '../constants/deviceFlowTexts';
import type { FlowMoves } from '../FlowMoves';
import type { StepFrameProps } from './DeviceStep';
import { DeviceStep } from './DeviceStep';

const CODE_LENGTH = 5;

const Form = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, gap: 20, padding: 16, paddingTop: 0 },
  keyboardShouldPersistTaps: 'handled',
})``;

const Time = styled(H14PrimaryBoldText)`
  color: ${Color.Tag.error};
`;

const Row = styled(FlexRowAlignCenter)`
  gap: 8px;
`;

const ResendText = styled(H14PrimaryBoldText)`
  color: ${Color.Main.secondary};
`;

const TermsText = styled(H12GreyText)`
  flex: 1;
`;

const TermsLink = styled(H12PrimaryBoldText)`
  color: ${Color.Main.primary};
`;

interface TermsProps {
  isTicked: boolean;
  onToggle: () => void;
  onOpen: () => void;
}

const Terms = ({ isTicked, onToggle, onOpen }: TermsProps) => {
  const { theme } = useThemeInComp();
  return (
    <Row>
      <OpacityTouchable
        accessibilityRole="checkbox"
        aria-checked={isTicked}
        aria-label="The merchant agrees"
        onPress={onToggle}
      >
        <SvgIcon
          svg={isTicked ? IconRegistry.CheckBoxChecked : IconRegistry.CheckboxUnchecked}
          fill={isTicked ? theme.color.main.primary : undefined}
        />
      </OpacityTouchable>
      <TermsText>
        {AGENT_CONSENT_TEXT}
        <TermsLink role="link" onPress={onOpen}>
          {SERVICE_TERMS_CONDITION_TEXT}
        </TermsLink>
      </TermsText>
    </Row>
  );
};

export interface MerchantCodeStepProps extends StepFrameProps {
  /** The phone number follows it. */
  instruction: string;
  phoneNumber: string;
  /** The button spins until it has ended. `clearCode` is for a code that was refused. */
  verify: (otp: string, clearCode: () => void) => unknown;
  resend: () => unknown;
  /** Seconds before a new code may be asked for. */
  resendAfter?: number;
  /** The countdown starts again only once `resend` has given true. */
  waitsOnlyIfSent?: boolean;
  timeLabel?: string;
  /** With them, the code counts only once their box is ticked. */
  terms?: { uri: string; moves: FlowMoves; funcName: string };
  /** A small line at the foot. */
  note?: string;
  /** Below that line. */
  footer?: ReactNode;
  /** Below the countdown. */
  children?: ReactNode;
}

/** The merchant consents by reading out the five digits that were sent to their phone. */
export const MerchantCodeStep = ({
  instruction,
  phoneNumber,
  verify,
  resend,
  resendAfter = MAPPING_RESEND_OTP_TIMER,
  waitsOnlyIfSent = false,
  timeLabel = 'Time Remaining',
  terms,
  note,
  footer,
  children,
  ...frame
}: MerchantCodeStepProps) => {
  const { theme } = useThemeInComp();
  const [otp, setOtp] = useState('');
  const [isTicked, setTicked] = useState(false);
  const [codesSent, setCodesSent] = useState(1);
  const [isBusy, run] = useOneAtATime();
  const isReady = otp.length === CODE_LENGTH && (isTicked || !terms);

  const clearCode = () => setOtp('');
  const submit = () => isReady && run(() => verify(otp, clearCode));
  const askAgain = () =>
    run(async () => {
      clearCode();
      const isSent = await resend();
      if (waitsOnlyIfSent && isSent) setCodesSent(codesSent + 1);
    });
  const openTerms = () => {
    if (terms?.moves.life.isOnTop)
      terms.moves.push(ROUTERS.WebView, terms.funcName, {
        uri: terms.uri,
        title: SERVICE_TERMS_CONDITION_TEXT,
      });
  };

  return (
    <DeviceStep {...frame} onPress={submit} isBusy={isBusy} isDisabled={!isReady}>
      <Form>
        <H14PrimaryText>
          {instruction}
          <H14PrimaryBoldText>{phoneNumber}</H14PrimaryBoldText>
        </H14PrimaryText>
        <VerifyOtpTextInput
          otp={otp}
          otpLength={CODE_LENGTH}
          onChange={setOtp}
          verifyOtp={submit}
          invalidOtpErrorMsg={LoginErrorMessages.INVALID_OTP}
        />
        <CountdownEnabledComponent
          key={codesSent}
          initiallyStartCountdown
          restartsOnPress={!waitsOnlyIfSent}
          countdownSeconds={resendAfter}
          disabled={isBusy}
          onPress={askAgain}
          renderCountdownComponent={(time) => (
            <H14GreyText>
              {timeLabel}
              <Time>{` ${time}`}</Time>
            </H14GreyText>
          )}
          renderActualComponent={() => (
            <Row>
              <SvgIcon svg={IconRegistry.Refresh} fill={theme.color.main.secondary} />
              <ResendText>{RESEND_SMS}</ResendText>
            </Row>
          )}
        />
        <Flex1>{children}</Flex1>
        {note ? <H12GreyText>{note}</H12GreyText> : null}
        {footer}
        {terms ? (
          <Terms isTicked={isTicked} onToggle={() => setTicked(!isTicked)} onOpen={openTerms} />
        ) : null}
      </Form>
    </DeviceStep>
  );
};
