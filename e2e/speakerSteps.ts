/*
 * Holds the steps that speaker journeys are put together from: pressing a button, scanning a code,
 * choosing from a list, and whole stretches of a deployment. The longer functions are chained by
 * the screen they stop at, so each expects the screen that its comment or first wait names. A
 * deployment runs from the dashboard or the store's scan to step 9, and another function takes it
 * from the mandate's code to its end. An order has a path of its own, with its own step numbers.
 */
import { type Phone, tapCalmly } from './phone';
import { showCode } from './steps';

/**
 * The name must match in full and in case, so 'Close' doesn't find 'CLOSE'. Screens beneath can
 * hold a button of the same name; hidden ones are dropped, and of those left the last in the
 * document is taken.
 */
export const button = ({ page }: Phone, name: string) =>
  tapCalmly(page.getByRole('button', { name, exact: true }).filter({ visible: true }).last());

export async function scan(phone: Phone, title: string, code: string): Promise<void> {
  await phone.see(title);
  await button(phone, 'SCAN');
  await showCode(phone, code);
}

export async function choose(phone: Phone, field: string, row: string, submit: string): Promise<void> {
  await phone.page.getByRole('button', { name: field }).last().click();
  await phone.page.getByRole('radio', { name: row }).click();
  await button(phone, submit);
  // Waits for the options to go away. Otherwise a `choose` that follows at once could pick its row
  // from the list that is just closing.
  await phone.page.getByRole('radio').first().waitFor({ state: 'hidden' });
}

/**
 * Covers steps 6 and 7 and can be run again, provided that the app is back at step 6. It ends when
 * the device comes online, without waiting for a verdict, because that depends on the SIM.
 */
async function activate(phone: Phone, sim: string): Promise<void> {
  await phone.see('Step 6: ');
  await choose(phone, 'Choose SIM type', 'Sample Mobile', 'CONFIRM');
  // Step 6 is awaited a second time: choosing the SIM type doesn't leave the step, and the scan
  // belongs to it too.
  await scan(phone, 'Step 6: ', sim);
  await phone.see('Step 7: ');
  await button(phone, 'PROCEED');
  await button(phone, 'LED IS BLUE');
  await phone.press(/^YES$/);
  await phone.see('Attempting to activate the device...');
  await phone.remote.happen('The device comes online');
}

/** From the dashboard to the fee of a new speaker, with a second SIM on the way. */
export async function deployUpToTheFee(phone: Phone, sticker?: string): Promise<void> {
  const { see, press } = phone;
  await press('Tonquil');
  await press('START NOW');
  await see('Key Benefits of Tonquil');
  await button(phone, 'CONTINUE');
  // A missing sticker is passed on as undefined, which makes the default of the function below
  // apply.
  await deployFromTheStoreScan(phone, sticker);
}

/**
 * Takes over at the scan of the store's sticker, for journeys that reach step 1 by another way
 * than the dashboard. It stops at step 9 and leaves the payment to the caller.
 */
export async function deployFromTheStoreScan(
  phone: Phone,
  sticker = 'Store without a device',
): Promise<void> {
  const { page, see, press } = phone;
  await scan(phone, 'Step 1: ', sticker);

  await see('Step 2: ');
  await choose(phone, 'Select Variant', 'Tonquil 1.0', 'SELECT DEVICE TYPE');
  await choose(phone, 'Select Language', 'Marathi', 'CONFIRM');
  await choose(phone, 'Choose Rental Plan', '1 Month', 'SAVE PLAN');
  await button(phone, 'PROCEED');
  await page.getByLabel('OTP').fill('12345');
  await press('The merchant agrees');
  await button(phone, 'CONTINUE');
  await see('Service Activation code verified successfully');

  await scan(phone, 'Step 4: ', 'New speaker, top');
  await scan(phone, 'Step 5: ', 'New speaker, bottom');
  // The first SIM gets the device online but not to a success. Going back returns to step 6, where
  // the second SIM runs through the same steps.
  await activate(phone, 'SIM with poor signal');
  await press(/^Go Back$/);
  await activate(phone, 'New SIM');
  await see('Device activation is successful');
  await button(phone, 'CONTINUE');

  await see('Step 9: ');
}

export async function submitSurvey({ page }: Phone): Promise<void> {
  // Only the visible iframe is wanted. A frame locator that matches several frames fails as soon
  // as it is used.
  const form = page.frameLocator('iframe >> visible=true');
  await form.getByLabel('Did you meet the owner?').selectOption('Yes');
  await form.getByText('Submit').click();
  // The thanks confirm that the form was taken in; closing before that could lose the answers.
  await form.getByText('Thank you').waitFor();
  await form.getByText('Close').click();
}

/** From the mandate's code to the end of a deployment. */
export async function finishWithMandate(phone: Phone): Promise<void> {
  const { remote, see } = phone;
  await see('Scan this QR code on merchant device to setup autopay');
  await remote.happen('The merchant pays');
  await see('Autopay Mandate setup is completed successfully');
  await button(phone, 'CONTINUE');
  await submitSurvey(phone);
  await see('Your Tonquil is ready to use.');
  await button(phone, 'PROCEED');
}

/** From an order's details until its speaker stands in the store. */
export async function fulfilOrder(phone: Phone): Promise<void> {
  const { remote, see, press } = phone;
  await see('Tonquil 2.0');
  await button(phone, 'PROCEED');
  await see('Step 2: Please scan');
  await scan(phone, 'Step 2: ', 'New speaker 2.0, top');
  await see('Step 3: ');
  await scan(phone, 'Step 3: ', 'New speaker 2.0, bottom');
  await choose(phone, 'Choose SIM type', 'Sample Mobile', 'CONFIRM');
  await scan(phone, 'Step 4: ', 'New SIM');
  await see('Step 5: ');
  // Opens the help and leaves it again, to check that the detour keeps step 5 intact and PROCEED
  // still works.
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
  // The device being online doesn't finish the order, which stays in progress until this event.
  // The function returns right after CHECK STATUS, so the caller has to wait for the result.
  await remote.happen('The fulfilment completes');
  await button(phone, 'CHECK STATUS');
}
