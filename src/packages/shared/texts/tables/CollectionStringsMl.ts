import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsMl: CollectionStrings = {
  error: {
    default: {
      title: 'എന്തോ കുഴപ്പമുണ്ടായി!',
      message: 'അൽപ്പം കഴിഞ്ഞ് ശ്രമിക്കുക.',
    },
  },
  button: {
    dismiss: 'അടയ്ക്കുക',
    retry: 'വീണ്ടും ശ്രമിക്കുക',
    got_it: 'ശരി',
    proceed_to_pay: 'പണമടയ്ക്കുക',
  },
  payment: {
    payment: 'പേയ്മെന്റ്',
    upi_mandate: {
      upi_apps: 'UPI ആപ്പുകൾ',
      pay_using_upi_apps: 'UPI ആപ്പ് വഴി പണമടയ്ക്കുക',
      total_payable: 'ആകെ തുക',
      verifying_payment: 'പേയ്മെന്റ് പരിശോധിക്കുന്നു',
      verifying_payment_message: 'ബാക്ക് ബട്ടൺ അമർത്തുകയോ ആപ്പ് അടയ്ക്കുകയോ ചെയ്യരുത്.',
    },
    payment_options: {
      pay_now_title: 'ഇപ്പോൾ പണമടയ്ക്കുക',
      pay_now_description: 'UPI, ക്രെഡിറ്റ് അല്ലെങ്കിൽ ഡെബിറ്റ് കാർഡ്, നെറ്റ് ബാങ്കിംഗ്, മറ്റ് രീതികൾ വഴി പണമടയ്ക്കുക',
      upi_auto_pay_title: 'UPI ഓട്ടോപേ വഴി പണമടയ്ക്കുക',
      upi_auto_pay_description: 'ഉപകരണത്തിന് പണമടയ്ക്കാൻ UPI ഓട്ടോപേ സജ്ജമാക്കുക',
      settlement_title: 'അടുത്ത സെറ്റിൽമെന്റിൽ നിന്ന് കുറയ്ക്കുക',
      settlement_description: 'തുക അടുത്ത സെറ്റിൽമെന്റിൽ നിന്ന് കുറയ്ക്കും',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'വായ്പാ കരാർ ലഭ്യമാക്കുന്നു',
    retry: 'വീണ്ടും ശ്രമിക്കുക',
    footer_text: 'ഹോമിലേക്ക് പോകുക',
    note: 'കുറിപ്പ്:',
    enter_shop_details: 'കടയുടെ വിവരങ്ങൾ നൽകുക',
    edit_map: 'മാപ്പ് മാറ്റുക',
    put_pin_inside: 'കടയുടെ പിൻ വൃത്തത്തിനുള്ളിൽ വയ്ക്കുക',
  },
};
