import type { CollectionStrings } from './CollectionStringsEn';

export const CollectionStringsGu: CollectionStrings = {
  error: {
    default: {
      title: 'કંઈક ખોટું થયું!',
      message: 'થોડી વાર પછી ફરી પ્રયાસ કરો.',
    },
  },
  button: {
    dismiss: 'બંધ કરો',
    retry: 'ફરી પ્રયાસ કરો',
    got_it: 'સમજાઈ ગયું',
    proceed_to_pay: 'ચુકવણી કરો',
  },
  payment: {
    payment: 'ચુકવણી',
    upi_mandate: {
      upi_apps: 'UPI ઍપ',
      pay_using_upi_apps: 'UPI ઍપથી ચૂકવો',
      total_payable: 'કુલ ચૂકવવાપાત્ર',
      verifying_payment: 'ચુકવણી ચકાસી રહ્યા છીએ',
      verifying_payment_message: 'બૅક બટન દબાવશો નહીં કે ઍપ બંધ કરશો નહીં.',
    },
    payment_options: {
      pay_now_title: 'હમણાં ચૂકવો',
      pay_now_description: 'UPI, ક્રેડિટ કે ડેબિટ કાર્ડ, નેટબેંકિંગ કે અન્ય રીતે ચૂકવો',
      upi_auto_pay_title: 'UPI ઑટોપેથી ચૂકવો',
      upi_auto_pay_description: 'ડિવાઇસની ચુકવણી માટે UPI ઑટોપે સેટ કરો',
      settlement_title: 'આગલા સેટલમેન્ટમાંથી કાપો',
      settlement_description: 'રકમ આગલા સેટલમેન્ટમાંથી કપાશે',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'લોન કરાર મેળવી રહ્યા છીએ',
    retry: 'ફરી પ્રયાસ કરો',
    footer_text: 'હોમ પર જાઓ',
    note: 'નોંધ:',
    enter_shop_details: 'દુકાનની વિગતો ભરો',
    edit_map: 'નકશો બદલો',
    put_pin_inside: 'દુકાનની પિન વર્તુળની અંદર મૂકો',
  },
};
