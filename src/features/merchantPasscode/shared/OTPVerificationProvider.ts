import { AppConstants } from '../../../constants/AppConstants';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { dismissKeyboard } from '../../../host/keyboard';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { AppDispatch } from '../../../store/AppStore';
import { closeOTPModal } from '../../../store/ModalActions';
import { countdownText } from '../../../utils/countdownText';
import { OneAtATime } from '../../../utils/OneAtATime';
import { readNumber } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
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

const initialPasscodeState: PasscodeState = {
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
  readonly state = new ViewState(initialPasscodeState);
  private readonly verifying = new OneAtATime();
  private stopCountdown: (() => void) | undefined;

  constructor(
    private readonly dispatch: AppDispatch,
    private readonly inputs: () => PasscodeInputs,
    private readonly life: ScreenLife,
  ) {}

  mount(): void {
    this.startCountdown();
  }

  changeBox(box: number, text: string): void {
    if (!text) {
      this.state.update({ otpError: '' });
      return;
    }
    this.state.update({
      otp: this.withBox(box, text),
      otpError: '',
      focus: { box: Math.min(box + 1, EMPTY_OTP.length - 1) },
    });
    if (this.canSubmit()) dismissKeyboard();
  }

  backspace(box: number): void {
    const emptied = this.state.value.otp[box] ? box : box - 1;
    if (emptied >= 0) this.state.update({ otp: this.withBox(emptied, ''), focus: { box: emptied } });
  }

  /** The dialog has come up: the agent can type at once. */
  onShow(): void {
    this.life.after(KEYBOARD_DELAY_MS, () => this.state.update({ focus: { ...this.state.value.focus } }));
  }

  canSubmit(): boolean {
    return this.state.value.otp.join('').length === EMPTY_OTP.length && this.inputs().token !== '';
  }

  submit(): void {
    if (!this.canSubmit() || this.state.value.banned) return;
    const { phoneNumber, profileType, token, storeCheckIn } = this.inputs();
    const body = { phoneNumber, token, otp: this.state.value.otp.join(''), profileType };
    void this.verifying.run(() =>
      storeCheckIn ? storeCheckIn(body, this.onVerified) : this.dispatch(verifyOTP(body, this.onVerified)),
    );
  }

  resend(): void {
    this.state.update({ otpError: '' });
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
    if (this.state.value.timeOut !== 0) return;
    this.inputs().onCloseOTPModal?.();
    this.dispatch(closeOTPModal());
  }

  private readonly onVerified: OnVerified = (success, failureText = '', retryInfo) => {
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
    this.state.update({ otp: EMPTY_OTP, otpError: failureText, focus: { box: 0 } });
  };

  private withBox(box: number, text: string): string[] {
    return this.state.value.otp.map((digit, i) => (i === box ? text : digit));
  }

  private startCountdown(): void {
    this.stopCountdown?.();
    this.state.update({ timeOut: AppConstants.OTP_TIME_OUT });
    this.stopCountdown = this.life.after(0, () => {
      const timeOut = AppConstants.OTP_TIME_OUT - 1;
      this.state.update({ timeOut, time: countdownText(timeOut) });
      this.startTicking();
    });
  }

  private ban(seconds: number): void {
    this.state.update({ timeOut: seconds, banned: true });
    this.startTicking();
  }

  private startTicking(): void {
    this.stopCountdown?.();
    this.stopCountdown = this.life.every(1000, () => this.tick());
  }

  private tick(): void {
    const { timeOut } = this.state.value;
    if (timeOut > 1) {
      this.state.update({ time: countdownText(timeOut), timeOut: timeOut - 1 });
      return;
    }
    this.stopCountdown?.();
    this.state.update({ timeOut: 0, time: '0:00', banned: false, otpError: '' });
  }
}
