/*
 * Fulfils a speaker's order and ends with the order in progress.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { FULFILMENT, SPEAKER_READS, thenHappens } from '../../../test/badDays/speakerRoads';

// The device comes online as part of the commit, after "YES" has been tapped. The exception's
// pattern equals the commit's, so it speaks of that same confirmation.
describeBadDays("a speaker's order is fulfilled", {
  isDeviceFlow: true,
  steps: [...FULFILMENT, commit(/\/confirm$/, taps('YES'), thenHappens('The device comes online'))],
  success: /Order Status: IN PROGRESS/,
  reads: SPEAKER_READS,
  exceptions: [
    {
      request: /\/confirm$/,
      allows: ['goes on as after a success'],
      reason: "The order's status decides: the page that follows waits for it, and shows no success.",
    },
  ],
});
