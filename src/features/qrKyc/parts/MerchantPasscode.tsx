import { useAppSelector } from '../../../store/storeHooks';
import type { OTPVerificationProps } from '../../merchantPasscode/shared/OTPVerification';
import { OTPVerification } from '../../merchantPasscode/shared/OTPVerification';

/** The passcode dialog of a screen. The one that renews an expired session is another, and proves no consent. */
export const MerchantPasscode = (props: OTPVerificationProps) => {
  const isAsked = useAppSelector(({ modal }) => modal.openOTP && !modal.openSessionExpired);
  return isAsked ? <OTPVerification {...props} /> : null;
};
