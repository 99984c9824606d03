/**
 * Constants of the KYC screens, with nested objects frozen separately because Object.freeze is
 * shallow. WORK_FLOW_TYPE goes to the host and analytics, not to the display.
 */
export const UserKycTexts = Object.freeze({
  KYC_INFO_TEXTS: Object.freeze({
    TITLE_TEXT: 'Complete your KYC to unlock new tasks and earn more',
    INFO_TEXT1: 'Please Note: ',
    INFO_TEXT2: 'Keep your Aadhaar card ready for completing the KYC. ',
    INFO_TEXT3: 'Ensure that the Aadhaar is linked to your mobile number for OTP validation',
  }),
  BUTTON_TEXT: 'Complete KYC',
  NAV_HEADER: 'Complete KYC',
  WORK_FLOW_TYPE: 'ZUB_AGENT_ONBOARDING_VERIFICATION',
  KYC_STATUS: Object.freeze({ PENDING: 'PENDING' }),
});
