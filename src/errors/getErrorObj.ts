import { isRecord } from '../utils/object';
import { getErrorMsgFromConfig } from './getErrorMsgFromConfig';

export interface ErrorObject {
  /** HTTP or pseudo status; none when the request failed without an answer. */
  statusCode: number | undefined;
  /** The server's error body as it came. */
  errorData: unknown;
  /** The sentence to show. */
  errorMsg: string;
  displayMode: 'TOAST';
}

export const getErrorObj = (response: unknown, tokenRequired?: boolean): ErrorObject => {
  const { status, data } = isRecord(response) ? response : {};
  return {
    statusCode: typeof status === 'number' ? status : undefined,
    errorData: data,
    errorMsg: getErrorMsgFromConfig({ response, tokenRequired }),
    displayMode: 'TOAST',
  };
};
