/*
 * Sends the HTTP requests of a package's services through one REST client, which is built for a
 * base URL when the repository is made. The protected methods are for subclasses: each starts from
 * the same request builder, adds a method and perhaps a body, and sends it.
 */
import { HttpRequestType } from '../../../net/enumerations';
import type { GenericNetworkBuilder } from '../../../net/GenericNetworkBuilder';
import type { NetworkResponse } from '../../../net/NetworkResponse';
import { DummyPostMiddleware, NetworkBridge } from '../../../net/packageClient';
import type { RestClientFramework } from '../../../net/RestClientBuilder';
import { RestClientBuilder } from '../../../net/RestClientBuilder';
import type { PluginInterface } from '../../../net/types';

/**
 * The record crosses the bridge as JSON text, so fields that are undefined or functions are lost
 * on the way.
 */
const PluginProvider: PluginInterface = {
  processRequest: (record) => NetworkBridge.processRequest(JSON.stringify(record)),
};

/** Unlike the app's own client it rejects with a failed response, and signs nobody out. */
const RestClient = (baseUrl: string): RestClientFramework =>
  new RestClientBuilder()
    .baseUrl(baseUrl)
    .debug(false)
    .failureIncatch(true)
    .plugin(PluginProvider)
    .applyMiddleware(DummyPostMiddleware)
    .build();

/** The requests of one service, each with the agent's token. */
export class BaseRepository {
  private readonly restClient: RestClientFramework;

  constructor(baseUrl: string) {
    this.restClient = RestClient(baseUrl);
  }

  protected async performGetRequest(subUrl: string): Promise<NetworkResponse> {
    return this.request(subUrl).method(HttpRequestType.GET).build().async();
  }

  protected async performPostRequest(subUrl: string, body?: unknown): Promise<NetworkResponse> {
    return this.post(subUrl, body).build().async();
  }

  /**
   * Only a null or undefined body becomes {}; values such as 0, false or '' are sent as they are.
   */
  protected async performPutRequest(subUrl: string, body?: unknown): Promise<NetworkResponse> {
    return this.request(subUrl)
      .method(HttpRequestType.PUT)
      .bodyJSON(body ?? {})
      .build()
      .async();
  }

  /**
   * A POST with the empty body {}, marked as a mailbox request; the timeout goes to the builder
   * unchanged.
   */
  protected async performLongPoll(subUrl: string, timeout: number): Promise<NetworkResponse> {
    return this.post(subUrl).isMailboxRequest(true).mailboxPollTimeout(timeout).build().async();
  }

  private post(subUrl: string, body?: unknown): GenericNetworkBuilder {
    return this.request(subUrl)
      .method(HttpRequestType.POST)
      .bodyJSON(body ?? {});
  }

  /**
   * Every request passes through here, which is what puts the token requirement on all of them.
   */
  private request(subUrl: string): GenericNetworkBuilder {
    return this.restClient.networkRequestBuilder().subUrl(subUrl).tokenRequired(true);
  }
}
