import type { Subscription } from '../host/deviceEvents';
import { addModuleListener } from '../host/moduleEvents';

/** One live subscription to one named event of one host module. */
export class Event {
  private readonly subscription: Subscription;

  constructor(hostModule: object, eventName: string, callback: (body: unknown) => void) {
    this.subscription = addModuleListener(hostModule, eventName, callback);
  }

  unregister(): void {
    this.subscription.remove();
  }
}
