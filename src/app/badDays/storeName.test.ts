/*
 * Renames a store in the service menu, behind a passcode.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { entersPasscode, findsStore, MERCHANT_READS } from '../../../test/badDays/merchantMoves';
import { taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The typed name differs from the "Chai Katta" that was searched for, so the old name still on
// screen cannot pass as success.
describeBadDays('a store gets a new name in the service menu', {
  leadIn: findsStore('9900034567', 'Chai Katta'),
  steps: [
    taps('PROCEED'),
    taps('GENERATE PASSCODE'),
    entersPasscode,
    taps('Manage Store Display Name'),
    types('Enter Store Name', 'Chai Corner'),
    commit(/^PUT .*\/store\//, taps('PROCEED')),
  ],
  success: 'Chai Corner',
  reads: MERCHANT_READS,
});
