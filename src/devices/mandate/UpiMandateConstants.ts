/**
 * Holds the texts of the autopay pages and the codes their logic compares. The countdown matches
 * mandateSetupState against the first codes, and the provider switches on the refusal codes, so
 * these values must equal what the service sends, while the texts can change freely.
 */
const MANDATE_FAILED_MSG = 'Mandate failed, please ask the merchant to try from another bank account';

/**
 * The failure message stands under two names, one for the countdown and one for the failure page,
 * and comes from one constant so that both read alike.
 */
export const UpiMandateConstants = {
  UPI_MANDATE_STEPS: {
    MandateLanding: { headerTitle: 'Setup Autopay', buttonText: 'PROCEED TO AUTOPAY' },
    MandatePaymentQR: {
      headerTitle: 'Mandate Setup',
      stepTitle: 'Ask merchant to Setup Autopay on their bank account',
      buttonText: 'check status',
    },
  },
  SETUP_TEXT: 'Setup',
  QR_TEXT_MSG: 'Scan this QR code on merchant device to setup autopay',
  DEFAULT_ERROR: 'Error',
  MANDATE_CHECK_STATUS_TEXT: {
    MANDATE_STATUS_ATTEMPT_TEXT: 'Attempting to setup the mandate...',
    MANDATE_STATUS_PENDING_TEXT: 'Mandate pending',
  },
  MANDATE_FAILED_MSG,
  SUCCESS_TEXT: 'Autopay Mandate setup is completed successfully',
  FAILURE_TEXT: MANDATE_FAILED_MSG,
  MSG_SCREEN_BTN_TEXT: { CONTINUE: 'CONTINUE', RETRY: 'RETRY' },
  /** The states of a mandate, and the codes with which a setup is refused. */
  MANDATE_SETUP_STATUS: {
    SETUP_COMPLETED: 'SUCCESS',
    SETUP_FAILED: 'FAILED',
    SETUP_PENDING: 'PENDING',
    MANDATE_EXIST_FOR_CONTEXT: 'MANDATE_EXIST_FOR_CONTEXT',
    SUBSCRIPTION_NOT_FOUND: 'SUBSCRIPTION_NOT_FOUND',
    MANDATE_NOT_FOUND: 'MANDATE_NOT_FOUND',
    SERVICE_CLIENT_ERROR: 'SERVICE_CLIENT_ERROR',
    INTENT_EXPIRED: 'INTENT_EXPIRED',
    INTENT_ALREADY_EXISTS: 'INTENT_ALREADY_EXISTS',
    MMS_CLIENT_ERROR: 'MMS_CLIENT_ERROR',
  },
} as const;
