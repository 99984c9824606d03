/*
 * Searches merchants by mobile number or merchant id and puts the found list in the store. The
 * text and the agent's permission are judged first, and an objection ends the search with a toast
 * and no request. Searching and clearing share one Newest, so either makes the answer to an
 * earlier search unwanted. A reload takes the same path more quietly: it carries no marks, posts
 * no analytics event and tells of a refusal only while the list is empty.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import type { AppLocation } from '../../../context/AppContext';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { framedRequest, Marks, toastRefusal } from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { Newest } from '../../../utils/Newest';
import { readList } from '../../../utils/read';
import { ONBOARDING } from '../../onboarding/shared/actions/servicePaths';

const { PHONE_NO_SEARCH_ACCESS, MID_SEARCH_ACCESS } = AppConstants.USER_PERMISSIONS;

/**
 * One for the whole module, so searches from different screens overtake one another too.
 */
const searches = new Newest();

export const loadSearchedMerchantDetails = (searchMerchantDetailsData: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SEARCHED_MERCHANT_DETAILS,
  searchMerchantDetailsData,
});

/** Also drops the answer that is out. */
export const clearSearchMerchantDetails = (): AppThunk => (dispatch) => {
  // The result isn't needed. Taking a new turn is enough to keep a late answer from refilling the
  // list that is cleared here.
  searches.begin();
  dispatch({ type: ACTION_TYPE.CLEAR_SEARCHED_MERCHANT_DETAILS });
};

/** Why a text can't be searched, if it can't. */
const objectionTo = (text: string, isPhoneNumber: boolean): string | undefined => {
  // What is no mobile number counts as a merchant id. Its form is judged before any permission, so
  // M-1 gets the message about the id.
  if (!isPhoneNumber && !AppConstants.MERCHANT_ID_REGEX.test(text)) {
    return getErrorMsg(undefined, getConfigErrorCodeMessage('INCORRECT_MERCHANT_ID'));
  }
  return checkUserPermission(isPhoneNumber ? PHONE_NO_SEARCH_ACCESS : MID_SEARCH_ACCESS)
    ? undefined
    : AppConstants.PHONE_NUMBER_SEARCH_UNAUTHARIZED;
};

export interface MerchantQuery {
  /** A mobile number or a merchant's id. It is judged without surrounding blanks, but sent with them. */
  value: string;
  location?: AppLocation;
  onlyOnboardingCompletedMerchant: boolean;
  /** Nobody has asked for it: a failure is told only where it leaves the agent without results. */
  isReload?: boolean;
}

export const searchMerchantDetails =
  ({ value, location, onlyOnboardingCompletedMerchant, isReload }: MerchantQuery): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isPhoneNumber = AppConstants.MOBILE_REGEX.test(value.trim());
    const objection = objectionTo(value.trim(), isPhoneNumber);
    // Comes before searches.begin(), so a text refused here doesn't displace a search that is
    // still out.
    if (objection) {
      showLongToast(objection);
      dispatch({ type: ACTION_TYPE.AJAX_CALL_ERROR });
      return;
    }
    const searchType = isPhoneNumber ? 'PHONENUMBER' : 'MERCHANT_ID';
    // The position counts only while the search is limited to onboarded merchants. Otherwise, or
    // without a location, 0 and 0 are sent.
    const { lat = 0, lon = 0 } = (onlyOnboardingCompletedMerchant && location) || {};
    await dispatch(
      framedRequest({
        name: 'searchMerchantDetails',
        isWanted: searches.begin(),
        // The agent may have gone on to a form, whose button waits for marked requests.
        marks: isReload ? Marks.NONE : Marks.ALL,
        // An id typed as m2301150001 goes out as M2301150001.
        send: () =>
          NetworkApiService.post(`${ONBOARDING}/v1/stores/search`, {
            searchType,
            value: value.toUpperCase(),
            onlyOnboardingCompletedMerchant,
            latitude: lat,
            longitude: lon,
          }),
        onSuccess: (_stores, result) => {
          dispatch(loadSearchedMerchantDetails(readList(result.data, 'data')));
          if (isReload) return;
          postBulkEvent(AnalyticsEvents.MERCHANT_SEARCH, { screen: 'MERCHANT_LIST', type: searchType });
        },
        onRefusal: (result) => {
          // The list is looked at when the refusal arrives, so results cleared since the request
          // count as none.
          if (!isReload || getState().merchantSearch.merchantList.length === 0) toastRefusal(result);
        },
      }),
    );
  };
