import { DevConsole } from '../../errors/AppExceptionLogger';
import type { ConfigFamily } from '../core/ConfigFamily';
import { FamilyConfigProcessor } from './FamilyConfigProcessor';

/** For the families that are merged over their defaults: false, 0, an empty text and null are no value there. */
export class MergedConfigProcessor extends FamilyConfigProcessor {
  constructor(
    family: ConfigFamily,
    private readonly failureLine: string,
  ) {
    super(family);
  }

  protected override async receive(value: unknown): Promise<void> {
    if (value) {
      await super.receive(value);
    }
  }

  protected override onFailure(error: unknown): void {
    DevConsole.getInstance().log([this.failureLine, error]);
  }
}
