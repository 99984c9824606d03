import { Halt } from './Halt';
import type { JourneyError } from './JourneyUtils';
import { messageOf } from './JourneyUtils';
import { StepProvider } from './StepProvider';

/** The provider of a step that works by itself, and refuses back while it does. */
export class WaitingStepProvider extends StepProvider {
  readonly halt = new Halt(() => this.leave());

  override goBack(): void {
    if (this.halt.value) this.leave();
    else super.goBack();
  }

  protected override offer(error: JourneyError, actionText: string, action: () => unknown): void {
    const message = messageOf(error);
    const wayOn = this.wayOnAfter(message, { actionText, isCancellable: false, action });
    this.handleError(message, this.halt.watch(message, wayOn));
  }

  /** For a page that has a button of its own by now. */
  protected offerOverPage(error: JourneyError, actionText: string, action: () => unknown): void {
    super.offer(error, actionText, action);
  }
}
