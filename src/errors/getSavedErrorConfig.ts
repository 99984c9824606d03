import { DefaultErrorCodeMapping } from '../config/families/general/DefaultErrorCodeMapping';
import { CommonConstants } from '../constants/CommonConstants';
import { AppContext } from '../context/AppContext';
import type { UnknownRecord } from '../utils/object';
import { readRecord } from '../utils/read';
import { DevConsole } from './DevConsole';

/** The entries in force that say how the newer flows show an error code. */
export const getSavedErrorConfig = async (): Promise<UnknownRecord> => {
  try {
    return readRecord(AppContext.getInstance().getAppConfig(), 'errorCodeMapping');
  } catch (error) {
    DevConsole.getInstance().log(error, CommonConstants.DEV_CONSOLE_ERROR);
    return DefaultErrorCodeMapping;
  }
};
