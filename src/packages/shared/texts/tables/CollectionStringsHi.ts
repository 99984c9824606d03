import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsHi: CollectionStrings = {
  error: {
    default: {
      title: 'कुछ गड़बड़ हो गई!',
      message: 'कृपया कुछ देर बाद कोशिश करें।',
    },
  },
  button: {
    dismiss: 'बंद करें',
    retry: 'फिर कोशिश करें',
    got_it: 'ठीक है',
    proceed_to_pay: 'भुगतान करें',
  },
  payment: {
    payment: 'भुगतान',
    upi_mandate: {
      upi_apps: 'UPI ऐप',
      pay_using_upi_apps: 'UPI ऐप से भुगतान करें',
      total_payable: 'कुल देय राशि',
      verifying_payment: 'भुगतान की जाँच हो रही है',
      verifying_payment_message: 'कृपया बैक बटन न दबाएँ और ऐप बंद न करें।',
    },
    payment_options: {
      pay_now_title: 'अभी भुगतान करें',
      pay_now_description: 'UPI, क्रेडिट या डेबिट कार्ड, नेटबैंकिंग या अन्य तरीकों से भुगतान करें',
      upi_auto_pay_title: 'UPI ऑटोपे से भुगतान करें',
      upi_auto_pay_description: 'डिवाइस के भुगतान के लिए UPI ऑटोपे सेट करें',
      settlement_title: 'अगले सेटलमेंट से काटें',
      settlement_description: 'राशि अगले सेटलमेंट से कटवाएँ',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'लोन अनुबंध लाया जा रहा है',
    retry: 'फिर कोशिश करें',
    footer_text: 'होम पर जाएँ',
    note: 'नोट:',
    enter_shop_details: 'दुकान का विवरण भरें',
    edit_map: 'नक्शा बदलें',
    put_pin_inside: 'दुकान का पिन गोले के अंदर रखें',
  },
};
