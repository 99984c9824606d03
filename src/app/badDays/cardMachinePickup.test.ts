/*
 * Walks through taking a card machine back, from scanning it and naming the reason to damage,
 * consent, returned items and photos, with a commit at each request that moves the pickup on.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, scans, taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { thenHappens } from '../../../test/badDays/speakerRoads';
import { pressAny } from '../../../test/badDays/walk';
import { pressBack } from '../../../test/steps';

describeBadDays('a card machine is picked up', {
  isDeviceFlow: true,
  steps: [
    opens('PosCancelScanQR'),
    taps('SCAN DEVICE QR'),
    scans('Card machine in a store'),
    taps('Reasons for pickup', 'Shop closed', 'SAVE'),
    commit(/reverse_pickup\/init/, taps('CONTINUE')),
    taps('Screen: Minor damage', 'Body: No damage'),
    commit(/POST .*damage\/params/, async () => {
      await taps('CONTINUE')();
      // Both presses belong to one commit, since the first CONTINUE alone does not complete the
      // step.
      await pressAny(/^CONTINUE$/);
    }),
    commit(/consent/, async () => {
      // The code is typed inside the commit's action, so running that action again enters it
      // again.
      await types('OTP', '12345')();
      await taps('CONTINUE')();
    }),
    pressBack,
    taps('DEVICE*', 'CHARGER', 'SIM*'),
    commit(/POST .*items/, taps('CONTINUE')),
    taps('Add store front photo'),
    taps('Add device front photo'),
    commit(/confirm$/, taps('CONTINUE'), thenHappens('The pickup is recorded')),
  ],
  success: 'DONE',
});
