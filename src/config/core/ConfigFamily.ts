import { ConfigKeyObserver } from './ConfigKeyObserver';
import { CoreConfig } from './CoreConfig';

/** A family of remote settings: its last delivered value whole or, before any delivery, the built-in one. */
export class ConfigFamily extends CoreConfig {
  private readonly _Config: ConfigKeyObserver;

  constructor(
    configKey: string,
    readonly builtIn: object,
  ) {
    super(configKey);
    this._Config = new ConfigKeyObserver(builtIn, this, configKey);
  }

  /** Of any shape: what the server delivered is neither checked nor completed. Read only. */
  getConfig(): Promise<unknown> {
    return this.getValue(this.configKey, this.builtIn);
  }

  getConfigObservable(): ConfigKeyObserver {
    return this._Config;
  }

  get Config(): ConfigKeyObserver {
    return this._Config;
  }
}
