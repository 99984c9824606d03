/*
 * These steps carry a signed-in agent through the onboarding of a new merchant, from the dashboard
 * to a shop that can take payments. Run `createMerchant`, `takeShopPhotos` and `activateMerchant`
 * in that order on the same phone, since each picks up on the screen where the one before leaves
 * off. The sticker scanned at activation and the shop name in the closing message both come from
 * `NEW_MERCHANT`.
 */
import type { Phone } from './phone';
import { enterPasscode, showCode, shown, untilVerified } from './steps';

export const NEW_MERCHANT = { shop: 'Ravi Tea', phoneNumber: '9845000001', sticker: 'Unused sticker' };

export const select = async ({ press }: Phone, field: string, value: string) => {
  await press(`Select ${field}...`);
  await press(value);
};

/** Presses each of the buttons once it is there. */
export const walk = async ({ press }: Phone, ...buttons: (string | RegExp)[]) => {
  for (const button of buttons) await press(button);
};

/**
 * The anchors matter: a plain string would match any text that contains it, in upper or lower
 * case.
 */
export const PROCEED = /^PROCEED$/;

export const createMerchant = async (phone: Phone) => {
  const { see, press } = phone;
  await see('Asha Nair');
  await press('Onboard Merchant');
  await shown(phone, 'Shop Name').fill(NEW_MERCHANT.shop);
  await shown(phone, 'Owner Name').fill('Ravi Kumar');
  await shown(phone, 'Phone Number').fill(NEW_MERCHANT.phoneNumber);
  await select(phone, 'Business Type', 'Food And Grocery');
  await select(phone, 'Shop Category', 'Tea Stall');
  await walk(phone, PROCEED);

  await shown(phone, 'Building').fill('12');
  await shown(phone, 'Street').fill('Main Road');
  await walk(phone, 'SUBMIT & REQUEST PASSCODE');
  await enterPasscode(phone);
};

export const takeShopPhotos = async (phone: Phone) => {
  const { page, see } = phone;
  // Rows count from 0. For row 1 the wait needs a second visible "Image 1", so row 0 has to be
  // photographed first.
  const photograph = async (row: number) => {
    await shown(phone, /^Upload/)
      .nth(row)
      .click();
    await page.getByText('Image 1').filter({ visible: true }).nth(row).waitFor();
  };
  await see(/^QC$/);
  await photograph(0);
  await photograph(1);
  await walk(phone, PROCEED);
  await see(/^OQC$/);
  await photograph(0);
  await walk(phone, PROCEED);
};

/** From the review of a merchant with photos to its activation. */
export const activateMerchant = async (phone: Phone) => {
  const { page, remote, see, press } = phone;
  await see('Review Details');
  await walk(phone, PROCEED);
  await untilVerified(phone);
  await walk(phone, 'REFRESH', 'ADD QR STICKER');
  await showCode(phone, NEW_MERCHANT.sticker);
  await see('Q900000001');
  await walk(phone, PROCEED);
  await press('Take a photo');
  await walk(phone, PROCEED, 'MARK AS COMPLETE', 'Activate And Add Non-Zorvane QR');
  await showCode(phone, 'Other provider, unknown shop');
  await walk(phone, 'Do a Transaction And Submit');

  // `see` doesn't look into frames, so this text is awaited through the frame. The back key then
  // leaves the page without submitting.
  await page.frameLocator('iframe').getByText('Submit').waitFor();
  await remote.pressBack();
  await see(`${NEW_MERCHANT.shop} can now take payments`);
};
