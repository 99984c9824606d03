/*
 * Holds the Bengali texts of both packages' screens, nested by area and then by screen or message.
 * The import is of a type only, so it is gone at run time and this table doesn't pull in the
 * English one.
 */
import type { CollectionStrings } from './CollectionStringsEn';

/**
 * Keys are checked against the English table, but the texts are plain strings to the compiler: one
 * left in English or left empty would still compile.
 */
export const CollectionStringsBn: CollectionStrings = {
  error: {
    default: {
      title: 'কিছু ভুল হয়েছে!',
      message: 'কিছুক্ষণ পরে আবার চেষ্টা করুন।',
    },
  },
  button: {
    dismiss: 'বন্ধ করুন',
    retry: 'আবার চেষ্টা করুন',
    got_it: 'বুঝেছি',
    proceed_to_pay: 'পেমেন্ট করুন',
  },
  payment: {
    payment: 'পেমেন্ট',
    upi_mandate: {
      upi_apps: 'UPI অ্যাপ',
      pay_using_upi_apps: 'UPI অ্যাপে পেমেন্ট করুন',
      total_payable: 'মোট প্রদেয়',
      verifying_payment: 'পেমেন্ট যাচাই হচ্ছে',
      verifying_payment_message: 'ব্যাক বোতাম টিপবেন না বা অ্যাপ বন্ধ করবেন না।',
    },
    payment_options: {
      pay_now_title: 'এখনই পেমেন্ট করুন',
      pay_now_description: 'UPI, ক্রেডিট বা ডেবিট কার্ড, নেটব্যাঙ্কিং বা অন্য উপায়ে পেমেন্ট করুন',
      upi_auto_pay_title: 'UPI অটোপে দিয়ে পেমেন্ট করুন',
      upi_auto_pay_description: 'ডিভাইসের পেমেন্টের জন্য UPI অটোপে সেট করুন',
      settlement_title: 'পরের সেটেলমেন্ট থেকে কাটুন',
      settlement_description: 'টাকা পরের সেটেলমেন্ট থেকে কাটা হবে',
    },
  },
  addressCollection: {
    fetching_loan_agreement: 'ঋণের চুক্তি আনা হচ্ছে',
    retry: 'আবার চেষ্টা করুন',
    footer_text: 'হোমে যান',
    note: 'দ্রষ্টব্য:',
    enter_shop_details: 'দোকানের বিবরণ দিন',
    edit_map: 'ম্যাপ বদলান',
    put_pin_inside: 'দোকানের পিন বৃত্তের ভিতরে রাখুন',
  },
};
