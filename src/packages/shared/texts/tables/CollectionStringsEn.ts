/**
 * Holds the English texts of both packages' screens and, through the type derived from it, sets
 * the keys that a translation must have. The two `retry` texts are separate entries, 'Retry' for
 * the general button and 'RETRY' for the address screens.
 */
export const CollectionStringsEn = {
  error: {
    default: {
      title: 'Something went wrong!',
      message: 'Please try again after sometime.',
    },
  },
  button: {
    dismiss: 'Dismiss',
    retry: 'Retry',
    got_it: 'Got It',
    proceed_to_pay: 'Proceed To Pay',
  },
  payment: {
    payment: 'Payment',
    upi_mandate: {
      upi_apps: 'UPI Apps',
      pay_using_upi_apps: 'Pay using UPI apps',
      total_payable: 'Total Payable',
      verifying_payment: 'Verifying Payment',
      verifying_payment_message: 'Please do not press the back button or close the app.',
    },
    payment_options: {
      pay_now_title: 'Pay now',
      pay_now_description: 'Pay now using UPI, credit or debit card, netbanking and other methods',
      upi_auto_pay_title: 'Pay using UPI Autopay',
      upi_auto_pay_description: 'Setup an UPI Autopay mandate to pay for the device',
      settlement_title: 'Deduct from next settlement',
      settlement_description: 'Get the amount deducted from next settlement',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'Fetching loan agreement',
    retry: 'RETRY',
    footer_text: 'GO TO HOME',
    note: 'Note:',
    enter_shop_details: 'ENTER SHOP DETAILS',
    edit_map: 'EDIT MAP',
    put_pin_inside: 'Put the pin of your shop inside the circle',
  },
};

/**
 * Without `as const` the texts widen to string, so a translation may differ in wording but not in
 * keys.
 */
export type CollectionStrings = typeof CollectionStringsEn;
