import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsTe: CollectionStrings = {
  error: {
    default: {
      title: 'ఏదో తప్పు జరిగింది!',
      message: 'కాసేపటి తర్వాత ప్రయత్నించండి.',
    },
  },
  button: {
    dismiss: 'మూసివేయండి',
    retry: 'మళ్లీ ప్రయత్నించండి',
    got_it: 'సరే',
    proceed_to_pay: 'చెల్లించండి',
  },
  payment: {
    payment: 'చెల్లింపు',
    upi_mandate: {
      upi_apps: 'UPI యాప్‌లు',
      pay_using_upi_apps: 'UPI యాప్‌తో చెల్లించండి',
      total_payable: 'చెల్లించాల్సిన మొత్తం',
      verifying_payment: 'చెల్లింపును ధృవీకరిస్తున్నాం',
      verifying_payment_message: 'బ్యాక్ బటన్ నొక్కవద్దు లేదా యాప్ మూసివేయవద్దు.',
    },
    payment_options: {
      pay_now_title: 'ఇప్పుడే చెల్లించండి',
      pay_now_description: 'UPI, క్రెడిట్ లేదా డెబిట్ కార్డ్, నెట్ బ్యాంకింగ్ లేదా ఇతర పద్ధతుల్లో చెల్లించండి',
      upi_auto_pay_title: 'UPI ఆటోపేతో చెల్లించండి',
      upi_auto_pay_description: 'పరికరం చెల్లింపు కోసం UPI ఆటోపే సెట్ చేయండి',
      settlement_title: 'తదుపరి సెటిల్మెంట్ నుండి మినహాయించండి',
      settlement_description: 'మొత్తం తదుపరి సెటిల్మెంట్ నుండి మినహాయించబడుతుంది',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'రుణ ఒప్పందాన్ని పొందుతున్నాం',
    retry: 'మళ్లీ ప్రయత్నించండి',
    footer_text: 'హోమ్‌కు వెళ్లండి',
    note: 'గమనిక:',
    enter_shop_details: 'దుకాణం వివరాలు నమోదు చేయండి',
    edit_map: 'మ్యాప్ మార్చండి',
    put_pin_inside: 'దుకాణం పిన్‌ను వృత్తం లోపల ఉంచండి',
  },
};
