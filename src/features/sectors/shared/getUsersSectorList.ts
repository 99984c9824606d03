import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { toastFailure } from '../../../errors/getErrorMsg';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { getObjectValue } from '../../../utils/object';
import { readFlag } from '../../../utils/read';

/** Loads the signed-in agent's sectors into the store; an empty list replaces the old one too. */
export const getUsersSectorList =
  (onDone: (success: boolean) => void = () => {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const result = await NetworkApiService.get(
        `${ServicePrefixes.MERCHANT_ONBOARDING}/v3/fos-app/merchant/sector`,
      );
      const sectorList = getObjectValue(result.data, 'data');
      if (readFlag(result.data, 'success') && Array.isArray(sectorList)) {
        dispatch({ type: ACTION_TYPE.LOAD_SECTOR_LIST, sectorList });
        onDone(true);
      } else if (handleUnauthorizedCase(result)) {
        toastFailure(result);
        onDone(false);
      }
      dispatch({ type: ACTION_TYPE.END_API_CALL });
    } catch (error) {
      void AppExceptionLogger.captureException('getUsersSectorList', error);
    }
  };
