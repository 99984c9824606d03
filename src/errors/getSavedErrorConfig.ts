import { DefaultErrorCodeMapping } from '../config/families/general/DefaultErrorCodeMapping';
import { CommonConstants } from '../constants/CommonConstants';
import { AppContext } from '../context/AppContext';
import { isRecord } from '../utils/object';
import { DevConsole } from './DevConsole';

/** The entries in force that say how the newer flows show an error code. */
export const getSavedErrorConfig = async (): Promise<Record<string, unknown>> => {
  try {
    const { errorCodeMapping } = AppContext.getInstance().getAppConfig();
    return isRecord(errorCodeMapping) ? errorCodeMapping : {};
  } catch (error) {
    DevConsole.getInstance().log(error, CommonConstants.DEV_CONSOLE_ERROR);
    return DefaultErrorCodeMapping;
  }
};
