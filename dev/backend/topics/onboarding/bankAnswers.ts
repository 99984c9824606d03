/*
 * Answers about banks, branches and the account that a merchant is paid into. An account is either
 * typed in, which can be refused and moves the onboarding stage, or picked from those linked to
 * the phone number. Both ways end by replacing the bankAccount of the shared merchant record.
 */
import { failure, field, notFound, numberField, ok, textField } from '../../answers';
import type { Service } from '../../types';
import type { BankAccount, Merchant } from '../../world/merchants';
import { advanceStage } from './records';

/**
 * The updatedAt values are small counters compared with the request's since: 2 returns the last
 * two banks, and 0 or nothing returns all four.
 */
const BANKS = [
  { ifscPrefix: 'SMPL', name: 'Sample Bank', updatedAt: 1 },
  { ifscPrefix: 'DECB', name: 'Deccan Co-operative Bank', updatedAt: 2 },
  { ifscPrefix: 'KVRG', name: 'Kaveri Rural Bank', updatedAt: 3 },
  { ifscPrefix: 'MERB', name: 'Merchants Bank of the South', updatedAt: 4 },
];

/** The bank refuses this one. */
export const CLOSED_ACCOUNT = '000000000';

/** The accounts that are linked to a merchant's phone number; the service names their banks by prefix. */
export const linkedAccountsOf = ({ merchantId, phoneNumber, ownerName }: Merchant): BankAccount[] => [
  { accountId: `A${merchantId}`, accountNo: `50${phoneNumber}`, ifsc: 'SMPL', accountHolderName: ownerName },
  { accountId: `B${merchantId}`, accountNo: `31${phoneNumber}`, ifsc: 'KVRG', accountHolderName: ownerName },
];

export const bankAnswers: Service = (world) => ({
  'GET apis/merchant-onboarding/v3/fos-app/banks': (request) =>
    ok(BANKS.filter(({ updatedAt }) => updatedAt > numberField(request, 'since', 0))),
  'GET apis/merchant-onboarding/v1/branch/:ifsc': ({ params }) => {
    // Case is ignored and only the prefix is compared, so kvrg0001234 finds Kaveri Rural Bank. The
    // branch name and city are the same for every bank.
    const bank = BANKS.find(({ ifscPrefix }) => params.ifsc?.toUpperCase().startsWith(ifscPrefix));
    return bank
      ? ok({ name: 'Koramangala', city: 'Bengaluru', bank: { name: bank.name } })
      : notFound('Branch');
  },
  'POST apis/merchant-onboarding/v3/merchant/add/account': (request) => {
    const merchant = world.merchant(field(request, 'merchantId'));
    const accountNo = textField(request, 'accountNumber');
    // Refused before anything is written, so the merchant keeps the account it had.
    if (accountNo === CLOSED_ACCOUNT)
      return failure(400, 'PENNY_DROP_FAILED_NS_E406', 'The account is closed');
    // The holder's name is the owner's name on record, not something the request supplies.
    merchant.bankAccount = {
      accountId: world.nextId('A'),
      accountNo,
      ifsc: textField(request, 'ifscCode'),
      accountHolderName: merchant.ownerName,
    };
    // ACCOUNT_LINKED is the stage to leave, PENNY_INIT the one to reach.
    advanceStage(merchant, ['ACCOUNT_LINKED'], 'PENNY_INIT');
    return ok();
  },
  'GET apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/accounts': ({ params }) =>
    ok(linkedAccountsOf(world.merchant(params.merchantId))),
  'POST apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/accounts/:accountId/migrate': ({
    params,
  }) => {
    const merchant = world.merchant(params.merchantId);
    // The list is built afresh on each call, but from the merchant's own fields, so the ids match
    // those listed before. Merchant M1 has AM1 and BM1; the id of another merchant's account is
    // not found.
    const account = linkedAccountsOf(merchant).find(({ accountId }) => accountId === params.accountId);
    if (!account) return notFound('Account');
    // Unlike a typed account, a linked one leaves the stage alone.
    merchant.bankAccount = account;
    return ok();
  },
  'POST apis/merchant-onboarding/v3/fos-app/send-sms': (request) =>
    ok({ sentTo: world.merchant(field(request, 'merchantId')).phoneNumber }),
});
