type Attempt = () => Promise<unknown>;

/** Repeats an attempt while a condition holds for its outcome. */
export class PollingService {
  private pollIfResponse?: (outcome: unknown) => boolean;
  private failureRetry = false;
  private sleep = 0;
  private retryCount = 0;
  private context?: (outcome: unknown) => void;
  private api?: Attempt;

  /** The condition sees results and failure values alike. */
  pollIf(condition: (outcome: unknown) => boolean): this {
    this.pollIfResponse = condition;
    return this;
  }

  retryOnFailure(failureRetry: boolean): this {
    this.failureRetry = failureRetry;
    return this;
  }

  /** Milliseconds between two attempts. */
  backOff(sleep: number): this {
    this.sleep = sleep;
    return this;
  }

  /** Attempts in all; without it polling goes on for as long as the condition holds. */
  maxRetry(retryCount: number): this {
    this.retryCount = retryCount;
    return this;
  }

  contextualCallback(context: (outcome: unknown) => void): this {
    this.context = context;
    return this;
  }

  execute(api: Attempt): this {
    this.api = api;
    return this;
  }

  /** Starts polling; settles as the last attempt did. */
  async build(): Promise<unknown> {
    for (;;) {
      this.retryCount -= 1;
      const { outcome, failed } = await this.attempt();
      this.context?.(outcome);
      let again = false;
      if (this.retryCount !== 0) {
        await new Promise<void>((resolve) => setTimeout(resolve, this.sleep));
        again = this.pollIfResponse?.(outcome) === true || (failed && this.failureRetry);
      }
      if (!again) {
        if (failed) {
          throw outcome;
        }
        return outcome;
      }
    }
  }

  private async attempt(): Promise<{ outcome: unknown; failed: boolean }> {
    try {
      return { outcome: await this.api?.(), failed: false };
    } catch (failure) {
      return { outcome: failure, failed: true };
    }
  }
}
