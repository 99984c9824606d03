/** Fixed values of the card-machine flows. */
export const PosFlowConstants = Object.freeze({
  POS_WORK_FLOWS: Object.freeze({ POS_REGISTRATION: 'POS_REGISTRATION' }),

  RATE_CARD: 'Rate card',
  CATEGORY_LABEL: 'Category: ',
  MERCHANT_LABEL: 'Merchant Type: ',
  UPLOAD_STORE_IMAGES: 'Upload store images',
  UPLOAD_STORE_IMAGE: 'Upload store image',
  DONE: 'DONE',
});
