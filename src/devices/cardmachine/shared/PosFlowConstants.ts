/*
 * Gathers the fixed values of the card-machine sale and cancellation: step settings, status names,
 * picture addresses and screen wording. Two small builders run while the module loads and give the
 * step entries of each flow a common shape; a cancellation step also carries its progress, worked
 * out from its number. `as const` keeps the strings and numbers written out in the object as exact
 * types, while Object.freeze guards only the top level at run time. Nothing here changes after
 * loading, so the flows can share the one object.
 */
import { imageUrl } from '../../../constants/deploymentSettings';
import { POS_LINK_SUCCESS } from '../../shared/constants/deviceFlowTexts';

/**
 * Folder and extension are fixed here, so callers pass the bare name: picture('qr-board') ends in
 * qr-board.png. POS_SCAN_QR lies in another folder and therefore calls imageUrl itself.
 */
const picture = (name: string) => imageUrl(`/images/zub/pos/500/500/${name}.png`);

/**
 * Serves as the total in the stepper text and as the divisor of the progress, so it must equal the
 * number of entries in POS_CANCELLATION_STEPS. A seventh step added without raising it would read
 * "7 of 6" with a progress of about 117.
 */
const CANCELLATION_STEP_COUNT = 6;

/**
 * Builds the settings of one cancellation step, counted from 1. Step 3 gets the text "Reverse
 * Pickup 3 of 6" and the progress (3 / 6) * 100 = 50; step 1 gets about 16.67, as nothing is
 * rounded, and step 6 gets 100. The last parameter has defaults on two levels: `= {}` lets a
 * caller leave the object out, and the inner ones fill in whichever title or button text it lacks.
 * The stepper text doesn't follow headerTitle, so it says "Reverse Pickup" on the first step too,
 * whose header differs.
 */
const cancellationStep = (
  step: number,
  stepTitle: string,
  { headerTitle = 'Reverse Pickup', buttonText = 'CONTINUE' } = {},
) => ({
  step,
  headerTitle,
  stepTitle,
  buttonText,
  stepperText: `Reverse Pickup ${step} of ${CANCELLATION_STEP_COUNT}`,
  stepperProgress: (step / CANCELLATION_STEP_COUNT) * 100,
});

/**
 * Registration steps carry their number without a stepper text or progress, so no total has to be
 * kept in step with them. headerTitle has no default here, unlike in the cancellation, and each
 * entry names its own. POSSetupPayment spreads the result and adds two fields; as the spread comes
 * first, a field written after it under the same name would replace the builder's.
 */
const registrationStep = (step: number, headerTitle: string, stepTitle: string, buttonText = 'Continue') => ({
  step,
  headerTitle,
  stepTitle,
  buttonText,
});

/** Fixed values of the card-machine flows. What they word as the speaker flows do stands with the shared steps. */
export const PosFlowConstants = Object.freeze({
  POS_WORK_FLOWS: { POS_REGISTRATION: 'POS_REGISTRATION', POS_CANCELLATION: 'POS_CANCELLATION' },

  POS_STEPS: {
    POSScanStoreQR: registrationStep(1, 'Scan Store QR', 'Please scan merchant’s QR code', 'SCAN'),
    POSPlanDetails: registrationStep(2, 'Choose Plan', 'Please choose a plan for the merchant'),
    POSChargeSlip: registrationStep(3, 'Select name', 'Select the name to be displayed on the chargeslip'),
    POSVerifyNumber: registrationStep(4, 'Verify Mobile Number', 'Verify Mobile Number'),
    POSSetupPayment: {
      ...registrationStep(5, 'Collect Setup Fee', 'Collect Setup fee for the  device', 'check status'),
      subTitle: 'Please ask the merchant to scan the QR code and make a payment',
      QRHeader: 'Requesting payment of',
    },
  },

  POS_CANCELLATION_STEPS: {
    PosCancelScanQR: cancellationStep(1, 'Please scan the QR Code at the bottom of the POS device', {
      headerTitle: 'Scan Device QR',
      buttonText: 'SCAN DEVICE QR',
    }),
    PosPickupReason: cancellationStep(2, 'Please select a reason for this pickup'),
    PosDamageDegree: cancellationStep(3, 'Check degree of damage'),
    PosCancelOTPVerify: cancellationStep(4, 'Enter 5 digit OTP'),
    PosCancelListItems: cancellationStep(5, 'Please tick the list of items being picked up '),
    PosCancelUploadImages: cancellationStep(6, 'Please upload Images'),
  },

  POS_ORDER_STATUS: {
    INIT: 'INIT',
    ABORTED: 'ABORTED',
    ACCEPTED: 'ACCEPTED',
    PAYMENT_FAILED: 'PAYMENT_FAILED',
    PAYMENT_COMPLETED: 'PAYMENT_COMPLETED',
    PAYMENT_IN_PROGRESS: 'PAYMENT_IN_PROGRESS',
    REGISTRATION_IN_PROGRESS: 'REGISTRATION_IN_PROGRESS',
    REVERSAL_IN_PROGRESS: 'REVERSAL_IN_PROGRESS',
    REVERSAL_COMPLETED: 'REVERSAL_COMPLETED',
    TRANSACTION_CANNOT_BE_INITIATED: 'TRANSACTION_CANNOT_BE_INITIATED',
    ANOTHER_TRANSACTION_IN_PROGRESS: 'ANOTHER_TRANSACTION_IN_PROGRESS',
    DEPLOYMENT_IN_PROGRESS: 'DEPLOYMENT_IN_PROGRESS',
  },

  POS_REVERSE_ORDER_STATUS: {
    INIT: 'INIT',
    ACCEPTED: 'ACCEPTED',
    IN_PROGRESS: 'IN_PROGRESS',
    POST_REVERSAL_TASKS_IN_PROGRESS: 'POST_REVERSAL_TASKS_IN_PROGRESS',
    COMPLETED: 'COMPLETED',
    ABORTED: 'ABORTED',
  },

  PAN_CAPTURE_MAIL_BOX_TIMEOUT: 120000,
  /** A company may have been founded today. */
  DOI_MIN_AGE: 0,
  VENDOR_INTEGRATION_MODE: 'STANDALONE',
  VENDOR_SOURCE_TYPE: 'AGENT_ASSISTED',
  BOTTOM_QR_TYPE: 'BOTTOM',
  POS_OPTIONS: { PICK_UP: 'Pick up' },

  IMAGE_URL: {
    POS_BG: picture('card-machine-background'),
    POS_IMAGE: picture('card-machine'),
    QR_BOARD: picture('qr-board'),
    POS_SCAN_QR: imageUrl('/images/kef/assets/656/802/PosScanQR.png'),
    POS_SUCCESS: picture('card-machine-ordered'),
  },

  // The sale
  POS_DEVICE_HEADER: 'POS Device',
  POS_INTRODUCING_TEXT: 'Zorvane\nPOS',
  POS_INTRODUCING_DEVICE: 'Device',
  POS_INTRODUCING_DESCRIPTION: 'Your smart business assistant.',
  GET_STARTED: 'GET STARTED',
  POS_DEMO_TEXT: 'POS Demo',
  DOB_NOT_AVAILABLE: 'DoB not available',
  DOB_NOT_AVAILABLE_DESC:
    'For POS sale, we need the “Date of Birth” of the Merchant OR “Date of Incorporation“ of the Company.\nYou can provide this information by clicking on the “Add PAN Details” ',
  ADD_PAN_DETAILS: 'Add PAN Details',
  PAN_NUMBER: 'PAN Number',
  NAME_AS_PER_PAN: 'Name as per PAN',
  SELECT_POS_PLAN_HEADER: 'Select POS Device Plan',
  SHOW_RATE_CARD: 'Show rate card',
  RATE_CARD: 'Rate card',
  CATEGORY_LABEL: 'Category: ',
  MERCHANT_LABEL: 'Merchant Type: ',
  DONE: 'DONE',
  ADDRESS_STEP_HEADER: 'Edit Mapping Location',
  SELECT_STATE: 'Select State',
  SELECT_DISTRICT: 'Select District',
  SELECT_CITY: 'Select City',
  SEARCH_CITY: 'Search City',
  SELECT_LOCALITY: 'Select Locality',
  SEARCH_LOCALITY: 'Search Locality',
  DROPDOWN_DONE_BTN: 'DONE',
  LOCATION_DETAILS: 'Location details - Cobrel',
  EDIT: 'EDIT',
  ADDRESS: 'Address :',
  PINCODE: 'Pincode :',
  NOTE: 'Note:',
  CHANGE_DISPLAY_TEXT_NOTE:
    ' To change display name,\nGo to <b>Profile → Change display name<b> in Zorvane Business app and restart the deployment flow',
  CREATE_ORDER_ATTEMPT_TEXT: 'Placing your POS order...',
  POS_CHECK_STATUS_TEXT: 'Attempt will fail if not completed in',
  POS_FAILED_MSG: 'POS Device Activation could not be completed',
  POS_LINK_SUCCESS,

  // The cancellation
  POS_DEVICE_ID_TEXT: 'POS Device ID',
  REASON_FOR_PICKUP_TEXT: 'Reasons for pickup',
  POS_VERIFY_OTP_TEXT: 'Please verify the 5 digit OTP number sent to the mobile number',
  TIME_REMAINING: 'Time Remaining:',
  POS_VERIFY_OTP_DESCRIPTION:
    'On entering the OTP, billing for the device will be stopped. Any charges as applicable will be recovered from the next settlement.',
  REVERSE_PIKCUP_ATTEMPT_MSG: 'Attempting to reverse pickup...',
  POS_REVERSE_CHECK_STATUS_TEXT: 'Attempt will fail if not completed in',
  POS_REVERSE_PICKUP_FAILED_MSG: 'Reverse Pickup could not be completed',
  POS_REVERSE_SUCCESS_TITLE: 'POS Device picked up successfully',
  POS_REVERSE_SUCCESS_MESSAGE:
    'Please return the device to your manager. Do not deploy this device at another location. Billing for this device has been stopped',
} as const);
