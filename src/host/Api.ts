import { hostModule } from './hostModule';

export interface RawResult {
  /** Body of the answer; for a download the text of `{ url }`, a local path without scheme. */
  data: string;
  response?: string;
  isSuccessful: boolean;
  /** HTTP status, or one of the host's own: 779 poll ran out, 780 no connection, 781 connection broke. */
  status: number;
  responseCode?: number;
}

interface ApiModule {
  /** `record` is the request as JSON text. A server's error resolves; a rejection is the host's own failure. */
  processRequest(record: string): Promise<RawResult>;
  /** `url` is complete; the answer is stored as `fileName`. */
  download(
    url: string,
    headers: object,
    method: string,
    body: string | null,
    fileName: string,
    flag: true,
  ): Promise<RawResult>;
  download(
    url: string,
    method: string,
    body: string | null,
    fileName: string,
    tokenRequired: boolean,
  ): Promise<RawResult>;
}

export const Api = hostModule<ApiModule>('Api');
