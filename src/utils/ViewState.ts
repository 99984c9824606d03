import { Observable } from './Observable';
import { OneAtATime } from './OneAtATime';

type Flag<State> = { [Name in keyof State]: boolean extends State[Name] ? Name : never }[keyof State];

/** All that a screen draws, in one record that its provider owns. The screen reads it with `useObservable`. */
export class ViewState<State extends object> extends Observable<State> {
  private readonly guards = new Map<keyof State, OneAtATime>();

  readonly update = (change: Partial<State>): void => this.set({ ...this.value, ...change });

  /** Runs the task with the flag on, unless a task of the same flag still runs. The flag goes off on every outcome. */
  oneAtATime<Result>(flag: Flag<State>, task: () => Result | Promise<Result>): Promise<Result | undefined> {
    const guard =
      this.guards.get(flag) ?? new OneAtATime((isBusy) => this.set({ ...this.value, [flag]: isBusy }));
    this.guards.set(flag, guard);
    return guard.run(task);
  }
}
