import { AppConfig } from '../../config/families/general/AppConfig';
import { GeneralConfigKeys } from '../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../config/families/general/getGeneralConfigValue';
import { addAppStateListener } from '../../host/appState';
import {
  type BackgroundInterval,
  clearBackgroundInterval,
  setBackgroundInterval,
} from '../../host/backgroundTimer';
import type { Subscription } from '../../host/deviceEvents';
import { KycTimer } from '../../host/KycTimer';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import type { AppDispatch } from '../../store/AppStore';
import { closeAllModal, closeSessionExpiredModal, openSessionExpiredModal } from '../../store/ModalActions';
import { getObjectValue } from '../../utils/object';

const { SESSION_TIMER_REMAINING } = GeneralConfigKeys;
const DEFAULT_SESSION_MS = 900000;
/** Modals change a moment after the host has answered. */
const MODAL_DELAY_MS = 100;

export interface CountdownState {
  running: boolean;
  /** Seconds left. */
  counter: number;
}

/** The setting is free text on the server; anything but whole seconds would never count down to 0. */
const toSessionLength = (setting: unknown): number => {
  const seconds = Math.floor(Number(setting) / 1000);
  return Number.isFinite(seconds) && seconds > 0 ? seconds * 1000 : DEFAULT_SESSION_MS;
};

/**
 * Counts a merchant session down and keeps it in step with the host's own countdown, which goes on while the
 * app is in the background and whose answer wins.
 */
export class SessionCountdown {
  private readonly timer = new TimerDataProvider();
  private state: CountdownState = { running: false, counter: 0 };
  private ticker: BackgroundInterval | undefined;
  private appState: Subscription | undefined;
  /** Starts and ends of sessions so far: an answer about an earlier one says nothing about this one. */
  private changes = 0;

  constructor(
    private readonly dispatch: AppDispatch,
    private readonly draw: (state: CountdownState) => void,
  ) {}

  mount(): void {
    this.timer.setSessionTotalTime(toSessionLength(getGeneralConfigValue(SESSION_TIMER_REMAINING)));
    void this.takeStoredLength();
    this.timer.initializeSetters({
      setTimeCounter: (counter) => this.update({ counter }),
      setTimerStart: (running) => this.setRunning(running),
    });
    this.appState = addAppStateListener((appState) => {
      if (appState === 'active') void this.recheck();
    });
    void this.recheck();
  }

  unmount(): void {
    this.changes += 1;
    this.appState?.remove();
    this.stopTicking();
    this.state = { running: false, counter: 0 };
  }

  /** A cold start comes here before the settings of earlier runs have been read. */
  private async takeStoredLength(): Promise<void> {
    try {
      const settings = await AppConfig.clazz.getInstance().getConfig();
      const stored = getObjectValue(settings, `generalConfig.${SESSION_TIMER_REMAINING}`);
      if (stored !== undefined) this.timer.setSessionTotalTime(toSessionLength(stored));
    } catch {
      // The length taken first holds.
    }
  }

  private update(change: Partial<CountdownState>): void {
    this.state = { ...this.state, ...change };
    this.draw(this.state);
  }

  private setRunning(running: boolean): void {
    this.changes += 1;
    const wasRunning = this.state.running;
    this.update({ running });
    if (!running) {
      this.stopTicking();
      return;
    }
    if (!wasRunning) {
      this.tickFromNow();
      KycTimer.startKycTimer(this.state.counter * 1000);
    }
    if (this.state.counter === 0) void this.recheck();
  }

  private tickFromNow(): void {
    clearBackgroundInterval(this.ticker);
    this.ticker = setBackgroundInterval(() => this.tick(), 1000);
  }

  private stopTicking(): void {
    if (this.ticker === undefined) return;
    clearBackgroundInterval(this.ticker);
    this.ticker = undefined;
    KycTimer.stopKycTimer();
  }

  private tick(): void {
    if (this.state.counter < 1) return;
    this.update({ counter: this.state.counter - 1 });
    if (this.state.counter === 0) void this.recheck();
  }

  private async recheck(): Promise<void> {
    const changesBefore = this.changes;
    let left: number;
    try {
      left = Math.floor((await KycTimer.getTimeLeft()) / 1000);
    } catch {
      return;
    }
    if (this.changes !== changesBefore || Number.isNaN(left)) return;
    if (left > 0) {
      this.resume(left);
    } else if (this.state.running) {
      this.expire();
    }
  }

  private resume(secondsLeft: number): void {
    setTimeout(() => this.dispatch(closeSessionExpiredModal()), MODAL_DELAY_MS);
    if (this.state.running) {
      // The answer has the time in the background taken off already: the ticker must not make it up.
      this.tickFromNow();
      this.update({ counter: secondsLeft });
    } else {
      this.timer.startTimer(secondsLeft * 1000);
    }
  }

  private expire(): void {
    this.timer.clearTimer();
    this.dispatch(closeAllModal());
    setTimeout(() => this.dispatch(openSessionExpiredModal()), MODAL_DELAY_MS);
  }
}
