/*
 * Describes three roads through a dues collection task: the merchant pays, the merchant refuses
 * and the speaker is picked up, or no speaker is left to pick up. They share a lead-in that opens
 * the task, and part ways at the answer "Yes" or "No".
 */
import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { ROUTERS } from '../../../src/constants/ROUTERS';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit, inTurn } from '../../../test/badDays/Road';
import { SPEAKER_READS, scansWith, waits } from '../../../test/badDays/speakerRoads';

/** The sample task, given to a shop that no notification is about. */
const opensTask = opens(ROUTERS.TaskSteps, () => {
  // The sample world is changed in place: the task is moved to the Lakshmi store before its id is
  // returned. Without a DUES_COLLECTION task it throws, so a changed sample fails here and not at
  // a later tap.
  const task = remote.world().tasks.find(({ taskType }) => taskType === 'DUES_COLLECTION');
  if (!task) throw new Error('No dues are to be collected');
  task.storeId = STORES.lakshmi;
  return { taskInstanceId: task.taskInstanceId };
});

/** Each outcome's page leads back to the task. */
const goesOnByItself = waits(2000);

// Success is the same text as the first tap, because the road ends on the task it began with.
describeBadDays('a merchant has paid their dues', {
  isDeviceFlow: true,
  leadIn: [opensTask],
  steps: [taps('COLLECT DUES'), inTurn(taps('Yes', 'CONFIRM PAYMENT', 'CONFIRM'), goesOnByItself)],
  success: 'COLLECT DUES',
});

describeBadDays('a merchant has not paid their dues, and their speaker is taken back', {
  isDeviceFlow: true,
  leadIn: [opensTask],
  steps: [
    taps('COLLECT DUES'),
    taps('No', 'INITIATE REVERSE PICK-UP'),
    taps('START DEVICE PICK-UP'),
    scansWith('SCAN DEVICE QR', 'Speaker in a store, top'),
    taps('Device Status', 'Not working', 'SAVE'),
    commit(/REVERSE_PICKUP\/init/, taps('CONTINUE')),
  ],
  success: 'CHARGER',
  reads: SPEAKER_READS,
});

// Nothing is scanned here, so the wait follows "YES" within one step, as it does after a payment.
describeBadDays('a merchant has not paid their dues, and has no speaker left', {
  isDeviceFlow: true,
  leadIn: [opensTask],
  steps: [
    taps('COLLECT DUES'),
    taps('No', 'INITIATE REVERSE PICK-UP'),
    inTurn(taps('MARK UNAVAILABLE', 'YES'), goesOnByItself),
  ],
  success: 'COLLECT DUES',
  reads: SPEAKER_READS,
});
