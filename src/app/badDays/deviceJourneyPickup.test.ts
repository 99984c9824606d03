/*
 * Walks a device journey that takes a card machine back, from the scan and the reason through
 * damage, charges, photos and returned items to the merchant's payment. It runs with the journeys
 * switched on, and starts from a payload built for PosCancelScanQR.
 */
import { MERCHANTS, STORES } from '../../../dev/backend/world/sampleMerchants';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { happens, opens, scans, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { pressAny } from '../../../test/badDays/walk';
import { payloadBuilder } from '../../routing/payloadBuilder';

/** The question's button has the same text as the step's, and is drawn after it. */
const confirmDamage = async () => {
  // taps only makes a step, so the second pair of parentheses runs it. The question has to be open
  // before its button can be pressed.
  await taps('CONTINUE')();
  await pressAny(/^CONTINUE$/);
};

// The read pattern for pricing ends at suggestions, which keeps suggestions/select out of the
// reads and leaves it a commit.
describeBadDays('a journey takes a card machine back', {
  isDeviceFlow: true,
  switches: ['Device journeys in place of the older flows'],
  leadIn: [
    opens('DevicesInitLanding', () =>
      payloadBuilder('PosCancelScanQR', { merchantId: MERCHANTS.balaji, storeId: STORES.balaji }),
    ),
    taps('SCAN DEVICE QR'),
  ],
  steps: [
    scans('Card machine in a store'),
    taps('Reason for pickup', 'Not working', 'SAVE'),
    commit(/service\/REVERSE_PICKUP\/init/, taps('CONTINUE')),
    taps('Screen: Minor damage', 'Body: No damage'),
    commit(/flow\/.*damage\/params/, confirmDamage),
    commit(/suggestions\/select/, taps('Continue')),
    taps('Add device front photo', 'Add store front photo'),
    commit(/image_upload\/.*confirm/, taps('CONTINUE')),
    taps('DEVICE*', 'CHARGER', 'SIM*'),
    commit(/order\/init/, taps('CONTINUE')),
    happens('The merchant pays'),
    taps('CONFIRM'),
  ],
  success: 'POS Device picked up successfully',
  reads: /details\/fetch|v2\/merchants|pricing\/suggestions$|fulfilment\/status/,
});
