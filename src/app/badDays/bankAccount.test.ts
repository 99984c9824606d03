/*
 * Walks through adding a bank account to a merchant at ACCOUNT_LINKED, with the add/account
 * request as the one commit.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS, opensHubAt } from '../../../test/badDays/merchantMoves';
import { taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

/**
 * Typed into both number fields and listed under secrets, so the three must stay the same.
 */
const ACCOUNT_NUMBER = '507312864';

describeBadDays('a bank account is added', {
  leadIn: [opensHubAt('ACCOUNT_LINKED')],
  steps: [
    taps('PROCEED TO ADD BANK ACCOUNT'),
    types('Bank Account Number', ACCOUNT_NUMBER),
    types('Confirm Bank Account Number', ACCOUNT_NUMBER),
    types('IFSC Code', 'SMPL0001234'),
    taps('Account Type', 'Saving'),
    commit(/add\/account/, taps('PROCEED')),
  ],
  success: 'Sole Proprietorship',
  reads: MERCHANT_READS,
  secrets: [ACCOUNT_NUMBER],
});
