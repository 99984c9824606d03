/** Creates its instance on first use; the first caller's argument decides it for the rest of the process. */
export class SingletonWrapper<T, A = void> {
  private holder: { creator: (argument?: A) => T } | { instance: T };

  constructor(creator: (argument?: A) => T) {
    this.holder = { creator };
  }

  getInstance(argument?: A): T {
    if ('creator' in this.holder) {
      this.holder = { instance: this.holder.creator(argument) };
    }
    return this.holder.instance;
  }
}
