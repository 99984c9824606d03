import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsOr: CollectionStrings = {
  error: {
    default: {
      title: 'କିଛି ଭୁଲ ହେଲା!',
      message: 'କିଛି ସମୟ ପରେ ଚେଷ୍ଟା କରନ୍ତୁ।',
    },
  },
  button: {
    dismiss: 'ବନ୍ଦ କରନ୍ତୁ',
    retry: 'ପୁଣି ଚେଷ୍ଟା କରନ୍ତୁ',
    got_it: 'ବୁଝିଲି',
    proceed_to_pay: 'ପେମେଣ୍ଟ କରନ୍ତୁ',
  },
  payment: {
    payment: 'ପେମେଣ୍ଟ',
    upi_mandate: {
      upi_apps: 'UPI ଆପ୍',
      pay_using_upi_apps: 'UPI ଆପରେ ପେମେଣ୍ଟ କରନ୍ତୁ',
      total_payable: 'ମୋଟ ଦେୟ',
      verifying_payment: 'ପେମେଣ୍ଟ ଯାଞ୍ଚ ହେଉଛି',
      verifying_payment_message: 'ବ୍ୟାକ୍ ବଟନ୍ ଦବାନ୍ତୁ ନାହିଁ କିମ୍ବା ଆପ୍ ବନ୍ଦ କରନ୍ତୁ ନାହିଁ।',
    },
    payment_options: {
      pay_now_title: 'ଏବେ ପେମେଣ୍ଟ କରନ୍ତୁ',
      pay_now_description: 'UPI, କ୍ରେଡିଟ୍ ବା ଡେବିଟ୍ କାର୍ଡ, ନେଟବ୍ୟାଙ୍କିଂ ବା ଅନ୍ୟ ଉପାୟରେ ପେମେଣ୍ଟ କରନ୍ତୁ',
      upi_auto_pay_title: 'UPI ଅଟୋପେରେ ପେମେଣ୍ଟ କରନ୍ତୁ',
      upi_auto_pay_description: 'ଡିଭାଇସ୍ ପେମେଣ୍ଟ ପାଇଁ UPI ଅଟୋପେ ସେଟ୍ କରନ୍ତୁ',
      settlement_title: 'ପରବର୍ତ୍ତୀ ସେଟଲମେଣ୍ଟରୁ କାଟନ୍ତୁ',
      settlement_description: 'ରାଶି ପରବର୍ତ୍ତୀ ସେଟଲମେଣ୍ଟରୁ କଟିବ',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'ଋଣ ଚୁକ୍ତି ଅଣାଯାଉଛି',
    retry: 'ପୁଣି ଚେଷ୍ଟା କରନ୍ତୁ',
    footer_text: 'ହୋମକୁ ଯାଆନ୍ତୁ',
    note: 'ସୂଚନା:',
    enter_shop_details: 'ଦୋକାନର ବିବରଣୀ ଦିଅନ୍ତୁ',
    edit_map: 'ମ୍ୟାପ୍ ବଦଳାନ୍ତୁ',
    put_pin_inside: 'ଦୋକାନର ପିନ୍ ବୃତ୍ତ ଭିତରେ ରଖନ୍ତୁ',
  },
};
