/*
 * Picks up a speaker that is not working: its state and returned parts are noted, two photos are
 * taken, and the recorded pickup ends the road.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { SPEAKER_READS, scansWith, takesPhoto, thenHappens } from '../../../test/badDays/speakerRoads';

// Four requests are named. The patterns heed case: "REVERSE_PICKUP/init" would not match an
// address written in small letters. The pickup is recorded from outside after the last CONTINUE,
// within the same commit.
describeBadDays('a speaker is picked up', {
  isDeviceFlow: true,
  steps: [
    opens('SbReversePickup'),
    scansWith('SCAN DEVICE QR', 'Speaker in a store, top'),
    taps('Device Status', 'Not working', 'SAVE'),
    commit(/REVERSE_PICKUP\/init/, taps('CONTINUE')),
    taps('SIM*', 'DEVICE*', 'CHARGER'),
    commit(/\/items$/, taps('CONTINUE')),
    commit(/suggestions\/select/, taps('PROCEED')),
    takesPhoto('store front photo'),
    takesPhoto('device front photo'),
    commit(/order\/init/, taps('CONTINUE'), thenHappens('The pickup is recorded')),
  ],
  success: 'Device picked up successfully',
  reads: SPEAKER_READS,
  exceptions: [
    {
      request: /order\/init$/,
      allows: ['never shows as done'],
      reason: 'Only the lost answer names the order, so nothing can be asked for it. The photos can be left.',
    },
  ],
});
