/*
 * Changes the language of a speaker in a store, with the merchant's code as consent.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { SPEAKER_READS, scansWith, typesCode } from '../../../test/badDays/speakerRoads';

// The code is typed between two commits: the first requests it, and the second confirms the change
// with it.
describeBadDays("a speaker's language is changed", {
  isDeviceFlow: true,
  leadIn: [opens('SbServiceScanQR')],
  steps: [
    scansWith('SCAN QR', 'Speaker in a store, top'),
    taps('Device Language', 'हिन्दी'),
    commit(/language_update\/init/, taps('REQUEST OTP')),
    typesCode,
    commit(/\/confirm$/, taps('CONFIRM OTP')),
  ],
  success: /language change request is successfull/,
  reads: SPEAKER_READS,
});
