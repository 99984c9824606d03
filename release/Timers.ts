/**
 * Gives the script timers of its own on top of Node's, so that `stop` can end them together and an
 * error thrown in a task reaches `onError` instead of the process. Each started timer is kept
 * under a number, by which the script clears it.
 */
type Task = (...args: unknown[]) => void;

/** The phone's timers: named by numbers, and none outlives the app. */
export class Timers {
  private readonly running = new Map<number, NodeJS.Timeout>();
  private isStopped = false;

  constructor(private readonly onError: (error: unknown) => void) {}

  private readonly clear = (id: number): void => clearTimeout(this.running.get(id));

  readonly globals = {
    setTimeout: (task: Task, ms = 0, ...args: unknown[]) => this.start(setTimeout, () => task(...args), ms),
    setInterval: (task: Task, ms = 0, ...args: unknown[]) => this.start(setInterval, () => task(...args), ms),
    requestAnimationFrame: (task: Task) => this.start(setTimeout, () => task(performance.now()), 16),
    clearTimeout: this.clear,
    clearInterval: this.clear,
    cancelAnimationFrame: this.clear,
  };

  readonly queueMicrotask = (task: () => void): void => queueMicrotask(() => this.run(task));

  stop(): void {
    this.isStopped = true;
    for (const id of this.running.keys()) this.clear(id);
  }

  private start(set: (task: () => void, ms: number) => NodeJS.Timeout, task: () => void, ms: number): number {
    // Entries are not removed when a timer has fired or been cleared, so until `stop` the size
    // plus one is a fresh number: 1, 2, 3.
    const id = this.running.size + 1;
    if (!this.isStopped)
      this.running.set(
        id,
        set(() => this.run(task), ms),
      );
    return id;
  }

  private run(task: () => void): void {
    try {
      task();
    } catch (error) {
      this.onError(error);
    }
  }
}
