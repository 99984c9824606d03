/*
 * Walks through giving a known merchant a second store, from passcode and address to photos and QR
 * codes. Creating the store, completing two workflow steps and assigning the sticker are the
 * commits.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { entersPasscode, findsStore, MERCHANT_READS, photographs } from '../../../test/badDays/merchantMoves';
import { scans, taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The completion pattern fits two commits, one after two photos and one after a single photo, so
// refusesRepeats covers both.
describeBadDays('a merchant gets a further store', {
  leadIn: findsStore('9900034567', 'Chai Katta'),
  steps: [
    taps('Add Store'),
    entersPasscode,
    types('Shop name', 'Chai Katta Two'),
    types('Building', '7'),
    types('Street', 'Station Road'),
    commit(/^POST .*\/store$/, taps('PROCEED')),
    photographs(0),
    photographs(1),
    commit(/workflowStep\/complete/, taps('PROCEED')),
    photographs(0),
    commit(/workflowStep\/complete/, taps('PROCEED')),
    taps('ADD NEW QR CODE'),
    commit(/assign/, scans('Unused sticker')),
    taps('PROCEED'),
    scans('Other provider, unknown shop'),
    taps('PROCEED'),
  ],
  success: 'Chai Katta Two',
  reads: MERCHANT_READS,
  refusesRepeats: /workflowStep\/complete/,
});
