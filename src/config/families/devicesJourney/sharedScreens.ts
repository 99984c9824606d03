/** Screens that both built-in journeys show. */
export const pickupReasonScreen = {
  routeName: 'ReasonForPickUp',
  headerTitle: 'Reverse Pickup',
  title: 'Please select a reason for the pickup',
  stepTitle: 'Please select a reason for the pickup',
  buttonText: 'CONTINUE',
  journeyFooterMessage: 'Reverse Pickup {{currentStep}} of {{totalSteps}}',
  allowBackHandler: true,
};

export const imageUploadScreen = {
  routeName: 'UploadImages',
  title: 'Please upload images',
  subTitle: 'Upload device images',
  headerTitle: 'Reverse Pickup',
  buttonText: 'CONTINUE',
  allowBackHandler: false,
  journeyFooterMessage: 'Reverse Pickup',
};

export const accessoryPickupScreen = (allowBackHandler: boolean) => ({
  routeName: 'PickUpListItems',
  headerTitle: 'Reverse Pickup',
  title: 'Please tick the list of items being picked up ',
  stepTitle: 'Please tick the list of items being picked up ',
  buttonText: 'CONTINUE',
  allowBackHandler,
  journeyFooterMessage: 'Reverse Pickup',
});

export const checkoutPageScreen = (texts: { title: string; stepTitle: string; feeTitle: string }) => ({
  routeName: 'CancellationPlanSelect',
  title: texts.title,
  headerTitle: 'Reverse Pickup',
  stepTitle: texts.stepTitle,
  buttonText: 'CONTINUE',
  allowBackHandler: true,
  primaryButtonText: 'Continue',
  secondaryButtonText: 'KEEP DEVICE',
  pricingSuggestionsMeta: {
    fees: [
      {
        title: texts.feeTitle,
        offerTag: 'Offer applied',
        description: [
          'Covers processing and administrative costs',
          'Includes doorstep pickup fee and agent service fee',
        ],
      },
    ],
  },
});

export const checkoutInitScreen = (orderInitConfirmationMeta: {
  terminalFulfilmentStates: string[];
  statusCheckTitleConfig: Record<string, string>;
}) => ({
  routeName: 'OrderInitConfirmationLoader',
  title: 'Attempting to confirm reverse pickup...',
  allowBackHandler: false,
  fallbackRoute: 'UploadImages',
  statusCheckFailedFallbackRoute: 'ScanDeviceQRCode',
  enablePolling: false,
  orderInitRequestPayload: {
    passClientContext: false,
    structure: {
      serviceRequestId: '{{workFlowId}}',
      buEntityId: 'MERIDEL',
      entity: { entityId: '{{merchantId}}', type: 'MERCHANT', storeId: '{{storeId}}' },
      suggestionReferenceId: '{{vandrelReferenceId}}',
      orderReferenceId: '{{orderReferenceId}}',
      orderType: 'ORDER',
      paymentType: '{{paymentType}}',
      instrumentType: '{{instrumentType}}',
      fulfilmentType: 'FULFILMENT',
      fulfilmentReferenceId: '{{fulfilmentReferenceId}}',
      vandrelReferenceId: '{{vandrelReferenceId}}',
    },
  },
  orderInitConfirmationMeta,
  paymentQRScreenMeta: {
    headerTitle: 'Collect Pickup Fee',
    stepTitle: 'Collect Pickup fee for the  device',
    buttonText: 'Confirm',
  },
});
