import { getConfigErrorCodeMessage } from '../../errors/errorHandler';
import { getErrorMsg } from '../../errors/getErrorMsg';
import { POLLING_EXHAUST } from '../../errors/StatusCodes';
import { isUnanswered } from '../../net/resultHandlers';
import type { ApiErrorInfo, RestResult } from '../../net/types';
import type { UnknownRecord } from '../../utils/object';
import { getObjectValue, isRecord } from '../../utils/object';
import { readFlag, readRecord, readText } from '../../utils/read';

/** What a device service said to one request, read once. */
export interface DeviceAnswer {
  /** Only the body's own `success` counts, unless the rule says otherwise. */
  success: boolean;
  body: unknown;
  /** The record under the body's `data`. */
  data: UnknownRecord;
  /** The sentence to show; absent exactly on success. */
  errorMsg: string | undefined;
  /** The service's code of a failure. */
  errorCode: string;
  statusCode: number | undefined;
  /** The wait of a long poll ran out: the outcome is still open. */
  isTimeout: boolean;
  /** No answer says how it ended, after a lost connection as after such a wait: it may have been done. */
  isUnanswered: boolean;
  isSessionExpired: boolean;
}

/** The services name an expired merchant session only by its message. */
export const isSessionExpiry = (message: string | undefined): boolean =>
  Boolean(message) && message === getConfigErrorCodeMessage('SESSION_EXPIRED');

/** The sheet of a failure that ends a step. Only a real "no" follows an agent who has left: anything else may still go through. */
export const failureSheet = ({ errorMsg: body, isUnanswered, isSessionExpired }: DeviceAnswer) => ({
  body,
  orToast: !isUnanswered && !isSessionExpired,
});

export interface AnswerRule {
  /** The service's bodies may lack `success`, as the checkout's do: then only an error or `success` false fails. */
  isBare?: boolean;
  /** A field of the body's `data`, such as the id that the flow goes on with: without it the answer is a failure. */
  needs?: string;
  /** A list of the body's `data`. Only a body that calls itself a success may leave it out to say "none". */
  needsList?: string;
}

const isComplete = (body: unknown, { needs, needsList }: AnswerRule): boolean => {
  const data = getObjectValue(body, 'data');
  if (needs && !readText(data, needs)) return false;
  return (
    !needsList ||
    Array.isArray(getObjectValue(data, needsList)) ||
    (readFlag(body, 'success') && isRecord(data))
  );
};

type Result = Omit<RestResult, 'error'> & { error?: Partial<ApiErrorInfo> };

const readAnswer = (result: Result, rule: AnswerRule = {}): DeviceAnswer => {
  const { data: body, error } = result;
  const isAccepted = rule.isBare ? getObjectValue(body, 'success') !== false : readFlag(body, 'success');
  const success = !error && isAccepted && isComplete(body, rule);
  const errorMsg = success ? undefined : getErrorMsg({ data: body, error });
  return {
    success,
    body,
    data: readRecord(body, 'data'),
    errorMsg,
    errorCode: success ? '' : readText(error, 'errorData.code') || readText(body, 'code'),
    statusCode: error?.statusCode,
    isTimeout: error?.statusCode === POLLING_EXHAUST,
    isUnanswered: !success && isUnanswered(result),
    isSessionExpired: isSessionExpiry(errorMsg),
  };
};

/** Never rejects: a request that throws is a failed one. */
export const answerOf = (request: Promise<RestResult>, rule?: AnswerRule): Promise<DeviceAnswer> =>
  request.then(
    (result) => readAnswer(result, rule),
    (thrown: unknown) => readAnswer({ data: {}, error: readRecord(thrown, 'error') }),
  );
