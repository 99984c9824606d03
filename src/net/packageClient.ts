import { Api, type RawResult } from '../host/Api';
import type { MiddlewareInterface } from './types';

/** The host as the checkout and address packages see it. */
export const NetworkBridge = {
  processRequest(json: string): Promise<RawResult> {
    return Api.processRequest(json);
  },

  download(
    url: string,
    method: string,
    body: string | null,
    fileName: string,
    tokenRequired = true,
  ): Promise<RawResult> {
    return Api.download(url, method, body, fileName, tokenRequired);
  },
};

/** The packages' requests never sign the agent out and report no failure. */
export const DummyPostMiddleware: MiddlewareInterface = { middleware: async () => true };
