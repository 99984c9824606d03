import { Observable, type ObservableCallback } from '../../utils/Observable';
import type { CoreConfig } from './CoreConfig';

/** One stored setting that can be followed: subscribers get what the storage holds, now and after each change. */
export class ConfigKeyObserver extends Observable<unknown> {
  private publications = 0;
  private readonly registrations = new Set<{ callback: ObservableCallback<unknown> }>();

  constructor(
    initialValue: unknown,
    private readonly config: CoreConfig,
    private readonly key: string,
  ) {
    super(initialValue);
  }

  /** Registers once the stored value has been read, and not at all when that fails. */
  async subscribeTo(callback: ObservableCallback<unknown>, notifyNow = true): Promise<void> {
    const registration = { callback };
    this.registrations.add(registration);
    const { publications } = this;
    let stored: unknown;
    try {
      stored = await this.config.getValue(this.key, this.value);
    } catch {
      this.registrations.delete(registration);
      return;
    }
    // Unsubscribed while the read ran.
    if (!this.registrations.delete(registration)) {
      return;
    }
    // A value published while the read ran is newer than what was read.
    this.subscribe(callback, publications === this.publications ? stored : this.value, notifyNow);
  }

  override async unsubscribe(callback: ObservableCallback<unknown>): Promise<void> {
    for (const registration of this.registrations) {
      if (registration.callback === callback) {
        this.registrations.delete(registration);
      }
    }
    await super.unsubscribe(callback);
  }

  override set(value: unknown): void {
    this.publications += 1;
    super.set(value);
  }

  /** Stores the value and publishes what the storage then holds; null and undefined change nothing. */
  async setTo(value: unknown): Promise<void> {
    if (value === null || value === undefined) {
      return;
    }
    let stored: unknown;
    try {
      await this.config.saveValue(this.key, value);
      stored = await this.config.getValue(this.key, this.value);
    } catch {
      return;
    }
    this.set(stored);
  }
}
