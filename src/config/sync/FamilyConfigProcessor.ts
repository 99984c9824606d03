import type { SingletonWrapper } from '../../utils/SingletonWrapper';
import type { ConfigFamily } from '../core/ConfigFamily';
import type { BaseConfigProcessor } from './BaseConfigProcessor';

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
