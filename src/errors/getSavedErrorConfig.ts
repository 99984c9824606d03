import { AppContext } from '../context/AppContext';
import type { UnknownRecord } from '../utils/object';
import { readRecord } from '../utils/read';

/** The entries in force that say how the newer flows show an error code. */
export const getSavedErrorConfig = async (): Promise<UnknownRecord> =>
  readRecord(AppContext.getInstance().getAppConfig(), 'errorCodeMapping');
