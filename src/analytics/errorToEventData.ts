import type { ErrorObject } from '../errors/getErrorObj';
import { isRecord } from '../utils/object';

/** The fields by which an event tells of a failure. All keys are always there, so that defaults go out. */
export const errorToEventData = (error?: Partial<ErrorObject> | null) => {
  const body = isRecord(error?.errorData) ? error.errorData : {};
  const context = isRecord(body.context) ? body.context : {};
  return {
    statusCode: error?.statusCode,
    errorMsg: error?.errorMsg,
    code: body.code,
    message: body.message,
    errorCode: body.errorCode,
    contextError: context.error,
    contextCode: context.code,
    contextMessage: context.message,
  };
};
