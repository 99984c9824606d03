import { imageUrl } from '../../../constants/deploymentSettings';
import {
  accessoryPickupScreen,
  checkoutInitScreen,
  checkoutPageScreen,
  imageUploadScreen,
  pickupReasonScreen,
} from './sharedScreens';

const SIM_PACKET_IMAGE = imageUrl('/images/images/merchants/500/500/sim-packet-1.png');

export const speakerReplacementJourney = {
  sound_box_replacement_workflow_details: {
    deviceType: 'SOUND_BOX',
    deviceTypeAlias: 'sb',
    cadraDeviceType: 'DAZEZADI',
    serviceType: 'REPLACEMENT',
    fulfillmentServiceType: 'REPLACEMENT_PRE_FULFILLMENT',
    defaultSourceScreen: 'SbTroubleShoot',
    workFlowSteps: ['PICKUP_REASON_SELECTION', 'SERVICE_INIT', 'SERVICE_FULFILLMENT_INIT', 'SUCCESS'],
    supportedPaymentOptions: ['DYNAMIC_QR', 'NA', 'SETTLEMENT'],
    errorCodeWorkflowMapping: {
      RSSI_THRESHOLD_DEVICE_WARN: { workflow: 'SELECT_SIM', type: 'warn' },
      RSSI_THRESHOLD_DEVICE_BLOCK: { workflow: 'SELECT_SIM', type: 'block' },
    },
  },
  sound_box_replacement_killswitch: true,
  sound_box_replacement_permissions: { sound_box_replacement_skip_otp: false },
  // Steps outside `workFlowSteps` are reached when the server or a screen names them.
  sound_box_replacement_screens_config: {
    PICKUP_REASON_SELECTION: { screensConfig: [pickupReasonScreen] },
    SERVICE_INIT: {
      screensConfig: [
        {
          routeName: 'ServiceInitLanding',
          allowBackHandler: false,
          serviceInitRequestPayload: {
            structure: {
              type: 'REPLACEMENT',
              product: {
                productType: 'DEVICE',
                deviceBaseVariantType: '{{deviceVariantType}}',
                deviceType: '{{deviceTypeAlias}}',
              },
              replacementMetaData: {
                deviceType: '{{deviceTypeAlias}}',
                oldDeviceId: '{{deviceId}}',
                reasonType: '{{reasonType}}',
                replacementType: 'REPLACEMENT',
              },
            },
          },
        },
      ],
    },
    CHECKOUT_PAGE: {
      screensConfig: [
        checkoutPageScreen({
          title: 'Review Replacement fee',
          stepTitle: 'Review Replacement Fee',
          feeTitle: 'Replacement fees',
        }),
      ],
    },
    CHECKOUT_INIT: {
      screensConfig: [
        checkoutInitScreen({
          terminalFulfilmentStates: ['CONFIRMED', 'IN_PROGRESS'],
          statusCheckTitleConfig: {
            PENDING: 'Verifying order status… just a moment.\n ',
            SUCCESS: 'Order created successfully. Starting replacement process. \n ',
            FAILED: 'Failed to create the replacement order.',
            RETRY: 'Failed to create the replacement order., please retry again',
            LOADING: 'Verifying order status… just a moment.',
            CREATED: 'Verifying order status… just a moment.',
            ERROR: 'Something went wrong, Please try after sometime',
          },
        }),
      ],
    },
    SERVICE_FULFILLMENT_INIT: {
      screensConfig: [
        {
          routeName: 'ServiceInitLanding',
          serviceInitRequestPayload: {
            structure: {
              type: 'REPLACEMENT_PRE_FULFILLMENT',
              flowId: '{{workFlowId}}',
              checkoutOrderId: '{{fulfilmentReferenceId}}',
            },
          },
        },
      ],
    },
    SELECT_SIM: {
      screensConfig: [
        {
          routeName: 'SelectSim',
          type: 'SELECT_SIM',
          subTitle: '',
          allowBackHandler: false,
          headerTitle: 'Select New or Existing SIM',
          title: 'Please choose if your using  existing SIM card or replacing with a new SIM card',
          stepTitle: 'Please choose if your using  existing SIM card or replacing with a new SIM card',
          buttonText: 'CONTINUE',
          imageSource: SIM_PACKET_IMAGE,
        },
        {
          routeName: 'ScanSimQrCode',
          type: 'SELECT_SIM',
          subTitle: 'Scan SIM QR',
          allowBackHandler: true,
          showProviderOptions: true,
          headerTitle: 'Scan SIM QR',
          title: 'Please scan the QR code on the SIM Card cover',
          stepTitle: 'Please scan the QR code on the SIM Card cover',
          buttonText: 'Scan',
          imageSource: SIM_PACKET_IMAGE,
        },
        {
          routeName: 'DevicesInsertSim',
          headerTitle: 'Insert SIM Card',
          title:
            'Insert the SIM into the device and restart the device. Wait for the connectivity LED to turn blue.',
          stepTitle: '',
          imagesPropMappings: { imageSource: 'INSERT_SIM' },
          buttonText: 'LED IS BLUE',
          allowBackHandler: true,
          buttonActivationTimer: {
            show: true,
            title: 'Time remaining for device to start:',
            time: 60000,
          },
        },
      ],
    },
    LOGIN_INIT: {
      screensConfig: [
        {
          routeName: 'DeviceLoginInit',
          title: 'Attempting to activate the device...',
          allowBackHandler: false,
          loginInitWaitTimeInText: '5 minutes',
          mailBoxTimeout: 300000,
          activationText:
            'Please wait while we attempt to contact the device. This may take upto <WAITING_TIME>.  \nPlease do not press back or close the app, as all the steps will need to be repeated.',
          timeoutErrorMessage:
            'Looks like the device didn’t receive the OTP, \nplease re-insert the SIM card and \nrestart the device again',
          serviceConfirmTimeoutErrorMessage:
            'Replacement confirmation is taking longer than expected.\nTap "Check Status" below to verify the current device status.',
        },
      ],
    },
    IMAGE_UPLOAD: { screensConfig: [imageUploadScreen] },
    ACCESSORY_PICKUP: { screensConfig: [accessoryPickupScreen(false)] },
    DEVICE_DETAILS: {
      screensConfig: [
        {
          routeName: 'DeviceDetails',
          headerTitle: 'New Device set up',
          title: 'Confirm Plan',
          stepTitle: 'Confirm Plan',
          buttonText: 'CONFIRM',
          journeyFooterMessage:
            'Current Tonquil plan will continue, merchant will not have to pay set-up fee again',
          allowBackHandler: true,
          imagesPropMappings: { imageSource: 'HERO' },
        },
      ],
    },
    NEW_DEVICE: {
      screensConfig: [
        {
          routeName: 'ScanNewDevicePaymentQR',
          headerTitle: 'Scan Payment QR',
          title: 'Please scan the payment QR Code',
          stepTitle: 'Please scan the payment QR Code',
          buttonText: 'SCAN QR',
          imagesPropMappings: { imageSource: 'HERO' },
          allowBackHandler: true,
        },
        {
          routeName: 'ScanNewDeviceBarcode',
          headerTitle: 'Scan Device Barcode',
          title: 'Please scan the QR Code at the bottom of the device or the gift box',
          stepTitle: 'Please scan the QR Code at the bottom of the device or the gift box',
          buttonText: 'SCAN QR',
          allowBackHandler: true,
          imagesPropMappings: { imageSource: 'BOTTOM' },
        },
      ],
    },
    SUCCESS: {
      screensConfig: [
        {
          routeName: 'JourneySuccess',
          allowBackHandler: false,
          title: 'Congratulations! \nYour Tonquil is successfully replaced.',
          headerTitle: 'Success',
          buttonText: 'CONTINUE',
          showCongratulations: false,
          imagesPropMappings: { imageSource: 'SUCCESS' },
        },
      ],
    },
  },
};
