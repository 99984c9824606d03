import { postAPIFailureEvent } from '../analytics/postEvent';
import { AppConstants } from '../constants/AppConstants';
import { AppExceptionLogger } from '../errors/AppExceptionLogger';
import { getErrorObj } from '../errors/errorHandler';
import { getObjectValue } from '../utils/object';
import { readText } from '../utils/read';
import { extractServiceName } from '../utils/text';
import type { GenericRestData } from './GenericRestData';
import { Constant } from './NetworkConstants';
import type { NetworkResponse } from './NetworkResponse';
import type { MiddlewareInterface } from './types';

/** Carries the analytics events themselves: a failure there must not raise more of them. */
const BULK_INGESTION_PATH = 'apis/dp-ingestion-api/ingestion/v1/bulk';

/** One-time codes, session tokens and identity data never leave with an event, however deep in a body they lie. */
const SECRET_FIELDS: readonly string[] = [
  'otp',
  'token',
  'accountNumber',
  'idNumber',
  'idName',
  'dateOfBirth',
  'merchantPanNumber',
  'merchantPanName',
  // The phone's risk context, under both of its names.
  'clientContext',
  'appKestrumContext',
];

let logout: () => unknown = () => {};

export const registerLogout = (handler: () => unknown): void => {
  logout = handler;
};

let sessionRequests = new WeakSet<GenericRestData>();

export const noteRequest = (record: GenericRestData): void => {
  sessionRequests.add(record);
};

/** From now on a 401 to a request that has already left ends no session: it was sent in an earlier one. */
export const leaveEarlierRequests = (): void => {
  sessionRequests = new WeakSet();
};

/** Call it before a request; what it returns is false once that session has ended: the answer may be another agent's. */
export const watchSession = (): (() => boolean) => {
  const then = sessionRequests;
  return () => then === sessionRequests;
};

const startLogout = (): void => {
  Promise.resolve()
    .then(logout)
    .catch((error) => AppExceptionLogger.captureException('logoutOnUnauthorised', error));
};

/** An empty piece (an unset list, a trailing comma) would be part of every path. */
const isExemptFromLogout = (subUrl: string): boolean =>
  AppConstants.UNAUTHORISED_EXCEPTION_URLS.split(',')
    .map((piece) => piece.trim())
    .some((piece) => piece !== '' && subUrl.includes(piece));

const withoutSecrets = (bodyJSON: string | null): string | null =>
  bodyJSON === null
    ? null
    : JSON.stringify(
        JSON.parse(bodyJSON, (field, value) => (SECRET_FIELDS.includes(field) ? undefined : value)),
      );

const postFailure = (record: GenericRestData, response: NetworkResponse): void => {
  const { errorData, errorMsg, statusCode } = getErrorObj(response, true);
  postAPIFailureEvent({
    errorCode: String(getObjectValue(errorData, 'code') ?? ''),
    errorMessage: errorMsg,
    serverMessage: readText(errorData, 'message'),
    statusCode,
    url: `${record.baseUrl}/${record.subUrl}`,
    serviceName: extractServiceName(record.subUrl),
    method: record.httpMethod,
    requestPayload: JSON.stringify(withoutSecrets(record.bodyJSON)),
  });
};

/** Ends the session on a 401 and reports every other failed answer. */
export const NetworkMiddleware: MiddlewareInterface = {
  middleware: async (record, response) => {
    if (response.status === Constant.UNAUTHORISED_HTTP_CODE && !isExemptFromLogout(record.subUrl)) {
      if (sessionRequests.has(record)) startLogout();
      throw response;
    }
    if (response.status >= 400 && !record.subUrl.includes(BULK_INGESTION_PATH)) {
      postFailure(record, response);
    }
    return true;
  },
};
