/*
 * Picks up a speaker with the merchant's code as consent, which the switch turns on. The parts and
 * photos follow once the code is verified.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit, inTurn } from '../../../test/badDays/Road';
import {
  SPEAKER_READS,
  scansWith,
  takesPhoto,
  thenHappens,
  typesCode,
} from '../../../test/badDays/speakerRoads';

// Typing the code and tapping CONTINUE are one commit, since the verification needs both. The last
// commit matches "/confirm" where the pickup without a code has "order/init".
describeBadDays("a speaker is picked up with the merchant's code", {
  isDeviceFlow: true,
  switches: ["Speaker pickup with the merchant's code"],
  steps: [
    opens('SbReversePickup'),
    scansWith('SCAN DEVICE QR', 'Speaker in a store, top'),
    taps('Device Status', 'Not working', 'SAVE'),
    commit(/reverse_pickup\/init/, taps('CONTINUE')),
    commit(/consent\/verify/, inTurn(typesCode, taps('CONTINUE'))),
    taps('SIM*', 'DEVICE*', 'CHARGER'),
    commit(/\/items$/, taps('CONTINUE')),
    takesPhoto('store front photo'),
    takesPhoto('device front photo'),
    commit(/\/confirm$/, taps('CONTINUE'), thenHappens('The pickup is recorded')),
  ],
  success: 'Device picked up successfully',
  reads: SPEAKER_READS,
});
