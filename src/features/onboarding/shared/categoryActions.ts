/*
 * Fetches the top level of the category tree and puts it into the store with its names in title
 * case. The thunk reports its start and end to the store unless it is silent, and catches what is
 * thrown, so callers need not handle a rejection. Whether the list was loaded shows in the store,
 * not in the promise.
 */
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { toastFailure } from '../../../errors/getErrorMsg';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { isRecord } from '../../../utils/object';
import { readFlag, readList, readText } from '../../../utils/read';
import { formatTextToTitleCase } from '../../../utils/text';

/**
 * Entries that are not records are dropped; the others are copied with a new `value` and keep
 * their remaining fields, such as the node id.
 */
const titled = (nodes: unknown[]): unknown[] =>
  nodes.filter(isRecord).map((node) => ({ ...node, value: formatTextToTitleCase(readText(node, 'value')) }));

export const updateSuperCategoryDetails = ({ superCategory }: { superCategory: unknown[] }) => ({
  type: ACTION_TYPE.LOAD_SUPER_CATEGORY,
  superCategory: { superCategory: titled(superCategory) },
});

/** Loads the business types. A silent call shows neither its progress nor an ordinary failure. */
export const getSuperCategory =
  (isSilent = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const report = (type: 'BEGIN_AJAX_CALL' | 'END_API_CALL' | 'AJAX_CALL_ERROR') => {
      if (!isSilent) {
        dispatch({ type });
      }
    };
    report(ACTION_TYPE.BEGIN_AJAX_CALL);
    try {
      const result = await NetworkApiService.get(
        `${ServicePrefixes.MERCHANT_ONBOARDING}/v3/fos-app/categoryTree/superCategories?allowInactive=false`,
      );
      const superCategory = readList(result.data, 'data');
      if (readFlag(result.data, 'success')) {
        // A successful answer without types leaves the held list as it was.
        if (superCategory.length > 0) {
          dispatch(updateSuperCategoryDetails({ superCategory }));
        }
      } else if (handleUnauthorizedCase(result) && !isSilent) {
        // The check for an unauthorised answer comes first in the condition, so it runs for silent
        // calls too.
        toastFailure(result);
        dispatch(updateSuperCategoryDetails({ superCategory: [] }));
      }
      // Also reached after an answer without success; only a throw takes the other way out.
      report(ACTION_TYPE.END_API_CALL);
    } catch (error) {
      void AppExceptionLogger.captureException('getSuperCategory', error);
      report(ACTION_TYPE.AJAX_CALL_ERROR);
    }
  };
