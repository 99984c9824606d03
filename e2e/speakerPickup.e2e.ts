/*
 * Drives the app through three reverse pickups of a speaker: one advised by the chat bot, one for
 * unpaid rent, and one that a task asks for. The journeys share the steps for the reason, the
 * items and the photos, and differ in how they enter the flow and in whether a merchant's code is
 * asked for. The phone plays the user, while its remote plays the outside world: it scans codes,
 * presses back and decides when a pickup succeeds or fails. An outcome is triggered only after the
 * photos are taken.
 */
import { openPhone } from './phone';
import { chooseReason, scanWith, takePhotos, tickItems } from './pickupSteps';
import { button, choose } from './speakerSteps';
import { startTask } from './steps';

it('changes a speaker’s language, and picks it up on the chat bot’s advice', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await press('Tonquil');
  await press(/^Service$/);
  await choose(phone, 'Choose QR type', 'BOTTOM', 'CONFIRM');
  await scanWith(phone, 'SCAN QR', 'Speaker in a store, bottom');
  await see('English (India)');
  await choose(phone, 'Device Language', 'मराठी', 'REQUEST OTP');
  // The exact match matters, since a label match by default also accepts any longer label that
  // contains OTP.
  await page.getByLabel('OTP', { exact: true }).fill('12345');
  await button(phone, 'CONFIRM OTP');
  await see('language change request is successfull');
  await see('मराठी');

  await press('Troubleshoot');
  // The bot's page lives in an iframe, which locators of the outer page don't look into.
  await page.frameLocator('iframe').getByText('Pick it up').click();
  await chooseReason(phone);
  await tickItems(phone);
  await see('Offer Applied');
  await button(phone, 'PROCEED');
  await takePhotos(phone);
  await remote.happen('The pickup is recorded');
  await see('Device picked up successfully');
  await button(phone, 'DONE');
  await see('Device Settings');

  // It now stands in no store.
  await remote.pressBack();
  // The same sticker is scanned again after the pickup. This time it leads to a ping test instead
  // of the device's settings.
  await scanWith(phone, 'SCAN QR', 'Speaker in a store, bottom');
  await button(phone, 'INITIATE PING TEST');
  await see('Attempting to initiate ping...');
  await remote.happen('The device comes online');
  await button(phone, 'CONFIRM');
  await button(phone, 'DONE');
  await see('Asha Nair');
}, 120000);

it('picks up the speaker of a merchant who has not paid, with their code and on the second try', async () => {
  const phone = await openPhone({ switches: ["Speaker pickup with the merchant's code"] });
  const { page, remote, see } = phone;
  // One whole attempt, from the scan to the photos, kept as a closure because the retry has to go
  // through all of it again. Unlike the other two journeys it enters a code between the reason and
  // the items, and presses no PROCEED before the photos.
  const pickUp = async () => {
    await scanWith(phone, 'SCAN DEVICE QR', 'One of two speakers, top');
    await chooseReason(phone);
    await page.getByLabel('OTP', { exact: true }).fill('12345');
    await button(phone, 'CONTINUE');
    await tickItems(phone);
    await takePhotos(phone);
  };
  await startTask(phone, 'Noor', 'Collect the rent for two speakers', 'COLLECT DUES');
  await see('₹375.5');
  await page.getByRole('radio', { name: 'Initiate reverse pick-up' }).click();
  await button(phone, 'INITIATE REVERSE PICK-UP');
  await see('2 Devices found!');
  await button(phone, 'START DEVICE PICK-UP');

  await pickUp();
  // The polls end before there is any outcome, so the failure triggered below is read by pressing
  // CHECK STATUS. The second try leaves its polls alone and reaches DONE without that press.
  await remote.endPolls();
  await see('Attempting to reverse pickup...');
  await remote.happen('The pickup fails');
  await button(phone, 'CHECK STATUS');
  await see('Reverse pickup failed');
  await button(phone, 'RETRY');

  await pickUp();
  await remote.happen('The pickup is recorded');
  await button(phone, 'DONE');
  await see('COLLECT DUES');
}, 120000);

it('takes back the speaker of a task, and no other', async () => {
  const phone = await openPhone();
  const { remote, see, dontSee } = phone;
  await startTask(phone, 'Noor', 'Take the speaker back', 'PICK UP SPEAKER');
  await see('Reverse Pickup 1 of 4');
  // This speaker isn't the one the task is about, so the scan must end in an error. The error has
  // to be gone before the next scan, or that scan would start from the wrong screen.
  await scanWith(phone, 'SCAN DEVICE QR', 'Speaker in a store, top');
  await see(/^Error$/);
  await remote.pressBack();
  await dontSee(/^Error$/);
  await scanWith(phone, 'SCAN DEVICE QR', 'One of two speakers, top');
  await chooseReason(phone);
  await tickItems(phone);
  await button(phone, 'PROCEED');
  await takePhotos(phone);
  await remote.happen('The pickup is recorded');
  await button(phone, 'DONE');
  await see('Pick up the speaker');
  // Checks that the pickup was started on behalf of the task. Any string will do as the id; a
  // request without one, or no request found at all, fails the match.
  expect((await remote.lastRequest('apis/meridel/v1/service/REVERSE_PICKUP/init'))?.body).toMatchObject({
    entryPoint: { type: 'TASK', taskId: expect.any(String) },
  });
}, 120000);
