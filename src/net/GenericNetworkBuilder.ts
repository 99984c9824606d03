/*
 * Collects the fields of one REST request through chained calls and turns them into a
 * `NetworkRequest`. Most setters go through `set`, which lays the new fields over a copy of the
 * record, so the last call for a field wins. The hook name and the data callback are kept beside
 * the record, as they are not part of what the host reads. Setters may come in any order, because
 * the rules that join several fields are checked only in `build`.
 */
import { HttpRequestType, type RequestType } from './enumerations';
import { createGenericRestData, type GenericRestData } from './GenericRestData';
import { NetworkRequest, TextUtils } from './NetworkRequest';
import type { RestClientFramework } from './RestClientBuilder';

type Method = ReturnType<typeof HttpRequestType.parseEnum>;
type Priority = { readonly type: number };

/** Ids in a path may come from codes, links and pushes. Encoding them leaves ".." as it is: a way to other paths. */
const stepsOut = (subUrl: string): boolean => /(^|\/)\.\.?(\/|$)/.test(subUrl.split('?')[0] ?? '');

/**
 * Methods for which `build` refuses a body.
 */
const bodyless: readonly string[] = [HttpRequestType.GET.name, HttpRequestType.DELETE.name];

/** Fills one request record; the setters check nothing, `build` does. */
export class GenericNetworkBuilder {
  /**
   * Starts from the defaults, so a builder that is told nothing else makes a POST that requires a
   * token and is not retried.
   */
  private record: GenericRestData = createGenericRestData();
  private hookName?: string;
  /**
   * Does nothing until `postCallback` sets another, so the request is always given a function.
   */
  private onData: (data: unknown) => void = () => {};

  constructor(private readonly client: RestClientFramework) {
    if (TextUtils.isNull(client)) {
      throw new Error('Rest Client cannot be null');
    }
    // Only a starting value: `baseUrl` and `externalUrl` both write over it.
    this.record.baseUrl = client.baseUrl;
  }

  subUrl(subUrl: string): this {
    return this.set({ subUrl });
  }

  baseUrl(baseUrl: string): this {
    return this.set({ baseUrl });
  }

  externalUrl(baseUrl: string): this {
    return this.set({ baseUrl });
  }

  method(method: NonNullable<Method>): this {
    return this.set({ httpMethod: method.name });
  }

  priority(priority: Priority): this {
    return this.set({ priority: priority.type });
  }

  requestType(requestType: typeof RequestType.DOWNLOAD): this {
    return this.set({ requestType: requestType.name });
  }

  /** Names the hook that a sync request hands its response to. */
  requestHook(hookName: string): this {
    this.hookName = hookName;
    return this;
  }

  /**
   * `JSON.stringify` gives undefined for an undefined body, which becomes null, the record's mark
   * for no body. A text is encoded as well: abc is stored with quotes around it.
   */
  bodyJSON(body: unknown): this {
    return this.set({ bodyJSON: JSON.stringify(body) ?? null });
  }

  queryParam(queryParams: object): this {
    return this.set({ queryParams });
  }

  multipartFormData(multipartFormData: object): this {
    return this.set({ multipartFormData });
  }

  filePath(filepath: string | undefined): this {
    return this.set({ filepath: filepath ?? null });
  }

  fileName(fileName: string): this {
    return this.set({ fileName });
  }

  /**
   * Writes the content type together with the flag, so a different type has to be set after this
   * call.
   */
  isMultiPartRequest(isMultipart: boolean): this {
    return this.set({ 'content-type': 'multipart/form-data', is_multipart: isMultipart });
  }

  contentType(contentType: string): this {
    return this.set({ 'content-type': contentType });
  }

  /**
   * Adds to the headers set so far; a name given again takes the new value. Names are compared by
   * exact spelling, so "x-a" and "X-A" would both stay.
   */
  header(headers: Record<string, string>): this {
    return this.set({ headers: { ...this.record.headers, ...headers } });
  }

  extras(extras: object): this {
    return this.set({ extras });
  }

  postCallback(onData: (data: unknown) => void): this {
    this.onData = onData;
    return this;
  }

  shouldRequestDataBeEncrypted(isEncryptionRequired: boolean): this {
    return this.set({ isEncryptionRequired });
  }

  shouldResponseDataBeEncrypted(shouldEnableResponseEncryption: boolean): this {
    return this.set({ shouldEnableResponseEncryption });
  }

  shouldDisableChecksum(shouldDisableChecksum: boolean): this {
    return this.set({ shouldDisableChecksum });
  }

  retryCount(retryCount: number): this {
    return this.set({ 'retry-count': retryCount });
  }

  retryPolicy(retryPolicy: object): this {
    return this.set({ retryPolicy });
  }

  tokenRequired(isTokenRequired: boolean): this {
    return this.set({ isTokenRequired });
  }

  isMailboxRequest(isMailBoxRequest: boolean): this {
    return this.set({ isMailBoxRequest });
  }

  mailboxPollTimeout(mailboxPollTimeout: number): this {
    return this.set({ mailboxPollTimeout });
  }

  /** Sets any fields by their wire names, also those without a setter. */
  genericRestMeta(fields: Partial<GenericRestData>): this {
    // The overlay is shallow: `headers` given here replace all those collected by `header` instead
    // of joining them.
    return this.set(fields);
  }

  build(): NetworkRequest {
    const { baseUrl, subUrl, httpMethod, bodyJSON } = this.record;
    if (TextUtils.isNullOrEmpty(baseUrl)) {
      throw new Error('Base url can not be empty');
    }
    // Only whole steps before the "?" count: "apis/shop/v1/.." throws, while "apis/v1.2/x" passes,
    // as its dot is part of a longer step.
    if (stepsOut(subUrl)) {
      throw new Error('Path can not hold "." or ".." as a step');
    }
    if (TextUtils.isNullOrEmpty(httpMethod)) {
      throw new Error('Request Method can not be empty');
    }
    // Checked here because the method may be set after the body. With the default POST a body is
    // allowed.
    if (bodyless.includes(httpMethod) && TextUtils.isNotNullOrEmpty(bodyJSON)) {
      throw new Error('Request body should be empty with GET/DELETE request');
    }
    // Later setter calls on this builder put a new record in place and leave the one handed over
    // here as it was.
    return new NetworkRequest(this.record, this.client, this.hookName, this.onData);
  }

  /**
   * Replaces the record instead of changing it, which keeps a record already given to a request
   * apart from further calls.
   */
  private set(fields: Partial<GenericRestData>): this {
    this.record = { ...this.record, ...fields };
    return this;
  }
}
