/*
 * Takes a card machine back and replaces a speaker, first through the device journeys and then,
 * with their switch left out, through the older flows. Each helper covers one stage and expects
 * the phone to have reached that stage already, so the order of the calls in a test is the order
 * of the screens. The tests of the older flows also check that the newer controller's start event
 * was not sent, which shows which flow ran.
 */
import { openPhone, type Phone } from './phone';
import { button, choose } from './speakerSteps';
import { showCode, startTask } from './steps';

const JOURNEYS = { switches: ['Device journeys in place of the older flows'] };

async function scan(phone: Phone, buttonText: string, code: string): Promise<void> {
  await button(phone, buttonText);
  await showCode(phone, code);
}

async function chooseReason(phone: Phone): Promise<void> {
  await choose(phone, 'Reason for pickup', 'Not working', 'SAVE');
  await phone.see('Please select a reason for the pickup');
  await button(phone, 'CONTINUE');
}

async function payFee(phone: Phone): Promise<void> {
  await phone.see('Offer applied');
  await button(phone, 'Continue');
}

/**
 * The merchant pays only once the fee screen is up, and the agent confirms after that.
 */
async function confirmPayment(phone: Phone): Promise<void> {
  await phone.see('Collect Pickup Fee');
  await phone.remote.happen('The merchant pays');
  await button(phone, 'CONFIRM');
}

/**
 * Used with and without the switch, so both flows start from the same task and part only after its
 * button.
 */
const startPickup = (phone: Phone) =>
  startTask(phone, 'Balaji', 'Take the card machine back', 'PICK UP CARD MACHINE');

/**
 * Starts from the freshly opened phone and ends with a click inside the troubleshooting web page,
 * which hands over to the phone's own replacement flow.
 */
async function startReplacement(phone: Phone): Promise<void> {
  await phone.press('Tonquil');
  await phone.press(/^Service$/);
  await choose(phone, 'Choose QR type', 'BOTTOM', 'CONFIRM');
  await scan(phone, 'SCAN QR', 'Speaker in a store, bottom');
  await phone.press('Troubleshoot');
  await phone.page.frameLocator('iframe').getByText('Replace the speaker').click();
}

it('picks up the card machine of a task', async () => {
  const phone = await openPhone(JOURNEYS);
  const { page, see, press } = phone;
  await startPickup(phone);
  await see('at the bottom of the POS device');
  await scan(phone, 'SCAN DEVICE QR', 'Card machine in a store');
  await chooseReason(phone);

  await press('Screen: Minor damage');
  await press('Body: No damage');
  await see('Check degree of damage');
  await button(phone, 'CONTINUE');
  await see('Damage details confirmation');
  await button(phone, 'CONTINUE');
  await payFee(phone);

  // Each photo has to be in place, as its REMOVE label tells, before the next one is added.
  for (const slot of ['device front photo', 'store front photo']) {
    await see('Please upload images');
    await button(phone, `Add ${slot}`);
    await page.getByLabel(`REMOVE ${slot}`).waitFor();
  }
  await button(phone, 'CONTINUE');
  // A name given as a string is matched as plain text, so the star in `DEVICE*` is part of the
  // label and not a wildcard.
  for (const name of ['DEVICE*', 'CHARGER', 'SIM*']) await page.getByRole('checkbox', { name }).click();
  await see('Step 6: ');
  await button(phone, 'CONTINUE');
  await confirmPayment(phone);

  await see('POS Device picked up successfully');
  await button(phone, 'CONTINUE');
  await see('PICK UP CARD MACHINE');
}, 120000);

it('replaces a speaker, with a second SIM card', async () => {
  const phone = await openPhone(JOURNEYS);
  const { page, remote, see, press } = phone;
  // Needs `page.clock.install()` to have been called. It lets 60000 ms, one minute, pass at once
  // to end the countdown, then confirms the LED and has the device come online, which ends the
  // attempt to activate it.
  const restartDevice = async () => {
    await see('Time remaining for device to start:');
    await page.clock.runFor(60000);
    await button(phone, 'LED IS BLUE');
    await see('Attempting to activate the device...');
    await remote.happen('The device comes online');
  };
  await startReplacement(phone);
  await chooseReason(phone);
  await payFee(phone);
  await confirmPayment(phone);

  await see('Voice Language: English');
  await button(phone, 'CONFIRM');
  await see('Scan Payment QR');
  await scan(phone, 'SCAN QR', 'New speaker, top');
  await see('Scan Device Barcode');
  await scan(phone, 'SCAN QR', 'New speaker, bottom');

  // The page's timers are taken over before the countdown first appears; `runFor` in
  // `restartDevice` depends on this.
  await page.clock.install();
  await choose(phone, 'Select New or Existing SIM', 'Replace with a new SIM card', 'Confirm');
  await see('Please choose if your using');
  await button(phone, 'CONTINUE');
  await choose(phone, 'Choose SIM type', 'Faraway Telecom', 'Confirm');
  await see('Scan SIM QR');
  // This card leads into the branch for poor signal, so the first restart ends with Go Back at the
  // choice of SIM. The second round keeps the existing card and succeeds.
  await scan(phone, 'SCAN', 'SIM with poor signal');
  await restartDevice();
  await see('Poor signal strength in the area');
  await press(/^Go Back$/);

  await choose(phone, 'Select New or Existing SIM', 'Use Existing SIM card', 'Confirm');
  await button(phone, 'CONTINUE');
  await restartDevice();
  await see('Your Tonquil is successfully replaced.');
  await button(phone, 'CONTINUE');
  // The replacement was started from this web page and has to return to it.
  await page.frameLocator('iframe').getByText('Replace the speaker').waitFor();
}, 120000);

describe('while the kill switches are on', () => {
  it('hands a task’s pickup to the older flow, whose back key returns to the task', async () => {
    const phone = await openPhone();
    const { remote, see } = phone;
    await startPickup(phone);
    await see('Reverse Pickup 1 of 6');
    // A machine of another store is refused and leaves the flow at step 1, so the same scan can be
    // repeated with the right one.
    await scan(phone, 'SCAN DEVICE QR', 'Card machine of another store');
    await see('The scanned QR is not related to the task');
    await button(phone, 'OK');
    await scan(phone, 'SCAN DEVICE QR', 'Card machine in a store');
    await see('Reverse Pickup 2 of 6');

    // Back goes one step at a time: from step 2 to step 1, and from there out to the task.
    await remote.pressBack();
    await see('Reverse Pickup 1 of 6');
    await remote.pressBack();
    await see('PICK UP CARD MACHINE');
    expect(await remote.events('SMART_DEVICE_MAIN_CONTROLLER_INITIATE')).toEqual([]);
  }, 120000);

  it('hands a replacement to the older flow', async () => {
    const phone = await openPhone();
    await startReplacement(phone);
    // Whatever number the step has will do, as the test is about which flow opens and not where in
    // it the agent lands.
    await phone.see(/^Step \d: /);
    expect(await phone.remote.events('SMART_DEVICE_MAIN_CONTROLLER_INITIATE')).toEqual([]);
  }, 120000);
});
