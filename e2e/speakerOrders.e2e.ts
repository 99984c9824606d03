import { openPhone } from './phone';
import { button, choose, scan, submitSurvey } from './speakerSteps';

it('orders a speaker for a merchant, and fulfils the order from its task', async () => {
  const phone = await openPhone({ switches: ['Speaker by order'] });
  const { page, remote, see, press } = phone;
  await press('Tonquil');
  await press('START NOW');
  await button(phone, 'CONTINUE');
  await scan(phone, 'Step 1: ', 'Store without a device');
  await see('No orders to fulfill');
  await button(phone, 'Merchant does not have a smartphone?');
  await see('You can deploy Tonquil via your Zub app');
  await button(phone, 'OKAY, UNDERSTAND');

  await choose(phone, 'Select Variant', 'TONQUIL 2.0', 'SELECT DEVICE TYPE');
  await choose(phone, 'Select Language', 'Hindi', 'CONFIRM');
  await choose(phone, 'Choose Rental Plan', '1 MONTH', 'SAVE PLAN');
  await button(phone, 'PROCEED');
  await see('Step 3: ');
  await remote.happen('The merchant pays');
  await page.getByText('Please wait for a while before you can access the task').waitFor({ timeout: 15000 });
  await button(phone, 'CONTINUE');

  await press('START NOW');
  await button(phone, 'CONTINUE');
  await scan(phone, 'Step 1: ', 'Store without a device');
  await press('VIEW MY TASKS');
  await see('Deliver the speaker that the merchant ordered');
  await page
    .getByText('Deliver the speaker that the merchant ordered')
    .locator('xpath=following::*[starts-with(text(), "Go To")]')
    .first()
    .click();
  await press('DEPLOY SPEAKER');
  await see('Tonquil 2.0');
  await button(phone, 'PROCEED');
  await see('Step 2: Please scan');
  await scan(phone, 'Step 2: ', 'New speaker 2.0, top');
  await see('Step 3: ');
  await scan(phone, 'Step 3: ', 'New speaker 2.0, bottom');
  await choose(phone, 'Choose SIM type', 'Sample Mobile', 'CONFIRM');
  await scan(phone, 'Step 4: ', 'New SIM');
  await see('Step 5: ');
  await button(phone, 'Help');
  await press(/^YES$/);
  await see('Why are you closing task?');
  await button(phone, 'Close');
  await button(phone, 'PROCEED');
  await see('Step 6: ');
  await button(phone, 'LED IS BLUE');
  await press(/^YES$/);
  await see('Attempting to activate the device...');
  await remote.happen('The device comes online');
  await see('Order Status: IN PROGRESS');
  await remote.happen('The fulfilment completes');
  await button(phone, 'CHECK STATUS');

  await see('Scan this QR code on merchant device to setup autopay');
  await remote.happen('The merchant pays');
  await see('Autopay Mandate setup is completed successfully');
  await button(phone, 'CONTINUE');
  await submitSurvey(phone);
  await see('Your Tonquil is ready to use.');
  await button(phone, 'PROCEED');
  await see('MARK COMPLETE');
}, 150000);
