/*
 * Two journeys deploy a speaker, one from the dashboard with a mandate and one from a task without
 * it. The shared steps walk through the forms, while the remote control plays the merchant who
 * pays or fails to. The second also checks that the task is named in the registration and that the
 * agent ends up back at it.
 */
import { openPhone } from './phone';
import {
  button,
  deployFromTheStoreScan,
  deployUpToTheFee,
  finishWithMandate,
  scan,
  submitSurvey,
} from './speakerSteps';
import { showCode, startTask } from './steps';

it('deploys a speaker, with a second SIM and a second try to pay', async () => {
  const phone = await openPhone();
  const { remote, see, press } = phone;
  await deployUpToTheFee(phone);
  await remote.endPolls();
  await see('Mapping will fail if not completed in');
  await remote.happen('The payment fails');
  await button(phone, 'CHECK STATUS');
  await press('RETRY');
  // The retry returns to the payment step, and a new payment has to be waiting there before the
  // merchant can pay.
  await see('Step 9: ');
  await remote.happen('The merchant pays');
  await see('Payment is successful');
  await button(phone, 'SETUP UPI MANDATE');
  await finishWithMandate(phone);
  await see('START NOW');
  await remote.pressBack();
  await see('Asha Nair');
}, 120000);

it("deploys one for a task, adds the store's missing sticker and returns to the task", async () => {
  const phone = await openPhone({
    switches: ['Speaker without a mandate', 'QR nudging after a speaker', 'QR nudges'],
  });
  const { remote, see, press } = phone;
  await startTask(phone, 'Chai Katta', 'Offer the merchant a speaker', 'PLACE SPEAKER');
  // A code from another store is refused first. The scan step stays open, and the shared steps
  // carry on from there.
  await scan(phone, 'Step 1: ', 'Store with a speaker');
  await see('The scanned QR is not related to the task');
  await button(phone, 'OK');

  await deployFromTheStoreScan(phone);
  // The task's id is not fixed, so any string will do. A request that was never sent gives
  // undefined and fails.
  expect((await remote.lastRequest('apis/meridel/v2/device/sb/flow/registration/init'))?.body).toMatchObject({
    entryPoint: { type: 'TASK', taskId: expect.any(String) },
  });
  await remote.happen('The merchant pays');
  await see('Payment is successful');
  // With the mandate switched off, CONTINUE follows the payment directly.
  await button(phone, 'CONTINUE');
  await submitSurvey(phone);

  await button(phone, 'ADD QR');
  await see('Add Sticker QR');
  await press(/^SKIP$/);
  await press('DEPLOY THE QR');
  await showCode(phone, 'Unused sticker');
  await see('Q900000001');
  await button(phone, 'PROCEED');
  await see('Place a new speaker');
}, 120000);
