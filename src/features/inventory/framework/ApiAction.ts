import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { OperationTypes } from './frameworkEnums';
import type { ApiCall, Pagination } from './frameworkTypes';
import { Operation } from './Operation';
import { logFrameworkFailure } from './OperationHandler';
import { QuenboAction } from './QuenboAction';

interface Outcome {
  /** On success: the part of the response that the operations get as `args`. On failure they get all of it. */
  dataPath?: string;
  operations?: readonly Operation[];
}

interface ApiStatus {
  isLoading: boolean;
  status: 'loading' | 'success' | 'error';
  /** The body of the failed answer. */
  error?: unknown;
}

/** One REST call with its status entry and the operations that follow it. It does not keep two runs apart. */
export class ApiAction extends QuenboAction implements ApiCall {
  _method?: ApiCall['_method'];
  _endpoint?: string;
  processedEndpoint?: string;
  _paginated?: Pagination;
  _tokenRequired = true;
  _payload?: object;
  private _beforeCall?: readonly Operation[];
  private _postCall?: readonly Operation[];
  private _onSuccess?: Outcome;
  private _onError?: Outcome;
  private _statusPath?: string;

  method(method: ApiCall['_method']): this {
    this._method = method;
    return this;
  }

  endpoint(template: string): this {
    this._endpoint = template;
    return this;
  }

  paginated(pagination: Pagination): this {
    this._paginated = pagination;
    return this;
  }

  tokenRequired(isRequired: boolean): this {
    this._tokenRequired = isRequired;
    return this;
  }

  /** Sent as given, not filled. */
  payload(body: object): this {
    this._payload = body;
    return this;
  }

  beforeCall(operations: readonly Operation[]): this {
    this._beforeCall = operations;
    return this;
  }

  postCall(operations: readonly Operation[]): this {
    this._postCall = operations;
    return this;
  }

  onSuccess(outcome: Outcome): this {
    this._onSuccess = outcome;
    return this;
  }

  onError(outcome: Outcome): this {
    this._onError = outcome;
    return this;
  }

  /** Names this action's entry in the view's `apiStatus`. */
  statusEnable(statusPath: string): this {
    this._statusPath = statusPath;
    return this;
  }

  updateApiStatusInMetaData(status: ApiStatus): void {
    this.operationHandler?.updateState('apiMetaData', this._statusPath, status);
  }

  /** Never rejects: a failure ends as the status entry and the error operations. */
  async execute(args?: unknown): Promise<void> {
    const handler = this.operationHandler;
    if (!handler || !this._endpoint) return;
    const run = (operations?: readonly Operation[], values?: unknown) =>
      handler.execute(operations, values).catch(logFrameworkFailure);

    this.updateApiStatusInMetaData({ isLoading: true, status: 'loading' });
    try {
      if (this._beforeCall) await handler.execute(this._beforeCall);
      const answer = await handler.executeOperation(
        new Operation().type(OperationTypes.CALL_API).action(this),
        args,
      );
      this.updateApiStatusInMetaData({ isLoading: false, status: 'success' });
      void run(
        this._onSuccess?.operations,
        answer ? getObjectValue(answer, this._onSuccess?.dataPath) : undefined,
      );
    } catch (failure) {
      this.updateApiStatusInMetaData({
        isLoading: false,
        status: 'error',
        error: getObjectValue(failure, 'data'),
      });
      await run(this._onError?.operations, failure);
    }
    void run(this._postCall);
  }
}

/** An action's status entry, for a view to draw. Before the first run it counts as loading. */
export const readApiStatus = (apiStatus: UnknownRecord, statusPath: string) => {
  const entry = apiStatus[statusPath];
  return {
    isLoading: entry === undefined || readFlag(entry, 'isLoading'),
    isError: readText(entry, 'status') === 'error',
    message: readText(entry, 'error.message'),
  };
};
