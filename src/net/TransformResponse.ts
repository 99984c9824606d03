import { isRecord } from '../utils/object';
import { parseJson } from '../utils/parseJson';
import { NetworkResponse } from './NetworkResponse';
import { ResponseStatusType } from './ResponseStatusType';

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
