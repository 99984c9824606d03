/*
 * Puts a new speaker with a new SIM in the place of one that was taken back.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { taps } from '../../../test/badDays/moves';
import { commit, moveOf } from '../../../test/badDays/Road';
import {
  choosesSim,
  REPLACEMENT_OLD_DEVICE,
  SPEAKER_READS,
  scansWith,
  thenHappens,
} from '../../../test/badDays/speakerRoads';

// The lead-in walks the old device's part as bare moves and confirms it. Both codes of the new
// speaker are scanned, top and then bottom. In the commit the device comes online before the
// replacement is recorded.
describeBadDays("a new speaker takes the old one's place", {
  isDeviceFlow: true,
  leadIn: [...REPLACEMENT_OLD_DEVICE.map(moveOf), taps('CONFIRM')],
  steps: [
    scansWith('SCAN QR', 'New speaker, top'),
    scansWith('SCAN QR', 'New speaker, bottom'),
    taps('Select a new SIM or an existing SIM', 'Replace with a new SIM card', 'CONFIRM'),
    taps('CONTINUE'),
    choosesSim,
    scansWith('SCAN QR', 'New SIM'),
    commit(
      /\/confirm$/,
      taps('LED IS BLUE'),
      thenHappens('The device comes online'),
      thenHappens('The replacement is recorded'),
    ),
  ],
  success: /Your Tonquil is successfully replaced/,
  reads: SPEAKER_READS,
});
