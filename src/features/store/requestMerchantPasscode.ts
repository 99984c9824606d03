import { AppConstants } from '../../constants/AppConstants';
import { UserContext } from '../../context/UserContext';
import type { ScreenLife } from '../../navigation/ScreenLife';
import type { AppThunk } from '../../store/AppStore';
import { readFlag } from '../../utils/read';
import { sendOTP } from '../merchantPasscode/shared/sendOTP';

export const mayBypassPasscode = (): boolean =>
  readFlag(UserContext.getInstance().getUserInfo(), 'passcodeBypassAllowed');

/** Has a servicing passcode sent for a screen that shows the passcode modal. Resolves to whether it was sent. */
export const requestMerchantPasscode =
  (life: ScreenLife, source: string, phoneNumber: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    let isSent = false;
    await dispatch(
      sendOTP(life, source, { phoneNumber, profileType: AppConstants.SERVICER }, (success) => {
        isSent = success;
      }),
    );
    return isSent;
  };
