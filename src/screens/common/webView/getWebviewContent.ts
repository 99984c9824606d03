import { handleGenericError } from '../../../errors/getErrorMsg';
import { encodeValue } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { ownEntry, type UnknownRecord } from '../../../utils/object';

const HEADERS = { Accept: '*/*' };

const names = (list: unknown): string[] => (Array.isArray(list) ? list.map(String) : []);

/** The path may come from a push: it can name a service of ours, and no way out of it. */
const isServicePath = (path: string): boolean => path.startsWith('apis/') && !/\/\/|\\|\.\.|%2e/i.test(path);

const send = (method: string, path: string, payload: object, isFromOutside: boolean) => {
  if (method === 'GET') {
    return NetworkApiService.get(path, payload, HEADERS);
  }
  return method === 'POST' && !isFromOutside ? NetworkApiService.post(path, payload, HEADERS) : undefined;
};

/**
 * Fetches a page's HTML in the agent's name. `params` and `pathParams` name those of `props` that go into the
 * query or body and, as further segments, into the path. Rejects with a sentence for the agent, or with nothing.
 */
export const getWebviewContent = async (
  networkPath: string,
  method: string,
  params: unknown,
  pathParams: unknown,
  props: UnknownRecord,
): Promise<RestResult> => {
  const payload = Object.fromEntries(names(params).map((name) => [name, ownEntry(props, name)]));
  const segments = names(pathParams).map((name) => encodeValue(String(ownEntry(props, name) ?? '')));
  // Only routes that a push, a link or an inbox message has opened carry "refresh". Those may have a page read,
  // but nothing changed.
  const isFromOutside = props.refresh !== undefined;

  const result = isServicePath(networkPath)
    ? await send(method, [networkPath, ...segments].join('/'), payload, isFromOutside)
    : undefined;
  if (result?.isSuccessFul) {
    return result;
  }
  return Promise.reject(
    result && handleUnauthorizedCase(result) ? handleGenericError(result, false) : undefined,
  );
};
