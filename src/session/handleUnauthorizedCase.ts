import { ROUTERS } from '../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../errors/errorHandler';
import { showLongToast } from '../host/toast';
import { isAskerAway } from '../net/sessionRefusals';
import { NavigationHelper } from '../routing/NavigationHelper';
import { getObjectValue } from '../utils/object';
import { TimerDataProvider } from './TimerDataProvider';

export const isWrongStage = (result: unknown): boolean => {
  const errorMsg = getObjectValue(result, 'error.errorMsg');
  return Boolean(errorMsg) && errorMsg === getConfigErrorCodeMessage('INVALID_ONBOARDING_STAGE');
};

/** False when the failure has been dealt with here, true when the caller goes on with its own handling. */
export const handleUnauthorizedCase = (result: unknown): boolean => {
  const errorMsg = getObjectValue(result, 'error.errorMsg');
  if (typeof errorMsg !== 'string' || !errorMsg) return true;

  if (errorMsg === getConfigErrorCodeMessage('SMS_VERIFICATION_EXPIRED')) {
    showLongToast(errorMsg);
    new TimerDataProvider().clearTimer();
    return false;
  }
  if (isWrongStage(result)) {
    showLongToast(errorMsg);
    // A late refusal says nothing about the screen that is on top by now.
    if (!isAskerAway(result)) NavigationHelper.replace(ROUTERS.ReviewDetails, {});
    return false;
  }
  return true;
};
