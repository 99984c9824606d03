import { deploymentSettings } from './deploymentSettings';

const ownHandles = deploymentSettings.PAYMENT_HANDLE_SUFFIXES.slice(0, 3).join('|');

/**
 * Every pattern runs on text that agents type, so none may take more than linear time.
 * The global ones keep their place between calls of `test`: use them with `replace` only.
 */
export const patterns = {
  MOBILE_REGEX: /^[5-9]\d{9}$/,
  PAN_NUMBER_REGEX: /^([a-zA-Z]){5}(\d){4}([a-zA-Z])$/,
  GST_NUMBER_REGEX: /\d{2}[a-zA-Z]{5}\d{4}[a-zA-Z][a-zA-Z\d][zZ][a-zA-Z\d]/,
  DL_NUMBER_REGEX: /^[A-Za-z0-9][A-Za-z0-9 /-]{5}/,
  VOTER_ID_REGEX: /^([a-zA-Z]){3}(\d){7}$/,
  MERCHANT_ID_REGEX: /^[a-zA-Z0-9]+$/,
  OTP_REGEX: /\b\d{5}\b/g,
  NUMBER_REGEX: /^[0-9\b]+$/,
  EMAIL_REGEX: /^[\w-.]+@([\w-]+\.)+[\w-]{2,4}$/,
  PINCODE_REGEX: /^[1-9]\d{5}$/,
  // The start goes to the first "pa=" and nowhere else; without it the search begins anew at each one.
  QRCODE_REGEX: new RegExp(`^(?:(?!pa=)[^])*pa=[^]*@(?:${ownHandles})`),
  NAME_REGEX_CHAR: /[^\w\s-&?@'.]/gi,
  ADDRESS_REGEX_CHAR: /[^\w\s.&#@/()?',-]/gi,
  BUSINESS_NAME_REGEX: "^[A-Za-z0-9&'?@. -]{3,150}$",
  // " - " is a range from blank to blank: a hyphen is refused.
  DISPLAY_NAME_REGEX: '^[a-zA-Z][a-zA-Z&?@.// - 0-9]{3,99}$',
  ALBHABETS_REGEX: /^[a-zA-Z ]+$/,
  ADDRESS_REGEX: "^[A-Za-z0-9&?#',_@/(). -]*$",
  SECTOR_ID_REGEX: /^[a-zA-Z0-9]+$/,
  IFSC_REGEX: /^[A-Za-z]{4}0[A-Z0-9a-z]{6}$/,
  LAST_4_DIGIT_TRANS_REGEX: /^\d{4}$/,
  TEXT_INPUT_NUMBER_REGEX: /^\d*$/,
  NAME_REGEX: '^[A-Za-z0-9&’?@. -]{4,150}$',
} as const;
