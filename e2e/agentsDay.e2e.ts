/*
 * Follows one new merchant through a whole working day on a single phone: activation, search,
 * delivery of a speaker, and its return. The steps build on each other, since the shop created
 * first is the one found, scanned and served later. Between them the test returns to the
 * dashboard, from which `scanStore` begins. Events outside the app, such as the payment, are set
 * off through `remote`.
 */
import { DEVICES } from '../dev/backend/world/devices';
import { findStore } from './findStore';
import { activateMerchant, createMerchant, NEW_MERCHANT, takeShopPhotos } from './onboardingSteps';
import { openPhone, type Phone } from './phone';
import { chooseReason, scanWith, takePhotos, tickItems } from './pickupSteps';
import { button, deployUpToTheFee, finishWithMandate } from './speakerSteps';
import { backThrough, showCode } from './steps';

const HOME = 'Asha Nair';
const { shop, phoneNumber, sticker } = NEW_MERCHANT;

/**
 * Must be called on the dashboard, and leaves the phone on the store's detail page, so callers
 * have to go back themselves.
 */
async function scanStore(phone: Phone, code: string): Promise<void> {
  await phone.see(HOME);
  await phone.press('Scan QR');
  await showCode(phone, code);
  await phone.see('Store Detail');
  await phone.see(shop);
}

test('an agent’s day: a new merchant is activated, found again, gets a speaker and gives it back', async () => {
  const phone = await openPhone();
  const { remote, see, dontSee, press } = phone;
  await createMerchant(phone);
  await takeShopPhotos(phone);
  await activateMerchant(phone);

  await findStore(phone, phoneNumber, shop);
  await see('Tea Stall | 12, Main Road');
  await backThrough(phone, 'Hide pending merchants', HOME);
  await scanStore(phone, sticker);
  await backThrough(phone, HOME);

  await deployUpToTheFee(phone, sticker);
  // The payment is triggered once the fee is on the screen, where `deployUpToTheFee` stops.
  await remote.happen('The merchant pays');
  await see('Payment is successful');
  await button(phone, 'SETUP UPI MANDATE');
  await finishWithMandate(phone);
  await see('START NOW');
  await backThrough(phone, HOME);

  await scanStore(phone, sticker);
  await press(/^Tonquil$/);
  // The anchors keep out longer texts containing the word, and the flag accepts either case. The
  // same pattern is used at the end to show that the status is gone.
  await see(/^DEPLOYED$/i);
  await see(DEVICES.newSpeaker);
  await see('Marathi');
  await backThrough(phone, 'Store Detail', HOME);

  await press('Tonquil');
  await press(/^Pick up$/);
  await scanWith(phone, 'SCAN DEVICE QR', 'New speaker, top');
  await chooseReason(phone);
  await tickItems(phone);
  await see('Offer Applied');
  await button(phone, 'PROCEED');
  await takePhotos(phone);
  // The pickup succeeds when the backend records it, so the success text can't be expected before
  // this event.
  await remote.happen('The pickup is recorded');
  await see('Device picked up successfully');
  await button(phone, 'DONE');
  await see('START NOW');
  await backThrough(phone, HOME);

  await scanStore(phone, sticker);
  await press(/^Tonquil$/);
  // Seeing the pickup date first makes sure the page has loaded, so that the missing status below
  // means something.
  await see('Reverse Pickup Date');
  await dontSee(/^DEPLOYED$/i);
}, 300000);
