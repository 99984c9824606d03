import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import type { BackgroundInterval } from '../../../host/backgroundTimer';
import { clearBackgroundInterval, setBackgroundInterval } from '../../../host/backgroundTimer';
import { whileCovered } from '../../../navigation/coveredWork';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import { followUp } from '../../../routing/followUp';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { getObjectValue } from '../../../utils/object';
import { readNumber, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { ViewState } from '../../../utils/ViewState';
import type { DeviceAnswer } from '../DeviceAnswer';
import { answerOf } from '../DeviceAnswer';
import { stayHere } from '../steps/DeviceStep';

const TICK_MS = 1000;

export interface StatusSource {
  request: () => Promise<RestResult>;
  /** The field of the answer's `data` that holds the status. */
  field: string;
  completed: readonly string[];
  failed: readonly string[];
  /** A successful answer's time is counted down even when it names no status. */
  countsWithoutStatus?: boolean;
  /** Hears every answer first; the status is empty when the request failed. The place for an event or an error. */
  onAnswer?: (status: string, answer: DeviceAnswer) => void;
  /** One of these two runs, once, and waits for a covered screen. */
  onCompleted: () => void;
  onFailed?: (status: string) => unknown;
  /** What an agent who has left reads of the success. */
  successText: string;
}

interface Progress {
  /** Milliseconds until the service gives the order up. */
  remaining: number;
  /** The last one that was answered. */
  status: string;
  failedStatus: string | undefined;
  isChecking: boolean;
}

class StatusCountdown {
  readonly state = new ViewState<Progress>({
    remaining: 0,
    status: '',
    failedStatus: undefined,
    isChecking: false,
  });
  private ticker: BackgroundInterval | undefined;
  private isFinal = false;
  private requestsOut = 0;

  constructor(
    private readonly life: ScreenLife,
    private readonly source: { readonly current: StatusSource },
  ) {}

  /** A request that hangs doesn't hold up the next one: asking changes nothing. */
  readonly check = async (): Promise<void> => {
    // Under a push or link the request could go out with another flow's ids and token.
    const covered = whileCovered(this.life);
    if (covered) await covered;
    if (this.isFinal || !this.life.isOpen) return;
    this.requestsOut += 1;
    this.state.update({ isChecking: true });
    const answer = await answerOf(this.source.current.request());
    this.requestsOut -= 1;
    this.state.update({ isChecking: this.requestsOut > 0 });
    if (this.isFinal) return;
    const timeLeft = this.take(answer);
    if (!timeLeft || timeLeft < 0 || !this.life.isOpen) return;
    // Ticks that were missed in the background belong to the time before this answer.
    this.stop();
    this.setRemaining(timeLeft);
  };

  readonly stop = (): void => {
    clearBackgroundInterval(this.ticker);
    this.ticker = undefined;
  };

  /** Gives the time that is left, while the order is open. */
  private take(answer: DeviceAnswer): number | undefined {
    const { field, completed, failed, onAnswer, onCompleted, onFailed, successText } = this.source.current;
    const isRefused = getObjectValue(answer.body, 'success') === false;
    const status = isRefused ? '' : readText(answer.data, field);
    // An event would name the flow that the stores hold by now.
    if (this.life.isOpen) onAnswer?.(status, answer);
    if (!status && !(answer.success && this.source.current.countsWithoutStatus)) return undefined;

    const failedStatus = failed.includes(status) ? status : undefined;
    this.state.update({ status, failedStatus });
    if (!failedStatus && !completed.includes(status)) return readNumber(answer.data, 'etaTillFailure');

    this.isFinal = true;
    this.stop();
    if (failedStatus) this.life.whenOnTop(() => onFailed?.(failedStatus));
    else followUp(this.life, onCompleted, successText);
    return undefined;
  }

  private setRemaining(remaining: number): void {
    const isNew = remaining !== this.state.value.remaining;
    this.state.update({ remaining });
    if (remaining >= TICK_MS) {
      this.ticker ??= setBackgroundInterval(
        () => this.setRemaining(this.state.value.remaining - TICK_MS),
        TICK_MS,
      );
      return;
    }
    this.stop();
    // A service that keeps naming the same last moments is not asked without a pause.
    if (isNew) void this.check();
  }
}

/**
 * Asks for an order's status as the screen opens, counts the service's `etaTillFailure` down and asks again when that
 * has run out, or on `check`. The first final status ends it.
 */
export const useStatusCountdown = (source: StatusSource): Progress & { check: () => Promise<void> } => {
  const latest = useLatest(source);
  const countdown = useDataProvider((life) => new StatusCountdown(life, latest));
  const progress = useObservable(countdown.state);
  // Nobody gives up what has succeeded.
  useOnTopBackHandler(() => source.completed.includes(progress.status) || stayHere());
  useEffect(() => {
    void countdown.check();
    return countdown.stop;
  }, [countdown]);
  return { ...progress, check: countdown.check };
};
