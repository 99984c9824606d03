import { untilUncovered } from '../navigation/coveredWork';
import type { RestResult } from '../net/types';
import { ACTION_TYPE } from '../store/ACTION_TYPE';
import type { AppThunk } from '../store/AppStore';
import { readText } from '../utils/read';

/**
 * Sends a request of the work with the current merchant. While a push or link covers that work its answer waits:
 * it would be stored into the merchant on top, or be dropped.
 */
export const sendForMerchant =
  (send: () => Promise<RestResult>, showsSpinner = true): AppThunk<Promise<RestResult>> =>
  async (dispatch, getState) => {
    const { merchantId, merchantDetails } = getState().currentMerchantDetails;
    const cover = merchantId || readText(merchantDetails, 'phoneNumber') ? untilUncovered() : undefined;
    const result = await send();
    const uncovered = cover?.();
    if (uncovered) {
      // The screens on top share the request state.
      if (showsSpinner) dispatch({ type: ACTION_TYPE.END_API_CALL });
      await uncovered;
    }
    return result;
  };
