/*
 * Fills in a new merchant's shop and address, and ends with the passcode that sends the creation.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { entersPasscode } from '../../../test/badDays/merchantMoves';
import { taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The commit's pattern is anchored at both ends: a POST to an address ending in "/merchants"
// matches, while "/merchants/12" does not.
describeBadDays('a new merchant is created', {
  steps: [
    taps('Onboard Merchant'),
    types('Shop Name', 'Ravi Tea'),
    types('Owner Name', 'Ravi Kumar'),
    types('Phone Number', '9845000001'),
    taps('Business Type', 'Food And Grocery'),
    taps('Shop Category', 'Tea Stall'),
    taps('PROCEED'),
    types('Building', '12'),
    types('Street', 'Main Road'),
    // The second text once the passcode is taken
    taps(/^(SUBMIT & REQUEST PASSCODE|PROCEED)$/),
    commit(/^POST .*\/merchants$/, entersPasscode),
  ],
  success: 'QC',
});
