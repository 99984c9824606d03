import { AppConstants } from '../constants/AppConstants';
import { AppExceptionLogger } from '../errors/AppExceptionLogger';
import { getConfigErrorCodeMessage } from '../errors/errorHandler';
import { toastFailure } from '../errors/getErrorMsg';
import { showLongToast } from '../host/toast';
import { watchSession } from '../net/NetworkMiddleware';
import type { RestResult } from '../net/types';
import { reloadOpenLists } from '../routing/followUp';
import { ACTION_TYPE } from '../store/ACTION_TYPE';
import type { AppThunk } from '../store/AppStore';
import type { CurrentMerchantDetails } from '../store/reducers/currentMerchantSlices';
import { getObjectValue } from '../utils/object';
import { readFlag } from '../utils/read';
import { handleUnauthorizedCase } from './handleUnauthorizedCase';

const { BEGIN_AJAX_CALL, END_API_CALL, AJAX_CALL_ERROR } = ACTION_TYPE;

/** Which of its steps a request shows in the store's shared `ajaxStatus`. */
type Mark = typeof BEGIN_AJAX_CALL | typeof END_API_CALL | typeof AJAX_CALL_ERROR;

export const Marks = {
  ALL: [BEGIN_AJAX_CALL, END_API_CALL, AJAX_CALL_ERROR],
  /** Starts no spinner. */
  NO_BEGIN: [END_API_CALL, AJAX_CALL_ERROR],
  /** The action ends the request's state itself. */
  NO_END: [BEGIN_AJAX_CALL, AJAX_CALL_ERROR],
  ERROR_ONLY: [AJAX_CALL_ERROR],
  NONE: [],
} as const;

/** Whom an answer is about. */
interface Subject {
  merchantId: string;
  storeId?: string;
}

export type RequestAction = AppThunk<Promise<RestResult | undefined>>;

export interface FramedRequest {
  /** The tag under which an exception is reported. */
  name: string;
  send(): Promise<RestResult>;
  /** Judges the answer's body; without it the body's `success` decides. */
  isSuccess?(body: unknown, result: RestResult): boolean;
  /** Gets the body's `data`. */
  onSuccess(data: unknown, result: RestResult): void;
  /** Without it the agent reads the refusal in a toast, unless the session's rules have dealt with it. */
  onRefusal?(result: RestResult): void;
  /** After either of the two, before the request counts as ended. */
  afterAnswer?(result: RestResult): unknown;
  /** Anything above has thrown. Without it the agent reads the general sentence in a toast. */
  onException?(error: unknown): void;
  marks?: readonly Mark[];
  /** An answer that comes after the agent has turned to another merchant or store is dropped. */
  about?: Subject;
  /** The request changes something: of a dropped answer the agent still reads how it ended. */
  isChange?: boolean;
  /** False drops the answer: a newer request has overtaken it. */
  isWanted?(): boolean;
}

/** Runs `step` for a refusal that is neither the end of the merchant's session nor an invalid stage. */
export const unlessHandled =
  (step: (result: RestResult) => void) =>
  (result: RestResult): void => {
    if (handleUnauthorizedCase(result)) step(result);
  };

/** The usual end of a refusal: its sentence in a toast. */
export const toastRefusal = unlessHandled(toastFailure);

/** The same, followed by a step. */
export const toastThen = (step: (result: RestResult) => void) =>
  unlessHandled((result) => {
    toastFailure(result);
    step(result);
  });

/** For an exception that the agent needn't hear of: the frame has reported it. */
export const reportOnly = (): void => {};

/** A success test: the body calls itself a success and holds a value at the path. */
export const successWith =
  (path: string) =>
  (body: unknown): boolean =>
    readFlag(body, 'success') && Boolean(getObjectValue(body, path));

export const toastGenericError = (): void =>
  toastFailure(undefined, getConfigErrorCodeMessage('GENERIC_ERROR'));

const hasTurnedAway = (asked: Subject, then: CurrentMerchantDetails, now: CurrentMerchantDetails): boolean =>
  ![then.merchantId, asked.merchantId].includes(now.merchantId) ||
  (asked.storeId !== undefined && ![then.currentStoreId, asked.storeId].includes(now.currentStoreId));

const toastOutcome = (isDone: boolean, result: RestResult): void => {
  if (isDone) {
    showLongToast(AppConstants.SERVICE_FLOW_CHANGES_SUCCESS);
    reloadOpenLists();
  } else {
    toastFailure(result);
  }
};

/**
 * The frame of a store action's request: marks the request's state, sends, and hands the answer to one of the steps.
 * Resolves to the result once all of that is done, to nothing after an exception, and never rejects. Some refusals
 * reach no callback, so a busy flag waits for this promise.
 */
export const framedRequest =
  (request: FramedRequest): RequestAction =>
  async (dispatch, getState) => {
    const {
      isSuccess = (body) => readFlag(body, 'success'),
      onRefusal = toastRefusal,
      onException = toastGenericError,
      marks = Marks.ALL,
      about,
    } = request;
    const mark = (type: Mark) => {
      if (marks.some((wanted) => wanted === type)) dispatch({ type });
    };
    const merchantThen = getState().currentMerchantDetails;
    const isSameSession = watchSession();
    const isLate = () =>
      !isSameSession() ||
      request.isWanted?.() === false ||
      (about !== undefined && hasTurnedAway(about, merchantThen, getState().currentMerchantDetails));

    try {
      mark(BEGIN_AJAX_CALL);
      const result = await request.send();
      if (isLate()) {
        if (request.isChange) toastOutcome(isSuccess(result.data, result), result);
        if (marks.some((wanted) => wanted === BEGIN_AJAX_CALL)) dispatch({ type: END_API_CALL });
        return result;
      }
      if (isSuccess(result.data, result)) {
        request.onSuccess(getObjectValue(result.data, 'data'), result);
      } else {
        onRefusal(result);
      }
      if (request.afterAnswer) await request.afterAnswer(result);
      mark(END_API_CALL);
      return result;
    } catch (error) {
      void AppExceptionLogger.captureException(request.name, error);
      try {
        onException(error);
      } catch {
        // The callback that threw has thrown again, and is already reported.
      }
      mark(AJAX_CALL_ERROR);
      return undefined;
    }
  };
