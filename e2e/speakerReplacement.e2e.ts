/*
 * Replaces either the SIM of a speaker or the whole speaker, entered from the dashboard, from a
 * task or from the chat bot's advice. Two helpers carry the bulk: one swaps the SIM from the first
 * code to the success screen, the other goes from the pickup reason up to the choice of a SIM,
 * where the journeys part. Both build on smaller steps that scan, enter a code and power the
 * device on. Each journey that replaces a speaker waits for the confirming request before it lets
 * the replacement be recorded.
 */
import { openPhone, type Phone } from './phone';
import { button, choose } from './speakerSteps';
import { showCode, startTask, untilAsked } from './steps';

/**
 * The path is matched with its :id placeholder, so a journey needn't know the id that its
 * replacement was given.
 */
const CONFIRM_REPLACEMENT = 'apis/meridel/v1/device/sb/flow/device_replacement/:id/confirm';

/**
 * Waits for the step's number before pressing, so that a button of the same name on the step
 * before isn't taken for it. The colon and space belong to the text: 'Step 1: ' doesn't occur in
 * 'Step 10: '.
 */
async function scanAt(phone: Phone, step: number, buttonText: string, code: string): Promise<void> {
  await phone.see(`Step ${step}: `);
  await button(phone, buttonText);
  await showCode(phone, code);
}

async function confirmCode(phone: Phone): Promise<void> {
  await phone.page.getByLabel('OTP', { exact: true }).fill('12345');
  await button(phone, 'CONTINUE');
}

/**
 * The device may come online only once the app says that it is trying to activate it, so the order
 * of the last two calls matters.
 */
async function powerOn(phone: Phone): Promise<void> {
  await button(phone, 'LED IS BLUE');
  await phone.see('Attempting to activate the device...');
  await phone.remote.happen('The device comes online');
}

/**
 * Expects a screen that offers REQUEST OTP and leaves the success screen through DONE. What shows
 * next depends on the entry, so the callers check that: the dashboard's START NOW in one journey,
 * the task's step in another.
 */
async function changeSim(phone: Phone): Promise<void> {
  const { see } = phone;
  await button(phone, 'REQUEST OTP');
  await confirmCode(phone);
  await choose(phone, 'Choose SIM type', 'Sample Mobile', 'CONFIRM');
  await scanAt(phone, 4, 'CONTINUE', 'New SIM');
  await powerOn(phone);
  await see('SIM Card Replaced successfully');
  await button(phone, 'DONE');
}

/** From the reason to the choice of the SIM. */
async function swapSpeakers(phone: Phone): Promise<void> {
  const { page, see } = phone;
  await choose(phone, 'Reason for Pickup', 'Not working', 'Continue');
  await button(phone, 'CONTINUE');
  await confirmCode(phone);
  // The asterisks are plain characters of the labels, not wildcards, as the names are given as
  // strings and not as patterns.
  for (const name of ['DEVICE*', 'CHARGER', 'SIM*']) await page.getByRole('checkbox', { name }).click();
  await button(phone, 'CONTINUE');
  for (const slot of ['store front photo', 'device front photo']) {
    await button(phone, `Add ${slot}`);
    // The REMOVE label shows that the photo has been taken in. Without this wait the next slot, or
    // CONTINUE, could be pressed while the first photo is still on its way.
    await page.getByLabel(`REMOVE ${slot}`).waitFor();
  }
  await button(phone, 'CONTINUE');

  await see('Voice Language: English');
  await button(phone, 'CONFIRM');
  await scanAt(phone, 7, 'SCAN QR', 'New speaker, top');
  await scanAt(phone, 8, 'SCAN QR', 'New speaker, bottom');
}

it('replaces a speaker’s SIM', async () => {
  const phone = await openPhone();
  const { see, press } = phone;
  await press('Tonquil');
  await press('SIM Replacement');
  await scanAt(phone, 1, 'SCAN DEVICE QR', 'Speaker in a store, top');
  await changeSim(phone);
  await see('START NOW');
}, 120000);

it('replaces a speaker on the chat bot’s advice, with a new SIM and a late confirmation', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await press('Tonquil');
  await press(/^Service$/);
  // This scanner opens outside the numbered steps, so `scanAt`, which waits for a step's title,
  // can't be used.
  await button(phone, 'SCAN QR');
  await showCode(phone, 'Speaker in a store, top');
  await press('Troubleshoot');
  await page.frameLocator('iframe').getByText('Replace the speaker').click();

  await swapSpeakers(phone);
  await choose(phone, 'Select a new SIM or an existing SIM', 'Replace with a new SIM card', 'CONFIRM');
  await button(phone, 'CONTINUE');
  await choose(phone, 'Choose SIM type', 'Sample Mobile', 'CONFIRM');
  await scanAt(phone, 9, 'SCAN QR', 'New SIM');
  await powerOn(phone);
  // The app must have asked for the confirmation before the polls are ended. Ended sooner, there
  // might be no poll to end, and the late confirmation would not be put to the test.
  await untilAsked(phone, CONFIRM_REPLACEMENT);
  await remote.endPolls();
  await see('Attempting to replacement device...');
  await remote.happen('The replacement is recorded');
  // With the polls over, the recorded replacement is fetched by hand. The task's journey below
  // doesn't end them and sees the success without this press.
  await button(phone, 'CHECK STATUS');
  await see('Your Tonquil is successfully replaced');

  await see('Device replacement 1 of 10');
  // Going back from the replacement must return to the bot's conversation, with its advice still
  // on show.
  await remote.pressBack();
  await page.frameLocator('iframe').getByText('Replace the speaker').waitFor();
}, 120000);

it('services the speaker of a task, and replaces its SIM on the chat bot’s advice', async () => {
  const phone = await openPhone();
  const { page, remote, see, press } = phone;
  await startTask(phone, 'Noor', 'The speaker stays silent', 'SERVICE SPEAKER');
  await button(phone, 'SCAN QR');
  await showCode(phone, 'One of two speakers, top');
  await see('Device Mapped');
  await press('Troubleshoot');
  await page.frameLocator('iframe').getByText('Replace its SIM').click();
  await see('Please verify Sim Details');
  await changeSim(phone);
  await see('Look at the speaker');
  // The SIM replacement must name the troubleshooting of a task as its origin and carry the
  // workflow's id, although it was opened from inside the chat.
  expect(
    (await remote.lastRequest('apis/meridel/v1/device/sb/flow/sim_replacement/init'))?.body,
  ).toMatchObject({
    entryPoint: { type: 'TROUBLESHOOT_TASK', workFlowId: 'TROUBLE1' },
  });
}, 120000);

it('replaces the speaker of a task, which keeps its SIM', async () => {
  const phone = await openPhone();
  const { remote, see } = phone;
  await startTask(phone, 'Lakshmi', 'Replace the faulty speaker', 'REPLACE SPEAKER');
  await scanAt(phone, 1, 'SCAN DEVICE QR', 'Speaker in a store, top');
  await swapSpeakers(phone);
  // Keeping the SIM skips the SIM type and the scan of step 9, so powering on follows directly.
  await choose(phone, 'Select a new SIM or an existing SIM', 'Use Existing SIM card', 'CONFIRM');
  await button(phone, 'CONTINUE');
  await powerOn(phone);
  await untilAsked(phone, CONFIRM_REPLACEMENT);
  await remote.happen('The replacement is recorded');
  await see('Your Tonquil is successfully replaced');
  await see('Device replacement 1 of 10');
  await remote.pressBack();
  await see('Swap the speaker');
}, 120000);
