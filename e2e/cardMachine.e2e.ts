/*
 * Covers a card machine's life with a merchant: sale, return and connection to the billing system.
 * Sale and pickup are each tested from the dashboard and from a task, and share `scanStore`,
 * `choosePlan`, `placeOrder` and `pickUp`. `placeOrder` and `pickUp` stop while the app waits for
 * the service, so that each test decides how the wait ends. In the direct cases the result arrives
 * during the polling; in the task cases polling ends first and the result is fetched by hand.
 */
import { openPhone, type Phone } from './phone';
import { button, choose } from './speakerSteps';
import { enterPasscode, showCode, shown, startTask, untilAsked } from './steps';

const SALE = 'apis/meridel/v2/device/edc/flow/registration/:id';
const PICKUP = 'apis/meridel/v1/device/edc/flow/reverse_pickup/:id';

/**
 * Expects the first step to be open and checks nothing after the scan, so a caller can use it for
 * an accepted store or a refused one.
 */
async function scanStore(phone: Phone, code: string): Promise<void> {
  await phone.see('Step 1: ');
  await button(phone, 'SCAN');
  await showCode(phone, code);
}

/**
 * Opens the rate card on the way and closes it again, since CONTINUE belongs to the step beneath
 * it.
 */
async function choosePlan(phone: Phone): Promise<void> {
  const { see, press } = phone;
  await see('Step 2: ');
  await choose(phone, 'Choose Rental Plan', '1 Month', 'SAVE PLAN');
  await press('Show rate card');
  await see('Merchant Type: ');
  await button(phone, 'DONE');
  await button(phone, 'CONTINUE');
}

/** From the address step to the fee's QR code. */
async function placeOrder(phone: Phone): Promise<void> {
  const { page, see, press } = phone;
  await choose(phone, 'Select District', 'Bengaluru Urban', 'DONE');
  // The order matters: district, then city, then locality. Typing three letters, `Ben` or `Kor`,
  // must be enough for the search to offer the full name.
  for (const [field, name] of [
    ['City', 'Bengaluru'],
    ['Locality', 'Koramangala'],
  ] as const) {
    await press(`Select ${field}`);
    await page.getByLabel(`Search ${field}`).fill(name.slice(0, 3));
    await button(phone, name);
  }
  await see('Edit Location Details');
  await button(phone, 'SAVE LOCATION');
  await see('Step 3: ');
  await button(phone, 'CONTINUE');
  await page.getByLabel('OTP').fill('12345');
  await press('The merchant agrees');
  await button(phone, 'CONTINUE');
  await see('OTP verification successful.');
  await page.getByLabel('Payment QR code').waitFor();
  await see('₹1499');
  // Returns once polling has been asked for, so a payment or an end of polling set off by the
  // caller falls into the waiting time.
  await untilAsked(phone, `${SALE}/fulfillment/poll/init`);
}

it('sells a card machine to a merchant whose date of birth is on record', async () => {
  const phone = await openPhone();
  const { remote, see, press } = phone;
  // `\s+` accepts a line break between the two words as well as a space.
  await press(/^POS\s+Device$/);
  await see('Your smart business assistant.');
  await press('GET STARTED');
  await scanStore(phone, 'Store without a device');
  await choosePlan(phone);
  await placeOrder(phone);
  await remote.happen('The merchant pays');
  await see('Payment Successful');
  await button(phone, 'CONTINUE');
  await see('Your order is placed.');
  await see('GET STARTED');
}, 120000);

it('sells one for a task, with a corrected address and a late payment', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await startTask(phone, 'Chai Katta', 'Offer a card machine', 'SELL CARD MACHINE');
  await press('GET STARTED');
  // A store that isn't the task's must be refused; after OK the first step is open again for the
  // right one.
  await scanStore(phone, 'Store with a speaker');
  await see('not related to the task');
  await press(/^OK$/);
  await scanStore(phone, 'Store without a device');
  await choosePlan(phone);

  await press(/^EDIT$/);
  // Changing the address asks for the passcode before the form opens.
  await enterPasscode(phone);
  await page.getByLabel('Building').fill('77 Corner House');
  await press(/^PROCEED$/);
  await see('Edit Location Details');
  await see('77 Corner House');

  await placeOrder(phone);
  // Polling ends without a payment, so the money that comes afterwards is noticed through CHECK
  // STATUS and not by itself.
  await remote.endPolls();
  await see('Attempt will fail if not completed in');
  await remote.happen('The merchant pays');
  await button(phone, 'CHECK STATUS');
  await see('Your order is placed.');
  await see('SELL CARD MACHINE');
}, 180000);

/** From the pickup's first step until the service is asked to confirm it. */
async function pickUp(phone: Phone): Promise<void> {
  const { page, see, press } = phone;
  await see('Reverse Pickup 1 of 6');
  await button(phone, 'SCAN DEVICE QR');
  await showCode(phone, 'Card machine in a store');
  await choose(phone, 'Reasons for pickup', 'Shop closed', 'SAVE');
  await button(phone, 'CONTINUE');
  // Each pattern matches a group of radio buttons, one for the screen and one for the body; the
  // first of each is chosen.
  for (const part of [/^Screen: /, /^Body: /]) await page.getByRole('radio', { name: part }).first().click();
  await see('Reverse Pickup 3 of 6');
  await button(phone, 'CONTINUE');
  await see('Damage details confirmation');
  await button(phone, 'CONTINUE');
  await see('Merchant will receive ₹500');
  await page.getByLabel('OTP').fill('12345');
  await button(phone, 'CONTINUE');

  await see('Reverse Pickup 5 of 6');
  for (const name of ['DEVICE', 'CHARGER', 'SIM']) await page.getByRole('checkbox', { name }).click();
  await button(phone, 'CONTINUE');
  for (const slot of ['store front photo', 'device front photo']) {
    await press(`Add ${slot}`);
    // The remove button shows that the photo is in its slot; the next one is added after that.
    await shown(phone, `REMOVE ${slot}`).waitFor();
  }
  await see('Reverse Pickup 6 of 6');
  await button(phone, 'CONTINUE');
  await see('Attempting to confirm reverse pickup...');
  // The confirmation has been asked for but not given when this returns; the caller supplies it or
  // lets the polling run out.
  await untilAsked(phone, `${PICKUP}/confirm`);
}

it('takes a card machine back', async () => {
  const phone = await openPhone();
  const { remote, see, press } = phone;
  await press(/^POS\s+Device$/);
  await press('Pick up');
  await pickUp(phone);
  // The pickup is recorded while the app is still polling, so the success appears with no further
  // press.
  await remote.happen('The pickup is recorded');
  await see('POS Device picked up successfully');
  await button(phone, 'DONE');
  await see('GET STARTED');
}, 120000);

it('takes one back for a task, whose confirmation comes late', async () => {
  const phone = await openPhone();
  const { remote, see } = phone;
  await startTask(phone, 'Balaji', 'Take the card machine back', 'PICK UP CARD MACHINE');
  await pickUp(phone);
  // The record comes after polling has stopped, which is why CHECK STATUS is needed here and not
  // in the test above.
  await remote.endPolls();
  await see('Attempting to reverse pickup...');
  await remote.happen('The pickup is recorded');
  await button(phone, 'CHECK STATUS');
  await see('POS Device picked up successfully');
  await button(phone, 'DONE');
  await see('PICK UP CARD MACHINE');
}, 180000);

it('connects one of a task’s two terminals to the billing system', async () => {
  const phone = await openPhone();
  const { page, see, press } = phone;
  await startTask(phone, 'Balaji', 'Connect the card machine', 'SET UP BILLING');
  // The second terminal's digits match no transaction, and DONE must still finish the task with
  // one terminal connected.
  for (const [card, digits, outcome] of [
    ['Setup POS 1', '4321', 'Transaction verified'],
    ['Setup POS 2', '1111', 'No transaction ends in these digits'],
  ] as const) {
    await press(card);
    // The visibility filter picks the open card's field in case the other card's field is also in
    // the page.
    await page.getByPlaceholder('Enter here').filter({ visible: true }).fill(digits);
    await button(phone, 'VERIFY');
    await see(outcome);
  }
  await button(phone, 'DONE');
  await see('SET UP BILLING');
}, 120000);
