/*
 * Holds the Assamese texts of both packages' screens, in the same nested shape as the English
 * table, whose type it imports without loading the table itself.
 */
import type { CollectionStrings } from './CollectionStringsEn';

/**
 * The annotation makes the compiler reject a missing or misspelt key, so a key added to the
 * English table has to be added here too. Texts with an apostrophe stand in double quotes, which
 * saves escaping it.
 */
export const CollectionStringsAs: CollectionStrings = {
  error: {
    default: {
      title: "কিবা ভুল হ'ল!",
      message: 'অলপ পিছত পুনৰ চেষ্টা কৰক।',
    },
  },
  button: {
    dismiss: 'বন্ধ কৰক',
    retry: 'পুনৰ চেষ্টা কৰক',
    got_it: 'বুজিলোঁ',
    proceed_to_pay: 'পৰিশোধ কৰক',
  },
  payment: {
    payment: 'পৰিশোধ',
    upi_mandate: {
      upi_apps: 'UPI এপ',
      pay_using_upi_apps: 'UPI এপেৰে পৰিশোধ কৰক',
      total_payable: 'মুঠ দিবলগীয়া',
      verifying_payment: 'পৰিশোধ পৰীক্ষা কৰি থকা হৈছে',
      verifying_payment_message: 'বেক বুটাম নিটিপিব বা এপ বন্ধ নকৰিব।',
    },
    payment_options: {
      pay_now_title: 'এতিয়াই পৰিশোধ কৰক',
      pay_now_description: 'UPI, ক্ৰেডিট বা ডেবিট কাৰ্ড, নেটবেংকিং বা অন্য উপায়েৰে পৰিশোধ কৰক',
      upi_auto_pay_title: "UPI অটোপে'ৰে পৰিশোধ কৰক",
      upi_auto_pay_description: "ডিভাইচৰ পৰিশোধৰ বাবে UPI অটোপে' ছেট কৰক",
      settlement_title: 'পৰৱৰ্তী ছেটেলমেণ্টৰ পৰা কাটক',
      settlement_description: "ধন পৰৱৰ্তী ছেটেলমেণ্টৰ পৰা কটা হ'ব",
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'ঋণৰ চুক্তি অনা হৈছে',
    retry: 'পুনৰ চেষ্টা কৰক',
    footer_text: 'হোমলৈ যাওক',
    note: 'টোকা:',
    enter_shop_details: 'দোকানৰ বিৱৰণ দিয়ক',
    edit_map: 'মেপ সলনি কৰক',
    put_pin_inside: 'দোকানৰ পিন বৃত্তৰ ভিতৰত ৰাখক',
  },
};
