/*
 * Draws a passcode dialog from the state of a `PasscodeEntry` and passes each touch and keystroke
 * back to it. It knows nothing of how a passcode is sent or checked, which is left to the
 * provider's subclass. Mounting starts the countdown, and the remaining seconds then decide
 * whether closing and resending are open to the agent.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { DialogButton } from '../../../components/modals/DialogButton';
import { OtpModalStyles } from '../../../components/modals/OtpModalStyles';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { PasscodeBoxes } from '../../../components/otp/PasscodeBoxes';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useAnnouncement } from '../../../uikit/hooks/useAnnouncement';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';
import { useObservable } from '../../../utils/useObservable';
import type { PasscodeEntry } from './PasscodeEntry';

export const DialogBackdrop = styled.View`
  flex: 1;
  justify-content: center;
  padding: ${Spacing.S16}px;
  background-color: ${({ theme }) => theme.modalBackdrop};
`;

/**
 * `overflow: hidden` clips the content to the rounded corners.
 */
export const DialogCard = styled.View`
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

/**
 * Nested inside a `Line` below, so the time stays in the same sentence and differs only in colour.
 */
const Time = styled(Line)`
  color: ${Color.Tag.error};
`;

const CloseButton = KefPressable`
  padding: ${Spacing.S4}px;
`;

const { OTP, RESEND_OTP, BUTTON_SUBMIT } = AppConstants;

interface PasscodeDialogProps {
  provider: PasscodeEntry;
  isOpen: boolean;
  /** Where the passcode was sent. */
  endPoint: string;
  /**
   * Whether there is a token to verify against. Without one, five digits are not enough to submit.
   */
  hasToken: boolean;
}

export const PasscodeDialog = ({ provider, isOpen, endPoint, hasToken }: PasscodeDialogProps) => {
  const { theme } = useThemeInComp();
  const styles = OtpModalStyles(theme);
  const state = useObservable(provider.state);
  // Starts the countdown once for each provider. `mount` returns nothing, so the effect has no
  // cleanup of its own.
  useEffect(() => provider.mount(), [provider]);

  // Has the error announced when it changes, besides being drawn below the boxes.
  useAnnouncement(state.otpError);

  // Covers the usual countdown and a ban alike, as both run on `timeOut`. The Close button is
  // disabled by it, but the system's back request goes straight to `provider.close()`, which
  // therefore checks `timeOut` again.
  const isCounting = state.timeOut !== 0;
  // One empty box makes `every(Boolean)` false, so four digits keep the button disabled. A ban is
  // not part of this: `submit()` itself ignores the press until the ban ends.
  const canSubmit = state.otp.every(Boolean) && hasToken;
  const sentTo = `${OTP.TEXT1}${endPoint}.`;
  // The time that follows this label is empty until the countdown's first step has written it.
  const timeLabel = `${OTP.TIME_TEXT} : `;
  return (
    <ScreenModal
      visible={isOpen}
      transparent
      animationType="fade"
      onShow={() => provider.onShow()}
      onRequestClose={() => provider.close()}
    >
      <DialogBackdrop>
        <DialogCard>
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
        </DialogCard>
      </DialogBackdrop>
    </ScreenModal>
  );
};
