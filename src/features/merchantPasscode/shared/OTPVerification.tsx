/*
 * Shows the passcode dialog for the phone number that a passcode was asked for, and nothing while
 * there is none. The token comes from the store, the remaining inputs from the props, and both
 * reach the provider through one getter.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { useAskedPhone } from './askedPasscode';
import { OTPVerificationProvider, type PasscodeInputs } from './OTPVerificationProvider';
import { PasscodeDialog } from './PasscodeDialog';

type OTPVerificationProps = Omit<PasscodeInputs, 'phoneNumber' | 'token'>;

const AskedPasscode = (props: Omit<PasscodeInputs, 'token'>) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector((state) => state.otp.token);
  // The provider reads these when it acts, not when it is built, so a token replaced by a resend
  // is the one that gets verified.
  const inputs = useLatest<PasscodeInputs>({ ...props, token });
  const provider = useDataProvider(
    (life) => new OTPVerificationProvider(dispatch, () => inputs.current, life),
  );
  return <PasscodeDialog provider={provider} isOpen endPoint={props.phoneNumber} hasToken={token !== ''} />;
};

/** The passcode that proves the merchant's presence. It shows once `sendOTP` has sent one for this `life`. */
export const OTPVerification = (props: OTPVerificationProps) => {
  const phoneNumber = useAskedPhone(props.life);
  return phoneNumber === undefined ? null : <AskedPasscode {...props} phoneNumber={phoneNumber} />;
};
