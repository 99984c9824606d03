/*
 * Sets up autopay once a speaker's fee is paid: the first mandate stays pending and then fails,
 * the second one succeeds. `remote` plays the merchant's part, so each outcome comes only when the
 * test calls for it.
 */
import { openPhone } from './phone';
import { button, deployUpToTheFee } from './speakerSteps';

it("sets up autopay after a speaker's fee, at the second try, and goes on to the survey", async () => {
  const phone = await openPhone({ switches: ['Page about autopay before the mandate'] });
  const { page, remote, see } = phone;
  await deployUpToTheFee(phone);
  await remote.happen('The merchant pays');
  await button(phone, 'SETUP UPI MANDATE');
  await see('Setup Autopay');
  // Other iframes may be in the document but hidden; `visible=true` leaves them out.
  await page.frameLocator('iframe >> visible=true').getByText('About autopay').first().waitFor();
  await button(phone, 'PROCEED TO AUTOPAY');

  await see('Scan this QR code on merchant device to setup autopay');
  // Ending the polls without a result makes the mandate pending. The failure set off next is found
  // only through CHECK STATUS.
  await remote.endPolls();
  await see('Mandate pending');
  await remote.happen('The payment fails');
  await button(phone, 'CHECK STATUS');
  await see('Mandate failed, please ask the merchant to try from another bank account');
  await button(phone, 'RETRY');

  await see('Scan this QR code on merchant device to setup autopay');
  await remote.happen('The merchant pays');
  await see('Autopay Mandate setup is completed successfully');
  await remote.pressBack();
  await button(phone, 'CONTINUE');
  await page.frameLocator('iframe >> visible=true').getByLabel('Did you meet the owner?').waitFor();
}, 120000);
