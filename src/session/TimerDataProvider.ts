import { NetworkBridge } from '../net/NetworkBridge';
import { type TimerCounterSetter, TimerDataStore, type TimerStartSetter } from './TimerDataStore';

/** Starts, ends and reads the merchant session's countdown; every instance acts on the same one. */
export class TimerDataProvider {
  private readonly store = TimerDataStore.getInstance();

  initializeSetters(setters: { setTimerStart: TimerStartSetter; setTimeCounter: TimerCounterSetter }): void {
    this.store.setTimerStartSetter(setters.setTimerStart);
    this.store.setTimerCounterSetter(setters.setTimeCounter);
  }

  /** `length` in milliseconds; without one the session has its configured length. */
  startTimer(length?: number | null): void {
    // Whole seconds: a fraction would count down past 0 without ever meeting it.
    this.set(true, Math.floor((length ?? this.store.getSessionTotalTime()) / 1000));
  }

  clearTimer(): void {
    this.set(false, 0);
  }

  /** For turning away from the merchant. A device flow's token stays. */
  endSession(): void {
    // Its countdown may have been stopped before.
    NetworkBridge.dropSessionToken('passcode');
    this.clearTimer();
  }

  /** For a page where no work on a merchant goes on: whichever flow was left, however, must not unlock the next one. */
  endAnySession(): void {
    if (this.isTimerRunning()) this.clearTimer();
    NetworkBridge.dropSessionToken();
  }

  isTimerRunning(): boolean {
    return this.store.getTimerStart();
  }

  setSessionTotalTime(ms: number): void {
    this.store.setSessionTotalTime(ms);
  }

  showSuccessBanner(message: string): void {
    this.store.setSuccesBannerMsg(message);
  }

  getSuccessBanner(): string {
    return this.store.getSuccesBannerMsg();
  }

  hideSuccessBanner(): void {
    this.store.setSuccesBannerMsg('');
  }

  private set(running: boolean, seconds: number): void {
    this.store.setTimerStart(running);
    // The count first: the overlay starts the host's countdown with it as soon as it runs.
    this.store.getTimerCounterSetter()(seconds);
    this.store.getTimerStartSetter()(running);
  }
}
