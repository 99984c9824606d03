import { postBulkEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { showShortToast } from '../host/toast';

export interface FunctionRetry<T, E> {
  /** Whether this result is not good enough yet. */
  retryCondition: (result: T) => boolean;
  retryLimit: number;
  /** Milliseconds before the first retry; the n-th waits n times as long. */
  retryDelay: number;
  retryFunction: (onResult: (result: T) => void, onFailure: (error: E) => void) => void;
  onResolve: (result: T) => void;
  /** A failure is never retried. */
  onFailure: (error: E) => void;
  onThresoldBreach: (result: T) => void;
  identifier: string;
  retryMessage: string;
}

/** Runs a function until its result is good enough or the retries are used up. */
export const handleFunctionRetry = <T, E>({
  retryCondition,
  retryLimit,
  retryDelay,
  retryFunction,
  onResolve,
  onFailure,
  onThresoldBreach,
  identifier,
  retryMessage,
}: FunctionRetry<T, E>): void => {
  let retryCount = 0;
  const post = (event: string): void =>
    postBulkEvent(event, { retryCount, retryLimit, retryDelay, identifier });

  const retry = (): void => {
    post(AnalyticsEvents.RETRY_ATTEMPT);
    if (retryMessage && retryCount % 2 === 0) showShortToast(retryMessage);
    retryFunction(onResult, onFailure);
  };

  const onResult = (result: T): void => {
    if (!retryCondition(result)) {
      post(AnalyticsEvents.RETRY_RESOLVED);
      onResolve(result);
      return;
    }
    retryCount += 1;
    if (retryCount <= retryLimit) {
      setTimeout(retry, retryDelay * retryCount);
    } else {
      onThresoldBreach(result);
    }
  };

  retryFunction(onResult, onFailure);
};
