import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { currentMerchantPhone } from './currentMerchantPhone';
import { OTPVerificationProvider, type PasscodeInputs } from './OTPVerificationProvider';
import { PasscodeDialog } from './PasscodeDialog';

export interface OTPVerificationProps
  extends Pick<PasscodeInputs, 'profileType' | 'onSuccess' | 'onCloseOTPModal' | 'storeCheckIn'> {
  /** The current merchant's phone when absent. */
  mobileNumber?: string;
}

/** The passcode that proves the merchant's presence; screens show it while the store's `openOTP` is set. */
export const OTPVerification = ({ mobileNumber, ...props }: OTPVerificationProps) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector((state) => state.otp.token);
  const isOpen = useAppSelector((state) => state.modal.openOTP);
  const merchantPhone = useAppSelector(currentMerchantPhone);
  const phoneNumber = mobileNumber || merchantPhone;

  const inputs = useLatest<PasscodeInputs>({ ...props, phoneNumber, token });
  const provider = useDataProvider(
    (life) => new OTPVerificationProvider(dispatch, () => inputs.current, life),
  );
  return (
    <PasscodeDialog provider={provider} isOpen={isOpen} endPoint={phoneNumber} hasToken={token !== ''} />
  );
};
