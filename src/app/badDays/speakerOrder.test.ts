/*
 * Orders a speaker for a merchant without a smartphone, from the store's scan through variant and
 * rental plan to the paid fee.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit, inTurn } from '../../../test/badDays/Road';
import { SPEAKER_READS, scansWith, thenHappens, waits } from '../../../test/badDays/speakerRoads';

/** The button spins for as long as the fee's status is asked for. */
const POLLING_MS = 20_000;

// The scan and a wait of seven seconds form one step, so the next tap comes after both. In the
// commit the payment happens first, and then 20 seconds pass for the polling to end.
describeBadDays('a speaker is ordered for a merchant', {
  isDeviceFlow: true,
  switches: ['Speaker by order'],
  leadIn: [opens('SbScanStoreQR')],
  steps: [
    inTurn(scansWith('SCAN', 'Store without a device'), waits(7000)),
    taps('Merchant does not have a smartphone?', 'OKAY, UNDERSTAND'),
    taps('Select Variant', /TONQUIL 1.0/, 'SELECT DEVICE TYPE'),
    taps('Choose Rental Plan', '1 MONTH', 'SAVE PLAN'),
    commit(/order\/init/, taps('PROCEED'), thenHappens('The merchant pays'), waits(POLLING_MS)),
  ],
  success: /Please wait for a while before you can access the task/,
  reads: SPEAKER_READS,
});
