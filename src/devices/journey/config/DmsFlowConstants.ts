import { DeviceType, type WaitingStatus } from '../shared/DevicesJourneyEnums';

/* The texts of the damage rows, the checklist and the payment code stand with those shared views. */

export const DEVICE_NAME_MAPPING: Readonly<Record<string, string>> = {
  [DeviceType.EDC]: 'POS',
  [DeviceType.TQ]: 'Tonquil',
};

/** The screen params that a variant's pictures may fill. */
export const ALLOWED_IMAGE_PROPS: readonly string[] = ['imageSource'];

export const ButtonText = Object.freeze({
  CONTINUE: 'CONTINUE',
  RETRY: 'RETRY',
  CHECK_STATUS: 'CHECK STATUS',
  GO_HOME: 'GO HOME',
  SAVE: 'SAVE',
  GOT_IT: 'GOT IT',
});

export const DMS_ORDER_STATUS_BTN_MAPPING: Partial<Record<WaitingStatus, string>> = {
  SUCCESS: ButtonText.CONTINUE,
  FAILED: ButtonText.CONTINUE,
  PENDING: ButtonText.CHECK_STATUS,
  LOADING: ButtonText.CHECK_STATUS,
};

export const DmsFlowConstants = Object.freeze({
  MAIL_BOX_TIMEOUT: 300000,
  BOTTOM_QR_TYPE: 'BOTTOM',
  DEFAULT_ERROR: 'Error',
  /** The checkout's code, which has a blank. */
  SESSION_EXPIRED: 'SESSION EXPIRED',
  ACTIVATION_LOADING_MSG:
    'Please wait while we attempt to contact the device. This may take upto <WAITING_TIME>. Please do not press back or close the app, as all the steps will need to be repeated.',
  ORDER_INIT_LOADING_MESSAGE: 'Processing request...',
  PREVENT_BACK_MESSAGE: 'Please do not go back or close the app',
  BACK_NOT_ALLOWED: 'Back not allowed',
  DEFAULT_ERROR_MESSAGE: 'Something went wrong!',
  TIME_OUT_TEXT: 'Time Out',
  ORDER_STATUS_TEXT: 'Order Status: ',
  DEVICE_MAPPING_ATTEMPT_MSG: 'Attempting to map the device...',
});

/** Marks the screen events of every journey. */
export const JOURNEY_NAME = 'SmartDevicesJourney';
