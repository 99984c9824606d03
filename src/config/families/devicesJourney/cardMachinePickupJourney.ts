import {
  accessoryPickupScreen,
  checkoutInitScreen,
  checkoutPageScreen,
  imageUploadScreen,
  pickupReasonScreen,
} from './sharedScreens';

const skipOtp = {
  timerInMilliseconds: 60000,
  title: 'Unable to get OTP from merchant?',
  preTimeElapsed: 'You can skip OTP in ',
  postTimeElapsed: 'You can skip OTP now',
  permissionName: 'edc_reverse_pickup_skip_otp',
  skipOtpHurdlePrompt: {
    header: 'Unable to request OTP?',
    message:
      'Incase you’re unable to request OTP from the merchant due to their unavailability or any other reason, you request to skip OTP verification.\n\nPlease note that all instances of skipping the OTP process will be subject to an audit. ',
    note: 'Note You are only allowed to skip the OTP procedure a maximum of twice per day.',
    primaryAction: { title: 'BACK' },
    secondaryAction: { title: 'SKIP OTP' },
  },
};

export const cardMachinePickupJourney = {
  edc_reverse_pickup_workflow_details: {
    deviceType: 'EDC',
    deviceTypeAlias: 'edc',
    cadraDeviceType: 'EDC',
    serviceType: 'REVERSE_PICKUP',
    workFlowSteps: ['DEVICE_IDENTIFICATION', 'PICKUP_REASON_SELECTION', 'SERVICE_INIT', 'SUCCESS'],
    supportedPaymentOptions: ['DYNAMIC_QR', 'NA', 'SETTLEMENT'],
  },
  edc_reverse_pickup_killswitch: true,
  edc_reverse_pickup_permissions: { edc_reverse_pickup_skip_otp: true },
  // Steps outside `workFlowSteps` are reached when the server's own list of steps names them.
  edc_reverse_pickup_screens_config: {
    DEVICE_IDENTIFICATION: {
      screensConfig: [
        {
          routeName: 'ScanDeviceQRCode',
          headerTitle: 'Scan Device QR',
          title: 'Please scan the QR Code at the bottom of the POS device',
          stepTitle: 'Please scan the QR Code at the bottom of the POS device',
          buttonText: 'SCAN DEVICE QR',
          journeyFooterMessage: 'Reverse Pickup {{currentStep}} of {{totalSteps}}',
          allowBackHandler: true,
        },
      ],
    },
    PICKUP_REASON_SELECTION: { screensConfig: [pickupReasonScreen] },
    DAMAGE_ANALYSIS: {
      screensConfig: [
        {
          routeName: 'DegreeOfDamage',
          title: 'Step {{currentStep}}: Check degree of damage',
          headerTitle: 'Reverse Pickup',
          stepTitle: 'Check degree of damage',
          buttonText: 'CONTINUE',
          allowBackHandler: false,
        },
      ],
    },
    CHECKOUT_PAGE: {
      screensConfig: [
        {
          ...checkoutPageScreen({
            title: 'Review Cancellation fee',
            stepTitle: 'Review Cancellation Fee',
            feeTitle: 'Cancellation fees',
          }),
          allowSkipOtp: skipOtp,
        },
      ],
    },
    IMAGE_UPLOAD: { screensConfig: [imageUploadScreen] },
    ACCESSORY_PICKUP: { screensConfig: [accessoryPickupScreen(true)] },
    CHECKOUT_INIT: {
      screensConfig: [
        checkoutInitScreen({
          terminalFulfilmentStates: ['CONFIRMED'],
          statusCheckTitleConfig: {
            PENDING: 'Attempting to reverse pickup...\n ',
            SUCCESS: 'Attempting to reverse pickup...\n ',
            FAILED: 'Reverse pickup failed',
            RETRY: 'Reverse pickup failed, please retry again',
            LOADING: 'Checking reverse pickup status...',
            CREATED: 'Reverse pickup still in progress, please check after some time...',
            ERROR: 'Something went wrong, Please try after sometime',
          },
        }),
      ],
    },
    SERVICE_INIT: {
      screensConfig: [
        {
          routeName: 'ServiceInitLanding',
          serviceInitRequestPayload: {
            structure: {
              type: 'REVERSE_PICKUP',
              deviceId: '{{deviceId}}',
              reasonType: '{{reasonType}}',
              reasons: '{{reasons}}',
              product: {
                productType: 'DEVICE',
                deviceId: '{{deviceId}}',
                deviceBaseVariantType: '{{deviceVariantType}}',
                deviceType: '{{deviceTypeAlias}}',
              },
            },
          },
        },
      ],
    },
    SUCCESS: {
      screensConfig: [
        {
          routeName: 'JourneySuccess',
          allowBackHandler: false,
          title: 'POS Device picked up successfully',
          subTitle:
            'Please return the pos device to your manager. Do not deploy this device at another location. Billing for this device has been stopped',
          headerTitle: 'Reverse Pickup',
          buttonText: 'CONTINUE',
          journeyFooterMessage: 'Reverse Pickup',
          showCongratulations: false,
        },
      ],
    },
  },
};
