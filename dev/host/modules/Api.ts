/*
 * Turns the app's two ways of asking, a JSON text and a download's separate arguments, into one
 * request shape and sends it through the host's network. An answer outside the 200s comes back as
 * a result with isSuccessful false. A download that succeeds also leaves a local file, and its
 * result carries that file's path instead of the body.
 */
import type { Api as Binding, RawResult } from '../../../src/host/Api';
import { isRecord } from '../../../src/utils/object';
import { sampleShop } from '../../backend/pictures';
import type { ServerRequest } from '../../backend/types';
import type { HostState } from '../HostState';
import { addLocalFile, localPath } from '../localFiles';

export function Api(host: HostState): typeof Binding {
  return {
    processRequest(text: string): Promise<RawResult> {
      const record: Record<string, unknown> = JSON.parse(text);
      // Only a mailbox request gets a time limit; with undefined the network waits for the answer
      // however long it takes.
      const pollTimeout = record.isMailBoxRequest === true ? Number(record.mailboxPollTimeout) : undefined;
      const request = toRequest(host, `${record.baseUrl}/${record.subUrl}`, record);
      return host.network.send(request, pollTimeout);
    },
    async download(url: string, ...rest: unknown[]): Promise<RawResult> {
      // With headers the method comes behind them, without it stands in their place and the token is a choice.
      const hasHeaders = typeof rest[0] !== 'string';
      // The short form is method, body, file name and token choice, so an empty object in front
      // brings both forms into the same order.
      const [headers, httpMethod, bodyJSON, fileName] = hasHeaders ? rest : [{}, ...rest];
      // In the short form an omitted choice still means that a token is needed, as only false
      // lifts the check.
      const isTokenRequired = hasHeaders || rest[3];
      const result = await host.network.send(
        toRequest(host, url, { httpMethod, headers, bodyJSON, isTokenRequired, requestType: 'DOWNLOAD' }),
      );
      if (!result.isSuccessful) {
        return result;
      }
      const body: unknown = result.data ? JSON.parse(result.data) : undefined;
      // Content that is no data address is replaced by the sample picture, so the file can always
      // be shown.
      const content = typeof body === 'string' && body.startsWith('data:') ? body : sampleShop;
      return { ...result, data: JSON.stringify({ url: addLocalFile(content, String(fileName)) }) };
    },
  };
}

function toRequest(host: HostState, url: string, record: Record<string, unknown>): ServerRequest {
  const { pathname, searchParams } = new URL(url);
  // Appended, not set, so that a key in both places keeps both values: '?a=1' with { a: 2 } gives
  // '2' in query, where the last one wins, and ['1', '2'] in queryLists.
  for (const [key, value] of Object.entries(isRecord(record.queryParams) ? record.queryParams : {})) {
    searchParams.append(key, String(value));
  }
  return {
    method: String(record.httpMethod),
    path: pathname.slice(1),
    params: {},
    query: Object.fromEntries(searchParams),
    queryLists: Object.fromEntries([...searchParams.keys()].map((key) => [key, searchParams.getAll(key)])),
    headers: isRecord(record.headers) ? record.headers : {},
    body: parseBody(record.bodyJSON),
    file: typeof record.filepath === 'string' ? localPath(record.filepath) : null,
    form: isRecord(record.multipartFormData) ? record.multipartFormData : {},
    agentId: record.isTokenRequired === false ? '' : (host.session?.agentId ?? ''),
    merchantToken: host.merchantToken,
    record,
  };
}

function parseBody(text: unknown): unknown {
  if (typeof text !== 'string') {
    return null;
  }
  try {
    return JSON.parse(text);
  } catch {
    // A body that is no JSON goes on as plain text.
    return text;
  }
}
