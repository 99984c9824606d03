/* Service, language change and ping test. */

export const SB_DEVICE_SERVICE = {
  SbServiceScanQR: {
    headerTitle: 'Scan QR',
    buttonText: 'Scan QR',
    stepTitle: 'Please select which QR code you are scanning and click on "Scan QR"',
    chooseQrTypeText: 'Choose QR type',
    confirmText: 'CONFIRM',
    scanHeaderTitle: 'Scan Device QR',
  },
  DazezAdiDetails: {
    headerTitle: 'Tonquil',
    sectionTitles: {
      dazezAdiDetails: 'Tonquil Details',
      planDetails: 'Plan Details',
      deviceSettings: 'Device Settings',
    },
    sectionItemLabels: {
      serialNo: 'Serial Number',
      firmwareVersionNo: 'Firmware Version',
      deploymentDate: 'Deployment Date',
      merchantQR: 'Merchant QR',
      merchantId: 'Merchant ID',
      simNo: 'SIM Card Number',
      deviceMapped: 'Device Mapped',
      yourPlan: 'Your Plan',
      nextBillDate: 'Next Bill date',
      prevBillDate: 'Previous Bill date',
      billingPeriod: 'Billing Period',
      deviceLanguage: 'Device Language',
      troubleShoot: 'Troubleshoot',
    },
    langSelectionModalTitle: 'Select a Language',
    requestOtpText: 'Request Otp',
  },
  VerifyNumber: {
    headerTitle: 'Verify Mobile Number',
    languageChange: {
      title: 'Verify 5 digit OTP to confirm the language change.',
      otpVerifySuccessMsg: 'Otp Verified and language change request is successfull',
      note: '',
      verifyOtpMsg: 'Please verify the 5 digit OTP number sent to the ',
    },
    buttonText: 'Confirm Otp',
    resendSmsText: 'Resend SMS',
  },
  SbTroubleShoot: { headerTitle: 'Troubleshooting' },
} as const;

export const SB_CHANGE_LANGUAGE_NOTE =
  'Your request for switching device language change is in progress and may take a few hours.';
/**
 * Repeats chooseQrTypeText of SB_DEVICE_SERVICE.SbServiceScanQR as a separate constant, so a new
 * wording has to be made in both places.
 */
export const CHOOSE_QR_TYPE = 'Choose QR type';
/**
 * Mixed case, while SB_VARIANT_META holds 'TONQUIL 1.0' for the same variant. The two are for
 * display and do not compare as equal.
 */
export const TQ1 = 'Tonquil 1.0';
export const TQ2 = 'Tonquil 2.0';
export const PING_ATTEMPT_MSG = 'Attempting to initiate ping...';
/**
 * The same words as DAZEZADI_TIMER_MSG in SbFlowTexts. The time is left out and there is no space
 * at the end, so whoever shows it supplies both.
 */
export const PING_ATTEMPT_TIMEOUT_MSG = 'The page will automatically timeout in';

/* Reverse pickup and its cancellation fee. */

export const REASON_FOR_PICKUP_TEXT = 'Device Status';
export const SB_DEVICE_ID_TEXT = 'Dazezadi Device ID';
/**
 * A finished sentence, unlike verifyOtpMsg under VerifyNumber, which breaks off for a number to
 * follow. Appending one here would not read well.
 */
export const SB_REVERSE_VERIFY_OTP_TEXT = 'Please verify the 5 digit OTP number sent to the mobile number';

/**
 * Tells the agent what entering the code sets off, namely that billing stops and open charges come
 * out of the next settlement. It has to stay in step with what the service does at that point.
 */
export const SB_REVERSE_VERIFY_OTP_DESCRIPTION =
  'On entering the OTP, billing for the device will be stopped. Any charges as applicable will be recovered from the next settlement.';
export const SKIP_OTP_LIMIT_REACHED_TEXT = 'Skip OTP limit reached!';
/**
 * States the waiting time of 24 hours in words. No constant feeds it, so a different limit period
 * needs an edit here.
 */
export const SKIP_OTP_LIMIT_REACHED_DESCRIPTION =
  'You have exhausted the maximum number of reverse pickups allowed without OTP. Please try after 24 hours.';
export const SB_RVP_CANCELLATION_PLAN_TITLE = 'Cancellation Fee';
export const SB_RVP_CANCELLATION_PLAN_OFFER_TEXT = 'Offer Applied';
export const NO_PLAN_FOUND = 'No cancellation plan has been set for this merchant.';
/**
 * The line break and space at the end push whatever is appended onto a new line.
 */
export const REVERSE_PICKUP_PENDING_TEXT = 'Attempting to reverse pickup...\n ';
export const REVERSE_PICKUP_PENDING_INLINE_TEXT =
  'Please don’t go back or close the app while we get the status. It may take a few seconds';
export const REVERSE_PICKUP_FAILED_TEXT = 'Reverse pickup failed';
/**
 * Breaks off before the time, in the same way as ORDER_CHECK_STATUS_TEXT does for mapping.
 */
export const SB_REVERSE_CHECK_STATUS_TEXT = 'Attempt will fail if not completed in';
export const SB_REVERSE_PICKUP_FAILED_MSG = 'Reverse Pickup could not be completed';
export const SB_REVERSE_SUCCESS_TITLE = 'Device picked up successfully';
export const SB_REVERSE_SUCCESS_MESSAGE =
  'Please return the device to your manager. Do not deploy this device at another location. Billing for this device has been stopped';

/**
 * Because of "as const" the texts are literal types and planMeta is a readonly tuple of two, so
 * adding a point to the list changes its type as well.
 */
export const SB_REVERSE_PICK_PLAN_SELECTION = {
  confirmBtnTxt: 'PROCEED',
  keepDeviceBtnTxt: 'KEEP DEVICE',
  reviewCancellationFeeMsg: 'Review Cancellation Fee',
  requestOtp: 'Request OTP',
  planMeta: [
    'Covers processing and administrative costs',
    'Includes doorstep pickup fee and agent service fee',
  ],
} as const;

/* Dues, and the pickup of all of a store's devices. */

export const DUES_NAV_TITLE = 'Collect Dues';
export const AMNT_DUE = 'Amount Due';
export const DUES_BODY_TEXT = 'Please ask merchant to scan & pay on his QR code to clear dues';
export const PAYMENT_BTN = 'CONFIRM PAYMENT';
export const NO_PAYMENT_BTN = 'INITIATE REVERSE PICK-UP';
export const DUES_SUCCESS_TEXT = 'Payment recorded successfully';
export const DUES_SUCCESS_REDIRECTION_MSG = 'Redirecting to task page...';
export const PICKUP_All_DEVICES_NAV_TITLE = 'Reverse pick-up';
/**
 * Singular and plural are separate constants, so the caller picks by the number of devices: this
 * one for 1, the next for 2 or more.
 */
export const DEVICE_FOUND = 'Device found!';
export const DEVICES_FOUND = 'Devices found!';
export const PICKUP_ALL_DEVICES_MSG =
  'Looks like merchant hasn’t paid for Tonquil service, please start collecting devices.';
export const START_PICKUP_BTN = 'START DEVICE PICK-UP';
export const MARK_UNAVAILABLE_BTN = 'MARK UNAVAILABLE';
export const GO_BACK_BTN = 'RETURN TO TASK STEPS';
export const MARK_UNAVAILABLE_MSG = 'Device marked unavailable successfully';
/**
 * Ends in a line break, which DUES_SUCCESS_REDIRECTION_MSG does not, so the two take up different
 * heights in the same layout.
 */
export const MARK_UNAVAILABLE_REDIRECTION_MSG = 'Redirecting to task page...\n';

/**
 * ICON is a key in capitals and TITLE the label on show. The second option does more than decline:
 * its message announces the start of a reverse pickup.
 */
export const DUES_CONFIRMATION_OPTIONS = {
  HEADER: 'Has merchant paid?',
  OPTIONS: [
    { ICON: 'YES', TITLE: 'Yes', MESSAGE: 'Confirm that dues has been cleared' },
    { ICON: 'NO', TITLE: 'No', MESSAGE: 'Initiate reverse pick-up of Tonquil' },
  ],
} as const;

/**
 * The primary button is the one that goes back, and the secondary confirms the payment. Handlers
 * wired the other way round would record dues as cleared when the agent wanted to return.
 */
export const DUES_CONFIRMATION_ALERT = {
  TITLE: 'Merchant has paid',
  MESSAGE: 'Are you sure merchant has cleared the dues? Please confirm or go back',
  BTN_PRIMARY: 'GO BACK',
  BTN_SECONDARY: 'CONFIRM',
} as const;

/**
 * Here too the cautious answer is the primary button. YES, the secondary, states that the merchant
 * has no further device.
 */
export const MARK_UNAVAILABLE_CONFIRMATION_ALERT = {
  TITLE: 'Device unavailable',
  MESSAGE: 'Are you sure merchant doesn’t have anymore Tonquils?',
  BTN_PRIMARY: 'RE-TRY',
  BTN_SECONDARY: 'YES',
} as const;
