/*
 * Keeps the REST, analytics and router clients behind three shared helpers. Views register clients
 * through `QuenboUI`; operations and `RedirectionAction` then reach them through `getInstance`.
 */
import { hasFailed } from '../../../errors/getErrorMsg';
import { lazy } from '../../../utils/lazy';
import type { AnalyticClient, ApiCall, RestClient, RouterClient } from './frameworkTypes';

/* The clients are process-wide: the last registration serves every view. */

const WITH_BODY = ['POST', 'PUT', 'PATCH'];

export class NetworkHelper {
  static readonly getInstance = lazy(() => new NetworkHelper());

  private restClient?: RestClient;

  setRestClient(restClient: RestClient): void {
    this.restClient = restClient;
  }

  /** False when there is nothing to send. Rejects with the response when it failed, or refuses with status 200. */
  async process({ processedEndpoint, _method, _tokenRequired, _payload = {} }: ApiCall): Promise<unknown> {
    // The caller gets a plain false here, not a rejection, so its error path doesn't run.
    if (!this.restClient || !processedEndpoint || !_method) return false;

    const request = this.restClient
      .networkRequestBuilder()
      .subUrl(processedEndpoint)
      .method(_method)
      .tokenRequired(_tokenRequired);
    // Other methods go out without a body. For these three a missing payload is sent as an empty
    // object.
    if (WITH_BODY.includes(_method.name)) request.bodyJSON(_payload);

    const response = await request.build().async();
    // The whole response is thrown, so `ApiAction` can store its `data` as the error and pass it
    // to the error operations.
    if (hasFailed(response)) throw response;
    return response;
  }
}

export class AnalyticHelper {
  static readonly getInstance = lazy(() => new AnalyticHelper());

  private analyticClient?: AnalyticClient;

  setAnalyticClient(analyticClient: AnalyticClient): void {
    this.analyticClient = analyticClient;
  }

  fireEvent(event: Parameters<AnalyticClient['fireEvent']>[0]): void {
    // Without a client the event is dropped.
    this.analyticClient?.fireEvent(event);
  }
}

export class RouterHelper {
  static readonly getInstance = lazy(() => new RouterHelper());

  routerClient?: RouterClient;

  setRouterClient(routerClient: RouterClient): void {
    this.routerClient = routerClient;
  }
}
