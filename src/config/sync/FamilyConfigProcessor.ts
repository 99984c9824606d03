import { DevConsole } from '../../errors/AppExceptionLogger';
import type { SingletonWrapper } from '../../utils/SingletonWrapper';
import type { ConfigFamily } from '../core/ConfigFamily';

/** Takes in what the host delivers for one family of remote settings. */
export interface BaseConfigProcessor {
  getConfigName(): string;
  onRawConfigReceived(key: string, rawConfig: string, downloadStrategy?: unknown): Promise<void>;
}

/** Stores a delivered value as it came; text that is no JSON leaves the stored value as it was. */
export class FamilyConfigProcessor implements BaseConfigProcessor {
  constructor(readonly family: ConfigFamily) {}

  getConfigName(): string {
    return this.family.configKey;
  }

  async onRawConfigReceived(_key: string, rawConfig: string): Promise<void> {
    try {
      await this.receive(JSON.parse(rawConfig));
    } catch (error) {
      this.onFailure(error);
    }
  }

  protected receive(value: unknown): Promise<void> {
    return this.family.Config.setTo(value);
  }

  protected onFailure(_error: unknown): void {}
}

/** The processor class of a family that adds nothing of its own. */
export const processorOf = (family: { readonly clazz: SingletonWrapper<ConfigFamily> }) =>
  class extends FamilyConfigProcessor {
    constructor() {
      super(family.clazz.getInstance());
    }
  };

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
