import { postBulkEvent } from '../../analytics/postEvent';
import { saveData } from '../../config/core/KeyValueStore';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { DeviceContext } from '../../context/DeviceContext';
import { UserContext } from '../../context/UserContext';
import type { ScreenLife } from '../../navigation/ScreenLife';
import { NetworkBridge } from '../../net/NetworkBridge';
import { LoginHandler } from '../../session/LoginHandler';
import { startSession } from '../../session/startSession';
import { getObjectValue } from '../../utils/object';
import { LoginConstants } from './LoginConstants';
import { LoginDataProvider, type LoginSetters } from './LoginDataProvider';
import { LoginDataSource } from './LoginNetworkHelper';

export interface OtpParams {
  phoneNumber: string;
  /** Of the passcode sent last: a resend replaces it. */
  otpToken: string;
}

/** Verifies the passcode and hands the agent's session to the host. */
export class LoginOtpDataProvider extends LoginDataProvider {
  constructor(
    private readonly readParams: () => OtpParams,
    private readonly otpSetters: LoginSetters & { setOtp: (otp: string) => void },
    life: ScreenLife,
  ) {
    super(otpSetters, life);
  }

  async verifyOtp(otp: string): Promise<void> {
    const { phoneNumber, otpToken } = this.readParams();
    const { deviceId = '', deviceContext = '' } = DeviceContext.getInstance().getDeviceInfo();
    await this.request({
      failureEvent: AnalyticsEvents.AGENT_LOGIN_OTP_ERROR,
      send: () => {
        postBulkEvent(AnalyticsEvents.AGENT_LOGIN_OTP_VERIFY_CLICK);
        return LoginDataSource.login({
          phoneNumber,
          token: otpToken,
          otp,
          type: 'OTP',
          gaskelProfile: 'ZUB_OTP',
          deviceFingerprint: deviceId,
          clientContext: deviceContext,
        });
      },
      accept: async (body) => {
        await this.onLoginSuccess(getObjectValue(body, 'data'));
        return true;
      },
      onFailure: () => this.otpSetters.setOtp(''),
    });
  }

  async onLoginSuccess(data: unknown): Promise<void> {
    const read = (field: string): string => String(getObjectValue(data, field) ?? '');
    const userId = read('userId');
    const token = read('token');
    const prefix = read('prefix');
    if (!userId || !token || !prefix) {
      this.showError(LoginConstants.INVALID_USER_ID);
      return;
    }
    await NetworkBridge.saveJWTToken(token, read('refreshToken'));
    await NetworkBridge.setAuthPrefix(prefix);
    await NetworkBridge.loginTask(userId);
    await saveData(AppConstants.LOGIN_STATUS, { isLoggedIn: { isLoggedIn: true, agentId: userId } });
    startSession(userId);
    // Who has just signed in is not asked for the fingerprint as well.
    UserContext.getInstance().setIsFirstTimeLogin(true);
    // The button must not come back meanwhile: a second press would send the used passcode and report a failure.
    await LoginHandler.processUserLogin();
  }
}
