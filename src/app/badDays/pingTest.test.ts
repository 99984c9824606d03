/*
 * Scans a new speaker from the service menu, starts a ping test, and lets the speaker come online
 * before the result is confirmed.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { SPEAKER_READS, scansWith, thenHappens } from '../../../test/badDays/speakerRoads';

// The second exception is narrower than the commit's pattern: it wants a single word after
// "/ping/", so "/ping/start" matches and "/ping/start/x" does not.
describeBadDays('a speaker that stands in no store is asked for a sign of life', {
  isDeviceFlow: true,
  steps: [
    opens('SbServiceScanQR'),
    scansWith('SCAN QR', 'New speaker, top'),
    commit(/\/ping\//, taps('INITIATE PING TEST'), thenHappens('The device comes online')),
    taps('CONFIRM'),
  ],
  success: 'Ping is successful',
  reads: SPEAKER_READS,
  exceptions: [
    {
      request: /poll\/init$/,
      allows: ['goes on as after a success'],
      reason: 'One page tells both ends of the wait: here it says "Ping timed out", and offers RETRY.',
    },
    {
      request: /\/ping\/\w+$/,
      allows: ['is told to nobody'],
      reason: 'It only starts the test, which changes nothing.',
    },
  ],
});
