/*
 * Photographs a new merchant's shop over two workflow steps and completes both.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS, opensHubAt, photographs } from '../../../test/badDays/merchantMoves';
import { taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The photo index starts again at 0 after the first PROCEED, because the next step has its own
// photos. The repeat rule matches both completions.
describeBadDays('a new merchant’s shop is photographed', {
  leadIn: [opensHubAt('CREATED')],
  steps: [
    taps('PROCEED TO SHOP IMAGES'),
    photographs(0),
    photographs(1),
    commit(/workflowStep\/complete/, taps('PROCEED')),
    photographs(0),
    commit(/workflowStep\/complete/, taps('PROCEED')),
  ],
  success: 'Store Photo',
  reads: MERCHANT_READS,
  refusesRepeats: /workflowStep\/complete/,
});
