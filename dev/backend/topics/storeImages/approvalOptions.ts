/**
 * Builds the photo approval menu that storeImagesTopic publishes as a setting and that
 * completeVerification searches by workFlowType. Tables written as a key with its [label, desc]
 * pair become lists of { key, label, desc }, in the order in which they are written. Two further
 * builders wrap these lists into the entry of one category, and the exported array holds three
 * such entries under a single module.
 */
const remarks = (rows: Record<string, [label: string, desc: string]>) =>
  Object.entries(rows).map(([key, [label, desc]]) => ({ key, label, desc }));

/**
 * The approval ticks differ by category and come in as a parameter, while the three rejection
 * reasons are shared by all categories.
 */
const checklists = (checks: Parameters<typeof remarks>[0]) => ({
  acceptRemarkInstruction: { title: 'Approve the photo', desc: 'Tick what you have checked' },
  acceptRemarkList: remarks(checks),
  rejectRemarkInstruction: { title: 'Reject the photo', desc: 'Tick all reasons that apply' },
  rejectRemarkList: remarks({
    BLURRED_IMAGE: ['Blurred photo', 'The details cannot be made out'],
    INAPPROPRIATE_IMAGE: ['Wrong subject', 'It does not show what was asked for'],
    INCORRECT_LOCATION: ['Another shop', 'Name or place do not match the store'],
  }),
});

/**
 * completeVerification uses the two category names for different lookups: the lower-cased category
 * names the store's status field, so 'EDC/POS' becomes 'edc/pos', while categoryENUM picks the
 * photos, here 'EDC'.
 */
const verification = (
  workFlowType: string,
  category: string,
  categoryENUM: string,
  checks: Parameters<typeof remarks>[0],
) => ({
  workFlowType,
  stepName: 'ImageVerificationStep',
  category,
  categoryENUM,
  instruction: { title: 'Review the photos', desc: 'Approve or reject each one' },
  approvalModule: checklists(checks),
});

/** The app has none of its own. */
export const approvalOptions = [
  {
    module: 'QC_OQC_APPROVAL',
    title: 'Photo Approval',
    desc: 'Review the shop photos and business proofs',
    categories: [
      verification('BRAND_IMAGE_VERIFICATION', 'QC', 'BRAND_IMAGE', {
        mobileMerchantCheck: ['Fixed shop', 'The merchant does not sell from a cart'],
        validImagesCheck: ['Clear photo', 'The shop can be recognised'],
        validMccCheck: ['Right category', 'The goods fit the business category'],
      }),
      verification('BUSINESS_PROOF_IMAGE_VERIFICATION', 'OQC', 'BUSINESS_PROOF', {
        merchantAddressCheck: ['Address matches', "It shows the store's address"],
        cbsNameCheck: ['Name matches', "It shows the account holder's name"],
        mobileNumberCheck: ['Number matches', "It shows the merchant's phone number"],
      }),
      verification('SALEABILITY_IMAGE_VERIFICATION', 'EDC/POS', 'EDC', {
        billBookStatusCheck: ['Bill book', 'Customers get printed bills'],
        premiumStoreCheck: ['Premium store', 'Glass door or billing computer'],
        transactionPotentialCheck: ['Card payments likely', 'The bills are high enough'],
      }),
    ],
  },
];
