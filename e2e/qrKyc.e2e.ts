/*
 * These journeys cover a store's service menu: stickers and receivers, shop photos, and the
 * documents that prove the merchant, the address or the business. All but one start with
 * `openMenu`, which finds the store and enters the passcode. Each has a phone of its own, so they
 * don't depend on one another. Within a journey, the return of the menu's title shows that one
 * errand is done before the next begins.
 */
import { findStore } from './findStore';
import { openPhone } from './phone';
import { enterPasscode, showCode, shown } from './steps';

/**
 * A single wait may take up to 20 seconds, so a journey of many steps needs far more than that.
 */
const JOURNEY_MS = 120_000;
const PROCEED = /^PROCEED$/;
const MENU = 'Manage Store Details';

/**
 * The menu's title is there before the passcode is, so seeing it doesn't prove that the merchant
 * has agreed. Callers press their entry straight away and rely on `press` to wait for it. Switches
 * have to be given here, because they are part of the address that starts the phone.
 */
const openMenu = async (phoneNumber: string, store: string, switches: string[] = []) => {
  const phone = await openPhone({ switches });
  await findStore(phone, phoneNumber, store);
  await phone.press(PROCEED);
  await phone.see(MENU);
  await phone.press(/^GENERATE PASSCODE$/);
  await enterPasscode(phone);
  return phone;
};

test(
  'an agent follows the nudges to a sticker, and adds and removes a receiver',
  async () => {
    const phone = await openMenu('9900034567', 'Chai Katta', ['QR nudges']);
    const { see, dontSee, press } = phone;
    await press('Manage QR Codes');
    await see('Add Sticker QR');
    await press(/^SKIP$/);
    await press('DEPLOY THE QR');
    await showCode(phone, 'Unused sticker');
    // The label holds the code of the sticker just scanned, so this press also proves that the
    // sticker was added.
    await press('Add a receiver to Q900000001');
    await shown(phone, 'Mobile Number').fill('9000000001');
    await press(/^ADD$/);
    await enterPasscode(phone);
    await see(/^9000000001$/);
    await press('Remove 9000000001');
    // `dontSee` is content with a text that never appeared; the check means something because the
    // number was seen before.
    await dontSee(/^9000000001$/);
    await press(PROCEED);
    await see(MENU);
  },
  JOURNEY_MS,
);

test(
  "an agent records another provider's code at the store",
  async () => {
    // Another provider's code is added from the store itself, without the menu or a passcode.
    const phone = await openPhone();
    const { see, press } = phone;
    await findStore(phone, '9900034567', 'Chai Katta');
    await press('Add Other QR');
    await showCode(phone, 'Other provider, unknown shop');
    await see('ADD ANOTHER QR CODE');
    await press(PROCEED);
    await see('Store Detail');
  },
  JOURNEY_MS,
);

test(
  'an agent uploads and deletes shop photos by category',
  async () => {
    const phone = await openMenu('9845012345', 'Lakshmi Provision Store');
    const { remote, see, dontSee, press } = phone;
    await press('QC / OQC Image Upload');
    await see('Verified');
    await press(/^QC$/);
    await see('Shop Interior');
    // The store already has two images, so this upload becomes the third, and that one is deleted
    // again below.
    await shown(phone, 'Upload').last().click();
    await see('Image 3');
    await press('Delete Image 3');
    await dontSee('Image 3');
    await press(PROCEED);
    await see(MENU);

    await press('Category Eligibility');
    await press('EDC/POS');
    await see('Transaction Potential');
    await remote.pressBack();
    await press(/^UPLOAD IMAGES$/);
    await remote.happen('The next shop photo fails its verification');
    // Waiting for the button to go keeps the next click off the page that is being left.
    await dontSee(/^UPLOAD IMAGES$/);
    await shown(phone, 'Upload').first().click();
    await see('Photo Verification Failed');
  },
  JOURNEY_MS,
);

test(
  'on the older page a photo above the minimum can be deleted',
  async () => {
    const phone = await openMenu('9900034567', 'Chai Katta', ['Older shop-photo page in the service menu']);
    const { remote, see, dontSee, press } = phone;
    await press('Manage Shop Images');
    // With two images a deletion is refused. The photo taken below makes three, and then Image 3
    // can go, which leaves the minimum of two.
    await press('Delete Image 1');
    await see('Minimum 2 branding images required to delete one');
    await press('Show Image 1');
    await see('Shop Images: Interior Image');
    await remote.pressBack();
    await press('TAKE A PHOTO');
    await see('Select Image Type');
    await press('Shop Images: Exterior');
    // The first press asked for the type of image; this one takes the photo with the type chosen.
    await press('TAKE A PHOTO');
    await press('Delete Image 3');
    await dontSee('Image 3');
    await press(PROCEED);
    await see(MENU);
  },
  JOURNEY_MS,
);

test(
  'a name mismatch leads to documents, which are later sent again',
  async () => {
    const phone = await openMenu('9008056789', 'Green Leaf Vegetables');
    const { see, press } = phone;
    await press('Complete Merchant KYC');
    await press('Sole Proprietorship');
    await press(PROCEED);
    await shown(phone, 'Enter PAN Number').fill('MISMA1234M');
    await shown(phone, 'Enter name..').fill('K RAJ');
    await press('Select date of birth');
    // The date that the picker offers is accepted as it is.
    await press(/^OK$/);
    await press(PROCEED);
    await see("Couldn't verify the account details");
    await press('Trade License');
    await press('TAKE A PHOTO');
    await see('1 image(s) uploaded');
    await press(PROCEED);
    await see(MENU);

    // The menu hears of the verdict when the agent comes back to it.
    await press('Manage Store Display Name');
    await see('Enter Store Name');
    await phone.remote.happen('The KYC documents are rejected');
    await phone.remote.pressBack();
    await press(/^RESUBMIT KYC$/);
    await see('Review Progress');
    await see('Electricity Bill');
    // The same label stands on two pages: the menu's button leads to the progress of the review,
    // this one on to the documents. Seeing the progress first keeps this press from hitting the
    // menu's button again.
    await press(/^RESUBMIT KYC$/);
    await see('View and resubmit');
    await press(/^SUBMIT$/);
    await see(MENU);
  },
  JOURNEY_MS,
);

test(
  'an address is proved by its number, and a missing proof of business declared',
  async () => {
    const phone = await openMenu('9731045678', 'Noor Tailors and Textiles');
    const { see, press } = phone;
    await press('Address Verification');
    await press('DL ID');
    await press('GSTN');
    await shown(phone, 'Enter GST Number').fill('29ABCDE1234F1Z5');
    await press(PROCEED);
    await see('GST Number is Verified');
    await see(MENU);

    await press('PoB Collection');
    await press('Individual');
    await press(PROCEED);
    // Each missing proof leads to the next question, first the GSTN and then any business proof,
    // until the merchant's declaration is left.
    await press("Merchant doesn't have a GSTN");
    await press(PROCEED);
    await press("Merchant doesn't have business proof");
    await press(PROCEED);
    // The capitals differ here, and `PROCEED` as a pattern would not match this button. A second
    // passcode confirms the declaration.
    await press(/^Proceed$/);
    await enterPasscode(phone);
    await see('PoB Documents collected successfully.');
    await see(MENU);
  },
  JOURNEY_MS,
);
