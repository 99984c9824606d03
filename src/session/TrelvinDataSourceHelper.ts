import { Mutex } from 'async-mutex';
import { postBulkEvent } from '../analytics/postEvent';
import { removeData } from '../config/core/KeyValueStore';
import { TrelvinConfig } from '../config/families/TrelvinConfig';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppConstants } from '../constants/AppConstants';
import { getErrorMsg } from '../errors/getErrorMsg';
import { getObjectValue } from '../utils/object';
import { readFlag, readText } from '../utils/read';
import { TrelvinRepository } from './TrelvinRepository';

export type TrelvinTokenResult = { success: true; token: string } | { success: false; error: unknown };

const lock = new Mutex();
// A sign-on token: it lives in memory only and is fetched anew in each process.
let memoryToken: string | undefined;
let clears = 0;

const postFetched = (success: boolean): void =>
  postBulkEvent(AnalyticsEvents.TRELVIN_TOKEN_FETCH, { success });

const fetchToken = async (): Promise<TrelvinTokenResult> => {
  const clearsBefore = clears;
  try {
    // Earlier versions kept the token in storage.
    await removeData(AppConstants.TRELVIN_TOKEN);
    const result = await TrelvinRepository.getTrelvinAuthToken();
    const token = readText(result.data, 'data.token');
    if (!readFlag(result.data, 'success') || !token) {
      postFetched(false);
      return { success: false, error: result.error ?? { errorMsg: getErrorMsg(result) } };
    }
    // After a logout on the way the token belongs to the agent who has left.
    if (clears === clearsBefore) memoryToken = token;
    postFetched(true);
    return { success: true, token };
  } catch (error) {
    postFetched(false);
    return { success: false, error };
  }
};

const readTrelvinConfig = (): Promise<unknown> => TrelvinConfig.clazz.getInstance().getConfig();

/** Holds the sign-on token of the learning-course platform and answers what its settings allow. */
export const TrelvinDataSourceHelper = {
  /** One request at most is under way; callers behind it get its token. */
  getTrelvinAuthToken: (): Promise<TrelvinTokenResult> =>
    lock.runExclusive(() => (memoryToken ? { success: true, token: memoryToken } : fetchToken())),

  async clearTrelvinAuthToken(): Promise<void> {
    clears += 1;
    memoryToken = undefined;
    await removeData(AppConstants.TRELVIN_TOKEN);
    postBulkEvent(AnalyticsEvents.TRELVIN_TOKEN_CLEAR);
  },

  isListingModalEnabled: async (): Promise<boolean> =>
    readFlag(await readTrelvinConfig(), 'trelvinCourseListing.trelvinCourseListingFeatureFlag'),

  isMandatePopupEnabled: async (): Promise<boolean> =>
    !getObjectValue(await readTrelvinConfig(), 'trelvinMandatePopup.killSwitchPopup'),
};
