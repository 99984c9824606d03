/*
 * Walks the end of a paid replacement, from scanning both codes of the new speaker and keeping the
 * SIM to the login that brings it online.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { happens, scans, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { PAID_JOURNEY_REPLACEMENT } from '../../../test/badDays/speakerRoads';
import { scanWith } from '../../../test/deviceFlow';
import { letTimePass } from '../../../test/steps';

const scanBottom = () => scanWith('SCAN QR', 'New speaker, bottom');

// The exception holds for null data alone; other failures of the confirm request get no allowance.
describeBadDays('a journey brings the new speaker of a paid replacement', {
  isDeviceFlow: true,
  switches: ['Device journeys in place of the older flows'],
  leadIn: PAID_JOURNEY_REPLACEMENT,
  steps: [
    commit(/pre_fulfillment\/.*init/, taps('CONFIRM')),
    taps('CONFIRM', 'SCAN QR'),
    scans('New speaker, top'),
    scanBottom,
    taps(/^Select New or Existing SIM/, 'Use Existing SIM card', 'Confirm'),
    commit(/step\/context/, taps('CONTINUE')),
    async () => {
      // A full minute passes before the LED is reported blue, and it is that answer which starts
      // the login.
      await letTimePass(60000);
    },
    commit(/login\/init/, taps('LED IS BLUE')),
    happens('The device comes online'),
  ],
  success: /successfully replaced/,
  reads: /metadata|fulfilment\/status/,
  exceptions: [
    {
      request: /confirm$/,
      failures: ['`data` null'],
      allows: ['holds the agent'],
      reason: 'It is a success, whose page is left only by its button.',
    },
  ],
});
