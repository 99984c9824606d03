/* Activation and errors, in every speaker flow. */

export const DEFAULT_ERROR = 'Error';
export const DEVICE_ERROR = 'Device Error';
export const DEVICE_QR_ERROR_MSG = 'Please make sure that the QR code belongs to the same device';
export const SCAN_SUCCESS = 'Scan successfull';
/**
 * The survey's back handler shows this as a toast when the agent leaves an unsent form, as long as
 * there have been fewer than 2 unanswered tries and the page is not known to be down.
 */
export const SURVEY_FORM_MANDATORY = 'This survey is mandatory. Please fill up the form to continue.';
/** Once the survey could not be opened or sent twice. */
export const SKIP_SURVEY_ALERT = {
  TITLE: 'Alert',
  MESSAGE: 'The survey is not available at the moment. You can try once more, or finish without it.',
  BTN_PRIMARY: 'Try once more',
  BTN_SECONDARY: 'Finish',
} as const;
export const CONTINUE_BTN = 'CONTINUE';
export const SIM_ERROR_BODY =
  'Looks like the SIM card doesn`t belongs from the inventory. Please insert a SIM from your inventory';

/* Waiting: the reader fills in the placeholder. */

export const SB_CREATE_ORDER_LOADING_MSG =
  'Please wait while we attempt to activate the service. This may take upto <WAITING_TIME>. Please do not press back or close the app, as payment may need to be repeated in case of failure.';
// biome-ignore lint/suspicious/noTemplateCurlyInString: the reader replaces this placeholder
export const SECS = '(${sec}s)';

/* Landing, benefits and deployment. */

export const SB_INTRODUCING_TEXT = 'Zorvane Tonquil';
export const SB_INTRODUCING_DESCRIPTION = 'Never miss a payment with Zorvane Tonquil';
export const SB_BENEFITS = 'Tonquil Benefits';
export const SB_BENEFITS_HEADER = 'Key Benefits of Tonquil';
export const SB_BENEFITS_DESCRIPTION =
  'Don’t forget to remind our merchants about these key benefits of Tonquil';
/**
 * Ends in an open phrase and a space, so the recipient can be appended directly. The code length
 * of 5 is part of the words here and in several texts of SbServiceTexts, so a new length means
 * editing each one.
 */
export const VERIFY_OTP_MSG = 'Please enter the 5 digit service activation code sent to the ';
export const INVALID_REGISTRATION_ID = 'Invalid Registration Id';
export const DEVICE_ENABLE_MSG = 'Attempting to enable the device...';
export const SETUP_FEE_PAID = 'Payment is successful. Tonquil is ready for use';
/**
 * Despite the name this is a request to fill in the form: openSbSurvey passes it as the toast that
 * shows when the deployment survey opens.
 */
export const PAYMENT_SUCCESS = 'Please fill the form to complete the deployment.';
/**
 * Stops before the time and has no space at its end, so the remaining time needs a separator or an
 * element of its own.
 */
export const ORDER_CHECK_STATUS_TEXT = 'Mapping will fail if not completed in';
/**
 * The 24 hours are written into the sentence and not taken from a setting, so a changed reversal
 * period has to be changed here as well.
 */
export const SB_ORDER_FAILED_MSG =
  'The device could not be activated. The same device & SIM card can be reused for deployment. The payment for the merchant, if debited, will be reversed within 24 hours.';

/** "<b>" switches bold on and off; `icon` names a drawing of the icon registry. */
export const SB_BENEFITS_LIST = [
  { text: 'Tonquil helps in <b>preventing fraud<b>', icon: 'SbPreventFraud' },
  { text: 'Last <b>transaction replay<b>', icon: 'SbLastReplay' },
  { text: '<b>Battery<b> life that lasts upto <b>4 days<b>', icon: 'SbBatteryLife' },
  { text: '<b>Multiple language<b> support', icon: 'SbMultiLanguages' },
  { text: 'Multiple <b>plans<b> and special <b>offers<b>', icon: 'SbMultiPlans' },
] as const;

/* Ordering and fulfilment. */

export const DAZEZADI_TIMER_MSG = 'The page will automatically timeout in';
/**
 * Word for word the same as REVERSE_PICKUP_PENDING_INLINE_TEXT in SbServiceTexts, but a constant
 * of its own: an edit to one does not reach the other.
 */
export const CREATE_ORDER_PENDING_INLINE_TEXT =
  'Please don’t go back or close the app while we get the status. It may take a few seconds';
export const CREATE_ORDER_FAILED_TEXT = 'Order create failed';
export const CHECK_ORDER_LOADING_TEXT = 'Checking order create status...';
export const DEVICE_MAPPING_ATTEMPT_MSG = 'Attempting to map the device...';
/**
 * The space at the end separates the label from the status that follows; trimming it would run the
 * two together.
 */
export const ORDER_STATUS_TEXT = 'Order Status: ';
export const NO_ORDERS_TO_FULFILL = 'No orders to fulfill';
/**
 * First part of a longer message. Followed by the next two constants it reads "Ask merchant to
 * order Tonquil from Zorvane business app. Ask them to install app if they don’t have it", with
 * the spaces between the parts coming from the first and the third.
 */
export const ASK_MERCHANT_TO_ORDER_TONQUIL_FROM = 'Ask merchant to order Tonquil from ';
/**
 * Carries the full stop of the sentence that the constant before it begins, so it does not fit in
 * the middle of another sentence.
 */
export const ZORVANE_FOR_BUSINESS_APP = 'Zorvane business app.';
export const ASK_THEM_TO_INSTALL_APP_IF_THEY_DONT_HAVE_IT =
  ' Ask them to install app if they don’t have it \n';
export const MERCHANT_DOES_NOT_HAVE_SMARTPHONE_TEXT = 'Merchant does not have a smartphone?';
export const MERCHANT_DOES_NOT_HAVE_SMARTPHONE_DESCRIPTION =
  'Please contact your merchant to have a smartphone to download the Zorvane business app.';
/**
 * Has a space at both ends, which lets it stand between two other pieces of text without extra
 * separators.
 */
export const YOU_CAN_DEPLOY_TONQUIL_TEXT = ' You can deploy Tonquil via your Zub app ';
export const OKAY_UNDERSTAND = 'OKAY, UNDERSTAND';
/**
 * The keys have underscores and the values are the labels as shown, so code that compares a
 * pressed label must use the value: 'TRY AGAIN', not 'TRY_AGAIN'.
 */
export const SBORDER_BTNS = { TRY_AGAIN: 'TRY AGAIN', CHECK_AGAIN: 'CHECK AGAIN' } as const;

/* SIM and device replacement. */

export const SIM_CARD_TYPE = 'SIM Card Type';
export const SIM_REPLACEMENT_OTP_TEXT =
  'EEntering the OTP is needed to confirm merchant consent for Sim-replacement.';
export const SB_REPLACEMENT_REASON_FOR_PICKUP_TEXT = 'Reason for Pickup';
export const MAPPED_TO = 'Mapped to';
/**
 * Brings its own colon and space, unlike MAPPED_TO above, which leaves the separator to the
 * layout.
 */
export const VOICE_LANGUAGE = 'Voice Language: ';
export const RENTAL_PLAN = 'Rental Plan';
export const SET_UP_FEE = 'Set-up Fee';
export const RENTAL_FEE = 'Rental fee';
export const TQ_REPLACEMENT_VALUE =
  ' Current Tonquil plan will continue, merchant will not have to pay set-up fee again';
export const SB_REPLACEMENT_ATTEMPT_MSG = 'Attempting to replacement device...';
export const SB_REPLACEMENT_PICKUP_FAILED_MSG = 'Replacement could not be completed';
/**
 * Handed to followUp together with the move to the success screen once the SIM replacement has
 * been confirmed.
 */
export const SIM_REPLACED = 'SIM Card Replaced successfully';
/**
 * The line break is part of the text and puts the congratulation on a line of its own.
 */
export const REPLACEMENT_SUCCESS_MSG = 'Congratulations!\nYour Tonquil is successfully replaced';

/* Questions that other features ask. */

export const CLOSE_BUTTON = {
  HEADER: 'Are you sure you want to exit?',
  TEXT: 'All unsaved changes will be lost if you leave this page.',
  OK: 'OK',
  CANCEL: 'CANCEL',
} as const;
