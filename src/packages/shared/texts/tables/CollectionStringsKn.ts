import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsKn: CollectionStrings = {
  error: {
    default: {
      title: 'ಏನೋ ತಪ್ಪಾಗಿದೆ!',
      message: 'ಸ್ವಲ್ಪ ಸಮಯದ ನಂತರ ಪ್ರಯತ್ನಿಸಿ.',
    },
  },
  button: {
    dismiss: 'ಮುಚ್ಚಿ',
    retry: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ',
    got_it: 'ಸರಿ',
    proceed_to_pay: 'ಪಾವತಿಸಿ',
  },
  payment: {
    payment: 'ಪಾವತಿ',
    upi_mandate: {
      upi_apps: 'UPI ಆ್ಯಪ್‌ಗಳು',
      pay_using_upi_apps: 'UPI ಆ್ಯಪ್ ಬಳಸಿ ಪಾವತಿಸಿ',
      total_payable: 'ಒಟ್ಟು ಪಾವತಿ',
      verifying_payment: 'ಪಾವತಿ ಪರಿಶೀಲಿಸಲಾಗುತ್ತಿದೆ',
      verifying_payment_message: 'ಬ್ಯಾಕ್ ಬಟನ್ ಒತ್ತಬೇಡಿ ಅಥವಾ ಆ್ಯಪ್ ಮುಚ್ಚಬೇಡಿ.',
    },
    payment_options: {
      pay_now_title: 'ಈಗ ಪಾವತಿಸಿ',
      pay_now_description: 'UPI, ಕ್ರೆಡಿಟ್ ಅಥವಾ ಡೆಬಿಟ್ ಕಾರ್ಡ್, ನೆಟ್ ಬ್ಯಾಂಕಿಂಗ್ ಅಥವಾ ಇತರ ವಿಧಾನದಿಂದ ಪಾವತಿಸಿ',
      upi_auto_pay_title: 'UPI ಆಟೋಪೇ ಬಳಸಿ ಪಾವತಿಸಿ',
      upi_auto_pay_description: 'ಸಾಧನದ ಪಾವತಿಗೆ UPI ಆಟೋಪೇ ಹೊಂದಿಸಿ',
      settlement_title: 'ಮುಂದಿನ ಸೆಟಲ್ಮೆಂಟ್‌ನಿಂದ ಕಡಿತಗೊಳಿಸಿ',
      settlement_description: 'ಮೊತ್ತ ಮುಂದಿನ ಸೆಟಲ್ಮೆಂಟ್‌ನಿಂದ ಕಡಿತವಾಗುತ್ತದೆ',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'ಸಾಲದ ಒಪ್ಪಂದ ಪಡೆಯಲಾಗುತ್ತಿದೆ',
    retry: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ',
    footer_text: 'ಮುಖಪುಟಕ್ಕೆ ಹೋಗಿ',
    note: 'ಸೂಚನೆ:',
    enter_shop_details: 'ಅಂಗಡಿಯ ವಿವರ ನಮೂದಿಸಿ',
    edit_map: 'ನಕ್ಷೆ ಬದಲಿಸಿ',
    put_pin_inside: 'ಅಂಗಡಿಯ ಪಿನ್ ಅನ್ನು ವೃತ್ತದೊಳಗೆ ಇರಿಸಿ',
  },
};
