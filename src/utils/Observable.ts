export type ObservableCallback<T> = (value: T) => void;

export class Observable<T> {
  private current: T;
  private readonly callbacks = new Set<ObservableCallback<T>>();

  constructor(initialValue: T) {
    this.current = initialValue;
  }

  get value(): T {
    return this.current;
  }

  /** The value goes to this callback only; the current value changes through `set` alone. */
  subscribe(callback: ObservableCallback<T>, value: T = this.current, notifyNow = false): void {
    this.callbacks.add(callback);
    if (notifyNow) {
      callback(value);
    }
  }

  /** Notifies for an equal value too: some subscribers take each call as a signal to read again. */
  set(value: T): void {
    this.current = value;
    for (const callback of [...this.callbacks]) {
      // A callback may remove another one during the round.
      if (this.callbacks.has(callback)) {
        callback(value);
      }
    }
  }

  async unsubscribe(callback: ObservableCallback<T>): Promise<void> {
    this.callbacks.delete(callback);
  }
}
