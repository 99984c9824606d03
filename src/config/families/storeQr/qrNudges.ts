/*
 * Builds the nudge cards and expected QR counts that QRDefaultConfig hands out.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

const IMG_URL = imageUrl('/images/zub/840/360/QR_Drop.png');

/**
 * The upper-case parameter and IMG_URL become properties by shorthand, so renaming either changes
 * the card's shape.
 */
const typeCard = (HEADING: string) => ({
  IMG_URL,
  HEADING,
  SUBHEADING: 'This will improve your QR adherence score',
  PRIMARY_CTA: 'ADD QR CODE',
  SECONDARY_CTA: 'SKIP',
});

/** The cards of the QR kinds that an agent is nudged to deploy. */
export const QR_TYPE = {
  REGULAR_STAND: typeCard('Add QR with Stand'),
  REGULAR_STICKER: typeCard('Add Sticker QR'),
  CELEB_STAND: typeCard('Add Celebrity QR with Stand'),
  CELEB_STICKER: typeCard('Add Celebrity Sticker QR'),
};

const SKIP_WARNING = {
  IMG_URL,
  HEADING: 'Your QR Score will drop!',
  SUBHEADING: 'Your QR adherence score will significantly drop if you skip deploying another QR.',
  PRIMARY_CTA: 'DEPLOY THE QR',
  SECONDARY_CTA: "I'LL RISK IT",
};
/**
 * The spread gives each flow its own top-level object.
 */
export const ONBOARDING_BOTTOM_NUDGE = { ...SKIP_WARNING };
export const SERVICING_BOTTOM_NUDGE = { ...SKIP_WARNING };

/**
 * The total is written by hand and must equal the sum by type: 1 + 1 = 2. The copies below are
 * shallow and share nudgesCountByType.
 */
const EXPECTED_CODES = { totalQrNudges: 2, nudgesCountByType: { REGULAR_STAND: 1, REGULAR_STICKER: 1 } };
export const defaultOnboardingStatResponse = { ...EXPECTED_CODES };
export const defaultServicingStatResponse = { ...EXPECTED_CODES };
