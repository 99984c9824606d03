/*
 * Runs one KYC upgrade from the menu: it asks the service for a verification id, records the
 * attempt, and starts the host's verification with that id. A refused or unusable answer ends in a
 * toast, and so does a host call that throws.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { getObjectValue } from '../../../utils/object';
import { readText } from '../../../utils/read';
import {
  startMerchantVerification,
  ZvWorkflowConstants,
} from '../../onboarding/shared/startMerchantVerification';
import { isSuccess } from '../readFields';
import { ServiceOptionNetworkHelper } from '../shared/ServiceOptionNetworkHelper';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { ServiceOptionTexts } from './serviceRows';

/** Has the service open a KYC upgrade, and hands the merchant to the host's verification, which returns to the menu. */
export const initiateKycUpgrade = async (
  life: ScreenLife,
  { merchantId, storeId }: StoreIds,
  phoneNumber: string,
): Promise<void> => {
  const type = ServiceOptionTexts.MERCHANT_ONBOARDING_VERIFICATION;
  const result = await ServiceOptionNetworkHelper.initiateKycUpgrade({
    merchantId,
    type,
    appVersion: AppConstants.APP_VERSION,
    workflowClient: ZvWorkflowConstants.WORKFLOW_CLIENT,
  });
  const workflowId = getObjectValue(result.data, 'workflowId');
  // Posted before the outcome is checked, so refused attempts are recorded too.
  postBulkEvent(AnalyticsEvents.SERVICE_OPTIONS_ZV_SERVICE_WORKFLOW_INIT, { workflowId, merchantId, type });

  const verificationId = readText(result.data, 'data.verificationId');
  // A success without a verification id counts as a failure, since the host would have nothing to
  // start with.
  if (!isSuccess(result) || !verificationId) {
    toastFailure(result);
    return;
  }
  // The agent may have left during the request, and the host's verification must not then cover
  // another screen.
  if (!life.isOnTop) return;
  try {
    startMerchantVerification({
      verificationId,
      merchantId,
      phoneNumber,
      role: AppConstants.SERVICER,
      returnRoute: ROUTERS.ServiceOptions,
      extras: JSON.stringify({ merchantId, currentStoreId: storeId }),
    });
  } catch (error) {
    // Logging is not awaited, so the toast does not wait for it.
    void AppExceptionLogger.captureException('initiateKycUpgrade', error);
    toastFailure(error);
  }
};
