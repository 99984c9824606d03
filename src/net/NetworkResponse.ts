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
