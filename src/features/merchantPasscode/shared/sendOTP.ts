/*
 * Requests a passcode and, when the answer holds both the success flag and a token, passes token
 * and phone number on to awaitPasscode, which opens the dialog. The promise only says that the
 * request is over; the outcome goes to the callback or into a toast. BEGIN_AJAX_CALL is matched by
 * END_API_CALL after an answer and by AJAX_CALL_ERROR after an exception.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { successToStatus } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { awaitPasscode } from './askedPasscode';

/**
 * Posted as it is, so a field added here reaches the service too.
 */
export interface PasscodeReceiver {
  phoneNumber: string;
  profileType: string;
}

/** Has a passcode sent to the merchant's phone and opens the modal on the asking screen, once that is on top. */
export const sendOTP =
  (
    life: ScreenLife,
    source: string,
    body: PasscodeReceiver,
    callback: (success: boolean, result: RestResult) => void = () => {},
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      dispatch({ type: ACTION_TYPE.BEGIN_AJAX_CALL });
      const path = `${ServicePrefixes.MERCHANT_ONBOARDING}/v3/fos-app/otp/send`;
      const result = await NetworkApiService.post(path, body);
      const isSent = readFlag(result.data, 'success');
      const token = readText(result.data, 'data.token');
      // A success without a token takes the other branch, since verifyOTP has to send that token
      // back.
      if (isSent && token) {
        // The dialog waits until the screen is on top, so callback(true) may run before it opens.
        life.whenOnTop(() => dispatch(awaitPasscode(life, body.phoneNumber, token)));
        callback(true, result);
      } else if (handleUnauthorizedCase(result)) {
        callback(false, result);
        toastFailure(result);
      }
      dispatch({ type: ACTION_TYPE.END_API_CALL });
      postBulkEvent(AnalyticsEvents.GENERATE_PASSCODE, {
        status: successToStatus(isSent),
        source,
        profileType: body.profileType,
      });
    } catch (error) {
      // The callback is not run from here; the toast is what tells of the exception.
      toastFailure(error, getConfigErrorCodeMessage('GENERIC_ERROR'));
      void AppExceptionLogger.captureException('sendOTP', error);
      dispatch({ type: ACTION_TYPE.AJAX_CALL_ERROR });
    }
  };
