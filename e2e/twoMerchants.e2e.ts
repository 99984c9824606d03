/*
 * Drives the app through journeys in which one phone turns from one merchant, store or agent to
 * the next, and checks that nothing of the former comes along. Mostly a test works for the first,
 * calls `turnAway`, works for the second and then calls the check it got back. That check compares
 * the screen and the requests since the turn with texts known or gathered before it, so the turn
 * must be taken before the second one's work begins.
 */
import type { ServerRequest } from '../dev/backend/types';
import { AGENT, MANAGER } from '../dev/backend/world/people';
import { MERCHANTS, STICKERS, STORES } from '../dev/backend/world/sampleMerchants';
import { findStore } from './findStore';
import { createMerchant, NEW_MERCHANT, PROCEED, takeShopPhotos, walk } from './onboardingSteps';
import { openPhone, type Phone } from './phone';
import { button, choose, scan } from './speakerSteps';
import { enterPasscode, SAMPLE_PASSCODE, showCode, shown, untilVerified } from './steps';

const JOURNEY_MS = 180_000;

const CHAI = [MERCHANTS.chai, STORES.chai, STICKERS.chai, '9900034567', 'Chai Katta'];

/** The ids that the server has made up on the way, such as those of a flow, a session or a photo. */
const tracesIn = ({ path, merchantToken, file }: ServerRequest) => [
  merchantToken,
  file,
  ...path.split('/').filter((step) => /\d{4}/.test(step) && step !== AGENT),
];

/**
 * From here on the agent works for somebody else. What it returns checks the screen and all requests since for
 * `known` and for whatever the requests before have carried.
 */
async function turnAway({ page, remote }: Phone, known: string[]): Promise<() => Promise<void>> {
  const before = await remote.requests();
  // Nulls and empty strings must go: an empty text is part of every string, and null would be
  // looked for as the word `null`, which JSON can hold anywhere. From a path only steps with four
  // digits in a row count, and not the agent's own id, which rightly goes on into the next
  // requests.
  const traces = [...new Set([...known, ...before.flatMap(tracesIn)])].filter(
    (trace) => trace !== null && trace !== '',
  );
  // Without a merchant's session before the turn there would be little to find, and the check
  // would pass for nothing.
  expect(before.some(({ merchantToken }) => merchantToken)).toBe(true);
  const found = (text: string) => traces.filter((trace) => text.includes(String(trace)));

  return async () => {
    // The log is read anew at each call but cut at the turn, so a later check covers the earlier
    // stretch again.
    const since = (await remote.requests()).slice(before.length);
    expect(
      since.flatMap((request) => found(JSON.stringify(request)).map((trace) => `${request.path}: ${trace}`)),
    ).toEqual([]);
    expect(found(await page.locator('body').ariaSnapshot())).toEqual([]);
  };
}

async function leaveForDashboard({ remote, see }: Phone): Promise<void> {
  await remote.push({ key: 'dashboard' });
  await see('Onboard Merchant');
}

/**
 * Starts at the dashboard and ends with one photo taken. It checks for leftovers on its way, so
 * the second run on the same phone is the one that tells.
 */
async function onboardUpToThePhotos(phone: Phone, [shop, owner, number, street]: Shop): Promise<void> {
  await phone.press('Onboard Merchant');
  for (const [label, text] of [
    ['Shop Name', shop],
    ['Owner Name', owner],
    ['Phone Number', number],
  ] as const) {
    // Read before `fill`, which replaces the content and would hide a name left by the last
    // merchant.
    expect(await shown(phone, label).inputValue()).toBe('');
    await shown(phone, label).fill(text);
  }
  for (const text of ['Select Business Type...', 'Food And Grocery', 'Select Shop Category...', 'Tea Stall'])
    await phone.press(text);
  await button(phone, 'PROCEED');
  await phone.see('SUBMIT & REQUEST PASSCODE');
  expect(await shown(phone, 'Building').inputValue()).toBe('');
  await shown(phone, 'Building').fill('12');
  await shown(phone, 'Street').fill(street);
  await button(phone, 'SUBMIT & REQUEST PASSCODE');
  await phone.see('Enter Passcode');
  await enterPasscode(phone);
  await phone.see(/^QC$/);
  await shown(phone, /^Upload/)
    .first()
    .waitFor();
  // `count` does not wait, so the upload button is awaited first: on a page not yet drawn, zero
  // would prove nothing.
  expect(await phone.page.getByText('Image 1').filter({ visible: true }).count()).toBe(0);
  await shown(phone, /^Upload/)
    .first()
    .click();
  await phone.see('Image 1');
}

type Shop = [shop: string, owner: string, phoneNumber: string, street: string];
/**
 * The two shops share no field, since a text common to both would be reported as a trace of the
 * first.
 */
const RAVI: Shop = ['Ravi Tea', 'Ravi Kumar', '9845000001', 'Temple Street'];
const USHA: Shop = ['Usha Snacks', 'Usha Rani', '9845000002', 'Station Road'];

/**
 * Presses GENERATE PASSCODE, so it also demands that the store still asks for a passcode.
 */
async function unlockMenu(phone: Phone): Promise<void> {
  await phone.press(/^PROCEED$/);
  await phone.see('Manage Store Details');
  await phone.press(/^GENERATE PASSCODE$/);
  await enterPasscode(phone);
}

async function typeStoreName(phone: Phone, name: string): Promise<void> {
  await phone.press('Manage Store Display Name');
  await shown(phone, 'Enter Store Name').fill(name);
}

/**
 * Stops where the speaker is to be scanned, so a caller can scan it or leave the deployment there.
 */
async function deployUpToTheSpeaker(phone: Phone, store: string): Promise<void> {
  await phone.press('START NOW');
  await phone.see('Key Benefits of Tonquil');
  await button(phone, 'CONTINUE');
  await scan(phone, 'Step 1: ', store);
  await phone.see('Step 2: ');
  await choose(phone, 'Select Variant', 'Tonquil 1.0', 'SELECT DEVICE TYPE');
  await choose(phone, 'Select Language', 'Marathi', 'CONFIRM');
  await choose(phone, 'Choose Rental Plan', '1 Month', 'SAVE PLAN');
  await button(phone, 'PROCEED');
  await shown(phone, 'OTP').fill(SAMPLE_PASSCODE);
  await phone.press('The merchant agrees');
  await button(phone, 'CONTINUE');
  await phone.see('Step 4: ');
}

it(
  'onboards a second merchant with nothing of the first, who was left at the photos',
  async () => {
    const phone = await openPhone();
    await onboardUpToThePhotos(phone, RAVI);
    await leaveForDashboard(phone);

    const expectNoTrace = await turnAway(phone, RAVI);
    await onboardUpToThePhotos(phone, USHA);
    await expectNoTrace();
  },
  JOURNEY_MS,
);

it(
  'gives the sticker to the merchant being onboarded, after a notification has shown another one’s store',
  async () => {
    const phone = await openPhone();
    const { page, remote, see, dontSee } = phone;
    await createMerchant(phone);
    await takeShopPhotos(phone);
    await see('Review Details');
    await walk(phone, PROCEED);
    await untilVerified(phone);
    await walk(phone, 'REFRESH');
    await see('ADD QR STICKER');
    // The ids of the new store, read from the world in the page, to compare with the sticker's
    // request at the end.
    const { merchantId, storeId } = await page.evaluate<Record<string, string>>(
      `remote.world().stores.find(({ name }) => name === '${NEW_MERCHANT.shop}')`,
    );

    await remote.push({ key: 'store', params: { merchantId: MERCHANTS.chai, storeId: STORES.chai } });
    await see('Chai Katta');
    await see('Check In');
    await remote.pressBack();
    await dontSee('Chai Katta');

    // The session has ended with the turn to another merchant, and a new one begins with the review.
    await walk(phone, 'GENERATE PASSCODE');
    await enterPasscode(phone);
    // This list serves twice: its last passcode request must go to the new merchant, and its
    // length marks where the final check starts, past the requests made while Chai Katta was open.
    const asked = await remote.requests();
    expect(asked.findLast(({ path }) => path.endsWith('/otp/send'))?.body).toMatchObject({
      phoneNumber: NEW_MERCHANT.phoneNumber,
    });
    await walk(phone, 'UPDATE BUSINESS DETAILS');
    expect(await shown(phone, 'Shop Name').inputValue()).toBe(NEW_MERCHANT.shop);
    await walk(phone, 'REVIEW AND SUBMIT', 'UPDATE STORE LOCATION', 'REVIEW AND SUBMIT');
    await walk(phone, 'UPDATE STORE PHOTOS', PROCEED, 'ADD QR STICKER');
    await showCode(phone, NEW_MERCHANT.sticker);
    await see('Q900000001');

    const since = (await remote.requests()).slice(asked.length);
    expect(since.find(({ path }) => path.endsWith('/assign'))?.body).toMatchObject({ merchantId, storeId });
    expect(CHAI.filter((trace) => JSON.stringify(since).includes(trace))).toEqual([]);
  },
  JOURNEY_MS,
);

it(
  'asks a second store for its own passcode, after the first was left with a new name half typed',
  async () => {
    const phone = await openPhone();
    await findStore(phone, '9900034567', 'Chai Katta');
    await unlockMenu(phone);
    await typeStoreName(phone, 'Chai Cor');
    await leaveForDashboard(phone);

    // `Chai Cor` has to be named here: it was only typed, and `turnAway` gathers from requests
    // just tokens, files and path steps.
    const expectNoTrace = await turnAway(phone, [...CHAI, 'Chai Cor']);
    await findStore(phone, '9886023456', 'Sri Balaji Medicals');
    await expectNoTrace();
    await unlockMenu(phone);
    await expectNoTrace();
    await typeStoreName(phone, 'Balaji Pharma');
    await button(phone, 'PROCEED');
    await phone.see('Manage Store Details');
    await phone.see('Balaji Pharma');
    await expectNoTrace();
  },
  JOURNEY_MS,
);

it(
  'keeps a deployment out of the SIM replacement that a push starts above it, and out of the next one',
  async () => {
    const phone = await openPhone();
    await phone.press('Tonquil');
    await deployUpToTheSpeaker(phone, 'Store without a device');
    await scan(phone, 'Step 4: ', 'New speaker, top');
    await phone.see('Step 5: ');

    // No way back to the dashboard here: the push opens the replacement on top of the unfinished
    // deployment.
    const expectNoTrace = await turnAway(phone, CHAI);
    await phone.remote.push({ key: 'SbSimReplacement' });
    await button(phone, 'SCAN DEVICE QR');
    await showCode(phone, 'Speaker in a store, top');
    await phone.see('Please verify Sim Details');
    await expectNoTrace();

    // One step back reaches the start of the replacement, the second leaves it; the deployment
    // must then offer START NOW again.
    await phone.remote.pressBack();
    await phone.see('SCAN DEVICE QR');
    await phone.remote.pressBack();
    await deployUpToTheSpeaker(phone, 'Store with a speaker');
    await expectNoTrace();
  },
  JOURNEY_MS,
);

it(
  'gives the next agent on the phone nothing of the last one’s merchant',
  async () => {
    const phone = await openPhone();
    const { page, remote, see, press } = phone;
    await onboardUpToThePhotos(phone, RAVI);
    await remote.push({ key: 'HelpOptions' });
    await press(/^Logout$/);
    await see('Sign In to ZUB');

    // The agent's id is passed in because `tracesIn` skips it; here it must not appear again.
    const expectNoTrace = await turnAway(phone, [...RAVI, AGENT, '9876543210']);
    await page.getByLabel('Mobile number').fill('9876500001');
    await press('PROCEED');
    await see(/in 00:\d\d/);
    await page.getByRole('textbox').filter({ visible: true }).first().focus();
    await page.keyboard.type(SAMPLE_PASSCODE);
    await press('VERIFY');
    // The consent to live tracking was hers alone.
    await press(/^I agree$/);
    await see('Vikram Rao');
    await phone.dontSee('Asha Nair');
    await expectNoTrace();

    await onboardUpToThePhotos(phone, USHA);
    await expectNoTrace();
    // Finding no trace of the old agent is not enough: the requests must go out under the new
    // one's id.
    expect((await remote.lastRequest())?.agentId).toBe(MANAGER);
  },
  JOURNEY_MS,
);
