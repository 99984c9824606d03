import type { ErrorObject } from '../errors/errorHandler';
import type { GenericRestData } from './GenericRestData';
import type { NetworkResponse } from './NetworkResponse';

/** Sends a record to the host and gives the host's raw result. */
export interface PluginInterface {
  processRequest(record: GenericRestData): Promise<unknown>;
}

/** Sees every answer; a rejection fails the request. */
export interface MiddlewareInterface {
  middleware(record: GenericRestData, response: NetworkResponse): Promise<boolean>;
}

/** Takes the response of a sync request. */
export interface NetworkResponseProcessor {
  processResponse(record: GenericRestData, response: NetworkResponse, extras: object): void;
}

export interface HookRegistryInterface {
  registerHook(): Readonly<Record<string, NetworkResponseProcessor>>;
}

export interface ApiErrorInfo extends ErrorObject {
  /** The failed value's own address; the host's answers have none. */
  url?: string;
}

/** What every call of the REST facade resolves to: on success without `error`. */
export interface RestResult {
  /** The parsed body; on a failure without a body an empty record. */
  data: unknown;
  isSuccessFul?: boolean;
  status?: number;
  response?: unknown;
  responseCode?: number;
  error?: ApiErrorInfo;
}
