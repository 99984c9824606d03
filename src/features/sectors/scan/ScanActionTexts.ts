/*
 * Gathers the labels, messages and picture address of the scan sheet in one constant object.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

/**
 * `as const` keeps the exact strings as types, and `freeze` blocks changes to the top level at run
 * time. The keys of `HEADER_CODE_MAP` are matched against the `code` of a failed look-up, so they
 * must stay equal to those codes.
 */
export const ScanActionTexts = Object.freeze({
  NON_ZORVANE_QR: 'Non Zorvane QR',
  TAGGED: 'TAGGED',
  NOT_TAGGED: 'NOT TAGGED',
  DONE_BUTTON: 'DONE',
  STORE_DETAILS_BUTTON: 'STORE DETAILS',
  AVAILABLE_TASK: 'Available Task',
  TAG_MX_CTA_TITLE: 'Tag to Zorvane Merchant',
  TAG_MX_CTA_SUBTITLE: 'Open store details page to tag',
  ONBOARD_MX_CTA_TITLE: 'Onboard as merchant on Zorvane',
  ONBOARD_MX_CTA_SUBTITLE: 'Onboard the merchant if not already onboarded',
  SURVEY_CTA_TITLE: "Merchant can't be onboarded",
  HEADER_CODE_MAP: {
    UNMAPPED_QR_CODE: 'Unmapped QR Code',
    INVALID_QR_CODE: 'Invalid QR Code',
    DISABLED_QR_CODE: 'Disabled QR Code',
  },
  QR_MISMATCH_ALERT: {
    TITLE: 'QR Mismatch',
    MESSAGE:
      'The QR you have scanned is not the QR which should be mapped. Please try scanning the correct QR to be mapped',
    BTN_TEXT: 'OK',
  },
  VPA_PROFILE: { HIGH: 'HIGH', LOW: 'LOW', MEDIUM: 'MEDIUM' },
  AVAILABLE_OFFER_TEXT_MAP: { OFFER: 'Offer', NO_OFFER: 'No Offer' },
  IMAGE_URL: { QR_EMPTY_STATE: imageUrl('/images/zub/1120/480/no-qr.png') },
} as const);
