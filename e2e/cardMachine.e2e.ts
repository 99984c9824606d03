import { MERCHANTS, STORES } from '../dev/backend/world/sampleMerchants';
import { openPhone } from './phone';
import { button, choose } from './speakerSteps';
import { showCode } from './steps';

it('sells a card machine to a merchant whose date of birth is on record', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await press(/^POS\s+Device$/);
  await see('Your smart business assistant.');
  await press('GET STARTED');
  await see('Step 1: ');
  await button(phone, 'SCAN');
  await showCode(phone, 'Store without a device');
  await see('Step 2: ');
  await choose(phone, 'Choose Rental Plan', '1 Month', 'SAVE PLAN');
  await press('Show rate card');
  await see('Merchant Type: ');
  await button(phone, 'DONE');
  await button(phone, 'CONTINUE');

  await choose(phone, 'Select District', 'Bengaluru Urban', 'DONE');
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
  await remote.happen('The merchant pays');
  await see('Payment Successful');
  await button(phone, 'CONTINUE');
  await see('Your order is placed.');
  await see('GET STARTED');
}, 120000);

it('takes a card machine back', async () => {
  // The code screen's events carry a field that the event table does not know.
  const phone = await openPhone({ reports: [/^PosCancel\w+_PostEvent_SCREEN_[\s\S]*"phoneNumber"/] });
  const { page, remote, see, press } = phone;
  await press(/^POS\s+Device$/);
  await press('Pick up');
  await see('Reverse Pickup 1 of 6');
  await button(phone, 'SCAN DEVICE QR');
  await showCode(phone, 'Card machine in a store');
  await choose(phone, 'Reasons for pickup', 'Shop closed', 'SAVE');
  await button(phone, 'CONTINUE');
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
    await page.waitForTimeout(500);
    await remote.takePicture();
    await page.getByLabel(`REMOVE ${slot}`).waitFor();
  }
  await see('Reverse Pickup 6 of 6');
  await button(phone, 'CONTINUE');
  await see('Attempting to confirm reverse pickup...');
  await page.waitForTimeout(1000);
  await remote.happen('The pickup is recorded');
  await see('POS Device picked up successfully');
  await button(phone, 'DONE');
  await see('GET STARTED');
}, 120000);

it('connects one of a task’s two terminals to the billing system', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await see('Asha Nair');
  const ids = { merchantId: MERCHANTS.balaji, storeId: STORES.balaji };
  const entityMeta = { ...ids, entityId: `${ids.merchantId}_${ids.storeId}`, entityType: 'STORE' };
  await remote.push({ key: 'TaskList', params: { entityMeta } });
  await see('Connect the card machine');
  await button(phone, 'Go To Task');
  await press('SET UP BILLING');
  for (const [card, digits, outcome] of [
    ['Setup POS 1', '4321', 'Transaction verified'],
    ['Setup POS 2', '1111', 'No transaction ends in these digits'],
  ] as const) {
    await press(card);
    await page.getByPlaceholder('Enter here').filter({ visible: true }).fill(digits);
    await button(phone, 'VERIFY');
    await see(outcome);
  }
  await button(phone, 'DONE');
  await see('SET UP BILLING');
}, 120000);
