/*
 * Looks up merchants to service by phone number, one page per request, and puts the found list in
 * the store. Each search and each clear takes a new turn of the same Newest, which makes the
 * answer to an earlier search unwanted.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import type { RequestAction } from '../../../session/framedRequest';
import { framedRequest } from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { Newest } from '../../../utils/Newest';
import { readList } from '../../../utils/read';
import { FOS_APP } from '../../onboarding/shared/actions/servicePaths';

/**
 * Kept apart from the one of the merchant search, so neither search drops the other's answer.
 */
const searches = new Newest();

export const loadSearchedMerchantsServiceDetails = (searchMerchantsServiceDetailsData: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SEARCHED_MERCHANTS_SERVICE_DETAILS,
  searchMerchantsServiceDetailsData,
});

/** Also drops the answer that is out. */
export const clearSearchMerchantsServiceDetails = (): AppThunk => (dispatch) => {
  searches.begin();
  dispatch({ type: ACTION_TYPE.CLEAR_SEARCHED_MERCHANTS_SERVICE_DETAILS });
};

/**
 * The number goes out as given: whether it is a mobile number must be settled by the caller.
 */
export const searchMerchantsServiceDetails =
  (phoneNumber: string, page: number, limit: number): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'searchMerchantsServiceDetails',
        isWanted: searches.begin(),
        send: () =>
          NetworkApiService.get(
            apiPath`${FOS_APP}/service/merchant/search?phoneNumber=${phoneNumber}&page=${page}&limit=${limit}`,
          ),
        onSuccess: (data) => dispatch(loadSearchedMerchantsServiceDetails(readList(data, 'response'))),
      }),
    );
