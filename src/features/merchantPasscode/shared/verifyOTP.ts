/*
 * Sends the typed passcode with its token to the service and tells the callback how it ended. A
 * right passcode first waits for the asking screen to be on top and only then sets the session
 * token, so that the callback already finds the session in place. A refusal passes on its text
 * and, if the service names one, the time to wait; an exception passes on a generic text.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { NetworkBridge } from '../../../net/NetworkBridge';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { successToStatus } from '../../../utils/object';
import { readFlag, readNumber, readText } from '../../../utils/read';
import type { PasscodeReceiver } from './sendOTP';

export interface PasscodeBody extends PasscodeReceiver {
  /** Of the passcode sent last. */
  token: string;
  otp: string;
}

/** Seconds during which the service takes no further tries. */
export interface RetryInfo {
  timeOut: number;
}

/**
 * Success comes as true alone; the text and the retry info go with a failure.
 */
export type OnVerified = (success: boolean, failureText?: string, retryInfo?: RetryInfo) => void;

/** Verifies the merchant's passcode; the session that it opens is the host's to carry. */
export const verifyOTP =
  (life: ScreenLife, body: PasscodeBody, callback: OnVerified = () => {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      dispatch({ type: ACTION_TYPE.BEGIN_AJAX_CALL });
      const path = `${ServicePrefixes.MERCHANT_ONBOARDING}/v3/fos-app/otp/verify`;
      const result = await NetworkApiService.post(path, body);
      // Says that the service has answered, not that the passcode was right. With success true and
      // verified false the callback hears of a failure, while the event below still counts the
      // request as a success.
      const isAnswered = readFlag(result.data, 'success');
      if (isAnswered && readFlag(result.data, 'data.verified')) {
        // Ends the loading before the wait below, which lasts for as long as another screen covers
        // this one.
        dispatch({ type: ACTION_TYPE.END_API_CALL });
        const sessionToken = readText(result.data, 'data.sessionToken');
        // Under another screen, or once the asking one has closed, the session would be another merchant's.
        if (await life.untilOnTop()) {
          if (sessionToken) NetworkBridge.setSessionToken(sessionToken);
          callback(true);
        }
      } else if (handleUnauthorizedCase(result)) {
        const timeOut = readNumber(result.data, 'context.retryAfter');
        // A retryAfter of 30 arrives as { timeOut: 30 }; with 0 the third argument is undefined,
        // so its presence alone means that there is a wait.
        callback(false, getErrorMsg(result), timeOut ? { timeOut } : undefined);
      }
      postBulkEvent(AnalyticsEvents.PASSCODE_VERIFIED, {
        status: successToStatus(isAnswered),
        profileType: body.profileType,
      });
      dispatch({ type: ACTION_TYPE.END_API_CALL });
    } catch (error) {
      void AppExceptionLogger.captureException('verifyOTP', error);
      callback(false, getConfigErrorCodeMessage('GENERIC_ERROR'));
      dispatch({ type: ACTION_TYPE.AJAX_CALL_ERROR });
    }
  };
