/*
 * Follows an agent through the pages of a store: checking in, editing its details, reading the
 * pages below it, and finding it by search or by a sector's list. Most journeys begin with
 * `findStore`, which takes a number and the store's name, and then move on by pressing texts and
 * waiting for the next screen. The remote supplies what a browser lacks, such as scanned codes, a
 * late position and the back key. Several journeys go back at the end of a step to prove that the
 * earlier screen has kept or taken over its state.
 */
import { readNumber } from '../src/utils/read';
import { findStore } from './findStore';
import { openPhone } from './phone';
import { enterPasscode, scrollUntil, showCode, untilVerified } from './steps';

test('an agent finds a store, checks in, and changes its name and category', async () => {
  const phone = await openPhone();
  const { page, see, press } = phone;
  await findStore(phone, '9900034567', 'Chai Katta');
  await press('Check In');
  await see('Scan QR');
  await showCode(phone, 'Store without a device');
  await see('Successful Checkin');

  await press('PROCEED');
  await see('Manage Store Details');
  await press(/^GENERATE PASSCODE$/);
  // The change of name needs the merchant's passcode first. The category further down is changed
  // without another one, so it relies on this.
  await enterPasscode(phone);
  await press('Manage Store Display Name');
  await page.getByLabel('Enter Store Name').fill('Chai Corner');
  await press(/^PROCEED$/);
  await see('Chai Corner');

  await press('Manage Category');
  await press(/^Shop Category$/);
  await press('Fruits And Vegetables');
  await press(/^PROCEED$/);
  await see('Food And Grocery | Fruits And Vegetables');

  await see('Not started');
  await press('KYC Servicing');
  // The verification ends by itself, and the status may be read only after that. 'Not started' was
  // checked just before, so 'Completed' must come from this run.
  await untilVerified(phone);
  await see('Completed');

  await press('Close');
  await press(/^EXIT$/);
  await see('Store Detail');
  await see('Chai Corner');
  // The pipe is escaped because a bare one would split the pattern into two alternatives, and
  // either would do.
  await see(/^Fruits And Vegetables \| Stall 2/);
}, 90000);

test('an agent leaves a check-in that waits for a position, and reads its success on the list', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await findStore(phone, '9900034567', 'Chai Katta');
  // The page's clock is taken over before the check-in starts, so that the timers of the wait can
  // be run forward. Installed later, it would miss timers already set.
  await page.clock.install();
  await remote.delayPosition(14000);
  await press('Check In');
  await see('Scan QR');
  await showCode(phone, 'Store without a device');
  await see('Checking in');
  await remote.pressBack();
  // The position takes 14000 ms. After 10000 of them the check-in must still be pending; the 4000
  // below bring the sum to 14000, by which time the agent is already back on the list and must
  // read the success there.
  await page.clock.runFor(10000);
  await see('Checking in');
  await remote.pressBack();
  await see('Hide pending merchants');
  await page.clock.runFor(4000);
  await see('Successful Checkin');
}, 90000);

test('on the new page an agent reads products and summary, and is too far for a check-in', async () => {
  const phone = await openPhone({ switches: ['New store page'] });
  const { remote, see, press } = phone;
  await findStore(phone, '9845012345', 'Lakshmi Provision Store HSR');
  await press('Kyc Details');
  await see('Lakshmi Devi');
  await remote.pressBack();
  await press('VIEW SUMMARY');
  await see('MS2304020007');
  await remote.pressBack();
  await press('VIEW TASKS');
  await see('Open Tasks');
  await remote.pressBack();

  await press('Check In');
  await see('Scan QR');
  await showCode(phone, 'Store far away');
  await see('QR CHECKIN');
  // The press is confined to the dialog, as the page beneath may hold the same word. Confirming it
  // leads on to the store's details in spite of the distance.
  await phone.page.getByRole('dialog').getByText('PROCEED').click();
  await see('Manage Store Details');
}, 90000);

test('an agent goes through a sector’s list, and finds a store by its number', async () => {
  const { page, remote, see, press } = await openPhone();
  await see('Asha Nair');
  await press('Sector Performance');
  await press('BLRKOR05');
  await press('VIEW ALL');
  await see('25 Merchant(s)');
  // The wheel acts on whatever lies under the pointer, so it has to rest on the list before
  // `scrollUntil` is called.
  await page.mouse.move(180, 500);
  const LIST = 'POST apis/merchant-onboarding/v3/fos-app/service/merchant/list';
  // Stops once the third page has been requested. `scrollUntil` gives up quietly after 30
  // gestures, so it is the check of the last request below that fails if the list never loads that
  // far.
  await scrollUntil({ page }, async () => readNumber(await remote.lastRequest(LIST), 'body.pageNo') >= 3);
  expect((await remote.lastRequest(LIST))?.body).toMatchObject({ pageNo: 3, lastServiceAt: 'due' });

  // The anchors make each word match a whole text: 'Tier' becomes ^Tier$ and can't hit a longer
  // label that contains it.
  for (const text of ['Filters', 'Tier', 'Gold', 'APPLY']) await press(new RegExp(`^${text}$`));
  await see('7 Merchant(s)');
  await press(/^Search$/);
  await page.getByLabel('Type Mobile Number').fill('9886023456');
  await page.keyboard.press('Enter');
  await press('Sri Balaji Medicals');
  await see('Check In');
  await remote.pressBack();
  // The filter must survive the visit to a store; a reset list would show 25 merchants again.
  await see('7 Merchant(s)');
}, 90000);

test('the menu leads to the address form, and the page to a further store', async () => {
  const phone = await openPhone();
  const { page, see, press } = phone;
  await findStore(phone, '9886023456', 'Sri Balaji Medicals');
  await press('PROCEED');
  await press('Manage Address');
  await enterPasscode(phone);
  await page.getByLabel('Building').fill('12');
  await press(/^PROCEED$/);
  await see('Manage Store Details');
  await press('Close');
  // The 12 typed as the building has to turn up at the head of the address, after the category.
  await see(/^Pharmacy \| 12, 80 Feet Road/);

  await press('Add Store');
  await enterPasscode(phone);
  await see('Shop name');
}, 90000);

test('an agent reads the pages below a store, and comes back from each', async () => {
  const phone = await openPhone();
  const { remote, see, press } = phone;
  await findStore(phone, '9845012345', 'Lakshmi Provision Store');
  // Pairs of what to press and what its page must show. Because of `as const` they are tuples, so
  // the second part keeps its string type even though some of the first are patterns.
  for (const [button, text] of [
    ['VIEW ORDERS', 'Order #FF24...7001'],
    ['VIEW SUMMARY', 'MS2301150001'],
    [/^VIEW$/, 'Vikram Rao'],
    [/^Lending$/, 'Principal'],
    ['VIEW TICKETS', 'Speaker is silent'],
  ] as const) {
    await press(button);
    await see(text);
    await remote.pressBack();
    // The store's page must be back before the next round, since the next button is on it.
    await see('Store Detail');
  }
}, 90000);

test('an agent rejects a store without photos, then finds a pending merchant and goes on with it', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await findStore(phone, '9741000001', 'Bharat Pharma');
  await press('No Image, Reject Store');
  await press(/^OK$/);
  await see('Store Rejected');
  await remote.pressBack();

  await page.getByLabel('Type Merchant ID or Mobile Number').fill('9741000046');
  // The first switch on the page has to be flipped before the merchant found by number is opened.
  await page.getByRole('switch').first().click();
  await press(/^Last update/);
  await see('Review Details');
  await see('9741000046');
}, 90000);
