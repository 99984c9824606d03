/*
 * Walks two roads of one sale: choosing a plan and location for a card machine, then ordering and
 * paying for it.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS } from '../../../test/badDays/merchantMoves';
import { happens, opens, scans, taps, ticks, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { letTimePass } from '../../../test/steps';

/**
 * Shared by both roads: the first walks these as its own steps, the second only as the lead-in to
 * its order.
 */
const toTheChargeSlip = [
  opens('PosScanStoreQR'),
  taps('SCAN'),
  scans('Store without a device'),
  taps('Choose Rental Plan', '1 Month', 'SAVE PLAN', 'CONTINUE'),
  taps('Select District', 'Bengaluru Urban', 'DONE', 'Select City'),
  types('Search City', 'Ben'),
  taps('Bengaluru', 'Select Locality'),
  types('Search Locality', 'Kor'),
  taps('Koramangala', 'SAVE LOCATION'),
];

describeBadDays('a store chooses a card machine', {
  isDeviceFlow: true,
  steps: toTheChargeSlip,
  reads: MERCHANT_READS,
  success: 'Display Name',
});

// Two waits of 3000 ms come before the merchant pays, and 2000 ms after it give the app time to
// notice the payment.
describeBadDays('a card machine is ordered and paid', {
  isDeviceFlow: true,
  leadIn: [...toTheChargeSlip, taps('Display Name')],
  steps: [
    commit(/registration\/init/, taps('CONTINUE')),
    types('OTP', '12345'),
    ticks(/The merchant agrees/),
    commit(/consent/, taps('CONTINUE')),
    () => letTimePass(3000),
    () => letTimePass(3000),
    happens('The merchant pays'),
    () => letTimePass(2000),
  ],
  success: 'Your order is placed.',
});
