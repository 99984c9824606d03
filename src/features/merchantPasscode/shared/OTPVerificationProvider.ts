import { AppConstants } from '../../../constants/AppConstants';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { dismissKeyboard } from '../../../host/keyboard';
import type { AppDispatch } from '../../../store/AppStore';
import { closeOTPModal } from '../../../store/ModalActions';
import { countdownText } from '../../../utils/countdownText';
import { readNumber } from '../../../utils/read';
import { clearOTPToken } from './clearOTPToken';
import { sendOTP } from './sendOTP';
import { type OnVerified, type PasscodeBody, verifyOTP } from './verifyOTP';

const EMPTY_OTP = ['', '', '', '', ''];

/** A phone gives its keyboard to a new dialog only a moment after it shows. */
const KEYBOARD_DELAY_MS = 100;

export interface PasscodeState {
  otp: readonly string[];
  /** The box to type in next; a new record moves the focus there. */
  focus: { box: number };
  otpError: string;
  /** Seconds until a passcode can be asked for again. */
  timeOut: number;
  time: string;
  /** The service takes no further tries until the countdown ends. */
  banned: boolean;
}

export const initialPasscodeState: PasscodeState = {
  otp: EMPTY_OTP,
  focus: { box: 0 },
  otpError: '',
  timeOut: AppConstants.OTP_TIME_OUT,
  time: '',
  banned: false,
};

/** What the modal was given at its last drawing. */
export interface PasscodeInputs {
  phoneNumber: string;
  profileType: string;
  token: string;
  onSuccess: () => void;
  onCloseOTPModal?: () => void;
  storeCheckIn?: (body: PasscodeBody, callback: OnVerified) => Promise<unknown>;
}

/** Takes, verifies and asks again for the merchant's passcode. */
export class OTPVerificationProvider {
  private state = initialPasscodeState;
  private ticker: ReturnType<typeof setInterval> | undefined;
  private start: ReturnType<typeof setTimeout> | undefined;
  private typing: ReturnType<typeof setTimeout> | undefined;
  private isVerifying = false;

  constructor(
    private readonly dispatch: AppDispatch,
    private readonly inputs: () => PasscodeInputs,
    private readonly draw: (state: PasscodeState) => void,
  ) {}

  mount(): void {
    this.startCountdown();
  }

  unmount(): void {
    this.stopTicking();
    clearTimeout(this.start);
    clearTimeout(this.typing);
  }

  changeBox(box: number, text: string): void {
    if (!text) {
      this.update({ otpError: '' });
      return;
    }
    this.update({
      otp: this.withBox(box, text),
      otpError: '',
      focus: { box: Math.min(box + 1, EMPTY_OTP.length - 1) },
    });
    if (this.canSubmit()) dismissKeyboard();
  }

  backspace(box: number): void {
    const emptied = this.state.otp[box] ? box : box - 1;
    if (emptied >= 0) this.update({ otp: this.withBox(emptied, ''), focus: { box: emptied } });
  }

  /** The dialog has come up: the agent can type at once. */
  onShow(): void {
    clearTimeout(this.typing);
    this.typing = setTimeout(() => this.update({ focus: { ...this.state.focus } }), KEYBOARD_DELAY_MS);
  }

  canSubmit(): boolean {
    return this.state.otp.join('').length === EMPTY_OTP.length && this.inputs().token !== '';
  }

  submit(): void {
    if (!this.canSubmit() || this.state.banned || this.isVerifying) return;
    this.isVerifying = true;
    const { phoneNumber, profileType, token, storeCheckIn } = this.inputs();
    const body = { phoneNumber, token, otp: this.state.otp.join(''), profileType };
    const verifying = storeCheckIn
      ? storeCheckIn(body, this.onVerified)
      : this.dispatch(verifyOTP(body, this.onVerified));
    // Some refusals are dealt with elsewhere and never call back.
    void verifying.finally(() => {
      this.isVerifying = false;
    });
  }

  resend(): void {
    this.update({ otpError: '' });
    this.startCountdown();
    const { phoneNumber, profileType } = this.inputs();
    const source = AppConstants.SENT_OTP_SOURCE.OTP_VERIFICATION_MODAL;
    void this.dispatch(
      sendOTP(source, { phoneNumber, profileType }, (success, { data }) => {
        const retryAfter = readNumber(data, 'context.retryAfter');
        if (success && retryAfter) this.ban(retryAfter);
      }),
    );
  }

  close(): void {
    dismissKeyboard();
    if (this.state.timeOut !== 0) return;
    this.inputs().onCloseOTPModal?.();
    this.dispatch(closeOTPModal());
  }

  private readonly onVerified: OnVerified = (success, failureText = '', retryInfo) => {
    this.isVerifying = false;
    if (success) {
      this.inputs().onSuccess();
      this.dispatch(clearOTPToken());
      this.dispatch(closeOTPModal());
      return;
    }
    if (retryInfo) this.ban(retryInfo.timeOut);
    if (failureText && failureText === getConfigErrorCodeMessage('SERVICE_NOT_ALLOWED')) {
      dismissKeyboard();
      this.dispatch(closeOTPModal());
      return;
    }
    this.update({ otp: EMPTY_OTP, otpError: failureText, focus: { box: 0 } });
  };

  private update(change: Partial<PasscodeState>): void {
    this.state = { ...this.state, ...change };
    this.draw(this.state);
  }

  private withBox(box: number, text: string): string[] {
    return this.state.otp.map((digit, i) => (i === box ? text : digit));
  }

  private startCountdown(): void {
    this.stopTicking();
    this.update({ timeOut: AppConstants.OTP_TIME_OUT });
    clearTimeout(this.start);
    this.start = setTimeout(() => {
      const timeOut = AppConstants.OTP_TIME_OUT - 1;
      this.update({ timeOut, time: countdownText(timeOut) });
      this.startTicking();
    }, 0);
  }

  private ban(seconds: number): void {
    clearTimeout(this.start);
    this.update({ timeOut: seconds, banned: true });
    this.startTicking();
  }

  private startTicking(): void {
    this.stopTicking();
    this.ticker = setInterval(() => this.tick(), 1000);
  }

  private stopTicking(): void {
    clearInterval(this.ticker);
  }

  private tick(): void {
    const { timeOut } = this.state;
    if (timeOut > 1) {
      this.update({ time: countdownText(timeOut), timeOut: timeOut - 1 });
      return;
    }
    this.stopTicking();
    this.update({ timeOut: 0, time: '0:00', banned: false, otpError: '' });
  }
}
