/*
 * Finds a store by phone number and name, and checks in by scanning its code.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { findsStore } from '../../../test/badDays/merchantMoves';
import { scans, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The pattern takes "checkin" and "check-in" in any case.
describeBadDays('a store is found, and the agent checks in', {
  steps: [
    ...findsStore('9900034567', 'Chai Katta'),
    taps('Check In'),
    commit(/check-?in/i, scans('Store without a device')),
  ],
  success: 'Successful Checkin',
});
