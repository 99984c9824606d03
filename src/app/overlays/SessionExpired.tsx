/*
 * Draws the dialog for an ended merchant session and carries the renewal through. The button has a
 * passcode sent to the current merchant's phone, the verification mounted beside the dialog takes
 * what was received, and only its success starts the session timer again and tells the parent.
 * Whether the dialog is on screen is the parent's decision: nothing here hides it, so both
 * callbacks have to take it away.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { ModalButton } from '../../components/modals/ModalButton';
import { makeModalStyles } from '../../components/modals/makeModalStyles';
import { ScreenModal } from '../../components/modals/ScreenModal';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { currentMerchantPhone } from '../../features/merchantPasscode/shared/currentMerchantPhone';
import { OTPVerification } from '../../features/merchantPasscode/shared/OTPVerification';
import { sendOTP } from '../../features/merchantPasscode/shared/sendOTP';
import { useScreenLife } from '../../navigation/useScreenLife';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { useAppDispatch, useAppSelector } from '../../store/storeHooks';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { KefPressable } from '../../uikit/touchables/KefPressable';

const Backdrop = styled.View`
  position: absolute;
  width: 100%;
  height: 100%;
  background-color: ${Color.Text.dark};
  opacity: 0.54;
`;

const Card = styled.View`
  align-self: center;
  width: 327px;
  max-width: 94%;
  min-height: 155px;
  margin-top: 56px;
  border-radius: 8px;
  overflow: hidden;
  background-color: ${Color.Background.lite};
`;

const Message = styled.View`
  flex-grow: 1;
  padding: ${({ theme }) => `${theme.n16}px ${theme.n22}px`};
`;

const CloseButton = KefPressable`
  position: absolute;
  top: ${Spacing.S8}px;
  right: ${Spacing.S8}px;
  padding: ${Spacing.S8}px;
`;

const Text = Body.M().Regular;

interface SessionExpiredProps {
  /**
   * Called for the close button and for the modal's own close request alike, so it has to work
   * without a press inside the card.
   */
  closeSession: () => void;
  onRenewed: () => void;
}

/** The merchant session is over: a new passcode renews it. */
export const SessionExpired = ({ closeSession, onRenewed }: SessionExpiredProps) => {
  const dispatch = useAppDispatch();
  // One life goes both to the sending and to the verification, which ties the two halves of the
  // renewal to the same screen.
  const life = useScreenLife();
  const { theme } = useThemeInComp();
  // The status is read from the store and not from this dialog's own request, so the button shows
  // loading whenever that shared state is 'inprogress'.
  const isSending = useAppSelector((state) => state.ajaxStatus.state === 'inprogress');
  const phoneNumber = useAppSelector(currentMerchantPhone);
  const styles = makeModalStyles(theme);

  const regeneratePasscode = () =>
    void dispatch(
      sendOTP(life, AppConstants.SENT_OTP_SOURCE.SESSION_EXPIRED_MODAL, {
        phoneNumber,
        profileType: AppConstants.SERVICER,
      }),
    );

  // Started without an argument, the timer takes the full session length and not a remainder: with
  // 900000 ms the strip begins again at 15:00. The new instance reaches the mounted countdown all
  // the same, because the timer's state is shared between instances.
  const renewSession = () => {
    new TimerDataProvider().startTimer();
    onRenewed();
  };

  return (
    <>
      <ScreenModal transparent animationType="slide" onRequestClose={closeSession}>
        <Backdrop />
        <Card>
          <Message>
            <Text style={styles.modalHeader} role="heading">
              {AppConstants.SESSION_EXPIRED.HEADER}
            </Text>
            <Text style={styles.content}>{AppConstants.SESSION_EXPIRED.TEXT}</Text>
          </Message>
          <View>
            <ModalButton loading={isSending} submit={regeneratePasscode}>
              {AppConstants.REGENERATE_OTP}
            </ModalButton>
          </View>
          <CloseButton aria-label="Close" onPress={closeSession}>
            <SvgIcon svg={IconRegistry.Close} fill={theme.color.text.medium} />
          </CloseButton>
        </Card>
      </ScreenModal>
      <OTPVerification life={life} profileType={AppConstants.SERVICER} onSuccess={renewSession} />
    </>
  );
};
