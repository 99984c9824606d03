import { postEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { DeviceContext } from '../../context/DeviceContext';
import { getErrorMsg } from '../../errors/getErrorMsg';
import { LoginErrorMessages } from '../../errors/LoginErrorMessages';
import type { ScreenLife } from '../../navigation/ScreenLife';
import type { RestResult } from '../../net/types';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { OneAtATime } from '../../utils/OneAtATime';
import { getObjectValue } from '../../utils/object';
import { readFlag } from '../../utils/read';
import { LoginDataSource } from './LoginNetworkHelper';

export interface LoginSetters {
  setShowError: (showError: boolean) => void;
  setErrorMsg: (errorMsg: string) => void;
  setOtpLoader: (otpLoader: boolean) => void;
}

interface LoginRequest {
  send: () => Promise<RestResult>;
  /** Takes the body of a successful answer; false when it lacks what is needed. */
  accept: (body: unknown) => Promise<boolean>;
  failureEvent: string;
  onFailure?: () => void;
}

/** Asks for a passcode for the agent's number. */
export class LoginDataProvider {
  private readonly requests = new OneAtATime((isBusy) => this.setters.setOtpLoader(isBusy));

  constructor(
    private readonly setters: LoginSetters,
    private readonly life: ScreenLife,
  ) {}

  async loginInitiate(phoneNumber: string): Promise<void> {
    if (!AppConstants.MOBILE_REGEX.test(phoneNumber)) {
      this.showError(AppConstants.INVALID_PHONE_NUMBER);
      return;
    }
    await this.request({
      failureEvent: AnalyticsEvents.ZUB_LOGIN_FAILED,
      send: () =>
        LoginDataSource.loginInitiate({
          endpoint: phoneNumber,
          type: 'OTP',
          gaskelProfile: 'ZUB_OTP',
          deviceFingerprint: DeviceContext.getInstance().getDeviceInfo().deviceId ?? '',
          channelType: 'SMS',
        }),
      accept: async (body) => {
        const otpToken = getObjectValue(body, 'data.token');
        if (!otpToken) return false;
        this.hideError();
        this.life.whenOnTop(() =>
          NavigationHelper.navigate(ROUTERS.LoginVerifyOtp, { phoneNumber, otpToken }),
        );
        return true;
      },
    });
  }

  hideError(): void {
    this.setters.setShowError(false);
  }

  protected showError(errorMsg: string): void {
    this.setters.setErrorMsg(errorMsg);
    this.setters.setShowError(true);
  }

  /** One request at a time: the keyboard's submit key works while the button is hidden. */
  protected request(request: LoginRequest): Promise<void> {
    return this.requests.run(() => this.carryOut(request));
  }

  private async carryOut({ send, accept, failureEvent, onFailure }: LoginRequest): Promise<void> {
    let result: RestResult | undefined;
    let isAccepted = false;
    try {
      result = await send();
      isAccepted = readFlag(result.data, 'success') && (await accept(result.data));
    } catch {
      result = undefined;
    }
    if (isAccepted) return;
    onFailure?.();
    this.showError(getErrorMsg(result, LoginErrorMessages.GENERIC_ERROR));
    const error = result?.error;
    postEvent(failureEvent, {
      bulk: false,
      eventData: {
        statusCode: error?.statusCode,
        code: getObjectValue(error?.errorData, 'code') ?? undefined,
      },
    });
  }
}
