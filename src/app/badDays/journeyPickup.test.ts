/*
 * Walks a card machine's pickup on a journey, from the scan through the damage report, fee, photos
 * and returned items to the merchant's payment. Five requests along the way are named as commits.
 */
import { MERCHANTS, STORES } from '../../../dev/backend/world/sampleMerchants';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { happens, scans, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { pressAny } from '../../../test/badDays/walk';
import { followLink } from '../../../test/inventoryFlow';

// Some patterns start with the method, as in "POST .*items", so a GET of the same address does not
// match them. The payment is an outside event, and it must come before the last CONFIRM.
describeBadDays('a card machine is picked up on a journey, for a fee', {
  isDeviceFlow: true,
  switches: ['Device journeys in place of the older flows'],
  steps: [
    () => followLink('PosCancelScanQR', { merchantId: MERCHANTS.balaji, storeId: STORES.balaji }),
    taps('SCAN DEVICE QR'),
    scans('Card machine in a store'),
    taps('Reason for pickup', 'Not working', 'SAVE'),
    commit(/service\/.*\/init/, taps('CONTINUE')),
    taps('Screen: Minor damage', 'Body: No damage'),
    commit(/POST .*damage\/params/, async () => {
      // Both presses belong to one commit. taps returns a move, which has to be called here to be
      // carried out.
      await taps('CONTINUE')();
      await pressAny(/^CONTINUE$/);
    }),
    commit(/suggestions\/select/, taps('Continue')),
    taps('Add device front photo'),
    taps('Add store front photo'),
    commit(/image_upload\/.*\/confirm/, taps('CONTINUE')),
    taps('DEVICE*', 'CHARGER', 'SIM*'),
    commit(/POST .*items/, taps('CONTINUE')),
    happens('The merchant pays'),
    taps('CONFIRM'),
  ],
  success: 'POS Device picked up successfully',
});
