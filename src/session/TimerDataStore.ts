/*
 * Keeps the countdown's state in memory for whoever asks: whether it runs, the length of a new
 * session, the success message and two replaceable callbacks. It measures no time itself and calls
 * neither callback, it just hands back what was set. Only `timerStart` is observable, which is how
 * `useIsTimerRunning` follows it; a change of the other fields notifies nobody.
 */
import { agentStore } from '../utils/agentStore';
import { Observable } from '../utils/Observable';

export type TimerStartSetter = (running: boolean) => void;
export type TimerCounterSetter = (seconds: number) => void;

/** The merchant session's countdown, one for the process. */
export class TimerDataStore {
  // The overlay holds on to it. The countdown itself ends with the agent's access.
  static readonly getInstance = agentStore(
    () => new TimerDataStore(),
    (store) => store.setSuccesBannerMsg(''),
  );

  /**
   * Until a setter is registered, both callbacks do nothing, so what the getters return can be
   * called without a check.
   */
  private timeStartSetter: TimerStartSetter = () => {};
  private timeCounterSetter: TimerCounterSetter = () => {};
  readonly timerStart = new Observable(false);
  private succesBannerMsg = '';
  private sessionTotalTime = 0;

  getTimerStartSetter(): TimerStartSetter {
    return this.timeStartSetter;
  }

  setTimerStartSetter(setter: TimerStartSetter): void {
    this.timeStartSetter = setter;
  }

  getTimerCounterSetter(): TimerCounterSetter {
    return this.timeCounterSetter;
  }

  setTimerCounterSetter(setter: TimerCounterSetter): void {
    this.timeCounterSetter = setter;
  }

  getTimerStart(): boolean {
    return this.timerStart.value;
  }

  setTimerStart(timerStart: boolean): void {
    this.timerStart.set(timerStart);
  }

  getSuccesBannerMsg(): string {
    return this.succesBannerMsg;
  }

  setSuccesBannerMsg(message: string): void {
    this.succesBannerMsg = message;
  }

  /** Length of a new session in milliseconds. */
  getSessionTotalTime(): number {
    return this.sessionTotalTime;
  }

  setSessionTotalTime(ms: number): void {
    this.sessionTotalTime = ms;
  }
}
