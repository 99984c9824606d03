import type { ScreenLife } from '../../../navigation/ScreenLife';

/** How long the button is held before the alert goes out. */
export const HOLD_SECONDS = 5;

interface CountdownView {
  secondsLeft: (seconds: number) => void;
  ended: () => void;
}

/** Runs while the agent holds the button. Once it has ended, letting go changes nothing. */
export class SosCountdown {
  private secondsLeft = HOLD_SECONDS;
  private stop: (() => void) | undefined;

  constructor(
    private readonly view: CountdownView,
    private readonly life: ScreenLife,
  ) {}

  start(): void {
    if (this.secondsLeft === 0) {
      return;
    }
    this.release();
    // The first second passes at once: the agent sees that the press has been felt.
    this.stop = this.life.after(0, () => {
      this.stop = this.life.every(1000, () => this.tick());
      this.tick();
    });
  }

  release(): void {
    if (this.secondsLeft === 0) {
      return;
    }
    this.stop?.();
    this.show(HOLD_SECONDS);
  }

  private tick(): void {
    this.show(this.secondsLeft - 1);
    if (this.secondsLeft === 0) {
      this.stop?.();
      this.view.ended();
    }
  }

  private show(seconds: number): void {
    this.secondsLeft = seconds;
    this.view.secondsLeft(seconds);
  }
}
