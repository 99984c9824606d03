import { openPhone } from './phone';
import { showCode } from './steps';

test('another provider’s code leads to its store, to a new scan, or to the survey', async () => {
  const phone = await openPhone();
  const { remote, see, dontSee, press } = phone;
  const scan = async (label: string) => {
    await see('Asha Nair');
    await press('Scan QR');
    await see('Scan QR');
    await showCode(phone, label);
  };

  await scan('Disabled sticker');
  await see('Disabled QR Code');
  await press('DONE');

  await scan('Other provider, our merchant');
  await see(/^\d+ tasks \| \d+ points$/);
  await press('STORE DETAILS');
  await see('Lead Generation');
  await remote.pressBack();

  await scan('Other provider, our merchant');
  await press('Available Task');
  await press(/^My Tasks$/);
  await see('Deploy a speaker');
  await remote.pressBack();

  await scan('Other provider, shop nearby');
  await press('Tag to Zorvane Merchant');
  await see('Scan QR');
  await showCode(phone, 'Store with a speaker');
  await see('Lead Generation');
  await remote.pressBack();

  await scan('Other provider, shop nearby');
  await press('Onboard as merchant on Zorvane');
  await dontSee('Asha Nair');
  await remote.pressBack();

  await scan('Other provider, shop far away');
  await press("Merchant can't be onboarded");
  await see(/very far from the store location/);

  await scan('Other provider, shop nearby');
  await press("Merchant can't be onboarded");
  await see('Competition Not Found');
}, 120000);

test('a manager goes from the sectors to the report map and to an agent’s day', async () => {
  const { page, remote, see, dontSee, press } = await openPhone({ as: 'Manager' });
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
  await see('0 Merchant(s)');
  for (const choice of ['Filters', 'Gold', 'Silver', 'Bronze', 'APPLY']) await press(choice);
  await see('50 Merchant(s)');
  await page.mouse.move(180, 680);
  await page.mouse.down();
  await page.mouse.move(180, 300, { steps: 8 });
  await page.mouse.up();
  await press('Chai Katta');
  await see('Lead Generation');
  await remote.pressBack();
  await see('50 Merchant(s)');
  await page.mouse.move(180, 500);
  const pages = () => remote.requests('POST apis/merchant-onboarding/v3/fos-app/sector/:id/merchants');
  for (let gesture = 0; gesture < 40 && (await pages()).length < 3; gesture += 1) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(500);
  }
  expect(await pages()).toHaveLength(3);

  await remote.pressBack();
  await press('Daily Activity');
  await see('Store Visit (5)');
  // The camera stands on the first visit, whose store was visited twice.
  await page.locator('.maplibregl-map[aria-busy=false]').waitFor({ timeout: 40000 });
  await page.mouse.click(180, 398);
  await see('Choose a visit');
  await press('Visit 4');
  await press('Select Sector...');
  await press('BLRKOR05');
  // While the picker is still closing, it would take the back key.
  await dontSee(/^Select Sector/);
  expect(await remote.requests('POST apis/holvern/v1/task/list')).toHaveLength(1);

  await remote.pressBack();
  await see('Agent List');
  await press(/^Details$/);
  await see('FSE Details');
  await see('Merchants onboarded');
  await remote.pressBack();
  await see('BLRIND01');
}, 120000);
