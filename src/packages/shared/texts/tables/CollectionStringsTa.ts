import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsTa: CollectionStrings = {
  error: {
    default: {
      title: 'ஏதோ தவறு நடந்தது!',
      message: 'சிறிது நேரம் கழித்து முயலவும்.',
    },
  },
  button: {
    dismiss: 'மூடு',
    retry: 'மீண்டும் முயல்க',
    got_it: 'சரி',
    proceed_to_pay: 'பணம் செலுத்துக',
  },
  payment: {
    payment: 'கட்டணம்',
    upi_mandate: {
      upi_apps: 'UPI செயலிகள்',
      pay_using_upi_apps: 'UPI செயலி மூலம் செலுத்துக',
      total_payable: 'மொத்தத் தொகை',
      verifying_payment: 'கட்டணம் சரிபார்க்கப்படுகிறது',
      verifying_payment_message: 'பின் பொத்தானை அழுத்தவோ செயலியை மூடவோ வேண்டாம்.',
    },
    payment_options: {
      pay_now_title: 'இப்போது செலுத்துக',
      pay_now_description: 'UPI, கிரெடிட் அல்லது டெபிட் கார்டு, நெட்பேங்கிங் அல்லது பிற வழிகளில் செலுத்துக',
      upi_auto_pay_title: 'UPI ஆட்டோபே மூலம் செலுத்துக',
      upi_auto_pay_description: 'சாதனக் கட்டணத்திற்கு UPI ஆட்டோபே அமைக்கவும்',
      settlement_title: 'அடுத்த செட்டில்மென்ட்டில் கழிக்கவும்',
      settlement_description: 'தொகை அடுத்த செட்டில்மென்ட்டில் கழிக்கப்படும்',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'கடன் ஒப்பந்தம் பெறப்படுகிறது',
    retry: 'மீண்டும் முயல்க',
    footer_text: 'முகப்புக்குச் செல்க',
    note: 'குறிப்பு:',
    enter_shop_details: 'கடை விவரங்களை உள்ளிடுக',
    edit_map: 'வரைபடத்தை மாற்றுக',
    put_pin_inside: 'கடையின் பின்னை வட்டத்திற்குள் வைக்கவும்',
  },
};
