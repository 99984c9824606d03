/*
 * Takes back the old speaker, the first half of a replacement.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { REPLACEMENT_OLD_DEVICE, SPEAKER_READS } from '../../../test/badDays/speakerRoads';

// The exception's pattern covers two addresses, those ending in "service/request" and in
// "submit/request".
describeBadDays('a speaker is taken back for a replacement', {
  isDeviceFlow: true,
  steps: REPLACEMENT_OLD_DEVICE,
  success: 'Voice Language: English',
  reads: SPEAKER_READS,
  exceptions: [
    {
      request: /(service|submit)\/request$/,
      allows: ['is called undone'],
      reason: 'The old speaker is with the agent, but the merchant has no new one yet.',
    },
  ],
});
