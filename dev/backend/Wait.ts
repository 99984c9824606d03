/** Something that answers wait for until the outside world does it. */
export class Wait<Outcome> {
  private readonly waiting: ((outcome: Outcome) => void)[] = [];

  next(): Promise<Outcome> {
    return new Promise((resolve) => this.waiting.push(resolve));
  }

  /** Says whether anything was waiting. */
  end(outcome: Outcome): boolean {
    const waiting = this.waiting.splice(0);
    for (const resolve of waiting) {
      resolve(outcome);
    }
    return waiting.length > 0;
  }
}
