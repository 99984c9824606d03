/*
 * One long journey as a manager, cut into stages: a sector with its report map, an agent's day,
 * then the scorecard down to the photos of a store. Each stage starts on the screen where the one
 * before it ended, so they can't change places. Opened screens pile up on the way, and
 * `backThrough` takes the phone back over them by the titles it is given.
 */
import { STORES } from '../dev/backend/world/sampleMerchants';
import { openPhone, type Phone } from './phone';
import { backThrough, scrollUntil, shown, tapEach, tapMap } from './steps';

const STORE = 'Sri Balaji Medicals';

/** From the dashboard through a sector's report map, and back to the sector. */
async function readSector({ page, remote, see, press }: Phone): Promise<void> {
  await press('Sector Performance');
  await see('BLRIND01');
  await press(/^Search$/);
  await page.keyboard.type('KOR');
  await page.keyboard.press('Enter');
  await press('BLRKOR05');
  await see('Agent List');

  await press('VIEW ALL');
  await see('Merchant List');
  await remote.pressBack();
  await press('Sector map');
  // The map starts without merchants; they appear only once a filter has been applied.
  await see('0 Merchant(s)');
  for (const choice of ['Filters', 'Gold', 'Silver', 'Bronze', 'APPLY']) await press(choice);
  await see('50 Merchant(s)');
  // Drags upwards by 380 points, from 680 to 300, in eight moves, as a single jump might not be
  // taken for a drag.
  await page.mouse.move(180, 680);
  await page.mouse.down();
  await page.mouse.move(180, 300, { steps: 8 });
  await page.mouse.up();
  await press('Chai Katta');
  await see('Lead Generation');
  await remote.pressBack();
  // The filters and their result have to survive the visit to a store.
  await see('50 Merchant(s)');
  await page.mouse.move(180, 500);
  // Each page of merchants is one request, so their number tells how far the list has loaded.
  // Scrolling stops at three, and the check after it catches a fourth that was set off on the way.
  const pages = () => remote.requests('POST apis/merchant-onboarding/v3/fos-app/sector/:id/merchants');
  await scrollUntil({ page }, async () => (await pages()).length >= 3);
  expect(await pages()).toHaveLength(3);

  await remote.pressBack();
}

async function replayDay({ page, remote, see, dontSee, press }: Phone): Promise<void> {
  await press('Daily Activity');
  await see('Store Visit (5)');
  // The camera stands on the first visit, whose store was visited twice.
  await tapMap({ page }, 180, 398);
  await see('Choose a visit');
  await press('Visit 4');
  await press('Select Sector...');
  await press('BLRKOR05');
  // While the picker is still closing, it would take the back key.
  await dontSee(/^Select Sector/);
  expect(await remote.requests('POST apis/holvern/v1/task/list')).toHaveLength(1);
}

async function judgePhotos(phone: Phone): Promise<void> {
  const { page, see, dontSee } = phone;
  await tapEach(phone, 'Photo Approval');
  await tapEach(phone, 'QC');
  await see('Image 2');
  await page.getByText('Image 1').last().click();
  await tapEach(phone, 'Agent Evaluation');

  await tapEach(phone, 'APPROVE', 'Clear photo');
  await tapEach(phone, 'SUBMIT');
  // The reasons for the first photo have to be gone before the next one is judged, or the presses
  // could land on the old choice.
  await dontSee('Clear photo');
  await tapEach(phone, 'REJECT', 'Blurred photo', 'SUBMIT');
  await see(/^Approved: /);
  await tapEach(phone, 'DONE');
  await see(/^Verified$/);
}

test('a manager’s round: a sector, an agent’s day, the scorecard, and the photos of a visited store', async () => {
  const phone = await openPhone({ as: 'Manager' });
  const { remote, see, press } = phone;
  await readSector(phone);
  await replayDay(phone);
  await shown(phone, 'Open Lakshmi Provision Store').last().click();
  await see('Lead Generation');
  // Goes back from the store past the agent's day to the list of agents, since Details is pressed
  // there.
  await backThrough(phone, 'Store Visit (5)', 'Agent List');

  await press(/^Details$/);
  await see('FSE Details');
  await see('Merchants onboarded');
  await tapEach(phone, 'Today', 'This Month', 'APPLY', 'View List', STORE);
  await judgePhotos(phone);
  // Two other stores have been open on the way.
  const verdicts = await remote.requests('PUT apis/merchant-onboarding/v1/workflow/imageStatus/change');
  // For arrays `toMatchObject` compares the length too, so there must be exactly two verdicts, in
  // this order and both for the same store.
  expect(verdicts.map(({ body }) => body)).toMatchObject([
    { storeId: STORES.balaji, displayState: 'APPROVED' },
    { storeId: STORES.balaji, displayState: 'REJECTED' },
  ]);

  // The titles stand in the order in which they come up, from the store down to the dashboard.
  await backThrough(phone, 'Store Detail', 'Merchant List', 'FSE Details', 'BLRIND01', 'ZUB Dashboard');
}, 240000);
