import { AppConstants } from '../../../constants/AppConstants';
import { dismissKeyboard } from '../../../host/keyboard';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { countdownText } from '../../../utils/countdownText';
import { OneAtATime } from '../../../utils/OneAtATime';
import { ViewState } from '../../../utils/ViewState';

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

/** The boxes and the countdown of a passcode dialog. Who sends and who checks the passcode is the subclass's. */
export abstract class PasscodeEntry {
  readonly state = new ViewState(initialPasscodeState);
  private readonly verifying = new OneAtATime();
  private stopCountdown: (() => void) | undefined;

  constructor(protected readonly life: ScreenLife) {}

  protected abstract hasToken(): boolean;
  protected abstract verify(otp: string): Promise<unknown>;
  protected abstract askAgain(): void;
  protected abstract onClose(): void;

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
    return this.state.value.otp.join('').length === EMPTY_OTP.length && this.hasToken();
  }

  submit(): void {
    const { otp, banned } = this.state.value;
    if (this.canSubmit() && !banned) void this.verifying.run(() => this.verify(otp.join('')));
  }

  resend(): void {
    this.state.update({ otpError: '' });
    this.startCountdown();
    this.askAgain();
  }

  close(): void {
    dismissKeyboard();
    if (this.state.value.timeOut === 0) this.onClose();
  }

  protected refuse(otpError: string): void {
    this.state.update({ otp: EMPTY_OTP, otpError, focus: { box: 0 } });
  }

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

  protected ban(seconds: number): void {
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
