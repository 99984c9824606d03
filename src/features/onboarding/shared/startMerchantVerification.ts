import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { SessionUpdate } from '../../../host/SessionUpdate';
import { ZorvaneVerified } from '../../../host/ZorvaneVerified';

export const ZvWorkflowConstants = {
  WORKFLOW_TYPE: 'MERCHANT_ONBOARDING_VERIFICATION',
  AGENT_ONBOARDING_WORKFLOW_TYPE: 'AGENT_ONBOARDING_VERIFICATION',
  WORKFLOW_CLIENT: 'ZUB',
} as const;

interface MerchantVerification {
  /** As the service issued it. */
  verificationId: string;
  merchantId: string;
  phoneNumber: string;
  /** The agent's role towards the merchant. */
  role: 'ACQUIRER' | 'SERVICER';
  /** The host opens it when its journey ends. */
  returnRoute: string;
  /** JSON text that comes back as that route's `meta`. */
  extras?: string;
}

const wholeSetting = (key: 'OTP_LENGTH' | 'OTP_RETRY_INTERVAL'): number =>
  Number.parseInt(String(getGeneralConfigValue(GeneralConfigKeys[key])), 10) || Number(AppConstants[key]);

/** Hands a merchant over to the host's identity verification. Throws when the host lacks it. */
export const startMerchantVerification = ({
  verificationId,
  merchantId,
  phoneNumber,
  role,
  returnRoute,
  extras = '',
}: MerchantVerification): void => {
  SessionUpdate.init(phoneNumber, role, wholeSetting('OTP_LENGTH'), wholeSetting('OTP_RETRY_INTERVAL'));
  ZorvaneVerified.startKyc(
    ZvWorkflowConstants.WORKFLOW_TYPE,
    verificationId,
    'zub',
    merchantId,
    returnRoute,
    extras,
  );
};
