import { AppConstants } from '../../../constants/AppConstants';
import { MerchantContext } from '../../../context/MerchantContext';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { toastFailure } from '../../../errors/getErrorMsg';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';

export const clearMerchantDetails = (): AppThunk => (dispatch) => {
  MerchantContext.setMerchantId('');
  MerchantContext.setStoreId('');
  dispatch({ type: ACTION_TYPE.CLEAR_MERCHANT_DETAILS });
  dispatch({ type: ACTION_TYPE.CLEAR_NOTIFICATION_DETAILS });
};

/**
 * Asks whether a position lies in one of the agent's sectors. The callback gets the answer's body, an empty
 * record when none came; it is never called for those who see the manager's dashboard.
 */
export const validateSector =
  (
    lat: number,
    long: number,
    callback: (body: unknown, result: RestResult) => void = () => {},
  ): AppThunk<Promise<void>> =>
  async () => {
    if (checkUserPermission(AppConstants.TSM_DASHBOARD)) {
      return;
    }
    try {
      const result = await NetworkApiService.get(
        apiPath`${ServicePrefixes.MERCHANT_ONBOARDING}/v1/users/validate/sector?latitude=${lat}&longitude=${long}`,
      );
      callback(result.data, result);
    } catch (error) {
      void AppExceptionLogger.captureException('validateSector', error);
      toastFailure(error, getConfigErrorCodeMessage('GENERIC_ERROR'));
    }
  };
