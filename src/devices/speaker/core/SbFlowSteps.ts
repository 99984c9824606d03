/* What the frame of each step shows. The keys are this table's own, not route names. */

export const DAZEZADI_STEPS = {
  DazezadiScanStoreQR: {
    step: 1,
    headerTitle: 'Scan Store QR',
    stepTitle: 'Please scan payment QR at the store',
    buttonText: 'Scan',
  },
  DazezadiPlanDetails: {
    step: 2,
    headerTitle: 'Configure the device',
    stepTitle: 'Configure the device',
    buttonText: 'Proceed',
  },
  DazezadiVerifyNumber: {
    step: 3,
    headerTitle: 'Confirm Service Activation',
    stepTitle: 'Get Service Activation code',
    buttonText: 'continue',
  },
  DazezadiScanPaymentQR: {
    step: 4,
    headerTitle: 'Scan Payment QR on device',
    stepTitle: 'Please scan the QR on the front of the device',
    buttonText: 'Scan',
  },
  DazezadiScanDeviceBarcode: {
    step: 5,
    headerTitle: 'Scan Device QR',
    stepTitle: 'Please scan the QR code at the bottom of the device or the gift box',
    buttonText: 'scan',
  },
  DazezadiScanSIMQR: {
    step: 6,
    headerTitle: 'Scan SIM QR',
    stepTitle: 'Please scan the QR code on the SIM Card cover',
    buttonText: 'scan',
  },
  DazezadiInsertSIM: {
    step: 7,
    headerTitle: 'Insert SIM card',
    stepTitle:
      'Insert the SIM into the device and restart the device. Wait for the connectivity LED to turn blue',
    buttonText: 'Proceed',
  },
  DazezadiConfirmLED: {
    step: 8,
    headerTitle: 'LED Confirmation',
    stepTitle: 'Proceed further only when the LED is Blue',
    buttonText: 'LED is blue',
  },
  DazezadiScanTestQR: {
    step: 9,
    headerTitle: 'Collect Setup Fee',
    stepTitle: 'Collect Setup fee for the  device',
    buttonText: 'check status',
  },
} as const;

/** An order's fulfilment has no store scan and no plan, so its steps come two earlier. */
export const DAZEZADI_ORDER_FULFILL_STEPS = {
  DazezadiScanPaymentQR: { ...DAZEZADI_STEPS.DazezadiScanPaymentQR, step: 2 },
  DazezadiScanDeviceBarcode: { ...DAZEZADI_STEPS.DazezadiScanDeviceBarcode, step: 3 },
  DazezadiScanSIMQR: { ...DAZEZADI_STEPS.DazezadiScanSIMQR, step: 4 },
  DazezadiInsertSIM: { ...DAZEZADI_STEPS.DazezadiInsertSIM, step: 5 },
  DazezadiConfirmLED: { ...DAZEZADI_STEPS.DazezadiConfirmLED, step: 6 },
} as const;

/**
 * The plan entry is the very object of DAZEZADI_STEPS under another key, so it keeps step 2 and
 * follows a change of wording there. The fee entry is a copy whose step goes from 9 to 3. Since
 * `step` stands after the spread, the 3 wins, and the original entry keeps its 9; placed before
 * the spread, it would be overwritten with 9 again. No entry here has step 1, so the numbers shown
 * start at 2.
 */
export const DAZEZADI_ORDER_CREATE_STEPS = {
  DazezadiOrderCreatePlanDetails: DAZEZADI_STEPS.DazezadiPlanDetails,
  DazezadiScanTestQR: { ...DAZEZADI_STEPS.DazezadiScanTestQR, step: 3 },
} as const;

/**
 * Each entry states its place by hand three times, and the three must agree: `step`, the count in
 * `stepperText` and `stepperProgress`. The progress counts the current step as done, at 100 / 5 =
 * 20 for each, so the first screen starts at 20, step 3 has 3 x 20 = 60 and the last has 100. A
 * sixth step would therefore touch more than its own entry: the texts would have to read "of 6"
 * and the shares would shrink. The OTP title names five digits, so it has to change together with
 * the length of the code.
 */
export const SB_REVERSE_PICKUP_STEPS = {
  SbReversePickup: {
    step: 1,
    headerTitle: 'Scan Tonquil QR',
    stepTitle: 'Please select which QR code you are scanning and click on "SCAN DEVICE QR"',
    buttonText: 'SCAN DEVICE QR',
    stepperText: 'Reverse Pickup 1 of 5',
    stepperProgress: 20,
  },
  SbPickupReason: {
    step: 2,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Please select a device status',
    buttonText: 'CONTINUE',
    stepperText: 'Reverse Pickup 2 of 5',
    stepperProgress: 40,
  },
  SbPickupOTPVerify: {
    step: 3,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Enter 5 digit OTP',
    buttonText: 'CONTINUE',
    stepperText: 'Reverse Pickup 3 of 5',
    stepperProgress: 60,
  },
  SbPickupListItems: {
    step: 4,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Please tick the list of items being picked up ',
    buttonText: 'CONTINUE',
    stepperText: 'Reverse Pickup 4 of 5',
    stepperProgress: 80,
  },
  SbPickupUploadImages: {
    step: 5,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Please upload Images',
    buttonText: 'CONTINUE',
    stepperText: 'Reverse Pickup 5 of 5',
    stepperProgress: 100,
  },
} as const;

/**
 * Progress rises by 20 a step, as in the reverse pickup. The order carries meaning: the button of
 * step 2 asks for the OTP that step 3 takes, and the new SIM is scanned before it is inserted.
 * Where DAZEZADI_STEPS has one step for inserting the SIM and another for confirming the LED, the
 * last entry here covers both, which is why its button speaks of the LED. The SIM texts are
 * written out again, not spread from that table, so a change of wording has to be made in each
 * place.
 */
export const SB_SIM_REPLACEMENT_STEPS = {
  SbSimReplacement: {
    step: 1,
    headerTitle: 'Scan Tonquil QR',
    stepTitle: 'Please select which QR code you are scanning and click on "SCAN DEVICE QR"',
    buttonText: 'SCAN DEVICE QR',
    stepperText: 'SIM Replacement 1 of 5',
    stepperProgress: 20,
  },
  SbSimReplDetails: {
    step: 2,
    headerTitle: 'SIM Replacement',
    stepTitle: 'Please verify Sim Details',
    buttonText: 'REQUEST OTP',
    stepperText: 'SIM Replacement 2 of 5',
    stepperProgress: 40,
  },
  SbSimReplVerifyOTP: {
    step: 3,
    headerTitle: 'SIM Replacement',
    stepTitle: 'Enter 5 digit OTP',
    buttonText: 'CONTINUE',
    stepperText: 'SIM Replacement 3 of 5',
    stepperProgress: 60,
  },
  SbSimReplScanSIM: {
    step: 4,
    headerTitle: 'Scan SIM QR',
    stepTitle: 'Please scan the QR code on the SIM Card cover.',
    buttonText: 'CONTINUE',
    stepperText: 'SIM Replacement 4 of 5',
    stepperProgress: 80,
  },
  SbSimReplInsertSIM: {
    step: 5,
    headerTitle: 'Insert SIM card',
    stepTitle:
      'Insert the SIM into the device and restart the device. Wait for the connectivity LED to turn blue.',
    buttonText: 'LED IS BLUE',
    stepperText: 'SIM Replacement 5 of 5',
    stepperProgress: 100,
  },
} as const;

/** Step 9 has two screens: the choice between the old and a new SIM, and the scan of a new one. */
export const SB_DEVICE_REPLACEMENT_STEPS = {
  SbReplacementPickupScanQR: {
    step: 1,
    headerTitle: 'Scan Tonquil QR',
    stepTitle: 'Please select which QR code you are scanning and click on "SCAN DEVICE QR"',
    buttonText: 'SCAN DEVICE QR',
    stepperText: 'Device replacement 1 of 10',
    stepperProgress: 10,
  },
  SbReplacementPickupReason: {
    step: 2,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Please select a reason for the pickup',
    buttonText: 'CONTINUE',
    stepperText: 'Device replacement 2 of 10',
    stepperProgress: 20,
  },
  SbReplacementOTPVerify: {
    step: 3,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Enter 5 digit OTP',
    buttonText: 'CONTINUE',
    stepperText: 'Device replacement 3 of 10',
    stepperProgress: 30,
  },
  SbReplacementListItems: {
    step: 4,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Please tick the list of items being picked up ',
    buttonText: 'CONTINUE',
    stepperText: 'Device replacement 4 of 10',
    stepperProgress: 40,
  },
  SbReplacementUploadImages: {
    step: 5,
    headerTitle: 'Reverse Pickup',
    stepTitle: 'Please upload Images',
    buttonText: 'CONTINUE',
    stepperText: 'Device replacement 5 of 10',
    stepperProgress: 50,
  },
  SbReplacemenPlanDetails: {
    step: 6,
    headerTitle: 'New Device set up',
    stepTitle: 'Confirm Plan',
    buttonText: 'CONFIRM',
    stepperText: 'Device replacement 6 of 10',
    stepperProgress: 60,
  },
  SbReplacementScanDeviceFrontBarcode: {
    step: 7,
    headerTitle: 'Scan Payment QR',
    stepTitle: 'Please scan the QR Code on the device ',
    buttonText: 'SCAN QR',
    stepperText: 'Device replacement 7 of 10',
    stepperProgress: 70,
  },
  SbReplacementScanDeviceBottomBarcode: {
    step: 8,
    headerTitle: 'Scan Device Barcode',
    stepTitle: 'Please scan the QR Code at the bottom of the device or the gift box',
    buttonText: 'SCAN QR',
    stepperText: 'Device replacement 8 of 10',
    stepperProgress: 80,
  },
  SbReplacementNewVsOldSim: {
    step: 9,
    headerTitle: 'Scan SIM QR',
    stepTitle: 'Please choose if your using  existing SIM card or replacing with a new SIM card',
    buttonText: 'CONTINUE',
    stepperText: 'Device replacement 9 of 10',
    stepperProgress: 90,
  },
  SbReplacementScanSIMQR: {
    step: 9,
    stepNumber: 9,
    headerTitle: 'Scan SIM QR',
    stepTitle: 'Please scan the QR code on the SIM Card cover',
    buttonText: 'SCAN QR',
    stepperText: 'Device replacement 9 of 10',
    stepperProgress: 90,
  },
  SbReplacementInsertSIM: {
    step: 10,
    stepNumber: 10,
    headerTitle: 'Insert SIM card',
    stepTitle:
      'Insert the SIM into the device and restart the device. Wait for the connectivity LED to turn blue',
    buttonText: 'LED is blue',
    stepperText: 'Device replacement 10 of 10',
    stepperProgress: 100,
  },
} as const;

/**
 * A single screen and no sequence, so the entry has no `step`, `stepTitle`, `stepperText` or
 * `stepperProgress`. Code that takes entries from several of these tables has to allow for their
 * absence; because `as const` keeps the exact shape, TypeScript rejects a plain read of `step` on
 * this entry. The same `as const` makes the tables read-only for the compiler alone: nothing is
 * frozen at run time, and a write through a cast would change the entry for everyone who reads it.
 */
export const SB_DEVICE_PING_TEST_STEPS = {
  SbPingTestLanding: { headerTitle: 'Device Details', buttonText: 'INITIATE PING TEST' },
} as const;
