import { enumeration } from './enumeration';

/** States of an exchange, as the host may put them into `status` in place of an HTTP status. */
export const ResponseStatusType = enumeration({
  REQUEST_STATUS_FETCHING: 1,
  REQUEST_STATUS_COMPLETED: 2,
  REQUEST_STATUS_ERROR: 3,
});
