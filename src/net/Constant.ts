/**
 * Names two HTTP status codes, kept as literal types by `as const`.
 */
export const Constant = { UNAUTHORISED_HTTP_CODE: 401, EXPIRY_HTTP_CODE: 412 } as const;
