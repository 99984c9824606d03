/*
 * Connects the shared passcode entry to the store and to the service calls. The base class decides
 * when to verify, resend or close, and this class supplies those steps, reading the current inputs
 * each time. The outcome of a verification comes back through `onVerified`, which closes the
 * dialog, starts a pause or shows the refusal.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { dismissKeyboard } from '../../../host/keyboard';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { AppDispatch } from '../../../store/AppStore';
import { closeOTPModal } from '../../../store/ModalActions';
import { readNumber } from '../../../utils/read';
import { clearOTPToken } from './clearOTPToken';
import { PasscodeEntry } from './PasscodeEntry';
import { sendOTP } from './sendOTP';
import { type OnVerified, type PasscodeBody, verifyOTP } from './verifyOTP';

/** What the modal was given at its last drawing. */
export interface PasscodeInputs {
  /** The one that `sendOTP` was given. */
  life: ScreenLife;
  phoneNumber: string;
  profileType: string;
  token: string;
  onSuccess: () => void;
  onCloseOTPModal?: () => void;
  storeCheckIn?: (body: PasscodeBody, callback: OnVerified) => Promise<unknown>;
}

/** Takes, verifies and asks again for the merchant's passcode. */
export class OTPVerificationProvider extends PasscodeEntry {
  constructor(
    private readonly dispatch: AppDispatch,
    private readonly inputs: () => PasscodeInputs,
    life: ScreenLife,
  ) {
    super(life);
  }

  protected hasToken(): boolean {
    return this.inputs().token !== '';
  }

  protected verify(otp: string): Promise<unknown> {
    const { phoneNumber, profileType, token, storeCheckIn } = this.inputs();
    const body = { phoneNumber, token, otp, profileType };
    // A host that gives `storeCheckIn` verifies by its own call. Both ways report to the same
    // `onVerified`.
    return storeCheckIn
      ? storeCheckIn(body, this.onVerified)
      : this.dispatch(verifyOTP(this.life, body, this.onVerified));
  }

  protected onClose(): void {
    this.inputs().onCloseOTPModal?.();
    this.dispatch(closeOTPModal());
  }

  protected askAgain(): void {
    const { life, phoneNumber, profileType } = this.inputs();
    const source = AppConstants.SENT_OTP_SOURCE.OTP_VERIFICATION_MODAL;
    void this.dispatch(
      sendOTP(life, source, { phoneNumber, profileType }, (success, { data }) => {
        const retryAfter = readNumber(data, 'context.retryAfter');
        // `resend` has already started the usual countdown. The ban replaces it with the service's
        // longer or shorter one and blocks submitting too.
        if (success && retryAfter) this.ban(retryAfter);
      }),
    );
  }

  /**
   * Success is handled before the check on the life, so the host hears of it even if the screen
   * has closed meanwhile.
   */
  private readonly onVerified: OnVerified = (success, failureText = '', retryInfo) => {
    if (success) {
      this.inputs().onSuccess();
      this.dispatch(clearOTPToken());
      this.dispatch(closeOTPModal());
      return;
    }
    // The flag may be another screen's by now.
    if (!this.life.isOpen) return;
    if (retryInfo) this.ban(retryInfo.timeOut);
    // The first test keeps an empty failure text from matching an empty configured message.
    if (failureText && failureText === getConfigErrorCodeMessage('SERVICE_NOT_ALLOWED')) {
      dismissKeyboard();
      this.dispatch(closeOTPModal());
      return;
    }
    // Empties the boxes but leaves the countdown alone, so a ban set above stays in force.
    this.refuse(failureText);
  };
}
