/** The forms that the forms button opens, by their keys in the forms settings. */
export const FormTypeEnum = {
  NOC: 'NOC',
  STORE_SURVEY: 'STORE_SURVEY',
  STORE_AUDIT: 'STORE_AUDIT',
  EDC_FORM: 'EDC_MERCHANT_FORM_TD',
  TQ_FORM: 'TQ_MERCHANT_FORM_TD',
  LENDING_FORM: 'LENDING_MERCHANT_FORM_TD',
} as const;
