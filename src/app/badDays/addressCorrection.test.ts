/*
 * Walks through correcting the address of a store that is found by its number, with the map
 * switched on and the update as the one commit.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { findsStore } from '../../../test/badDays/merchantMoves';
import { taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';

// The commit's pattern ends at /update, so it does not catch update/init, which is listed as a
// read. getAllByText throws when the text is absent, so screen.root only satisfies the type of the
// indexed access.
describeBadDays('a store’s address is corrected on the map', {
  switches: ['Address correction with a map'],
  leadIn: [...findsStore('9886023456', 'Sri Balaji Medicals'), taps('PROCEED')],
  steps: [
    // The row above the passcode's list leads to the map.
    () => settle(() => fireEvent.press(screen.getAllByText('Manage Address')[0] ?? screen.root)),
    taps('ENTER SHOP DETAILS'),
    types('Landmark', 'Opposite the temple'),
    commit(/^PUT .*\/update$/, taps('PROCEED')),
  ],
  success: 'Address Updated Successfully',
  reads: /update\/init$/,
  exceptions: [
    {
      request: /^PUT .*\/update$/,
      allows: ['loses what was typed', 'is done twice'],
      reason:
        'The error view takes the form’s place, and RETRY starts a new workflow with the stored address.',
    },
  ],
});
