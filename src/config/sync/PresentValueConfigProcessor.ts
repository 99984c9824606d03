import { DevConsole } from '../../errors/DevConsole';
import { FamilyConfigProcessor } from './FamilyConfigProcessor';

/** For the families that are merged over their defaults: false, 0, an empty text and null are no value there. */
export class PresentValueConfigProcessor extends FamilyConfigProcessor {
  protected override async receive(value: unknown): Promise<void> {
    if (value) {
      await super.receive(value);
    }
  }

  protected override onFailure(error: unknown): void {
    DevConsole.getInstance().log([`${this.constructor.name} onRawConfigReceived error--->`, error]);
  }
}
