import { DefaultErrorCodeMapping } from '../config/families/general/DefaultErrorCodeMapping';
import { CommonConstants } from '../constants/CommonConstants';
import { AppContext } from '../context/AppContext';
import { isRecord, ownEntry, type UnknownRecord } from '../utils/object';
import { readFlag, readNumber, readRecord, readText } from '../utils/read';
import { DevConsole } from './AppExceptionLogger';
import { CommonLanguageTranslator } from './CommonLanguageTranslator';
import {
  DefaultServerErrorConfig,
  EMPTY_ERROR_OBJECT,
  type ErrorDisplay,
  getDefaultErrorObject,
  PollingExhaustErrorConfig,
} from './ErrorDisplay';
import { POLLING_EXHAUST } from './StatusCodes';

export interface FailureSummary {
  status: number | null;
  code: string | null | undefined;
  msg: string;
}

/** Status, backend code and words of a failed request; `fallback` stands in when the backend had no words. */
export const handleError = (failure: unknown, fallback = ''): FailureSummary => {
  const status = readNumber(failure, 'status');
  if (!status) {
    return { status: null, code: null, msg: CommonLanguageTranslator.translate('error.network_error') };
  }
  // Code and words of a body that calls itself a success tell of no failure, whatever else it lacks.
  const body = readFlag(failure, 'data.success') ? {} : readRecord(failure, 'data');
  return {
    status,
    code: readText(body, 'code') || undefined,
    msg: readText(body, 'message') || fallback || CommonLanguageTranslator.translate('error.server_error'),
  };
};

/** The entries in force that say how the newer flows show an error code. */
export const getSavedErrorConfig = async (): Promise<UnknownRecord> => {
  try {
    return readRecord(AppContext.getInstance().getAppConfig(), 'errorCodeMapping');
  } catch (error) {
    DevConsole.getInstance().log(error, CommonConstants.DEV_CONSOLE_ERROR);
    return DefaultErrorCodeMapping;
  }
};

const translated = (key: unknown): string =>
  CommonLanguageTranslator.translate(typeof key === 'string' ? key : '');

const logError = (...parts: unknown[]): void =>
  DevConsole.getInstance().log(parts, CommonConstants.DEV_CONSOLE_ERROR);

/** How the failure of one module's request shows, by the backend's error code. Never rejects. */
export const errorCodeObjectHandler = async (
  code: string,
  message?: string,
  moduleName?: string,
  useDefault = true,
  serverConfig?: Partial<ErrorDisplay>,
): Promise<ErrorDisplay> => {
  try {
    const mapping = await getSavedErrorConfig();
    const key = moduleName ? `${moduleName}_${code}` : code;
    const entry = ownEntry(mapping, key);
    if (isRecord(entry)) {
      return {
        title: translated(entry.title),
        message: translated(entry.message),
        code,
        image: entry.image,
        src: entry.src,
        navKey: entry.navKey,
        buttonCta: translated(entry.buttonCta),
        recourseInfo: translated(entry.recourseInfo),
      };
    }
    logError('======ErrorCode Mapping not Found======>', code, moduleName);
    return { ...(useDefault ? getDefaultErrorObject(message, serverConfig) : EMPTY_ERROR_OBJECT), code };
  } catch (error) {
    logError('======Unknown Exception errorCodeObjectHandler======>', error);
    return { ...EMPTY_ERROR_OBJECT, code };
  }
};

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
