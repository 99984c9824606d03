/*
 * Walks a merchant from added branding through verification to its first assigned sticker, naming
 * the two requests that carry the change.
 */
import { remote } from '../../../dev/host/remoteControl';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS, opensHubAt } from '../../../test/badDays/merchantMoves';
import { scans, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';

// The journey is finished through the remote between PROCEED and REFRESH. The order matters:
// REFRESH can pick up a finished verification only once that has happened, and the sticker is
// added after it.
describeBadDays('a merchant is verified and gets its first sticker', {
  steps: [
    opensHubAt('BRANDING_ADDED'),
    commit(/fos\/init/, taps('PROCEED')),
    () => settle(() => remote.finishJourney()),
    taps('REFRESH'),
    taps('ADD QR STICKER'),
    commit(/assign/, scans('Unused sticker')),
  ],
  success: 'Q900000001',
  reads: MERCHANT_READS,
  exceptions: [
    {
      request: /\/assign$/,
      allows: ['goes on as after a success'],
      reason: 'The QR screen opens either way: it lists only an assigned sticker, and offers the scan again.',
    },
  ],
});
