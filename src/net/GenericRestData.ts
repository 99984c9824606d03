import { HttpRequestType, PriorityLevel, RetryStrategyType } from './enumerations';

/** One REST request as the host reads it: names, spelling and order are the wire format. */
export interface GenericRestData {
  is_multipart: boolean;
  /** Local address of the file to upload. */
  filepath: string | null;
  /** Name under which the host stores a download. */
  fileName: string | null;
  multipartFormData: object | null;
  baseUrl: string;
  subUrl: string;
  httpMethod: string;
  headers: Record<string, string>;
  queryParams: object;
  multiKeyQueryParams: object;
  pathParams: object;
  formParams: object;
  singleBodyMediaType: string;
  /** The body as JSON text: a text within the record's own JSON, not a nested object. */
  bodyJSON: string | null;
  extraInfo: object | null;
  priority: number;
  'content-type': string | null;
  'connect-timeout': number | null;
  'read-timeout': number | null;
  'write-timeout': number | null;
  'retry-count': number;
  'retry-strategy': string;
  /** The host attaches the signed-in agent's token. */
  isTokenRequired: boolean;
  customPlaceholderAuthToken: string | null;
  isEncryptionRequired: boolean;
  role: string | null;
  retryPolicy: object | null;
  /** Long poll: the host waits for the server's answer. */
  isMailBoxRequest: boolean;
  isPollMailBoxApi: boolean;
  isGroupMailBoxRequest: boolean;
  isAutoDeleteMailbox: boolean;
  shouldDisableChecksum: boolean;
  mailboxPollTimeout: number;
  shouldEnableResponseEncryption: boolean;
  killSwitchContext: object | null;
  isExternalRequest: boolean;
  shouldEnableRequestCompression: boolean;
  isZorvaneMultipartRequest: boolean;
  fileUri: string | null;
  extras: object;
  /** Present only once set. */
  requestType?: string;
}

export const createGenericRestData = (): GenericRestData => ({
  is_multipart: false,
  filepath: null,
  fileName: null,
  multipartFormData: null,
  baseUrl: '',
  subUrl: '',
  httpMethod: HttpRequestType.POST.name,
  headers: {},
  queryParams: {},
  multiKeyQueryParams: {},
  pathParams: {},
  formParams: {},
  singleBodyMediaType: 'application/json',
  bodyJSON: null,
  extraInfo: null,
  priority: PriorityLevel.HIGH.type,
  'content-type': null,
  'connect-timeout': null,
  'read-timeout': null,
  'write-timeout': null,
  'retry-count': 0,
  'retry-strategy': RetryStrategyType.LINEAR_BACKOFF.name,
  isTokenRequired: true,
  customPlaceholderAuthToken: null,
  isEncryptionRequired: false,
  role: null,
  retryPolicy: null,
  isMailBoxRequest: false,
  isPollMailBoxApi: false,
  isGroupMailBoxRequest: false,
  isAutoDeleteMailbox: true,
  shouldDisableChecksum: false,
  mailboxPollTimeout: 90000,
  shouldEnableResponseEncryption: false,
  killSwitchContext: null,
  isExternalRequest: false,
  shouldEnableRequestCompression: false,
  isZorvaneMultipartRequest: false,
  fileUri: null,
  extras: {},
});
