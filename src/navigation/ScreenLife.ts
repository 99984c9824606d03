import { Newest } from '../utils/Newest';

/** Where a screen stands, as the navigation knows it at the moment of asking. */
export interface ScreenPlace {
  key: string;
  isInStack(): boolean;
  isFocused(): boolean;
  /** Returns what ends the listening. */
  onFocus(listener: () => void): () => void;
}

type Cancel = () => void;

const nothing = (): void => {};

/** For what is drawn above all screens. */
const OUTSIDE_SCREENS: ScreenPlace = {
  key: '',
  isInStack: () => true,
  isFocused: () => true,
  onFocus: () => nothing,
};

/**
 * Tells logic that waits for something what has become of its screen meanwhile. The life of a tab or a widget is
 * that of the screen around it, but ends early when the tab or widget is no longer drawn.
 */
export class ScreenLife {
  /** Of the screen's route in the root stack: a route that is open twice has two. */
  readonly key: string;
  private hasEnded = false;
  private readonly endings = new Set<() => void>();
  private readonly requests = new Newest();

  constructor(private readonly place: ScreenPlace = OUTSIDE_SCREENS) {
    this.key = place.key;
  }

  /** Ask before an answer is stored. False from the step that closes the screen on, though it may still be drawn. */
  get isOpen(): boolean {
    return !this.hasEnded && this.place.isInStack();
  }

  /** Ask before an answer navigates. In a tab it is true only while that tab is the chosen one. */
  get isOnTop(): boolean {
    return this.isOpen && this.place.isFocused();
  }

  /** Call it before a request. What it returns is true while the screen is open and the topic has no newer request. */
  newest(topic?: string): () => boolean {
    const isNewest = this.requests.begin(topic);
    return () => isNewest() && this.isOpen;
  }

  /** For a step that must not get lost: runs it now, or when the agent is back on this screen; never once it has closed. */
  whenOnTop(step: () => void): Cancel {
    if (this.isOnTop) {
      step();
      return nothing;
    }
    const cancel = this.own(
      this.place.onFocus(() => {
        if (!this.isOnTop) return;
        cancel();
        step();
      }),
    );
    return cancel;
  }

  /** True now or when the agent is back on this screen, false as soon as it has closed. */
  untilOnTop(): Promise<boolean> {
    return new Promise((resolve) => {
      const finish = this.own(() => resolve(this.isOnTop));
      this.whenOnTop(finish);
    });
  }

  after(ms: number, step: () => void): Cancel {
    const timer = setTimeout(() => {
      cancel();
      if (this.isOpen) step();
    }, ms);
    const cancel = this.own(() => clearTimeout(timer));
    return cancel;
  }

  every(ms: number, step: () => void): Cancel {
    const timer = setInterval(() => {
      if (this.isOpen) step();
    }, ms);
    return this.own(() => clearInterval(timer));
  }

  /** True after the time, false as soon as the screen has closed: `while (await life.wait(2000))` polls. */
  wait(ms: number): Promise<boolean> {
    return new Promise((resolve) => {
      const timer = setTimeout(() => finish(), ms);
      const finish = this.own(() => {
        clearTimeout(timer);
        resolve(this.isOpen);
      });
    });
  }

  /** Runs `step` once the calls have paused for the time, with the last call's arguments. */
  debounce<Args extends unknown[]>(ms: number, step: (...args: Args) => void): (...args: Args) => void {
    let cancel = nothing;
    return (...args) => {
      cancel();
      cancel = this.after(ms, () => step(...args));
    };
  }

  /** Ends a subscription or the like with the screen; at once if that is already gone. */
  onEnd(ending: () => void): void {
    this.own(ending);
  }

  /** For the hook that owns this life; returns what ends it. React may run an effect anew on a screen that stays. */
  begin(): () => void {
    this.hasEnded = false;
    return () => {
      this.hasEnded = true;
      for (const ending of [...this.endings]) ending();
    };
  }

  /** Runs `release` once: when the returned function is called, or at the end. */
  private own(release: () => void): Cancel {
    const ending = () => {
      if (this.endings.delete(ending)) release();
    };
    this.endings.add(ending);
    if (this.hasEnded) ending();
    return ending;
  }
}
