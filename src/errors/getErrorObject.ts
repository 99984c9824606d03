import { DefaultServerErrorConfig } from './DefaultServerErrorConfig';
import type { ErrorDisplay } from './ErrorDisplay';
import { errorCodeObjectHandler } from './errorCodeObjectHandler';
import { handleError } from './handleError';
import { PollingExhaustErrorConfig } from './PollingExhaustErrorConfig';
import { POLLING_EXHAUST } from './pseudoStatuses';

/** What to show for a failed request, or any other caught failure, of a module. Never rejects. */
export const getErrorObject = async (
  failure: unknown,
  moduleName?: string,
  useDefault = true,
  pollingConfig: ErrorDisplay = PollingExhaustErrorConfig,
  serverConfig: ErrorDisplay = DefaultServerErrorConfig,
): Promise<ErrorDisplay> => {
  const { status, code, msg } = handleError(failure, serverConfig.message);
  if (code) return errorCodeObjectHandler(code, msg, moduleName, useDefault, serverConfig);
  return status === POLLING_EXHAUST ? pollingConfig : serverConfig;
};
