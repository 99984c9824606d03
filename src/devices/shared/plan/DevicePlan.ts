/*
 * Turns raw service answers into the plan, variant and language shapes that the plan fields draw.
 * Each reader takes an unknown value and picks fields by path, so the components never touch the
 * service's own layout. Amounts stay in paise through the readers, and rupeesOf converts them only
 * when they are shown.
 */
import { convertPaiseToRupees } from '../../../utils/amount';
import { getObjectValue } from '../../../utils/object';
import { readNumber, readText, readTexts } from '../../../utils/read';
import { RENTAL_FEES_TEXT, SETUP_FEES_TEXT, VALIDITY_TEXT } from '../constants/deviceFlowTexts';

/** A rental plan as the plan step shows it. Amounts are in paise. */
export interface DevicePlan {
  /** The plan's id. */
  value: string;
  description: string;
  /**
   * Equal amounts show as one price; with 50000 and 30000 paise, ₹500 is struck through before
   * ₹300.
   */
  setupFee: { label: string; initialAmount: number; finalAmount: number };
  rentalFee: { label: string; amount: number };
  validity: { label: string; value: string };
}

/** A kind of device that can be ordered. */
export interface DeviceVariant {
  /** The variant's id. */
  value: string;
  displayName: string;
  features: readonly string[];
}

export interface DeviceLanguage {
  id: string;
  language: string;
  /** The name in the language itself. */
  value: string;
}

export const readPlan = (plan: unknown): DevicePlan => {
  // Read raw because it may be a number or a text: 12 becomes "12", while 0, a missing value or an
  // object ends as an empty string, which the plan row shows as "-" or hides.
  const validity = getObjectValue(plan, 'subscriptionFee.feeCycle.displayValue');
  return {
    value: readText(plan, 'id'),
    description: readText(plan, 'description'),
    setupFee: {
      label: readText(plan, 'setupFee.displayText') || SETUP_FEES_TEXT,
      initialAmount: readNumber(plan, 'setupFee.initialAmount'),
      finalAmount: readNumber(plan, 'setupFee.finalAmount'),
    },
    rentalFee: {
      label: readText(plan, 'subscriptionFee.displayText') || RENTAL_FEES_TEXT,
      amount: readNumber(plan, 'subscriptionFee.finalAmount'),
    },
    validity: {
      label: readText(plan, 'subscriptionFee.feeCycle.displayText') || VALIDITY_TEXT,
      value: validity && typeof validity !== 'object' ? String(validity) : '',
    },
  };
};

export const readVariant = (variant: unknown): DeviceVariant => ({
  value: readText(variant, 'deviceBaseVariantType'),
  displayName: readText(variant, 'displayName'),
  features: readTexts(variant, 'features'),
});

export const readLanguage = (language: unknown): DeviceLanguage => ({
  id: readText(language, 'id'),
  language: readText(language, 'language'),
  value: readText(language, 'displayName'),
});

/** Without grouping or fixed decimals: 550 paise are "₹5.5". */
export const rupeesOf = (paise: unknown): string => `₹${convertPaiseToRupees(paise)}`;
