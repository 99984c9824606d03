import type { RestResult } from '../../net/types';
import { readFlag, readShown } from '../../utils/read';

/** The agent service confirms in the body; an answer that doesn't say so is a failure, whatever its status. */
export const isConfirmed = (result: RestResult): boolean => readFlag(result.data, 'success');

/** The fields by which this feature's events tell of a failure. */
export const failureFields = ({ error }: RestResult) => ({
  errorMsg: error?.errorMsg,
  errorCode: readShown(error, 'errorData.code'),
});
