import { addModuleListener } from '../host/moduleEvents';

type Listen = typeof addModuleListener;

/** One live subscription to one named event of one host module. */
export class Event {
  private readonly subscription: ReturnType<Listen>;

  constructor(
    hostModule: Parameters<Listen>[0],
    eventName: Parameters<Listen>[1],
    callback: Parameters<Listen>[2],
  ) {
    this.subscription = addModuleListener(hostModule, eventName, callback);
  }

  unregister(): void {
    this.subscription.remove();
  }
}
