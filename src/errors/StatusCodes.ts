export const StatusCodes = {
  STATUS_CODE: {
    INTERNAL_SERVER_ERROR: 500,
    TOKEN_AUTH_ERROR: 412,
    /** The native layer's answer for a polled request that ran out of retries: still pending, not failed. */
    RETRY_COUNT_EXHAUSTED: 779,
  },
  HANDLED_ERROR_CODES: { NAME_MISMATCH: 'NAME_MISMATCH' },
} as const;
