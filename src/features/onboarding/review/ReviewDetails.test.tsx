/*
 * Runs the hub against the simulated backend and host in `remote`, with the real store and
 * navigation, and checks where each press, failed read or return leads. Most cases go through
 * `open`, which puts a merchant of a given stage into the store, starts a session unless told
 * otherwise and renders the hub above two other routes. Requests are then failed, held or answered
 * through `remote`, and the outcome is read from the open routes, the toasts, the recorded
 * requests and the texts on screen. A failure that should hit the first read has to be set before
 * `open`, one for a later read after it.
 */
import { act, screen } from '@testing-library/react-native';
import type { Stage } from '../../../../dev/backend/world/merchants';
import { HOME } from '../../../../dev/backend/world/places';
import { MERCHANTS, STICKERS } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { enterPasscode, FOS, merchantAt, startWithoutMerchant } from '../../../../test/onboarding';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { pressBack, settle, tap, topRoute, topRouteName } from '../../../../test/steps';
import { topScreen } from '../../../navigation/openScreens';
import { reloadOpenLists } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { isRecord } from '../../../utils/object';
import { readRecord } from '../../../utils/read';
import { clearMerchantDetails, resumeMerchant } from '../shared/actions/currentMerchantSetters';
import { finishAssistedReview } from '../shared/assistedReview';
import { currentMerchant } from '../storeReaders';
import { ReviewDetails } from './ReviewDetails';

/**
 * These method-and-path patterns serve both to fail or hold a request and to look up the requests
 * that were made, so they have to match the backend's routes exactly.
 */
const READ = 'POST apis/merchant-onboarding/v2/merchants/:id';
const SUMMARY = `GET ${FOS}/documents/summary/:id`;
const INIT = 'POST apis/merchant-onboarding/v1/zv/workflow/fos/init';
const ASSIGN = `POST ${FOS}/QR_CODE/:code/assign`;
const ACTIVATE = `PUT ${FOS}/merchants/:id/:storeId/activate`;
const WRONG_STAGE = { success: false, code: 'INVALID_ONBOARDING_STAGE', message: '' };
const ACTIVATE_BUTTON = 'Activate And Add Non-Zorvane QR';

beforeEach(startWithoutMerchant);
// Puts real timers back after each test, so that fake ones cannot leak into the next.
afterEach(() => jest.useRealTimers());

/**
 * The routes beneath matter: many cases tell a step back to TaskSteps from a way home to
 * ZubDashboard, which drops both upper routes.
 */
const show = async (params?: object) => {
  await renderScreen({
    route: 'ReviewDetails',
    screen: ReviewDetails,
    params,
    beneath: ['ZubDashboard', 'TaskSteps'],
  });
  await settle();
};

/**
 * The merchant and the session must be in place before rendering, because the provider takes the
 * merchant id when it is constructed and the first read starts as soon as the hub is shown. The
 * returned object is the backend's own merchant, so changing it changes what the next read
 * answers.
 */
const open = async (stage: Stage, { hasSession = true, params = {} } = {}) => {
  const merchant = merchantAt(stage);
  AppStore.dispatch(resumeMerchant(merchant.merchantId));
  if (hasSession) new TimerDataProvider().startTimer();
  await show(params);
  return merchant;
};

// The last two rows stay on the hub for different reasons: at READY_TO_SUBMIT the button is
// disabled, while at ACTIVE the press is taken and answered with a toast alone.
test.each<[Stage, string, string]>([
  ['CREATED', 'PROCEED TO SHOP IMAGES', 'ImageUploadCategoryTypes'],
  ['DROPPED', 'PROCEED TO SHOP IMAGES', 'ImageUploadCategoryTypes'],
  ['ACCOUNT_LINKED', 'PROCEED TO ADD BANK ACCOUNT', 'AddAccountDetails'],
  ['PENNY_INIT', 'PROCEED TO ADD ID PROOF', 'BusinessTypeList'],
  ['MAPPED', 'PROCEED TO QR DOCUMENTATION', 'Branding'],
  ['QR_DOC_ADDED', ACTIVATE_BUTTON, 'CompetitionQR'],
  ['READY_TO_SUBMIT', 'REQUEST IS IN PROCESS', 'ReviewDetails'],
  ['ACTIVE', 'PROCEED', 'ReviewDetails'],
])('at %s, "%s" leads to %s', async (stage, button, route) => {
  await open(stage);
  await tap(button);
  expect(topRouteName()).toBe(route);
});

/**
 * In the order in which the review visits them, so that a slice from the start gives the sections
 * due at a stage.
 */
const SECTIONS = [
  'UPDATE BUSINESS DETAILS',
  'UPDATE STORE LOCATION',
  'UPDATE STORE PHOTOS',
  'UPDATE QR CODE',
  'UPDATE QR PHOTO',
];

/**
 * Goes through the review as an agent would: passcode first, then one press per section. It needs
 * a hub without a running session, otherwise the passcode button is not there.
 */
const review = async (sections: string[]) => {
  await tap('GENERATE PASSCODE');
  await enterPasscode();
  await settle();
  for (const section of sections) {
    await tap(section);
    // The section's screen may be nested in a navigator, in which case the review params lie one
    // level deeper under `params.params`.
    const params = readRecord(topRoute(), 'params');
    // Ends the section without filling in its form; this calls the handler that the hub passed
    // along, which moves the review to the next section.
    await act(async () =>
      finishAssistedReview(topScreen(), isRecord(params.params) ? params.params : params),
    );
    await settle();
  }
};

// Business and address are reviewed at every stage listed, and photos, QR code and QR photo join
// as the stage advances. At MAPPED that makes 2 + 2 = 4, after which the button offers the stage's
// own step again.
test.each<[Stage, number, string]>([
  ['CREATED', 2, 'PROCEED TO SHOP IMAGES'],
  ['ID_PROOF_ADDED', 3, 'PROCEED TO SCAN QR'],
  ['MAPPED', 4, 'PROCEED TO QR DOCUMENTATION'],
  ['QR_DOC_ADDED', 5, ACTIVATE_BUTTON],
])('at %s the passcode starts a review of %i sections', async (stage, count, lastButton) => {
  await open(stage, { hasSession: false });
  await review(SECTIONS.slice(0, count));
  expect(screen.getAllByText('Reviewed')).toHaveLength(count);
  expect(screen.getByText(lastButton)).toBeEnabled();
});

test('the end of the session hides the account and brings the passcode back', async () => {
  const { bankAccount } = await open('QR_DOC_ADDED');
  expect(screen.getByText(String(bankAccount?.accountNo))).toBeOnTheScreen();
  // The refusal arrives while the hub believes its session is running, so the end of the session
  // comes from the service and not from the timer.
  remote.fail(ACTIVATE, 400, 'SMS_VERIFICATION_EXPIRED');
  await tap(ACTIVATE_BUTTON);
  expect(screen.getByText('GENERATE PASSCODE')).toBeEnabled();
  expect(screen.queryByText(String(bankAccount?.accountNo))).toBeNull();
});

test('the merchant is read again when the photo flow comes back', async () => {
  const merchant = await open('CREATED');
  await tap('PROCEED TO SHOP IMAGES');
  // Changed behind the hub's back while the photo screen is on top; the new button can only appear
  // if coming back causes another read.
  merchant.stage = 'VERIFICATION_INITIATED';
  await pressBack();
  expect(screen.getByText('PROCEED TO KYC')).toBeOnTheScreen();
});

test('two presses start one verification, whose outcome leads on to the sticker', async () => {
  const { merchantId, phoneNumber } = await open('BRANDING_ADDED');
  // Holding the answer keeps the first press unfinished while the second one arrives, which is the
  // moment the one-at-a-time guard has to cover.
  const init = remote.hold(INIT);
  await tap('PROCEED', 'PROCEED');
  init.answer();
  await settle();
  expect(remote.calls('SessionUpdate.init')).toEqual([[phoneNumber, 'ACQUIRER', 5, 60000]]);
  expect(remote.calls('ZorvaneVerified.startKyc')).toEqual([
    ['MERCHANT_ONBOARDING_VERIFICATION', expect.any(String), 'zub', merchantId, 'ReviewDetails', ''],
  ]);

  // The host's return is lost here: the next press learns the outcome instead of starting anew.
  await act(async () => remote.finishJourney());
  // Neither press may open the journey a second time, hence the count of one startKyc call below.
  await tap('PROCEED', 'REFRESH');
  expect(screen.getByText('ADD QR STICKER')).toBeOnTheScreen();
  expect(remote.calls('ZorvaneVerified.startKyc')).toHaveLength(1);
});

// The first sticker is assigned and moves the merchant to MAPPED. The second is refused as already
// assigned, so stage and list stay as they were and a toast tells why, yet both end on the QR
// screen.
test.each([
  ['Unused sticker', 'MAPPED', [STICKERS.unused], []],
  ['Store far away', 'ID_PROOF_ADDED', [], [expect.stringContaining('already assigned')]],
])('"%s", read twice, is sent once and leads to the QR screen', async (code, stage, listed, told) => {
  await open('ID_PROOF_ADDED');
  await tap('PROCEED TO SCAN QR');
  // Both results come within one `act`, so the second is delivered before the scanner can be
  // closed by a render.
  await act(async () => void [remote.scanCode(code), remote.scanCode(code)]);
  await settle();
  expect(remote.requests(ASSIGN)).toMatchObject([{ body: { psp: 'zorvane', ...HOME } }]);
  expect(currentMerchant().onboardingStage).toBe(stage);
  expect(AppStore.getState().currentMerchantQRDetails.qrCode.map(({ name }) => name)).toEqual(listed);
  expect([topRouteName(), remote.toasts()]).toEqual(['AddQRPOS', told]);
});

test('activation waits for the insurance reminder, and a refusal keeps the hub', async () => {
  await deliverSettings('Insurance reminder before activation');
  await open('QR_DOC_ADDED');
  remote.fail(ACTIVATE, 400, 'MISCALL_REQUIRED');
  await tap(ACTIVATE_BUTTON);
  // Nothing may be sent while the reminder is open; the request, and with it the refusal, comes
  // after OK.
  expect(remote.requests(ACTIVATE)).toEqual([]);
  await tap('OK');
  expect(remote.toasts()).toEqual([expect.stringContaining('No missed call')]);
  expect(remote.events('MERCHANT_ACTIVATED')).toMatchObject([{ data: { status: 'FAILED' } }]);
  expect(screen.getByText(ACTIVATE_BUTTON)).toBeEnabled();
});

// Without a parent screen a failed first read leads home; with one it returns there. In both cases
// the merchant is cleared from the store.
test.each([
  [{}, ['ZubDashboard']],
  [{ parentScreen: 'TaskSteps' }, ['ZubDashboard', 'TaskSteps']],
])('a failed read with %j leads to %j', async (params, routes) => {
  remote.fail(READ);
  await open('MAPPED', { params });
  expect(openRouteNames()).toEqual(routes);
  expect(currentMerchant().merchantId).toBe('');
});

// The merchant and the summary are needed to show the hub, so their refusal leaves it. The KYC
// history is an extra, so its refusal is only told.
test.each([
  [READ, ['ZubDashboard']],
  [SUMMARY, ['ZubDashboard']],
  [`POST ${FOS}/merchant/kyc/history`, ['ZubDashboard', 'TaskSteps', 'ReviewDetails']],
])('%s, refused for a wrong stage, is told and not asked again', async (path, routes) => {
  const read = remote.hold(path);
  await open('MAPPED');
  await settle(() => read.answer(WRONG_STAGE, 400));
  expect(remote.requests(path)).toHaveLength(1);
  expect([openRouteNames(), remote.toasts()]).toEqual([routes, ['Invalid onboarding stage']]);
});

const HUB = ['ZubDashboard', 'TaskSteps', 'ReviewDetails'];
const seesPhotos = async () => {
  await tap('PROCEED TO SHOP IMAGES');
  await pressBack();
};
/**
 * Ending the session first brings the passcode button back, and the three sections end with the
 * store photos, whose completion reads the branding again.
 */
const reviewsPhotos = async () => {
  await act(async () => new TimerDataProvider().endSession());
  await review(SECTIONS.slice(0, 3));
};

// A summary that fails again leaves the hub standing on the one it had, whereas a failed read of
// the merchant leads home even from a loaded hub.
test.each<[string, string, () => Promise<void>, string[]]>([
  ['the summary after a change elsewhere', SUMMARY, () => settle(reloadOpenLists), HUB],
  ['the summary after the photos', SUMMARY, seesPhotos, HUB],
  ["the summary after the review's photos", SUMMARY, reviewsPhotos, HUB],
  ['the merchant after the photos', READ, seesPhotos, ['ZubDashboard']],
])('a hub that fails to read %s again', async (_what, path, readsAgain, routes) => {
  await open('DROPPED');
  // Set after `open`, so the first load succeeds and only the repeated read fails.
  remote.fail(path);
  await readsAgain();
  await settle();
  expect(remote.toasts()).toContain('It did not work');
  expect(openRouteNames()).toEqual(routes);
});

test('a step that is refused for a wrong stage has the merchant read again', async () => {
  remote.answer(ACTIVATE, WRONG_STAGE, 400);
  await open('QR_DOC_ADDED');
  await tap(ACTIVATE_BUTTON);
  // Two reads: the one on opening and the one that the refusal causes.
  expect([topRouteName(), remote.requests(READ).length]).toEqual(['ReviewDetails', 2]);
});

test('without a merchant nothing is asked', async () => {
  await show();
  // The hub leaves before any request, as there is no id to ask for.
  expect(remote.requests(READ)).toEqual([]);
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});

test('leaving ends the session, and the next merchant shows none of the documents', async () => {
  await open('PAN_CAPTURED');
  expect(screen.getByText('The photo is not readable')).toBeOnTheScreen();
  await pressBack();
  await tap('EXIT');
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);

  screen.unmount();
  // At DROPPED the hub does not ask for the KYC history, so no new answer would overwrite the last
  // merchant's list. It is gone only because it was cleared.
  await open('DROPPED');
  expect(screen.queryByText('Document List')).toBeNull();
  expect(screen.getByText('Why is the Onboarding stuck?')).toBeOnTheScreen();
  expect(screen.queryByText('Store Photo')).toBeNull();
});

test('a hub whose merchant was cleared above it leaves when it is in view again', async () => {
  await open('MAPPED');
  // The merchant is cleared while another screen covers the hub, so the hub has to notice the
  // change when it is shown again.
  await act(async () => {
    NavigationHelper.push('MerchantSearch');
    AppStore.dispatch(clearMerchantDetails());
  });
  await pressBack();
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});

test('an activation whose answer was lost counts, once the service confirms it', async () => {
  await open('QR_DOC_ADDED');
  // The service carries out the activation but its answer never arrives, so the hub has to ask for
  // the state before it calls the step failed.
  remote.loseAnswer(ACTIVATE);
  await tap(ACTIVATE_BUTTON);
  expect(remote.toasts()).toEqual([]);
  expect(topRouteName()).toBe('CompetitionQR');
});

test('an activation that the ended session cuts short leaves no spinner', async () => {
  await open('QR_DOC_ADDED');
  remote.fail(ACTIVATE, 400, 'SMS_VERIFICATION_EXPIRED');
  await tap(ACTIVATE_BUTTON);
  expect(screen.getByText('GENERATE PASSCODE')).toBeEnabled();
});

// A late failure may move the hub only while it is about the merchant that was asked for; after
// turning to another merchant the three routes stay.
test.each([
  ['leads home', false, ['ZubDashboard']],
  ['of the last merchant moves nothing', true, ['ZubDashboard', 'TaskSteps', 'ReviewDetails']],
])('a failed summary of the documents %s', async (_case, hasTurnedAway, routes) => {
  const summary = remote.hold(SUMMARY);
  await open('MAPPED');
  if (hasTurnedAway) act(() => AppStore.dispatch(resumeMerchant(MERCHANTS.chai)));
  await settle(() => summary.answer({ success: false }, 500));
  expect(openRouteNames()).toEqual(routes);
});
