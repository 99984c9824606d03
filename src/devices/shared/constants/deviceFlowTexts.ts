/* Plan and consent. */

export const MERCHANT_QR_CODE_LABEL = 'Merchant QR code';
export const MAP_DEVICE_LABEL = 'Map device to';
export const SELECT_VARIANT = 'Select Variant';
export const SELECT_TONQUIL_VERSION = 'Select Tonquil Version';
export const SELECT_LANGUAGE_LABEL = 'Select Language';
/**
 * The agent reads Tonquil here, not the word in the constant's name; DAZEZADI_LINK_SUCCESS differs
 * in the same way.
 */
export const SELECT_DAZEZADI_PLAN_HEADER = 'Select Tonquil Plan';
export const CHOOSE_RENTAL_PLAN_LABEL = 'Choose Rental Plan';
export const LIMITED_PERIOD_OFFER = 'Limited Period Offer';
export const SETUP_FEES_TEXT = 'Setup Fee';
export const RENTAL_FEES_TEXT = 'Rental Fee';
export const VALIDITY_TEXT = 'Validity Window';
/**
 * Left unfinished, with a space at the end for the words joined on after it. Trimmed, "the " and
 * "Service" would run together as "theService".
 */
export const AGENT_CONSENT_TEXT = 'By providing the service activation code, the merchant agrees to the ';
export const SERVICE_TERMS_CONDITION_TEXT = 'Service Terms & Condition';
export const RESEND_SMS = 'Resend SMS';

/* SIM and activation. */

export const CHOOSE_SIM_TYPE = 'Choose SIM type';
/**
 * The capitals are in the text itself, as in RETRY and SKIP OTP, and do not depend on a style.
 */
export const SIM_SELECT_CONFIRM = 'CONFIRM';
export const SIM_ERROR = 'SIM Card Error';
/**
 * The two minutes are fixed words, unlike the placeholder in SB_ACTIVATION_LOADING_MSG, so a
 * changed waiting time does not reach them.
 */
export const ACTIVATION_TIMER_TEXT = 'The device may take upto 2 minutes to power on';
export const SB_CONFIRM_LED_TEXT = 'Please confirm only if the LED is blue as shown';
export const SB_CONFIRM_LED_HEADER = 'Are you sure the LED is blue?';
export const SB_CONFIRM_LED_DESCRIPTION = 'Kindly proceed only if the LED shown has turned blue';
export const ATTEMPTING_DEVICE_MSG = 'Attempting to activate the device...';
/** The reader fills in the placeholder. */
export const SB_ACTIVATION_LOADING_MSG =
  'Please wait while we attempt to contact the device. This may take upto <WAITING_TIME>. Please do not press back or close the app, as all the steps will need to be repeated.';

/* Status and success. */

export const BACK_PREVENT_MSG = 'Do not press back or close the app';
export const RETRY_TEXT = 'RETRY';
export const CHECK_STATUS_TEXT = 'CHECK STATUS';
export const CONGRATULATIONS_MSG = 'Congratulations!';
export const POS_LINK_SUCCESS = 'Your order is placed.';
/**
 * Claims a device that works, where POS_LINK_SUCCESS claims only a placed order: the two are not
 * interchangeable.
 */
export const DAZEZADI_LINK_SUCCESS = 'Your Tonquil is ready to use.';
/** A toast for an agent who has left before the answer: the order can still fail. */
export const SPEAKER_CONFIRMED = 'The speaker has been confirmed. Check later whether its order is complete.';

/* Payment. */

export const SB_MAPPING_PAYMENT_MSG = 'Please ask the merchant to scan the QR code and make a payment';

/**
 * Offers another payment, so it suits a payment known to have failed; for one that may have gone
 * through, LEAVE_FLOW_ALERT has its PAID_MESSAGE.
 */
export const PAYMENT_ERROR_SHEET = {
  TITLE: 'Payment Failed',
  MESSAGE: 'The payment was not completed. Would you like to cancel the deployment or try payment again?',
  BTN_PRIMARY: 'Try Payment Again',
  BTN_SECONDARY: 'Cancel deployment',
} as const;

/**
 * Has the four keys that askToLeaveFlow takes as its texts. There the secondary button runs the
 * leaving, so the label that cancels must stay in BTN_SECONDARY. Once the job may be paid, that
 * function shows LEAVE_FLOW_ALERT.PAID_MESSAGE in place of any MESSAGE handed to it.
 */
export const PAYMENT_ERROR_ALERT = {
  TITLE: 'Alert',
  MESSAGE:
    'If you click Cancel, the deployment will not be completed successfully and you will have to start the deployment from the beginning. Are you sure you want to cancel?',
  BTN_PRIMARY: "No, don't cancel",
  BTN_SECONDARY: 'Yes, cancel',
} as const;

/** On a step that refuses the back key. Whoever may have paid must not be asked to pay again. */
export const LEAVE_FLOW_ALERT = {
  TITLE: 'Alert',
  MESSAGE:
    'If you leave now, the job will not be completed and you will have to start it from the beginning. Are you sure you want to leave?',
  PAID_MESSAGE:
    'This job may already be done, or the merchant may already have paid. If you leave now, do not start it again or take another payment: check later how it has ended. Are you sure you want to leave?',
  BTN_PRIMARY: 'No, stay',
  BTN_SECONDARY: 'Yes, leave',
} as const;

/** In place of the request to restart the process. */
export const PAID_SESSION_EXPIRED =
  'Your session has expired. The merchant may already have paid: do not take another payment, but check later how this job has ended.';

/* Taking a device back. */

/** A toast for an agent who has left before the answer. */
export const PICKUP_REQUESTED = 'The merchant has agreed to the pickup, and it has been requested.';
export const UNABLE_TO_GET_OTP_FROM_MERCHANT_TEXT = 'Unable to get OTP from merchant? ';
/**
 * Ends open, with two spaces, for a remaining time to follow; SKIP_OTP_NOW_TEXT is the complete
 * sentence that needs none.
 */
export const SKIP_OTP_IN = 'You can skip OTP in  ';
export const SKIP_OTP_NOW_TEXT = 'You can skip OTP now';
export const SKIP_OTP_TEXT = 'SKIP OTP';
export const MARK_PICKED_UP_TEXT = 'Mark the items being picked up';
export const PICKUP_UP_ITEMS_TEXT = 'Picked-up Items';
export const UNCHECKED_ITEMS_TEXT = 'Unchecked Items';
export const SB_PICK_ITEM_NEEDS = 'Needs to be picked up';
export const NOTE = 'Note: ';
/**
 * Starts with a space of its own: put right after NOTE, which ends in one, it leaves two behind
 * the colon. The line break before "else" is part of the text.
 */
export const LIST_OF_ITEM_PICKUP_SIM_NOTES =
  ' Make sure SIM is available inside the device\nelse ask the merchant to return the SIM';
/**
 * The apostrophes here and in REVERSE_UNCHEKED_ITEMS_CONFIRM_MSG are curly, so a search or
 * comparison with a straight one finds neither.
 */
export const SB_REVERSE_UNCHECKED_LIST_MSG = 'You’ve confirmed merchant doesn’t have these items';
export const ARE_YOU_SURE_TEXT = 'Are you sure?';
export const REVERSE_UNCHEKED_ITEMS_CONFIRM_MSG =
  'Please confirm if the Merchant doesn’t have unchecked items.';
export const DAMAGE_DEGREE_CONFIRMATION = 'Damage details confirmation';
export const DAMAGE_DEGREE_CONFIRMATION_MESSAGE =
  'Please ensure the damage details are correct. You can not change it later';
export const UPLOAD_STORE_IMAGES = 'Upload store images';
/**
 * A text of its own, not derived from the plural above, so a new wording has to be made in both.
 */
export const UPLOAD_STORE_IMAGE = 'Upload store image';
