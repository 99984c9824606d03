/**
 * The insurance pop-up starts hidden; MerchantOnboardingVelistoHelper reads its three fields by
 * dotted path, so names must match.
 */
export const MerchantOnboardingDefaultConfig = {
  config: {
    insurancePopUp: {
      show: false,
      heading: 'Sell Insurance',
      message:
        'Sell 5 Lakhs Shop Insurance plan & earn 150. Complete the sale process by clicking the link sent on the Merchant Mobile no through SMS.',
    },
  },
};
