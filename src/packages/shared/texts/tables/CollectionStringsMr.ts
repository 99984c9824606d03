import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsMr: CollectionStrings = {
  error: {
    default: {
      title: 'काहीतरी चूक झाली!',
      message: 'कृपया थोड्या वेळाने प्रयत्न करा.',
    },
  },
  button: {
    dismiss: 'बंद करा',
    retry: 'पुन्हा प्रयत्न करा',
    got_it: 'समजले',
    proceed_to_pay: 'पेमेंट करा',
  },
  payment: {
    payment: 'पेमेंट',
    upi_mandate: {
      upi_apps: 'UPI ॲप्स',
      pay_using_upi_apps: 'UPI ॲपने पेमेंट करा',
      total_payable: 'एकूण देय रक्कम',
      verifying_payment: 'पेमेंट तपासत आहे',
      verifying_payment_message: 'कृपया बॅक बटण दाबू नका किंवा ॲप बंद करू नका.',
    },
    payment_options: {
      pay_now_title: 'आता पेमेंट करा',
      pay_now_description: 'UPI, क्रेडिट किंवा डेबिट कार्ड, नेटबँकिंग किंवा इतर पद्धतींनी पेमेंट करा',
      upi_auto_pay_title: 'UPI ऑटोपेने पेमेंट करा',
      upi_auto_pay_description: 'डिव्हाइसच्या पेमेंटसाठी UPI ऑटोपे सेट करा',
      settlement_title: 'पुढील सेटलमेंटमधून वजा करा',
      settlement_description: 'रक्कम पुढील सेटलमेंटमधून वजा होईल',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'कर्ज करार आणत आहे',
    retry: 'पुन्हा प्रयत्न करा',
    footer_text: 'होमवर जा',
    note: 'टीप:',
    enter_shop_details: 'दुकानाचा तपशील भरा',
    edit_map: 'नकाशा बदला',
    put_pin_inside: 'दुकानाची पिन वर्तुळात ठेवा',
  },
};
