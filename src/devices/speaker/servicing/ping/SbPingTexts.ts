/**
 * Holds the texts of the ping landing and result screens; the two padded labels end in a colon and
 * spaces because the value is appended directly.
 */
export const SbPingTexts = {
  TONQUIL_DETAILS: 'Tonquil Details',
  SERIAL_NUMBER: 'Serial Number       :  ',
  FIRMWARE_VERSION: 'Firmware Version :  ',
  CONFIRM_PING: 'Confirm whether you received the ping',
  PING_SUCCESS: 'Ping is successful',
  PING_FAILED: 'Didn’t hear the ping? kindly try initiating the ping again',
  RETRY: 'RETRY',
  PING_TIMED_OUT: 'Ping timed out',
  CONFIRM: 'CONFIRM',
  DIDNT_HEAR_THE_PING: 'DIDN’T HEAR THE PING',
  DONE: 'DONE',
  NOTE: 'Note:',
  NOTE_VALUE:
    'Please make sure an authorised SIM card is inserted in the device and the device is turned on.',
} as const;
