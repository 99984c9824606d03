import { useEffect } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { DialogButton } from '../../../components/modals/DialogButton';
import { OtpModalStyles } from '../../../components/modals/OtpModalStyles';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { PasscodeBoxes } from '../../../components/otp/PasscodeBoxes';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useAppDispatch } from '../../../store/useAppDispatch';
import { useAppSelector } from '../../../store/useAppSelector';
import { useAnnouncement } from '../../../uikit/hooks/useAnnouncement';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';
import { useObservable } from '../../../utils/useObservable';
import { currentMerchantPhone } from './currentMerchantPhone';
import { OTPVerificationProvider, type PasscodeInputs } from './OTPVerificationProvider';

const Backdrop = styled.View`
  flex: 1;
  justify-content: center;
  padding: ${Spacing.S16}px;
  background-color: ${({ theme }) => theme.modalBackdrop};
`;

const Card = styled.View`
  border-radius: ${Spacing.S8}px;
  overflow: hidden;
  background-color: ${Color.Background.lite};
`;

const HeadingRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding-bottom: ${Spacing.S12}px;
`;

const Heading = Body.XL().Bold;

const Line = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

const Time = styled(Line)`
  color: ${Color.Tag.error};
`;

const CloseButton = KefPressable`
  padding: ${Spacing.S4}px;
`;

const { OTP, RESEND_OTP, BUTTON_SUBMIT } = AppConstants;

export interface OTPVerificationProps
  extends Pick<PasscodeInputs, 'profileType' | 'onSuccess' | 'onCloseOTPModal' | 'storeCheckIn'> {
  /** The current merchant's phone when absent. */
  mobileNumber?: string;
}

/** The passcode that proves the merchant's presence; screens show it while the store's `openOTP` is set. */
export const OTPVerification = ({ mobileNumber, ...props }: OTPVerificationProps) => {
  const dispatch = useAppDispatch();
  const { theme } = useThemeInComp();
  const styles = OtpModalStyles(theme);
  const token = useAppSelector((state) => state.otp.token);
  const isOpen = useAppSelector((state) => state.modal.openOTP);
  const merchantPhone = useAppSelector(currentMerchantPhone);
  const phoneNumber = mobileNumber || merchantPhone;

  const inputs = useLatest<PasscodeInputs>({ ...props, phoneNumber, token });
  const provider = useDataProvider(
    (life) => new OTPVerificationProvider(dispatch, () => inputs.current, life),
  );
  const state = useObservable(provider.state);
  useEffect(() => provider.mount(), [provider]);

  useAnnouncement(state.otpError);

  const isCounting = state.timeOut !== 0;
  const canSubmit = state.otp.every(Boolean) && token !== '';
  const sentTo = `${OTP.TEXT1}${phoneNumber}.`;
  const timeLabel = `${OTP.TIME_TEXT} : `;
  return (
    <ScreenModal
      visible={isOpen}
      transparent
      animationType="fade"
      onShow={() => provider.onShow()}
      onRequestClose={() => provider.close()}
    >
      <Backdrop>
        <Card>
          <View style={styles.modalContent}>
            <HeadingRow>
              <Heading role="heading">{OTP.HEADER}</Heading>
              <CloseButton aria-label="Close" disabled={isCounting} onPress={() => provider.close()}>
                <SvgIcon
                  svg={IconRegistry.Close}
                  fill={isCounting ? theme.color.text.disabled : theme.color.text.dark}
                />
              </CloseButton>
            </HeadingRow>
            <Line>{sentTo}</Line>
            <Line>{OTP.TEXT2}</Line>
            <PasscodeBoxes
              otp={state.otp}
              focus={state.focus}
              hasError={state.otpError !== ''}
              onChange={(box, text) => provider.changeBox(box, text)}
              onBackspace={(box) => provider.backspace(box)}
              onSubmit={() => provider.submit()}
            />
            {state.otpError ? (
              <Line role="alert" style={styles.errorOTP}>
                {state.otpError}
              </Line>
            ) : null}
            <View style={[styles.textContainer, { marginTop: theme.n12 }]}>
              <Line style={styles.timeText}>
                {timeLabel}
                <Time>{state.time}</Time>
              </Line>
            </View>
          </View>
          <View style={styles.buttonWrapper}>
            <DialogButton
              button1Text={RESEND_OTP}
              button1Disabled={isCounting}
              button1Function={() => provider.resend()}
              button2Text={BUTTON_SUBMIT}
              button2Disabled={!canSubmit}
              button2Function={() => provider.submit()}
            />
          </View>
        </Card>
      </Backdrop>
    </ScreenModal>
  );
};
