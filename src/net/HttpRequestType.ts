/*
 * Lists the HTTP methods, each with its own name as value.
 */
import { enumeration } from './enumeration';

export const HttpRequestType = enumeration({
  GET: 'GET',
  POST: 'POST',
  PUT: 'PUT',
  DELETE: 'DELETE',
  PATCH: 'PATCH',
});
