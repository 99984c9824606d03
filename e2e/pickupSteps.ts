/*
 * These are the steps for taking a device back from a merchant: scanning, giving the reason,
 * ticking the returned items and photographing them. `takePhotos` comes last, because its final
 * button starts the confirmation of the pickup.
 */
import type { Phone } from './phone';
import { button, choose } from './speakerSteps';
import { showCode } from './steps';

export async function scanWith(phone: Phone, buttonText: string, code: string): Promise<void> {
  await button(phone, buttonText);
  await showCode(phone, code);
}

export async function chooseReason(phone: Phone): Promise<void> {
  await phone.see('Please select a device status');
  await choose(phone, 'Device Status', 'Not working', 'SAVE');
  await button(phone, 'CONTINUE');
}

export async function tickItems(phone: Phone): Promise<void> {
  // The asterisk is part of the name, not a wildcard.
  for (const name of ['DEVICE*', 'SIM*']) await phone.page.getByRole('checkbox', { name }).click();
  await button(phone, 'CONTINUE');
  await button(phone, 'CONFIRM');
  // Some items stay unticked, so a notice follows that needs a CONTINUE of its own.
  await phone.see('Unchecked Items');
  await button(phone, 'CONTINUE');
}

export async function takePhotos(phone: Phone): Promise<void> {
  for (const slot of ['store front photo', 'device front photo']) {
    await button(phone, `Add ${slot}`);
    // The remove button shows that the photo has arrived.
    await phone.page.getByLabel(`REMOVE ${slot}`).waitFor();
  }
  await button(phone, 'CONTINUE');
  await phone.see('Attempting to confirm reverse pickup...');
}
