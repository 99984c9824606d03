import { isNullOrEmptyObject, isRecord } from '../utils/object';
import type { ApiErrorInfo, RestResult } from './types';

/** Gets the body and the error record; a failure gives an empty body, and its error record may be absent. */
export type ResultCallback = (body: unknown, error?: Partial<ApiErrorInfo>) => void;

type Result = Partial<Omit<RestResult, 'error'> & { error: Partial<ApiErrorInfo> }> | undefined;

interface Handlers {
  success(result: Result): void;
  error(rejection: unknown): void;
}

const handlers = (callback: ResultCallback, accepts: (body: unknown) => boolean): Handlers => ({
  success: (result) => {
    if (accepts(result?.data)) {
      callback(result?.data, result?.error ?? {});
    } else {
      callback({}, result?.error);
    }
  },
  error: (rejection) =>
    callback({}, isRecord(rejection) ? (rejection.error as Partial<ApiErrorInfo> | undefined) : undefined),
});

/** Hands on a body only when the server calls it a success. */
export const networkResponseHandlerWithSuccessCheck = (callback: ResultCallback): Handlers =>
  handlers(callback, (body) => isRecord(body) && body.success === true);

/** Hands on whatever came, also no body. */
export const networkResponseHandlerPlain = (callback: ResultCallback): Handlers =>
  handlers(callback, () => true);

/** Hands on every body, whether it tells of a success or not. */
export const networkResponseHandlerEnsureData = (callback: ResultCallback): Handlers =>
  handlers(callback, (body) => body !== undefined && body !== null);

const bindTo =
  (makeHandlers: (callback: ResultCallback) => Handlers) =>
  (
    promise: Promise<Result> = Promise.resolve({ data: {}, error: {} }),
    callback: ResultCallback = () => {},
  ): Promise<void> => {
    const { success, error } = makeHandlers(callback);
    return promise.then(success).catch(error);
  };

export const DataSourceCallbackBind = bindTo(networkResponseHandlerWithSuccessCheck);

export const dataSourceCallbackBindPlainResp = bindTo(networkResponseHandlerPlain);

export const dataSourceCallbackBindAlwaysData = bindTo(networkResponseHandlerEnsureData);

/**
 * Whether the service has said nothing on the matter: no connection, no body, or a failure of its own. The error body
 * of such a failure has `success` false too, which must not be taken for a "no".
 */
export const isUnanswered = ({ data, status = 0, responseCode = 0 }: Omit<RestResult, 'error'>): boolean =>
  status >= 500 || responseCode >= 500 || isNullOrEmptyObject(data);
