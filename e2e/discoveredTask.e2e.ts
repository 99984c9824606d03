/*
 * Follows one task from the Discover list through self-assignment, the work on the speaker and
 * completion, until it has gone from the list. At the end the store's own page must show the new
 * speaker, so the result on the device is checked apart from the state of the task.
 */
import { DEVICES } from '../dev/backend/world/devices';
import { findStore } from './findStore';
import { openPhone } from './phone';
import { finishWithMandate, fulfilOrder } from './speakerSteps';
import { goToTask, tapEach } from './steps';

const TASK = 'Deliver the speaker that the merchant ordered';

test('a task from Discover is taken, done on the device and completed', async () => {
  const phone = await openPhone();
  const { remote, see, dontSee, press } = phone;
  await press('Task Listing');
  await press('Discover');
  await see(/^All Tasks \(/);
  await tapEach(phone, 'FILTER', 'Speaker', 'Sort', 'Newest', 'APPLY');
  await press(TASK);
  await see('Open Tasks - (1)');
  await press(/Self\s+Assign$/);
  await press('VIEW MY TASKS');
  await see('Self Assigned');
  await goToTask(phone, TASK);

  await press('DEPLOY SPEAKER');
  await fulfilOrder(phone);
  await finishWithMandate(phone);
  await press('MARK COMPLETE');
  await see('You have successfully submitted the task');
  await press('CANCEL');
  await see('Verification pending');
  await remote.pressBack();
  // The list's heading is awaited first; without it the task could be found missing merely because
  // the list isn't there yet.
  await see(/^All Tasks \(/);
  await dontSee(TASK);
  await remote.pressBack();

  await findStore(phone, '9845012345', 'Lakshmi Provision Store HSR');
  await press(/^Tonquil$/);
  await see(DEVICES.newSpeakerOfSecondVariant);
}, 240000);
