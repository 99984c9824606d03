/*
 * Drives the screens for adding an account, linking one and sending the linking text against a
 * fake backend, pressing and typing as an agent would. Each test opens a merchant at some
 * onboarding stage, acts on the rendered screen and then checks the requests sent, the open routes
 * or the texts shown. `remote` steers the backend, and an answer or failure has to be arranged
 * before the action that sends its request. The backend's merchant can also be changed or read
 * directly, to set up a former account or to see what a request has done.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CLOSED_ACCOUNT } from '../../../../dev/backend/topics/onboarding/bankAnswers';
import type { Stage } from '../../../../dev/backend/world/merchants';
import { MERCHANTS } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import {
  FOS,
  merchantAt,
  openMerchantAt,
  startWithoutMerchant,
  typeInto,
  visitAnotherMerchant,
} from '../../../../test/onboarding';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { pressBack, settle, tap, topRoute } from '../../../../test/steps';
import { MerchantContext } from '../../../context/MerchantContext';
import { AppStore } from '../../../store/AppStore';
import { currentMerchant } from '../storeReaders';
import { AddAccountDetails } from './account/AddAccountDetails';
import { loadLinkedBankList } from './bankAccountActions';
import { LinkingBank } from './linking/LinkingBank';
import { SMSLinking } from './sms/SMSLinking';

beforeEach(startWithoutMerchant);
// Should a test have switched to fake timers, the next one gets the real ones back.
afterEach(() => jest.useRealTimers());

describe('the account step', () => {
  const ADD = 'POST apis/merchant-onboarding/v3/merchant/add/account';

  // `copy` equals `number` unless a test wants the two to differ. The IFSC goes in as lower case,
  // so the tests also show that the form accepts it so. The stage decides which migration step the
  // form will send.
  const openAndFill = async (stage: Stage, number = '123456789', copy = number) => {
    await openMerchantAt(stage);
    await renderScreen({
      route: 'AddAccountDetails',
      screen: AddAccountDetails,
      params: { idAttempted: true },
      beneath: ['ZubDashboard'],
    });
    await typeInto('Bank Account Number', number);
    await typeInto('Confirm Bank Account Number', copy);
    await typeInto('IFSC Code', 'smpl0001234');
    await tap('Account Type', 'Current');
  };

  // The second case answers `success: false`, so that only its status, 779, can make the addition
  // count as accepted.
  test.each([
    ['an accepted account', () => {}],
    ['one that the service is still checking', () => remote.answer(ADD, { success: false }, 779)],
  ])('%s leads to the KYC step', async (_case, arrange) => {
    arrange();
    await openAndFill('ACCOUNT_LINKED');
    expect(screen.getByText('Branch Name: Sample Bank, Bengaluru, Koramangala')).toBeOnTheScreen();
    await tap('PROCEED');
    // The IFSC is sent as typed, in lower case, and the picked `Current` is sent as its key,
    // `CURRENT`.
    expect(remote.lastRequest(ADD)?.body).toMatchObject({
      migrationStep: 'ADD_IMPS_ACCOUNT',
      accountNumber: '123456789',
      ifscCode: 'smpl0001234',
      accountType: 'CURRENT',
    });
    // Leaves out the dashboard at the bottom. One route after it shows that the form was replaced
    // and doesn't lie beneath the KYC step.
    expect(openRoutes().slice(1)).toEqual([
      { name: 'BusinessTypeList', params: { parentScreen: 'ReviewDetails', idAttempted: true } },
    ]);
  });

  test('goes to its own merchant after another one was open above it', async () => {
    await openAndFill('ACCOUNT_LINKED');
    // Makes another merchant current for a while, between filling in the form and sending it.
    await visitAnotherMerchant();
    await tap('PROCEED');
    const { merchantId } = currentMerchant();
    // Needed for the checks below to mean something: had the other merchant stayed current, the
    // body and the store would agree on the wrong id.
    expect(merchantId).not.toBe(MERCHANTS.chai);
    expect(remote.lastRequest(ADD)?.body).toMatchObject({ merchantId, migrationStep: 'ADD_IMPS_ACCOUNT' });
    expect(MerchantContext.getMerchantId()).toBe(merchantId);
  });

  test('the branch of an IFSC that the agent has typed over is not shown', async () => {
    // Held back before the form is filled, because typing the full IFSC starts the lookup at once.
    const lookup = remote.hold('GET apis/merchant-onboarding/v1/branch/:ifsc');
    await openAndFill('ACCOUNT_LINKED');
    // Four letters are no complete IFSC, so no newer lookup starts; the edit alone has to outdate
    // the first one.
    await typeInto('IFSC Code', 'KVRG');
    await settle(() => lookup.answer());
    expect(screen.queryByText(/Branch Name/)).toBeNull();
  });

  test('an account whose answer was lost counts, and is not added again', async () => {
    await openAndFill('ACCOUNT_LINKED');
    // The backend takes the account but its answer never arrives. The merchant's details then show
    // the same number and IFSC, so the form goes on as after a success.
    remote.loseAnswer(ADD);
    await tap('PROCEED');
    expect(remote.dialogs()).toEqual([]);
    expect(topRoute()?.name).toBe('BusinessTypeList');
  });

  test('an account that the merchant had already is no proof of a new check', async () => {
    const bankAccount = {
      accountId: 'A1',
      accountNo: '123456789',
      ifsc: 'SMPL0001234',
      accountHolderName: '',
    };
    // The same account as the typed one but for the IFSC's case. Since the merchant has it before
    // the request, finding it after the failure must not count, and the form stays open.
    merchantAt('PENNY_INIT').bankAccount = bankAccount;
    await openAndFill('PENNY_INIT');
    remote.fail(ADD);
    await tap('PROCEED');
    expect(topRoute()?.name).toBe('AddAccountDetails');
  });

  test('a check that the ended session cuts short can be asked for again', async () => {
    await openAndFill('ACCOUNT_LINKED');
    remote.fail(ADD, 400, 'SMS_VERIFICATION_EXPIRED');
    // The second press sends again only if the first failure has released both the form's waiting
    // flag and its guard against adding twice.
    await tap('PROCEED', 'PROCEED');
    expect(remote.requests(ADD)).toHaveLength(2);
  });

  test('two different numbers are not sent', async () => {
    // The numbers differ in the last digit alone.
    await openAndFill('ACCOUNT_LINKED', '123456789', '123456780');
    expect(screen.getByText('Account number does not match')).toBeOnTheScreen();
    expect(screen.getByText('PROCEED')).toBeDisabled();
  });

  test('a refused account shows in a dialog, keeps the form and stays out of the events', async () => {
    await openAndFill('PENNY_INIT', CLOSED_ACCOUNT);
    await tap('PROCEED');
    expect(screen.queryByText('Verifying account details')).toBeNull();
    // The callback, and with it the event, waits until the dialog is closed, so this press has to
    // come before the events are checked.
    act(() => remote.dialogs()[0]?.press('Ok'));
    // At this stage the merchant isn't in the P2P flow, hence the other migration step.
    expect(remote.lastRequest(ADD)?.body).toMatchObject({ migrationStep: 'PENNY_DROP_INIT' });
    expect(remote.events('ACCOUNT_ADDED')).toMatchObject([
      { data: { status: 'FAILED', code: 'PENNY_DROP_FAILED_NS_E406' } },
    ]);
    // The quote before the number makes this look for a JSON text that begins with it, as the sent
    // account number would.
    expect(JSON.stringify(remote.events('API_FAILURE_ERROR'))).not.toContain(`"${CLOSED_ACCOUNT}`);
    expect(screen.getByText('PROCEED')).toBeEnabled();
  });

  test('a P2P merchant may skip on to the stickers', async () => {
    await openAndFill('ACCOUNT_LINKED');
    // The skip button is there because the merchant is in the P2P flow but not active yet.
    await tap('SKIP');
    expect(topRoute()).toEqual({ name: 'AddQRPOS', params: { openQRScanner: true } });
  });
});

describe('linked accounts', () => {
  const LIST = `GET ${FOS}/merchants/:id/accounts`;

  const open = async () => {
    const merchant = await openMerchantAt('ACCOUNT_LINKED');
    await renderScreen({
      route: 'LinkingBank',
      screen: LinkingBank,
      params: { bankCodeSelected: 'KVRG' },
      beneath: ['ZubDashboard'],
    });
    // Lets the list that the screen asks for arrive before a test looks at it.
    await settle();
    return merchant;
  };

  test('the chosen one is moved to the store, also after a try that the session cut short', async () => {
    const MOVE = `POST ${FOS}/merchants/:id/accounts/:accountId/migrate`;
    const merchant = await open();
    expect(screen.getByText('PROCEED')).toBeDisabled();
    await tap(`31${merchant.phoneNumber}`);
    remote.fail(MOVE, 400, 'SMS_VERIFICATION_EXPIRED');
    await tap('PROCEED');
    // The account isn't tapped a second time: the choice has to survive the failed try for the
    // next press to work.
    remote.restore(MOVE);
    await tap('PROCEED');
    // Reads the backend's own merchant, so the move has to have really happened there.
    expect(merchant.bankAccount?.ifsc).toBe('KVRG');
    expect(openRouteNames()).toEqual(['ZubDashboard', 'ReviewDetails']);
  });

  test('daily settlement leads to a new account; back does nothing', async () => {
    await open();
    // Had this closed the screen, the taps after it would find nothing to press.
    await pressBack();
    await tap('Enable Daily Settlements', 'PROCEED');
    expect(openRouteNames()).toEqual(['ZubDashboard', 'AddAccountDetails']);
  });

  test.each([
    ['USER_NOT_REGISTERED', /as LINK KVRG to link account/],
    ['DB_ERROR', /could not be saved/],
    ['SMS_VERIFICATION_EXPIRED', /No banks are linked/],
  ])("after %s the last merchant's accounts are not offered", async (code, text) => {
    // Stands for what an earlier merchant left in the store. Its number would still show if a
    // failed request didn't empty the list.
    AppStore.dispatch(loadLinkedBankList([{ accountId: 'A1', accountNo: '777' }]));
    remote.fail(LIST, 400, code);
    await open();
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(screen.queryByText('777')).toBeNull();
  });
});

test('the linking text is sent for a bank found by its code; a second visit asks only for newer banks', async () => {
  const { merchantId } = await openMerchantAt('ACCOUNT_LINKED');
  const visit = async () => {
    await renderScreen({ route: 'SMSLinking', screen: SMSLinking });
    await settle();
  };
  await visit();
  fireEvent.press(screen.getByLabelText('Search'));
  // Fits neither the name nor the code of a bank.
  await typeInto('Bank name or code', 'xyz');
  expect(screen.getByText('No bank found for the search')).toBeOnTheScreen();
  // The name `Kaveri Rural Bank` doesn't contain these letters, so the bank can be found only by
  // its code, `KVRG`, and without regard to case.
  await typeInto('Bank name or code', 'kvr');
  expect(screen.queryByText('Sample Bank')).toBeNull();
  await tap('Kaveri Rural Bank', 'SEND BANK LINK SMS');
  expect(remote.lastRequest(`POST ${FOS}/send-sms`)?.body).toEqual({
    merchantId,
    bankCode: 'KVRG',
    smsType: 'SMS',
  });

  // Ends the first visit but leaves the store as it is, so the second one can build on the banks
  // already read.
  screen.unmount();
  await visit();
  // The first visit asks from `0`, for the whole list; the second goes on from `4`.
  expect(remote.requests(`GET ${FOS}/banks`).map(({ query }) => query.since)).toEqual(['0', '4']);
  // Not asked for again on the second visit, so it shows that newer banks are added to the known
  // ones and don't replace them.
  expect(screen.getByText('Sample Bank')).toBeOnTheScreen();
});
