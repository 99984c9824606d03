/*
 * Proves a merchant's identity by PAN, name and date of birth, and lists the private values that
 * were entered as secrets of the road.
 */
import { remote } from '../../../dev/host/remoteControl';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS, opensHubAt } from '../../../test/badDays/merchantMoves';
import { taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';

const PAN = 'ABCDE1234F';
/**
 * Months count from zero, so 4 is May and the date is 17-05-1990.
 */
const BORN = new Date(1990, 4, 17);

// The birthday is listed in two forms, as text and as milliseconds. The second is derived from
// BORN, so it fits the time zone of the run; the text has to be changed by hand along with BORN.
describeBadDays('a merchant’s identity is proved by its PAN', {
  leadIn: [opensHubAt('PENNY_INIT')],
  steps: [
    taps('PROCEED TO ADD ID PROOF'),
    taps('Individual', 'PROCEED'),
    types('Enter PAN Number', PAN),
    types('Enter name..', 'KAVITHA'),
    taps('Select date of birth'),
    () => settle(() => remote.datePicker()?.pick(BORN)),
    commit(/merchant\/kyc$/, taps('PROCEED')),
  ],
  success: 'PROCEED TO SCAN QR',
  reads: MERCHANT_READS,
  secrets: [PAN, '17-05-1990', String(BORN.getTime())],
});
