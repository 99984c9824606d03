/*
 * Gets a merchant's consent in two steps: askForConsent sends the passcode, and acknowledgeConsent
 * records the document agreed to. The caller has to verify the passcode in between, as nothing
 * here checks it.
 */
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { AppStore } from '../../../store/AppStore';
import { sendOTP } from '../../merchantPasscode/shared/sendOTP';
import { consentDocAcknowledge } from '../../onboarding/shared/actions/merchantKycActions';
import type { MerchantFacts } from '../merchantFacts';
import { toastIfUntold } from './kycFlow';

export interface Consent {
  /** For the passcode's event. */
  source: string;
  profileType: string;
  consentDoc: string;
}

/** Has the passcode sent by which the merchant agrees. */
export const askForConsent = (
  life: ScreenLife,
  { phoneNumber }: MerchantFacts,
  { source, profileType }: Consent,
): Promise<void> => AppStore.dispatch(sendOTP(life, source, { phoneNumber, profileType }));

/** Records the consent once its passcode is verified. */
export const acknowledgeConsent = (
  { merchantId }: MerchantFacts,
  { consentDoc }: Consent,
  onReported: (success: boolean, error: unknown) => void,
): Promise<unknown> =>
  AppStore.dispatch(
    consentDocAcknowledge(merchantId, consentDoc, (success, error) => {
      // Only a failure can raise a toast. The callback hears both outcomes, so callers need not
      // show the error themselves.
      if (!success) toastIfUntold(error);
      onReported(success, error);
    }),
  );
