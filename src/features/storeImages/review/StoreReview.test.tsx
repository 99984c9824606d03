/*
 * Drives the whole review screen against a simulated backend: the tests press captions as a user
 * would, then check the requests, toasts, events and open routes. Each test signs in afresh
 * through beforeEach, and start puts the list and the selected store into AppStore before it
 * renders, because the screen takes its store from there. Answers set on remote beforehand replace
 * the sample world's, so serveStore has to run before start.
 */
import { act, screen } from '@testing-library/react-native';
import { stickerText } from '../../../../dev/backend/world/merchants';
import { STICKERS, STORE_WITHOUT_PHOTOS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { settle, tap } from '../../../../test/steps';
import { sampleIds, startAsAgent } from '../../../../test/storeSteps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import { AppStore } from '../../../store/AppStore';
import { readText } from '../../../utils/read';
import {
  loadCurrentStoreDetails,
  loadMerchantsListToReview,
} from '../../onboarding/shared/actions/storeActions';
import { StoreReview } from './StoreReview';

const STORE = 'GET apis/merchant-onboarding/v2/fos-app/service/merchants/:merchantId/store/:storeId';
const VERDICT = 'PUT apis/merchant-onboarding/v3/fos-app/documents/image-status';
const STORE_STATUS = 'PUT apis/merchant-onboarding/v3/merchants/store/status';
const CHECK_IN = 'POST apis/merchant-onboarding/v3/fos-app/checkin/servicer';
const chai = sampleIds('chai');
const noor = sampleIds('noor');

// One test loads a reviewed agent into AppStore, and verdicts then name that agent instead of the
// sector. Clearing it here keeps the tests independent of their order.
beforeEach(async () => {
  await startAsAgent();
  jest.useFakeTimers();
  AppStore.dispatch({ type: ACTION_TYPE.CLEAR_FSE_DATA });
});

/**
 * The selected store follows the index unless it is given: an index of 1 picks the second, none
 * picks the first. Passing it separately lets a test make the index and the store disagree.
 */
const start = async (list = [chai], currentStoreIndex?: number, selected = list[currentStoreIndex ?? 0]) => {
  AppStore.dispatch(loadMerchantsListToReview(list));
  AppStore.dispatch(loadCurrentStoreDetails({ storeDetails: selected }));
  await renderScreen({
    route: ROUTERS.StoreReview,
    screen: StoreReview,
    beneath: [ROUTERS.StoreDetail],
    params: { currentStoreIndex },
  });
  await settle();
};

/**
 * The presses of one full rejection: the button, a reason, and the submission.
 */
const REJECT = ['Reject', 'Merchant contact details wrong/missing', 'SUBMIT FEEDBACK'];
const bodies = (path: string) => remote.requests(path).map(({ body }) => body);

/** A store whose photos have these display states. */
const serveStore = (proofs: string[], images: string[]) => {
  // The ids are made of category and place, so two images become BRAND_IMAGE0 and BRAND_IMAGE1. An
  // empty state stands for a photo not judged yet.
  const cards = (category: string, states: string[]) =>
    states.map((displayState, place) => ({ ...chai, id: `${category}${place}`, category, displayState }));
  const storeDetails = {
    ...chai,
    documentProofImages: cards('BUSINESS_PROOF', proofs),
    images: cards('BRAND_IMAGE', images),
  };
  remote.answer(STORE, { success: true, data: { storeDetails } });
  remote.answer(VERDICT, { success: true });
};

test('proofs come first; the verdicts name the sector, and the reasons in the order of ticking', async () => {
  await start();
  expect(screen.getByText('Image Type: Business Proof')).toBeOnTheScreen();
  await tap('Approve', 'Reject');
  expect(screen.getByText('SUBMIT FEEDBACK')).toBeDisabled();
  // The first reason is ticked and then unticked, so the request must hold just the other two, in
  // the order of their ticks.
  await tap(
    'Wrong category tags',
    'Merchant not found',
    "Merchant images don't look right",
    'Wrong category tags',
    'SUBMIT FEEDBACK',
  );
  const about = { ...chai, sectorId: remote.world().store(STORES.chai).sectorId };
  expect(bodies(VERDICT)).toEqual([
    { ...about, imageId: `document-${STORES.chai}4`, displayState: 'APPROVED' },
    {
      ...about,
      imageId: `interior-${STORES.chai}0`,
      displayState: 'REJECTED',
      reason: ['INVALID_MERCHANT_ID', 'INAPPROPRIATE_IMAGE'],
    },
  ]);
  expect(remote.toasts()).toEqual(['Store Image Approved', 'Image Rejected']);
});

test("a reviewed agent takes the sector's place", async () => {
  AppStore.dispatch({ type: ACTION_TYPE.LOAD_FSE_DETAILS, fseDetails: { userId: 'U1', name: 'Ravi' } });
  await start();
  await tap('Approve');
  expect(screen.getByText('Ravi')).toBeOnTheScreen();
  // toEqual fails on an unexpected sectorId, so this also proves that the sector is left out when
  // an agent is named.
  expect(bodies(VERDICT)).toEqual([
    { ...chai, imageId: expect.any(String), displayState: 'APPROVED', userId: 'U1' },
  ]);
});

test('the next verdict waits for the answer, and a refused one brings its card back', async () => {
  await start();
  const verdict = remote.hold(VERDICT);
  // The first press sends a verdict that stays unanswered; the other two fall on disabled buttons
  // and must neither send nor move the deck.
  await tap('Approve', 'Approve', 'Do Later');
  verdict.answer({ success: false, message: 'Not now' });
  await settle();
  expect(bodies(VERDICT)).toHaveLength(1);
  expect(remote.toasts()).toEqual(['Not now']);
  expect(screen.getByText('Image Type: Business Proof')).toBeOnTheScreen();
});

// Each row gives the proofs, the images, the presses, and the categories for which the store's
// status must be sent. That happens once a category has no photo left that is not rejected. With
// one proof and three images, two rejections report BUSINESS_PROOF alone, as two images still
// stand. In the row of the last photo standing a confirmation comes before the reasons, and CANCEL
// leaves the card in place; hence REJECT without its first press after OK.
test.each([
  ['one of several photos, without proofs', [], ['', '', ''], REJECT, []],
  ['one of several proofs, without photos', ['', ''], [], REJECT, []],
  ['the only proof, once', [''], ['', '', ''], [...REJECT, ...REJECT], ['BUSINESS_PROOF']],
  ['a rejected photo again', [], ['REJECTED', '', ''], [...REJECT, ...REJECT], []],
  [
    'the last photo standing',
    [],
    ['', 'REJECTED'],
    ['Reject', 'CANCEL', 'Reject', 'OK', ...REJECT.slice(1)],
    ['BRAND_IMAGE'],
  ],
  ['a photo, after the rejected one was approved', [], ['REJECTED', ''], ['Approve', ...REJECT], []],
])('rejecting %s', async (_case, proofs, images, presses, categories) => {
  serveStore(proofs, images);
  await start();
  await tap(...presses);
  expect(bodies(STORE_STATUS).map((body) => readText(body, 'category'))).toEqual(categories);
});

// The photo's own verdict succeeds, so its toast comes first; the refusal of the store's status
// follows, and no event may claim a rejected store.
test('a failed rejection of the store is told', async () => {
  remote.answer(STORE_STATUS, { success: false, message: 'Locked' });
  await start();
  await tap(...REJECT);
  expect(remote.toasts()).toEqual(['Image Rejected', 'Locked']);
  expect(remote.events('STORE_REJECTED')).toEqual([]);
});

test('the review steps over a store without photos, and ends on the page of the last one shown', async () => {
  await start([chai, STORE_WITHOUT_PHOTOS, noor], 0);
  // Five presses pass every card of either sample store, and the last one moves the review on.
  const passAll = Array<string>(5).fill('Do Later');
  await tap(...passAll);
  expect(screen.getByText('No Store Image to Review')).toBeOnTheScreen();
  await tap('GET NEXT STORE', ...passAll);
  expect(openRoutes()).toMatchObject([
    { name: ROUTERS.StoreDetail, params: { merchantInfo: noor, selectedStoreIndex: 2 } },
  ]);
  // One event for each store that had cards to pass; the one without photos adds none.
  expect(remote.events('STORE_DO_LATER')).toHaveLength(2);
  expect(AppStore.getState().storeToReview.store).toEqual({});
});

// Index 1 points at noor while the selected store is chai, and the page must show chai.
test("a place in the list that is not the page's store is ignored", async () => {
  await start([chai, noor], 1, chai);
  expect(screen.getByText('Chai Katta')).toBeOnTheScreen();
});

// The store has a single photo, so one press asks for the next store, and that load fails. The
// waiting text must go, and after the restore a retry must reach the second store.
test('a load that ends with the merchant session can be tried again', async () => {
  serveStore([], ['']);
  await start([chai, noor], 0);
  remote.fail(STORE, 400, 'SMS_VERIFICATION_EXPIRED');
  await tap('Do Later');
  expect(screen.queryByText('Fetching next Store to Review')).toBeNull();
  remote.restore(STORE);
  await tap('RETRY AGAIN');
  expect(screen.getByText(remote.world().store(STORES.noor).name)).toBeOnTheScreen();
});

// Standing at the store, the scan sends one check-in and brings the Approve button; from the
// distant store nothing is sent and the scanner's caption stays.
test.each([
  [STORES.greenLeaf, 'Approve', 1],
  [STORES.lakshmiFar, 'QR CHECKIN', 0],
])('a flagged store takes a check-in only from nearby (at %s)', async (standingAt, outcome, requests) => {
  remote.moveToStore(standingAt);
  await start([sampleIds('greenLeaf')]);
  expect(screen.queryByText('Approve')).toBeNull();
  await tap('Check-In');
  await act(async () => remote.scan(stickerText(STICKERS.greenLeaf)));
  await settle();
  expect(screen.getByText(outcome)).toBeOnTheScreen();
  expect(bodies(CHECK_IN)).toHaveLength(requests);
});
