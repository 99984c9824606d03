/*
 * One journey scans codes of several kinds from the dashboard and follows where each leads. `scan`
 * waits for the agent's name first, so a branch has to end back on the dashboard before the next
 * can start.
 */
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
  // Matches a summary such as "3 tasks | 40 points", whatever the numbers are.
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
  // Tagging asks for a second code on the spot, so this skips `scan`, which would wait for the
  // dashboard.
  await showCode(phone, 'Store with a speaker');
  await see('Lead Generation');
  await remote.pressBack();

  await scan('Other provider, shop nearby');
  await press('Onboard as merchant on Zorvane');
  // On the dashboard the back key closes the app, so it is pressed once the dashboard is out of
  // sight.
  await dontSee('Asha Nair');
  await remote.pressBack();

  await scan('Other provider, shop far away');
  await press("Merchant can't be onboarded");
  await see(/very far from the store location/);

  await scan('Other provider, shop nearby');
  await press("Merchant can't be onboarded");
  await see('Competition Not Found');
}, 120000);
