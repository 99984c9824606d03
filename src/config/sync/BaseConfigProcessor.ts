/** Takes in what the host delivers for one family of remote settings. */
export interface BaseConfigProcessor {
  getConfigName(): string;
  onRawConfigReceived(key: string, rawConfig: string, downloadStrategy?: unknown): Promise<void>;
}
