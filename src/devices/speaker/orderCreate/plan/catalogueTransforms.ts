/*
 * Turns the untyped products and price suggestions of the services into what the plan screen's
 * fields show. The readers take each value by its path, and the parts that a service wants back,
 * such as a language's codes or a whole suggestion, are carried along unchanged. The functions are
 * pure and keep no state.
 */
import type { UnknownRecord } from '../../../../utils/object';
import { isRecord, ownEntry } from '../../../../utils/object';
import { readNumber, readRecord, readShown, readText, readTexts } from '../../../../utils/read';
import { SETUP_FEES_TEXT } from '../../../shared/constants/deviceFlowTexts';
import type { DeviceLanguage, DevicePlan, DeviceVariant } from '../../../shared/plan/DevicePlan';
import { SB_VARIANT } from '../../core/SbOrderConstants';
import { SB_VARIANT_META } from '../../shared/constants/SbFlowConstants';

/** Its `value` is its title, which the field shows. */
export interface OrderVariant extends DeviceVariant {
  productId: string;
  deviceBaseVariantType?: string;
  deviceType?: string;
}

export interface OrderLanguage extends DeviceLanguage {
  /** Both go back to the service as they came. */
  lang: unknown;
  langVersion: unknown;
}

export interface OrderPlan extends DevicePlan {
  /** Goes back to the checkout as it came. */
  suggestion: unknown;
}

/** A field of the metadata goes before the product's own. */
const flatten = (product: unknown): UnknownRecord => ({
  ...(isRecord(product) ? product : {}),
  ...readRecord(product, 'productMetaData'),
});

const ownName = (product: unknown): string =>
  readText(product, 'productMetaData.displayName') ||
  readText(product, 'productMetaData.deviceBaseVariantType');

export const catalogueDataTransform = (product: unknown): OrderVariant => {
  const item = flatten(product);
  // An empty type becomes undefined below, so that a fallback by ?? on the plan screen takes
  // effect; an empty text would get past it.
  const type = readText(product, 'productMetaData.deviceBaseVariantType');
  // The table of titles answers an unlisted variant with another one's.
  const title = (ownEntry(SB_VARIANT, type) && SB_VARIANT_META[type]?.TITLE) || ownName(product);
  return {
    value: title,
    displayName: title,
    features: readTexts(item, 'features'),
    productId: readText(item, 'productId'),
    deviceBaseVariantType: type || undefined,
    deviceType: readText(product, 'productMetaData.deviceType') || undefined,
  };
};

/**
 * The label and the value have separate sources: displayText is shown, while value comes from the
 * product's own metadata.
 */
export const catalogueLanguageTransform = (product: unknown): OrderLanguage => {
  const item = flatten(product);
  return {
    id: readText(item, 'productId'),
    language: readText(item, 'displayText'),
    value: ownName(product),
    lang: item.lang,
    langVersion: item.langVersion,
  };
};

/**
 * Amounts come in hundredths of a rupee and are divided only for the description; the fee fields
 * keep them as received. With 49900, 9900 and a window of 1 MONTH it reads "One time Setup Fee Rs.
 * 499 Service Fee Rs. 99 for 1 MONTH".
 */
export const transformSubscriptionData = (suggestion: unknown): OrderPlan => {
  const initialAmount = readNumber(suggestion, 'setupFee.initialFeeAmount');
  const amount = readNumber(suggestion, 'subscriptionFee.amountPerCycle');
  const cycle = readRecord(suggestion, 'subscriptionFee.pricingCycle.window');
  // Trimming removes the joining space when one half is empty.
  const validity = `${readShown(cycle, 'rollingPeriod')} ${readText(cycle, 'timeSpec')}`.trim();
  return {
    value: readText(suggestion, 'vandrelReferenceId'),
    description: `One time Setup Fee Rs. ${initialAmount / 100} Service Fee Rs. ${amount / 100} for ${validity}`,
    setupFee: {
      label: SETUP_FEES_TEXT,
      initialAmount,
      finalAmount: readNumber(suggestion, 'setupFee.finalFeeAmount'),
    },
    rentalFee: { label: 'Subscription Fee', amount },
    validity: { label: 'Validity', value: validity },
    suggestion,
  };
};
