import { errorHandler } from '../errors/errorHandler';
import { HttpRequestType, RequestType } from './enumerations';
import type { GenericNetworkBuilder } from './GenericNetworkBuilder';
import { restClientFramework } from './restClientFramework';
import { watchForSessionRefusal } from './sessionRefusals';
import type { RestResult } from './types';

/** Path prefixes of the backend services, relative to the host's base address. */
export const ServicePrefixes = Object.freeze({
  SARNET: 'apis/sarnet',
  HOLVERN: 'apis/holvern',
  PELMGARD: 'apis/pelmgard',
  MERCHANT_ONBOARDING: 'apis/merchant-onboarding',
  VULD_MERCHANT: 'apis/vuld-merchant',
});

type Headers = Record<string, string>;

const LONG_POLL_WAIT_MS = 90000;

/** Every failure becomes a result, a path that an id from outside has spoiled included. */
const run = async (
  request: GenericNetworkBuilder,
  tokenRequired = true,
  way: 'async' | 'shared' = 'async',
): Promise<RestResult> => {
  const noted = watchForSessionRefusal();
  try {
    return noted(await request.build()[way]());
  } catch (failure) {
    return noted(await errorHandler(failure, tokenRequired));
  }
};

const requestTo = (
  subUrl: string,
  method: Parameters<GenericNetworkBuilder['method']>[0],
  headers: Headers,
) => restClientFramework.networkRequestBuilder().subUrl(subUrl).method(method).header(headers);

/** The way to the backend services. Paths are relative; a download's path begins with "/". */
export const NetworkApiService = {
  async get(
    subUrl: string,
    query: object = {},
    headers: Headers = {},
    tokenRequired = true,
  ): Promise<RestResult> {
    return run(
      requestTo(subUrl, HttpRequestType.GET, headers).queryParam(query).tokenRequired(tokenRequired),
      tokenRequired,
    );
  },

  /** For an answer that several screens wait for behind one lock. */
  async getShared(subUrl: string): Promise<RestResult> {
    return run(requestTo(subUrl, HttpRequestType.GET, {}).queryParam({}).tokenRequired(true), true, 'shared');
  },

  async post(
    subUrl: string,
    body: unknown = {},
    headers: Headers = {},
    tokenRequired = true,
    isMailbox = false,
    mailboxPollTimeout = LONG_POLL_WAIT_MS,
    encrypt = false,
  ): Promise<RestResult> {
    return run(
      requestTo(subUrl, HttpRequestType.POST, headers)
        .bodyJSON(body)
        .tokenRequired(tokenRequired)
        .isMailboxRequest(isMailbox)
        .mailboxPollTimeout(mailboxPollTimeout)
        .shouldRequestDataBeEncrypted(encrypt),
      tokenRequired,
    );
  },

  async put(
    subUrl: string,
    body: unknown = {},
    headers: Headers = {},
    isMailbox = false,
    mailboxPollTimeout = LONG_POLL_WAIT_MS,
  ): Promise<RestResult> {
    return run(
      requestTo(subUrl, HttpRequestType.PUT, headers)
        .bodyJSON(body)
        .isMailboxRequest(isMailbox)
        .mailboxPollTimeout(mailboxPollTimeout),
    );
  },

  async patch(subUrl: string, body: unknown = {}, headers: Headers = {}): Promise<RestResult> {
    return run(requestTo(subUrl, HttpRequestType.PATCH, headers).bodyJSON(body));
  },

  async delete(subUrl: string, query: object = {}, headers: Headers = {}): Promise<RestResult> {
    return run(requestTo(subUrl, HttpRequestType.DELETE, headers).queryParam(query));
  },

  async upload(
    subUrl: string,
    file: { uri?: string } = {},
    formData: object = {},
    headers: Headers = {},
  ): Promise<RestResult> {
    return run(
      requestTo(subUrl, HttpRequestType.POST, headers)
        .shouldDisableChecksum(true)
        .multipartFormData(formData)
        .isMultiPartRequest(true)
        .filePath(file.uri),
    );
  },

  /**
   * The result's `data.url` is the local path of the stored file. The id comes from the server: it names no folder.
   * It is not encoded, since whatever shows the file would decode its address and miss it.
   */
  async download(subUrl: string, id: string, headers: Headers = {}): Promise<RestResult> {
    return run(
      requestTo(subUrl, HttpRequestType.GET, headers)
        .shouldDisableChecksum(true)
        .fileName(`DownloadFile-${id}.jpg`.replace(/[/\\]/g, '_'))
        .requestType(RequestType.DOWNLOAD),
    );
  },
};
