import { isRecord } from '../utils/object';

export const StatusCodes = {
  STATUS_CODE: {
    INTERNAL_SERVER_ERROR: 500,
    TOKEN_AUTH_ERROR: 412,
    /** The native layer's answer for a polled request that ran out of retries: still pending, not failed. */
    RETRY_COUNT_EXHAUSTED: 779,
  },
  HANDLED_ERROR_CODES: { NAME_MISMATCH: 'NAME_MISMATCH' },
} as const;

// What the host's network layer reports in place of an HTTP status.

/** A polled request ran out of retries before an answer came. */
export const POLLING_EXHAUST = 779;
export const HTTP_CODE_NO_INTERNET = 780;
export const NO_INTERNET_IO_EXCEPTION = 781;

export const checkNoInternetConnection = (failure: unknown): boolean =>
  isRecord(failure) &&
  (failure.status === HTTP_CODE_NO_INTERNET || failure.status === NO_INTERNET_IO_EXCEPTION);
