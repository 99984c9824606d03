/*
 * Replaces the SIM of a speaker that stays in its store, with the merchant's code as consent.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import {
  choosesSim,
  SPEAKER_READS,
  scansWith,
  thenHappens,
  typesCode,
} from '../../../test/badDays/speakerRoads';

// The order is fixed by what each request needs: the code is requested, typed and verified before
// the new SIM is scanned, and the device comes online after the confirmation.
describeBadDays("a speaker's SIM is replaced", {
  isDeviceFlow: true,
  leadIn: [opens('SbSimReplacement')],
  steps: [
    scansWith('SCAN DEVICE QR', 'Speaker in a store, top'),
    commit(/sim_replacement\/init/, taps('REQUEST OTP')),
    typesCode,
    commit(/consent\/verify/, taps('CONTINUE')),
    choosesSim,
    scansWith('CONTINUE', 'New SIM'),
    commit(/\/confirm$/, taps('LED IS BLUE'), thenHappens('The device comes online')),
  ],
  success: 'SIM Card Replaced successfully',
  reads: SPEAKER_READS,
});
