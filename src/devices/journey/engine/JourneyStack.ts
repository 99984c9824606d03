import type { ScreenRef } from '../../../navigation/openScreens';
import { isKnownRoute, openScreens, placeOf, topScreen, whenBackOn } from '../../../navigation/openScreens';
import { NavigationHelper } from '../../../routing/NavigationHelper';

/** Runs a move of one screen. */
export type Mover = (move: (screen: ScreenRef) => void) => void;

/** The screens that one journey has opened, and the step that each belongs to. */
export class JourneyStack {
  private readonly steps = new Map<string, string>();

  /**
   * Pushes a screen with the props that `propsOf` makes. A move of that screen waits while something else covers it, and
   * is dropped once it has closed or a later step lies above it: a second answer must not start that step again.
   */
  open(route: string, step: string, propsOf: (move: Mover, screen: ScreenRef) => object): void {
    if (!isKnownRoute(route)) throw new Error(`Unknown screen: ${route}`);
    const screen = { key: route };
    let isWaiting = false;
    const move: Mover = (run) => {
      if (isWaiting || this.hasStepAbove(screen)) return;
      isWaiting = true;
      whenBackOn(screen, () => {
        isWaiting = false;
        run(screen);
      });
    };
    NavigationHelper.push(route, propsOf(move, screen));
    screen.key = topScreen().key;
    this.steps.set(screen.key, step);
  }

  /** None beneath the journey's first screen. */
  stepBeneath(screen: ScreenRef): string | undefined {
    return this.steps.get(openScreens()[placeOf(screen) - 1]?.key ?? '');
  }

  private hasStepAbove(screen: ScreenRef): boolean {
    return openScreens()
      .slice(placeOf(screen) + 1)
      .some(({ key }) => this.steps.has(key));
  }
}
