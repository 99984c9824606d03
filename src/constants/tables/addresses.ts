import { deploymentSettings, imageUrl } from '../deploymentSettings';

export const addresses = {
  BANK_IMAGE_URL: imageUrl('/images/banks/96/96/'),
  NO_EMAIL: deploymentSettings.PLACEHOLDER_EMAIL,
  HELP_SECTION: deploymentSettings.TRAINING_URL,
  DAZEZADI_CONSENT_TnC_LINK: deploymentSettings.SPEAKER_TERMS_URL,
  DAZEZADI_DEMO_LINK: deploymentSettings.SPEAKER_DEMO_URL,
  POS_DEMO_LINK: deploymentSettings.CARD_MACHINE_DEMO_URL,
  POS_CONSENT_TnC_LINK: deploymentSettings.CARD_MACHINE_TERMS_URL,
  ZORVANE_BUSINESS_IVR_NUMBER: deploymentSettings.MISSED_CALL_NUMBER,
  RATE_CARD_IMAGE_URI: imageUrl('/images/zub/pos/500/667/rate-card.png'),
  SB_MAPPING_BRANDING_IMAGE: imageUrl('/images/zub/tq/500/500/branding.png'),
  EXTERNAL_APP_DEEPLINK: deploymentSettings.INVOICING_APP_URL,
  VIEW_TICKETS_LINK: deploymentSettings.TICKETS_SITE_URL,
  ERROR_IMAGE_URL: imageUrl('/images/zub/1120/480/error.png'),
  SOS_IMAGE: imageUrl('/images/zub/96/96/sos.png'),
  /** The token comes with the live setting of this name only. */
  VENDOR_META: deploymentSettings.WAREHOUSE_PAGE,
} as const;
