import { isRecord } from '../utils/object';
import { parseJson } from '../utils/parseJson';
import { ResponseStatusType } from './enumerations';

interface Answer {
  isSuccessFul: boolean;
  data: unknown;
  response: unknown;
  responseCode: number;
  status: number;
}

/**
 * The host's answer to a request. Callers read its values under both names, and a failed response is copied
 * field by field into the result that they get: so both names are fields of its own.
 */
export class NetworkResponse implements Answer {
  readonly _isSuccessFul: boolean;
  readonly _data: unknown;
  readonly _response: unknown;
  readonly _responseCode: number;
  readonly _status: number;
  readonly isSuccessFul: boolean;
  readonly data: unknown;
  readonly response: unknown;
  readonly responseCode: number;
  readonly status: number;
  private _onDone?: (data: unknown) => void;

  constructor(answer: Answer) {
    this._isSuccessFul = this.isSuccessFul = answer.isSuccessFul;
    this._data = this.data = answer.data;
    this._response = this.response = answer.response;
    this._responseCode = this.responseCode = answer.responseCode;
    this._status = this.status = answer.status;
  }

  setOnDone(onDone: (data: unknown) => void): void {
    this._onDone = onDone;
  }

  onDone(): void {
    this._onDone?.(this.data);
  }
}

const parseText = (text: unknown): unknown => (typeof text === 'string' ? (parseJson(text) ?? null) : null);

const toCode = (value: unknown, fallback: number): number =>
  typeof value === 'number' && value ? value : fallback;

export const TransformResponse = {
  /** Reads the host's raw result, whatever it holds. */
  async transform(raw: unknown): Promise<NetworkResponse> {
    const { data, response, isSuccessful, status, responseCode } = isRecord(raw) ? raw : {};
    return new NetworkResponse({
      isSuccessFul: isSuccessful === true || status === ResponseStatusType.REQUEST_STATUS_COMPLETED.type,
      data: parseText(data),
      response: parseText(response),
      responseCode: toCode(responseCode, 0),
      status: toCode(status, ResponseStatusType.REQUEST_STATUS_ERROR.type),
    });
  },

  async transformFailureResponse(
    response: NetworkResponse,
    failureInCatch: boolean,
  ): Promise<NetworkResponse> {
    if (failureInCatch && !response.isSuccessFul) {
      throw response;
    }
    return response;
  },
};
