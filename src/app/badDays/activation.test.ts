/*
 * Walks an agent from the hub of a merchant at MAPPED through photographing the QR to activation,
 * with the activate request as the one commit.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS, opensHubAt } from '../../../test/badDays/merchantMoves';
import { taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

describeBadDays('a merchant with a sticker is activated', {
  leadIn: [opensHubAt('MAPPED')],
  steps: [
    taps('PROCEED TO QR DOCUMENTATION'),
    taps('Take a photo'),
    taps('PROCEED'),
    taps('MARK AS COMPLETE'),
    commit(/activate/, taps('Activate And Add Non-Zorvane QR')),
  ],
  success: /Do a Transaction And Submit/,
  reads: MERCHANT_READS,
});
