import { postBulkEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppServerTime } from '../context/AppServerTime';
import { UserContext } from '../context/UserContext';
import { Biometric } from '../host/Biometric';

const close = (): void => UserContext.getInstance().setBioMetricExpires(0);

/** Asks for the host's biometric prompt at most once per window. */
export const BiometricGate = {
  authenticate(seconds: number): void {
    const left = UserContext.getInstance().getBioMetricExpires() - AppServerTime.getAppDate().getTime();
    // A window that seems far too long was opened on a clock that ran ahead: the prompt would stay away for days.
    if (left <= 0 || left > 2 * seconds * 1000) {
      BiometricGate.callBridgeAuthenticate(seconds);
    }
  },

  /** The window opens with the request; what follows a refused prompt is the host's to decide. */
  callBridgeAuthenticate(seconds: number): void {
    postBulkEvent(AnalyticsEvents.BIOMETRIC_AUTHENICATE_CALLED);
    Biometric.authenticate();
    UserContext.getInstance().setBioMetricExpires(AppServerTime.getAppDate().getTime() + seconds * 1000);
  },

  logout: close,
  onAppClosed: close,
};
