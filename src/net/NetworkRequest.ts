import { isNull, isNullOrEmpty, ownEntry } from '../utils/object';
import type { GenericRestData } from './GenericRestData';
import { holdWhileCovered } from './holdWhileCovered';
import { type NetworkResponse, TransformResponse } from './NetworkResponse';
import type { RestClientFramework } from './RestClientBuilder';

export const TextUtils = {
  isNull,
  isNullOrEmpty,
  isNotNull: (value: unknown): boolean => !isNull(value),
  isNotNullOrEmpty: (value: unknown): boolean => !isNullOrEmpty(value),
};

/** One request, ready to run once. */
export class NetworkRequest {
  constructor(
    private readonly record: GenericRestData,
    private readonly client: RestClientFramework,
    private readonly hookName: string | undefined,
    private readonly postCallback: (data: unknown) => void,
  ) {}

  /**
   * Resolves to the response. A failure of the host's own call comes through as it is, and never reaches the
   * middleware.
   */
  async(): Promise<NetworkResponse> {
    return holdWhileCovered(this.shared());
  }

  /** As `async`, for an answer that several screens wait for: it is not held back while the first one is covered. */
  async shared(): Promise<NetworkResponse> {
    const response = await this.send();
    await this.client.middleware?.middleware(this.record, response);
    return TransformResponse.transformFailureResponse(response, this.client.failureInCatch);
  }

  /** As `async`, and hands the response to the named hook after the caller has got it. */
  async sync(): Promise<NetworkResponse> {
    if (TextUtils.isNullOrEmpty(this.hookName)) {
      throw new Error('Sync request need hook to process callbacks');
    }
    const response = await this.send();
    response.setOnDone(this.postCallback);
    if ((await this.client.middleware?.middleware(this.record, response)) === true) {
      setTimeout(() => this.runHook(response), 0);
    }
    return TransformResponse.transformFailureResponse(response, this.client.failureInCatch);
  }

  private async send(): Promise<NetworkResponse> {
    return TransformResponse.transform(await this.client.plugin.processRequest(this.record));
  }

  private runHook(response: NetworkResponse): void {
    const hooks = this.client.hookRegistry?.registerHook() ?? {};
    ownEntry(hooks, this.hookName ?? '')?.processResponse(this.record, response, this.record.extras);
  }
}
