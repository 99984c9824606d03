/*
 * Connects the shared passcode dialog to the adding of a receiver. A small subclass of
 * PasscodeEntry supplies the token check, the request, the resend and the closing, each taken from
 * the component's props at the moment of use.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { PasscodeDialog } from '../../merchantPasscode/shared/PasscodeDialog';
import { PasscodeEntry } from '../../merchantPasscode/shared/PasscodeEntry';
import type { ReceiverChannel } from '../../onboarding/shared/actions/qrCodeActions';
import type { ReceiverBody } from './ReceiversProvider';

export interface VerifyNotificationProps extends ReceiverChannel {
  token: string;
  verifyOTP: (body: ReceiverBody, onRefused: (message: string) => void) => Promise<unknown>;
  onResendOTP: () => void;
  onClose: () => void;
}

class ReceiverPasscodeEntry extends PasscodeEntry {
  /**
   * A function instead of the props themselves, because a resend changes the token while this
   * object lives on. It is assigned only after super returns, so the base constructor must not
   * call the methods below.
   */
  constructor(
    life: ScreenLife,
    private readonly props: () => VerifyNotificationProps,
  ) {
    super(life);
  }

  protected hasToken(): boolean {
    return this.props().token !== '';
  }

  protected verify(otp: string): Promise<unknown> {
    const { channelType, endPoint, token, profileType, verifyOTP } = this.props();
    // A refusal comes back through the callback, not as a rejected promise, and is handed to the
    // base class to show.
    return verifyOTP({ channelType, endPoint, token, otp, profileType }, (message) => this.refuse(message));
  }

  protected askAgain(): void {
    this.props().onResendOTP();
  }

  protected onClose(): void {
    this.props().onClose();
  }
}

/** The passcode that proves a new receiver's number or address. */
export const VerifyNotification = (props: VerifyNotificationProps) => {
  const latest = useLatest(props);
  const provider = useDataProvider((life) => new ReceiverPasscodeEntry(life, () => latest.current));
  return (
    <PasscodeDialog provider={provider} isOpen endPoint={props.endPoint} hasToken={props.token !== ''} />
  );
};
