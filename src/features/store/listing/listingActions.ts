/*
 * Holds the store actions and requests behind the merchant list. Plain actions set or clear the
 * selected filters and the last loaded stores, and two thunks fetch the filter options and one
 * page of stores. Both thunks write a good answer to the app store and report a failure through
 * their resolved value, so the caller can handle it without catching. The `isWanted` check of the
 * caller goes along with each request.
 */
import type { FilterSelection } from '../../../components/filter/filterTypes';
import { hasFailed } from '../../../errors/getErrorMsg';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { framedRequest, Marks, reportOnly, successWith } from '../../../session/framedRequest';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import type { PageAnswer, PageRequest } from '../../../utils/Pager';
import { readList, readNumber } from '../../../utils/read';
import { FOS_APP } from '../../onboarding/shared/actions/servicePaths';
import { postMerchantList } from '../../sectors/shared/actions/sectorDetailActions';
import { failureText } from '../readFields';

const loadFilterOptions = (filterOptions: unknown[]) => ({
  type: ACTION_TYPE.LOAD_FILTER_OPTIONS,
  filterOptions,
});

export const loadSelectedFilters = (selectedFilters: FilterSelection) => ({
  type: ACTION_TYPE.LOAD_SELECTED_FILTERS,
  selectedFilters,
});

export const clearSelectedFilters = () => ({ type: ACTION_TYPE.CLEAR_SELECTED_FILTERS });

const loadMerchantsServiceList = (total: number, merchantsServiceList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_MERCHANTS_SERVICE_LIST,
  total,
  merchantsServiceList,
});

export const clearMerchantsServiceList = () => loadMerchantsServiceList(0, []);

/** Stores the filter categories; resolves to the sentence of a failure, if there was one. */
export const getFilterOptions =
  (isWanted: () => boolean): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(
      framedRequest({
        name: 'getFilterOptions',
        isWanted,
        send: () => NetworkApiService.get(`${FOS_APP}/filter/options`),
        // Success is judged by the whole answer, because this body has no envelope to look into.
        isSuccess: (_body, answer) => !hasFailed(answer),
        // The body itself is the list.
        onSuccess: (_data, { data: body }) => dispatch(loadFilterOptions(Array.isArray(body) ? body : [])),
        onRefusal: handleUnauthorizedCase,
        onException: reportOnly,
      }),
    );
    // No result at all counts as a failure as well, so the caller can't mistake it for loaded
    // options.
    return result && !hasFailed(result) ? undefined : failureText(result);
  };

/** One page of a sector's stores. The store keeps the last page that held any, and the total. */
export const getSectorMerchantList =
  (query: object, { pageNo, pageSize, isWanted }: PageRequest): AppThunk<Promise<PageAnswer<unknown>>> =>
  async (dispatch) => {
    // Filled in by `onSuccess`; if it is still undefined at the end, no page was accepted and the
    // answer is an error.
    let page: { items: unknown[]; total: number } | undefined;
    // Clearing before the request makes the count drop to 0, where it stays if the first page
    // fails.
    if (pageNo === 1) dispatch(clearMerchantsServiceList());
    const result = await dispatch(
      framedRequest({
        name: 'getSectorMerchantList',
        marks: pageNo === 1 ? Marks.ALL : Marks.NO_BEGIN,
        isWanted,
        send: () => postMerchantList({ ...query, pageNo, pageSize }),
        isSuccess: successWith('data.response'),
        onSuccess: (data) => {
          page = { items: readList(data, 'response'), total: readNumber(data, 'total') };
          // An empty page leaves the stored total and stores alone, yet it is still returned as a
          // page and not as an error.
          if (page.items.length > 0) dispatch(loadMerchantsServiceList(page.total, page.items));
        },
        onRefusal: handleUnauthorizedCase,
        onException: reportOnly,
      }),
    );
    return page ?? { error: failureText(result) };
  };
