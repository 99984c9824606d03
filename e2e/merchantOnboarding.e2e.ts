/*
 * Brings merchants on board in three ways: a pending one is completed, an active one gets a
 * further store, and a new one is photographed on the older page. Fields are reached through
 * `shown`, and `walk` takes the journey from step to step, so a step's fields have to be filled
 * before the `walk` that leaves it. Each journey has a phone of its own and the same time limit.
 */
import { createMerchant, PROCEED, select, takeShopPhotos, walk } from './onboardingSteps';
import { openPhone } from './phone';
import { enterPasscode, showCode, shown } from './steps';

const JOURNEY_MS = 120_000;
const HOME = 'Asha Nair';

/** Puts a field where the phone does when its keyboard opens: at the end of its list. */
const isSeenAboveKeyboard = (field: Element): boolean => {
  // This function runs inside the page, so it can use only its argument and the browser's globals.
  field.scrollIntoView({ block: 'end' });
  const { left, bottom } = field.getBoundingClientRect();
  // Looks one pixel inside the lower left corner of the field. If a bar or a button lies over it,
  // another element is found there and the result is false.
  return document.elementFromPoint(left + 1, bottom - 1) === field;
};

it(
  'resumes a pending merchant through the review, and adds its bank account',
  async () => {
    const phone = await openPhone();
    const { see, press } = phone;
    await see(HOME);
    await press('Pending Onboarding');
    await press('BANK LINKED');
    await press('GENERATE PASSCODE');
    await enterPasscode(phone);

    await walk(phone, 'UPDATE BUSINESS DETAILS');
    // The review is left once more to change the address, and the second REVIEW AND SUBMIT has to
    // show the new street.
    await walk(phone, 'REVIEW AND SUBMIT', 'UPDATE STORE LOCATION');
    await shown(phone, 'Street').fill('Temple Street');
    await walk(phone, 'REVIEW AND SUBMIT');
    await see(/Temple Street,/);
    await walk(phone, 'UPDATE STORE PHOTOS', PROCEED, 'PROCEED TO ADD BANK ACCOUNT');

    await shown(phone, 'Bank Account Number').fill('123456789');
    await shown(phone, 'Confirm Bank Account Number').fill('123456789');
    // Shrinks the page to a height of 380, about what an open keyboard leaves, to see whether the
    // field can still be scrolled clear of what lies at the bottom. The height is set to 800
    // before the journey goes on.
    await phone.page.setViewportSize({ width: 360, height: 380 });
    expect(await shown(phone, 'IFSC Code').evaluate(isSeenAboveKeyboard)).toBe(true);
    await phone.page.setViewportSize({ width: 360, height: 800 });
    await shown(phone, 'IFSC Code').fill('SMPL0001234');
    // The branch is found from the code just entered, so the test waits for it before it fills in
    // the rest.
    await see('Branch Name: Sample Bank');
    await select(phone, 'Account Type', 'Saving');
    await walk(phone, PROCEED);
    await see('Bank account details have been successfully added');
  },
  JOURNEY_MS,
);

it(
  'gives an active merchant a further store',
  async () => {
    const phone = await openPhone();
    const { page, see, press } = phone;
    await see(HOME);
    await press('Search merchants');
    await page.getByLabel('Type Merchant ID or Mobile Number').fill('9900034567');
    await page.keyboard.press('Enter');
    await press(/^Chai Katta$/);
    await press('Add Store');
    await enterPasscode(phone);

    await shown(phone, 'Shop name').fill('Chai Katta Two');
    await shown(phone, 'Building').fill('7');
    await shown(phone, 'Street').fill('Station Road');
    await walk(phone, PROCEED);
    await takeShopPhotos(phone);
    await walk(phone, 'ADD NEW QR CODE');
    // Two codes are scanned one after the other: an unused sticker for the new store, then a code
    // of another provider.
    await showCode(phone, 'Unused sticker');
    await see('Q900000001');
    await walk(phone, PROCEED);
    await showCode(phone, 'Other provider, unknown shop');
    await walk(phone, PROCEED);
    await see('Store Detail');
    await see('Chai Katta Two');
  },
  JOURNEY_MS,
);

it(
  'takes the photos of a new merchant on the older page, where the photo flow is switched off',
  async () => {
    const phone = await openPhone({ switches: ['Older shop-photo page in onboarding'] });
    const { see, dontSee } = phone;
    await createMerchant(phone);
    // Five photos in all, two of them inside, two outside and one proof; the type is chosen anew
    // for each.
    for (const kind of ['Interior', 'Interior', 'Exterior', 'Exterior', 'Business Proof']) {
      // A camera button on the empty page, the bar's button after that.
      await phone.press(/^take a photo$/i);
      await phone.page.getByRole('radio', { name: kind }).click();
      await phone.press('TAKE A PHOTO');
      // The choice of type has to close before the next round, whose first press could otherwise
      // meet it on its way out.
      await dontSee('Select Image Type');
    }
    await walk(phone, PROCEED);
    await see('Review Details');
    await see('Store Photo');
  },
  JOURNEY_MS,
);
