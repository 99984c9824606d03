/*
 * Two journeys deal with shop photos: a manager judges them card by card, and an agent takes one
 * again after it was refused. Both mix presses on the screen with the remote control, which sets
 * the place and the failure that the app then meets.
 */
import { findStore } from './findStore';
import { openPhone } from './phone';
import { enterPasscode, showCode, tapEach } from './steps';

test('a manager swipes through two stores of a list, and checks in at the flagged one', async () => {
  const phone = await openPhone({ as: 'Manager', switches: ['Photo review card by card'] });
  const { page, remote, see, dontSee, press } = phone;
  const cards = page.getByLabel('Enlarge the photo');
  await see('Vikram Rao');
  await remote.moveToStore('MS2304020007');
  await press(/^view$/i);
  await tapEach(phone, 'Today', 'This Month', 'APPLY', 'View List', 'Lakshmi Provision Store');
  await press('Interior Photos');
  await see('Image Type: Business Proof');

  await page.mouse.move(80, 200);
  await page.mouse.down();
  await page.mouse.move(260, 200, { steps: 8 });
  // The drag goes 180 pixels to the right in 8 moves of 22.5. The verdict has to show while the
  // card is still held; letting go is what settles it.
  await see(/^APPROVED$/);
  await page.mouse.up();
  await see('Store Image Approved');
  await tapEach(phone, 'Reject', 'Wrong category tags');
  await tapEach(phone, 'SUBMIT FEEDBACK');
  await see('Image Rejected');
  for (let left = 3; left > 0; left -= 1) {
    // A handle stays with this very card, while the locator would move on to the next one. Waiting
    // until the card is hidden keeps the following "Do Later" from landing on a card that is on
    // its way out.
    const top = await cards.first().elementHandle();
    await tapEach(phone, 'Do Later');
    await top?.waitForElementState('hidden');
  }

  await see('Check-In Verification');
  await tapEach(phone, 'Check-In');
  await see('Scan QR');
  await showCode(phone, 'Store far away');
  await see(/^Approve$/);
  await dontSee('Check-In Verification');
  await remote.pressBack();
  await see('Store Detail');
  await see('Lakshmi Provision Store HSR');
}, 120000);

test('a photo that fails its verification leads to the examples, and is taken again', async () => {
  const phone = await openPhone();
  const { page, remote, see, dontSee } = phone;
  const upload = () => page.getByLabel('Upload', { exact: true }).filter({ visible: true }).last().click();
  await findStore(phone, '9900034567', 'Chai Katta');
  await tapEach(phone, 'PROCEED', 'GENERATE PASSCODE');
  await enterPasscode(phone);
  await tapEach(phone, 'QC . OQC Image Upload', 'QC');
  await see('Image 2');
  // This concerns the next photo, so it has to come before the upload.
  await remote.happen('The next shop photo fails its verification');
  await upload();
  await see('Photo Verification Failed');
  await tapEach(phone, 'RETAKE PHOTOS');
  await see('Photo Examples');
  await tapEach(phone, 'PROCEED');
  // `upload` clicks the last visible match, so the examples have to be gone first.
  await dontSee('Photo Examples');
  await upload();
  await see('Image 3');
}, 120000);
