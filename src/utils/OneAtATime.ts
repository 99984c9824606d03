/** Keeps a second press, the keyboard's submit key or a repeated camera read from doing the same work again. */
export class OneAtATime {
  private isRunning = false;

  constructor(private readonly setBusy?: (isBusy: boolean) => void) {}

  get isBusy(): boolean {
    return this.isRunning;
  }

  /** Starts the task at once, unless one still runs. Busy ends when the task does, also when it throws. */
  readonly run = async <Result>(task: () => Result | Promise<Result>): Promise<Result | undefined> => {
    if (this.isRunning) return undefined;
    this.isRunning = true;
    try {
      this.setBusy?.(true);
      return await task();
    } finally {
      this.isRunning = false;
      this.setBusy?.(false);
    }
  };
}
