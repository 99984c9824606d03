/*
 * Drives the sticker screen against a simulated host and backend, from scan to assignment,
 * passcode, nudges and receivers. A test opens a store, draws the screen over another route,
 * presses by visible text and then looks at toasts, requests, events or the app's store. `remote`
 * stands for both outer sides: it scans, fixes answers and records what was sent. The app's store
 * and the passcode timer are shared between tests, so the helpers reset what an earlier test may
 * have left.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { stickerText } from '../../../../dev/backend/world/merchants';
import { MERCHANTS, STICKERS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { enterPasscode } from '../../../../test/onboarding';
import { openStore, pressLabelled, storeAt } from '../../../../test/openStore';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, settle } from '../../../../test/steps';
import { QRConfig } from '../../../config/families/storeQr/QRConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { closeAllModal } from '../../../store/ModalActions';
import { loadQRCodeList } from '../../onboarding/shared/actions/qrListActions';
import { loadCurrentStoreDetails } from '../../onboarding/shared/actions/storeActions';
import { merchantFacts } from '../merchantFacts';
import { AddQRPOS } from './AddQRPOS';

/**
 * These patterns serve both ways: to fix an answer or a failure in advance, and to look up the
 * last request that was made.
 */
const ASSIGN = 'POST apis/merchant-onboarding/v3/fos-app/QR_CODE/:code/assign';
const CODES = 'GET apis/merchant-onboarding/v3/fos-app/service/merchant/qrcode';
const ADD_RECEIVER = 'POST apis/merchant-onboarding/v4/fos-app/QR_CODE/:code/notification';
const SEND_PASSCODE = 'POST apis/merchant-onboarding/v3/fos-app/otp/send';

beforeEach(() => jest.useFakeTimers());
// The store outlives a test, so a dialog left open would still be open for the next one.
afterEach(() => act(async () => void AppStore.dispatch(closeAllModal())));

/**
 * Opens a store as the current one and then the screen on top of the service options. The timer is
 * cleared first, since a session still running from another test would change what counts as
 * verified.
 */
const show = async (storeId: string, params: object = {}) => {
  new TimerDataProvider().clearTimer();
  await openStore(storeId);
  await renderScreen({
    route: ROUTERS.AddQRPOS,
    screen: AddQRPOS,
    params,
    beneath: [ROUTERS.ServiceOptions],
  });
  await settle();
};

/**
 * Settles before the scan so that the wait for the location is over and the scanner is open; the
 * inner expectation fails the test if the host had nothing to receive the code.
 */
const scan = async (code = stickerText(STICKERS.unused)) => {
  await settle();
  await act(async () => expect(remote.scan(code)).toBe(true));
  await settle();
};

test("an onboarding's first sticker moves the stage and leads to its photo", async () => {
  await show(storeAt('ID_PROOF_ADDED'));
  expect(screen.getByText('PROCEED')).toBeDisabled();
  await press('ADD NEW QR CODE');
  // A foreign code is refused before anything is assigned, so the stage has not moved and the next
  // press starts over.
  await scan('https://elsewhere.example');
  expect(remote.toasts()).toEqual(['Invalid QR or Barcode. Please scan a different one']);
  await press('ADD NEW QR CODE');
  await scan();
  await press('ADD ANOTHER QR CODE');
  // The same sticker a second time: it is already in the list, so the toast comes instead of a
  // second entry.
  await scan();
  expect(remote.toasts()).toContain('This QR is already assigned');
  // The merchant isn't active yet, so a successful assignment moves the stage.
  expect(merchantFacts().onboardingStage).toBe('MAPPED');
  await press('PROCEED');
  expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions, ROUTERS.Branding]);
  expect(AppStore.getState().pageType).toBe('QR');
});

test("far from the store the merchant's passcode opens the scanner again", async () => {
  await show(STORES.lakshmiFar);
  await press('ADD ANOTHER QR CODE');
  await scan();
  // The page's bar and the question share the word PROCEED; the last match is the question's
  // button. The fallback never yields another element, as `getAllByText` throws when there is
  // none, but it satisfies the type.
  await act(async () =>
    fireEvent.press(screen.getAllByText('PROCEED').at(-1) ?? screen.getByText('PROCEED')),
  );
  await enterPasscode();
  // The first scan was refused and its code is not kept, so the sticker has to be scanned again in
  // the reopened scanner.
  await scan();
  expect(screen.getByText(STICKERS.unused)).toBeOnTheScreen();
  // The verified passcode started the timer, and a running timer is what makes the event say OTP
  // rather than LOCATION.
  expect(remote.events('ADD_NEW_QR')[0]?.data).toMatchObject({ verificationDoneBy: 'OTP' });
});

test("the speaker's flow assigns to its own store and asks its own merchant, whoever was current", async () => {
  // Names another merchant and store than the ones opened by `show`, so a value taken from the
  // store would be noticed below.
  const currentMerchantDetails = {
    onboardingStage: 'ACTIVE',
    merchantId: MERCHANTS.lakshmi,
    currentStoreId: STORES.lakshmiFar,
  };
  await show(STORES.chai, {
    currentMerchantDetails,
    isComingFromTQDeploymentFlow: true,
    tqDeploymentNudgingCompletionHandler: 'x',
  });
  // This press must neither throw on a completion handler that is plain text nor leave the screen,
  // which the next step still needs.
  await press('PROCEED');
  await press('ADD ANOTHER QR CODE');
  await scan();
  await act(async () =>
    fireEvent.press(screen.getAllByText('PROCEED').at(-1) ?? screen.getByText('PROCEED')),
  );
  await settle();
  expect(remote.lastRequest(ASSIGN)?.body).toMatchObject({ storeId: STORES.lakshmiFar });
  // The parameters carry no phone, so the number can only come from the details loaded after the
  // switch of merchant.
  expect(remote.lastRequest(SEND_PASSCODE)?.body).toMatchObject({ phoneNumber: '9845012345' });
  expect(merchantFacts().storeId).toBe(STORES.lakshmiFar);
});

test.each(['is read', 'cannot be read'])(
  "nothing of the last merchant stays when the speaker's one %s",
  async (outcome) => {
    const { merchantId, storeId } = remote.world().store(storeAt('CREATED'));
    await openStore(STORES.chai);
    // Makes sure that there is something to lose; otherwise the empty name expected below would
    // prove nothing.
    expect(merchantFacts().accountHolderName).not.toBe('');
    // The screen is drawn directly from here on, because `show` would clear this timer and open
    // the store anew.
    new TimerDataProvider().startTimer();
    if (outcome === 'cannot be read') remote.fail(`POST apis/merchant-onboarding/v2/merchants/${merchantId}`);
    await renderScreen({
      route: ROUTERS.AddQRPOS,
      screen: AddQRPOS,
      params: {
        currentMerchantDetails: { onboardingStage: 'ACTIVE', merchantId, currentStoreId: storeId },
        isComingFromTQDeploymentFlow: true,
      },
    });
    await settle();
    expect(merchantFacts()).toMatchObject({ merchantId, storeId, accountHolderName: '' });
    // Readable details bring the new merchant's phone. When they fail the phone stays empty,
    // rather than remaining the last merchant's.
    expect(merchantFacts().phoneNumber === '').toBe(outcome === 'cannot be read');
    // The last merchant's passcode session must not vouch for this one.
    expect(new TimerDataProvider().isTimerRunning()).toBe(false);
  },
);

test("when the codes cannot be read, the last store's do not stand in for them", async () => {
  await openStore(STORES.chai);
  // Plants a code in the list as if left by an earlier store; opening the screen has to empty the
  // list before the request fails.
  AppStore.dispatch(loadQRCodeList([{ qrCodeId: 'LAST' }]));
  remote.fail(CODES);
  await renderScreen({ route: ROUTERS.AddQRPOS, screen: AddQRPOS });
  await settle();
  expect(screen.queryByText('LAST')).toBeNull();
  expect(remote.toasts()).toEqual([getConfigErrorCodeMessage('GENERIC_ERROR')]);
});

// Covers an HTTP error, a refusal inside a successful status, and a success that lacks its data.
// The whole list of toasts is compared, so a message told twice fails as well.
test.each([
  ['an ended session', 400, { success: false, code: 'SMS_VERIFICATION_EXPIRED' }, 'Timer ended'],
  ['status 200', 200, { success: false, message: 'Not this one' }, 'Not this one'],
  ['an answer without data', 200, { success: true, data: null }, 'Internal server error. Please try again.'],
])('a refusal by %s is told and ends the wait', async (_case, status, body, toast) => {
  await show(STORES.chai);
  remote.answer(ASSIGN, body, status);
  await press('ADD ANOTHER QR CODE');
  await scan();
  expect(remote.toasts()).toEqual([toast]);
  // The waiting dialog must go in all three cases, or the agent would be stuck behind it.
  expect(screen.queryByText('Assigning QR')).toBeNull();
});

test('a passcode that cannot be sent closes the screen', async () => {
  await show(STORES.lakshmiFar);
  remote.fail(SEND_PASSCODE);
  await press('ADD ANOTHER QR CODE');
  await scan();
  await act(async () =>
    fireEvent.press(screen.getAllByText('PROCEED').at(-1) ?? screen.getByText('PROCEED')),
  );
  await settle();
  // Just the route beneath is left: without a passcode the assignment can't go on.
  expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions]);
});

test('nudges come one at a time, without the types that have no card; a skip must be confirmed', async () => {
  await deliverSettings('QR nudges');
  // Of these four, two cards result: the text '1' counts as one and 1.9 is cut to one, while
  // 'many' is no number and UNKNOWN has no card.
  const nudgesCountByType = { UNKNOWN: 1, REGULAR_STAND: '1', CELEB_STAND: 'many', REGULAR_STICKER: 1.9 };
  remote.answer('GET apis/vesko/v1/qr/nudges', { success: true, data: { nudgesCountByType } });
  await show(STORES.chai);
  await press('SKIP');
  // Confirming the skip moves on from the stand to the sticker.
  await press("I'LL RISK IT");
  expect(screen.getByText('Add Sticker QR')).toBeOnTheScreen();
  await press('ADD QR CODE');
  await scan();
  // The scan has used up the last card, so the closing buttons have taken its place.
  await press('PROCEED');
  expect(remote.toasts()).toEqual(['Changes have been saved']);
  const nudges = remote.events().filter(({ name }) => /^QR_(NUDGING|DETAIL)/.test(String(name)));
  // The order shows that a card's view is posted once when it appears, and that nothing is posted
  // as viewed after the last one.
  expect(nudges.map(({ name }) => name)).toEqual([
    'QR_NUDGING_CARD_VIEW',
    'QR_NUDGING_CARD_SKIP',
    'QR_NUDGING_BS_VIEW',
    'QR_NUDGING_BS_SKIP',
    'QR_NUDGING_CARD_VIEW',
    'QR_NUDGING_CARD_ADD',
    'QR_DETAIL_PROCEED',
  ]);
});

// Settings that give a heading and nothing else must not leave the agent without a way to skip or
// add.
test('cards that arrive with a heading alone keep their buttons', async () => {
  const flow = { killSwitchEnabled: false, bottomNudge: { HEADING: 'Your score drops' } };
  await QRConfig.clazz.getInstance().Config.setTo({
    qrNudgingServicingFlow: { ...flow, defaultTypes: { nudgesCountByType: { REGULAR_STAND: 1 } } },
    storeQrTypesMapping: { REGULAR_STAND: { HEADING: 'A stand is missing' } },
  });
  await show(STORES.chai);
  expect(screen.getByText('A stand is missing')).toBeOnTheScreen();
  await press('SKIP');
  expect(screen.getByText('Your score drops')).toBeOnTheScreen();
  // Adding from the warning closes it, while the card beneath stays until a sticker is assigned.
  await press('DEPLOY THE QR');
  expect(screen.queryByText('Your score drops')).toBeNull();
});

test('the default counts serve when the nudge service fails', async () => {
  await deliverSettings('QR nudges');
  remote.fail('GET apis/vesko/v1/qr/nudges');
  await show(STORES.chai);
  expect(screen.getByText('Add QR with Stand')).toBeOnTheScreen();
  // The failure stays silent, since the agent can carry on with the defaults.
  expect(remote.toasts()).toEqual([]);
});

describe('receivers', () => {
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

  test('one is added by its passcode to this store, and removed within a merchant session', async () => {
    // Puts another store's details into the app's store first, so a receiver sent to the wrong
    // store would not show up in this list.
    AppStore.dispatch(loadCurrentStoreDetails({ storeDetails: { storeId: STORES.noor } }));
    await show(STORES.chai);
    await pressLabelled(`Add a receiver to ${STICKERS.chai}`);
    type('Mobile Number', '90000 00001');
    // The space is dropped while typing.
    expect(screen.getByLabelText('Mobile Number')).toHaveDisplayValue('9000000001');
    await press('Email Id');
    expect(screen.getByText('Enter a valid Email address')).toBeOnTheScreen();
    type('Email Id', 'till@chai.in');
    await press('ADD');
    await settle();
    await enterPasscode('11111');
    await settle();
    // A wrong passcode empties the digits and keeps the dialog open for another try.
    expect(screen.getByLabelText('Passcode digit 1')).toHaveDisplayValue('');
    await enterPasscode();
    await settle();
    expect(screen.getByText('till@chai.in')).toBeOnTheScreen();
    // A receiver's passcode opens no merchant session, and without one nothing can be removed.
    expect(screen.queryByLabelText(/^Remove/)).toBeNull();

    // Inside `act`, because the running timer has to redraw the list with its remove buttons.
    await act(async () => new TimerDataProvider().startTimer());
    await pressLabelled('Remove till@chai.in');
    await settle();
    expect(screen.queryByText('till@chai.in')).toBeNull();
    expect(screen.getByText('9900034567')).toBeOnTheScreen();
    expect(remote.world().qrCode(STICKERS.chai).receivers).toEqual(['9900034567']);
  });

  test('an ended session does not leave the dialog busy', async () => {
    await show(STORES.chai);
    remote.fail(ADD_RECEIVER, 400, 'SMS_VERIFICATION_EXPIRED');
    await pressLabelled(`Add a receiver to ${STICKERS.chai}`);
    type('Mobile Number', '9000000001');
    await press('ADD');
    await settle();
    await enterPasscode();
    await settle();
    expect(remote.toasts()).toEqual(['Timer ended']);
    // The search takes in hidden elements too, so that the button is found even if something
    // covers the dialog.
    expect(screen.getByText('ADD', { includeHiddenElements: true })).toBeEnabled();
  });

  test('a listed number gets no passcode', async () => {
    await show(STORES.chai);
    await pressLabelled(`Add a receiver to ${STICKERS.chai}`);
    // This number is one of the sticker's receivers already, so the dialog ends with a toast
    // instead of asking for a passcode.
    type('Mobile Number', '9900034567');
    await press('ADD');
    expect(remote.toasts()).toEqual(['Phone number already exists in notification list']);
    expect(screen.queryByText('Add Notification Receiver')).toBeNull();
  });
});
