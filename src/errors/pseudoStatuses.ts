/** What the host's network layer reports in place of an HTTP status. */

/** A polled request ran out of retries before an answer came. */
export const POLLING_EXHAUST = 779;
export const HTTP_CODE_NO_INTERNET = 780;
export const NO_INTERNET_IO_EXCEPTION = 781;
