/*
 * Runs the dialog that adds a notification receiver to a QR code, in two stages. First the user
 * picks a channel and types a number or address, and send asks for a passcode. The token that
 * comes back opens the passcode dialog on top, which hands the typed code to updateNotification.
 * Clearing the token leads back to the first stage with the entry intact; closing goes through the
 * store, whose flag the parent uses to show this dialog.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { InputForwardRef } from '../../../components/inputs/InputForwardRef';
import { ModalButton } from '../../../components/modals/ModalButton';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { SheetHeader } from '../../../components/sheets/SheetHeader';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { toastFailure } from '../../../errors/getErrorMsg';
import { AppStore } from '../../../store/AppStore';
import { closeAddNotificationModal } from '../../../store/ModalActions';
import { H14GreyText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { DialogBackdrop, DialogCard } from '../../merchantPasscode/shared/PasscodeDialog';
import { sendNROTP } from '../../onboarding/shared/actions/qrCodeActions';
import { RadioRow } from '../parts/RadioRow';
import type { VerifyNotificationProps } from './VerifyNotification';
import { VerifyNotification } from './VerifyNotification';

const { NOTIFICATION, CHANNEL_TYPE, NOTIFICATION_RECEIVER } = AppConstants;

/**
 * Each channel bundles what the form needs: the key is sent as channel type, the title labels the
 * radio option, the field and the hint, the pattern decides validity, and entry is spread onto the
 * input. A change to the form's wording or limits belongs here, not in the JSX.
 */
const SMS = {
  key: CHANNEL_TYPE.SMS,
  title: 'Mobile Number',
  pattern: AppConstants.MOBILE_REGEX,
  error: 'Enter a valid mobile number',
  entry: { regex: /\D/g, maxLength: 10, keyboardType: 'numeric' },
} as const;

const EMAIL = {
  key: CHANNEL_TYPE.EMAIL,
  title: 'Email Id',
  pattern: AppConstants.EMAIL_REGEX,
  error: 'Enter a valid Email address',
  entry: { maxLength: 320, keyboardType: 'email-address', autoCapitalize: 'none' },
} as const;

const Content = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S4}px ${Spacing.S16}px ${Spacing.S16}px;
`;

/**
 * Dispatches on the store directly, so it can live outside the component and be shared by the
 * header, the back request and the duplicate check.
 */
const close = () => AppStore.dispatch(closeAddNotificationModal());

interface AddNotificationProps {
  loading: boolean;
  /** The code's enabled receivers. */
  notificationList: readonly UnknownRecord[];
  updateNotification: VerifyNotificationProps['verifyOTP'];
}

/** Takes a phone number or an e-mail address, and has a passcode sent to it. */
export const AddNotification = ({ loading, notificationList, updateNotification }: AddNotificationProps) => {
  const [channelType, setChannelType] = useState<string>(SMS.key);
  const [endPoint, setEndPoint] = useState('');
  // Doubles as the stage: empty means the address is still being entered, anything else shows the
  // passcode dialog.
  const [token, setToken] = useState('');
  const [isSending, whileSending] = useOneAtATime();
  const channel = channelType === SMS.key ? SMS : EMAIL;
  const isValid = channel.pattern.test(endPoint);
  // Rebuilt on each render from the current entry, and used both for the passcode request and as
  // props of the passcode dialog.
  const receiver = { channelType, endPoint, profileType: NOTIFICATION_RECEIVER };

  const send = () => {
    // Needed besides the disabled button, because the keyboard's done key and the resend link call
    // send as well.
    if (!isValid) return;
    // A number that an enabled receiver of this code already has ends the dialog with a message,
    // before any passcode is sent.
    if (notificationList.some(({ phoneNumber }) => phoneNumber === endPoint)) {
      toastFailure(undefined, getConfigErrorCodeMessage('NOTIFICATION_RECEIVER_ALREADY_EXISTS'));
      close();
      return;
    }
    void whileSending(() =>
      AppStore.dispatch(
        sendNROTP(AppConstants.SENT_OTP_SOURCE.ADD_NOTIFICATION_SCREEN, receiver, (success, outcome) => {
          // A resend arrives here too, and its new token replaces the old one while the passcode
          // dialog stays open. On failure a toast appears only if the outcome carries no error
          // value.
          if (success) setToken(readText(outcome, 'token'));
          else if (!getObjectValue(outcome, 'error')) toastFailure(outcome);
        }),
      ),
    );
  };

  // The event is posted right after the call, without waiting for the answer, so it counts
  // attempts and not receivers added. The promise is returned so that the passcode dialog can wait
  // for the outcome.
  const verifyOTP: VerifyNotificationProps['verifyOTP'] = (body, onRefused) => {
    const added = updateNotification(body, onRefused);
    postBulkEvent(AnalyticsEvents.ADD_NOTIFICATION_RECEIVER, {
      selectedNotificationType: channelType,
      notificationValue: endPoint,
    });
    return added;
  };

  return (
    <ScreenModal transparent animationType="fade" onRequestClose={close}>
      <DialogBackdrop>
        <DialogCard>
          <SheetHeader title={NOTIFICATION.HEADER} onClose={close} />
          <Content>
            <RadioRow
              options={[SMS, EMAIL]}
              selectedKey={channelType}
              disabled={isSending}
              onSelect={setChannelType}
            />
            <H14GreyText>{NOTIFICATION.TEXT.replace('<type>', channel.title)}</H14GreyText>
            <InputForwardRef
              key={channelType}
              {...channel.entry}
              autoFocus
              fieldName={channel.title}
              value={endPoint}
              error={endPoint && !isValid ? channel.error : ''}
              keyType="done"
              // The passcode is on its way to what stands here now.
              editable={isSending}
              handleChange={setEndPoint}
              onSubmit={send}
            />
          </Content>
          <ModalButton loading={loading || isSending} buttonDisabled={!isValid} submit={send}>
            {NOTIFICATION.BUTTON}
          </ModalButton>
        </DialogCard>
      </DialogBackdrop>
      {token ? (
        <VerifyNotification
          {...receiver}
          token={token}
          verifyOTP={verifyOTP}
          onResendOTP={send}
          onClose={() => setToken('')}
        />
      ) : null}
    </ScreenModal>
  );
};
