/*
 * Drives the merchant form as an agent would, by typing and tapping, against a simulated service
 * whose requests can be held, failed and restored. Each test starts without a current merchant,
 * opens the form over given routes and then checks the visible texts, the open routes, the store
 * or the request that was sent. Held requests let a test choose the moment of an answer, which is
 * how the races between answers and the agent's next steps are played out.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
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
import { pressBack, settle, tap, topRouteName } from '../../../../test/steps';
import { AppConstants } from '../../../constants/AppConstants';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { updateSubCategoryDetailsAPI } from '../shared/actions/categoryActions';
import { currentMerchant } from '../storeReaders';
import { AddMerchantDetails } from './AddMerchantDetails';

beforeEach(startWithoutMerchant);
// Timers are global to the test file, so fake ones left on by one test would change how the next
// one waits.
afterEach(() => jest.useRealTimers());

/**
 * One key for failing, restoring and looking up the same request; the three must match for the
 * edit test to mean anything.
 */
const UPDATE = `PUT ${FOS}/merchants/:id`;

/**
 * The routes beneath matter to the tests about leaving, which check where the agent lands.
 * Settling lets the form's first reads finish before anything is typed.
 */
const open = async (params?: object, beneath = ['ZubDashboard']) => {
  await renderScreen({ route: 'AddMerchant', screen: AddMerchantDetails, params, beneath });
  await settle();
};

const choose = async (field: string, value: string) => {
  await tap(field, value);
};

/**
 * The form's button behind the dialog carries the same text, so the last match is taken. The
 * fallback only satisfies the type of at(), since getAllByText throws when nothing matches.
 */
const proceedInDialog = () =>
  act(async () => fireEvent.press(screen.getAllByText('PROCEED').at(-1) ?? screen.root));

/**
 * The shop name has a leading space and a "#" on purpose: the first test expects "Ravi Tea" in the
 * store. The business type comes before the shop category because the second picker's options
 * depend on it.
 */
const fillIn = async (phoneNumber = '9845000001') => {
  await typeInto('Shop Name', ' Ravi# Tea');
  await typeInto('Owner Name', 'Ravi Kumar');
  await typeInto('Phone Number', phoneNumber);
  await choose('Business Type', 'Health');
  await choose('Shop Category', 'Clinic');
};

test('a new merchant waits in the store for its address, and the last session has ended', async () => {
  // Stands for a session still running from an earlier merchant. Each check makes a new provider,
  // so the running timer must be known beyond a single instance.
  new TimerDataProvider().startTimer();
  await open();
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
  await fillIn();
  await tap('PROCEED');

  expect(openRouteNames()).toEqual(['ZubDashboard', 'AddAddress']);
  expect(currentMerchant()).toMatchObject({
    merchantDetails: {
      merchantName: 'Ravi Tea',
      businessName: 'Ravi Kumar',
      superCategory: 'C2',
      category: 'C22',
      subCategory: null,
      email: AppConstants.NO_EMAIL,
    },
    categoryDetails: { superCategory: 'Health', category: 'Clinic', subCategory: null },
    assistedReviewedStages: { BUSINESS_DETAILS: true },
  });
  expect(remote.events('ADDED_MERCHANT_DETAILS')).toMatchObject([
    { data: { name: 'Ravi Tea', category: 'C22' } },
  ]);
});

// Each bad value is typed over a complete, valid form, so nothing else can be what disables the
// button.
test.each([
  ['Shop Name', 'Ra', 'Enter valid shop name'],
  ['Owner Name', 'Ravi_K', 'Enter valid owner name'],
  ['Phone Number', '4845000001', 'Enter a valid phone number'],
])('%s "%s" is refused', async (label, text, message) => {
  await open();
  await fillIn();
  await typeInto(label, text);
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.getByText('PROCEED')).toBeDisabled();
});

test('the categories of a business type that the agent has left again are not offered', async () => {
  await open();
  // The answer for Health is held until Clothing has been chosen, so it arrives last. If the
  // latest answer simply won, the clinic would be offered under Clothing.
  const slow = remote.hold(`GET ${FOS}/categoryTree/node/C2`);
  await choose('Business Type', 'Health');
  await choose('Business Type', 'Clothing');
  slow.answer();
  await settle();
  await tap('Shop Category');
  expect(screen.getByText('Tailor')).toBeOnTheScreen();
  expect(screen.queryByText('Clinic')).toBeNull();
});

// An unread list of sub-categories must not pass for an empty one, or a category that needs a
// further choice could be submitted without it.
test('a shop category whose sub-categories could not be read is not complete', async () => {
  remote.fail(`GET ${FOS}/categoryTree/node/C22`);
  await open();
  await fillIn();
  expect(screen.getByText('PROCEED')).toBeDisabled();
});

test('the phone number of an unfinished merchant resumes that one', async () => {
  const known = merchantAt('MAPPED');
  await open();
  await fillIn(known.phoneNumber);
  await tap('PROCEED');
  expect(screen.getByText('Do you want to resume existing Merchant?')).toBeOnTheScreen();
  await proceedInDialog();

  // The form leads to the review, and the store holds the found merchant's id in place of the
  // details just typed.
  expect(topRouteName()).toBe('ReviewDetails');
  expect(currentMerchant()).toMatchObject({ merchantId: known.merchantId, editFlow: true });
});

test('that of an active one leads to the search', async () => {
  const { phoneNumber } = merchantAt('ACTIVE');
  await open();
  await fillIn(phoneNumber);
  await tap('PROCEED');
  expect(screen.getByText(new RegExp(`another number\\.${phoneNumber}\\.$`))).toBeOnTheScreen();
  await proceedInDialog();

  // The first route is the dashboard beneath. That the search is the only one after it shows that
  // the form does not stay open behind it.
  expect(openRoutes().slice(1)).toEqual([
    { name: 'MerchantSearch', params: { parentScreen: 'AddMerchant', phoneNumber } },
  ]);
});

// Both answers are tried in turn: cancelling keeps the form, and only the second question is
// answered with leaving. The return goes to the task's steps, not to the dashboard at the bottom.
test('back asks before typed details are lost, and returns to where the onboarding was started', async () => {
  await open({ source: 'Task', parentScreen: 'TaskSteps' }, ['ZubDashboard', 'TaskSteps']);
  await typeInto('Shop Name', 'Ravi');
  await pressBack();
  await tap('CANCEL');
  expect(topRouteName()).toBe('AddMerchant');
  await pressBack();
  await tap('EXIT');
  expect(openRouteNames()).toEqual(['ZubDashboard', 'TaskSteps']);
});

// The question about leaving opens while the phone check is still held. Once the answer moves the
// agent on to the address, the question would refer to a form already completed.
test('a phone check that is answered during the question about leaving takes that question away', async () => {
  await open();
  await fillIn();
  const check = remote.hold(`POST ${FOS}/merchants/phone`);
  await tap('PROCEED');
  await pressBack();
  expect(screen.getByText('EXIT')).toBeOnTheScreen();
  await settle(() => check.answer());
  expect(topRouteName()).toBe('AddAddress');
  expect(screen.queryByText('EXIT')).toBeNull();
});

// The opposite outcome of the same race: the check finds a known merchant while the question about
// leaving is open, and the agent leaves. Its own question must not then appear over the dashboard.
test('nor does the question about a known merchant outlast the form', async () => {
  await open();
  await fillIn(merchantAt('MAPPED').phoneNumber);
  const check = remote.hold(`POST ${FOS}/merchants/phone`);
  await tap('PROCEED');
  await pressBack();
  await settle(() => check.answer());
  await tap('EXIT');
  expect(topRouteName()).toBe('ZubDashboard');
  expect(screen.queryByText('Do you want to resume existing Merchant?')).toBeNull();
});

test.each([
  ['that has no sub-categories is complete', false],
  ['whose sub-categories can’t be read is not', true],
])('a stored category %s', async (_case, fails) => {
  // Changes the simulated service's own record, so it has to come before the merchant is opened
  // from it. The failure is set before the form opens, so that the form's read of the
  // sub-categories meets it.
  Object.assign(merchantAt('CREATED'), { categoryId: 'C13' });
  await openMerchantAt('CREATED');
  if (fails) remote.fail(`GET ${FOS}/categoryTree/node/C13`);
  await open({ isAssistedReview: true });
  const button = screen.getByText('REVIEW AND SUBMIT');
  if (fails) expect(button).toBeDisabled();
  else expect(button).toBeEnabled();
});

test('an edit keeps a real e-mail address, and reaches the store and the hub only once it is saved', async () => {
  Object.assign(merchantAt('CREATED'), { email: 'owner@shop.example', categoryId: 'C111' });
  const { name } = await openMerchantAt('CREATED');
  const postAssistedReviewHandler = jest.fn();
  await open({ isAssistedReview: true, assistedReviewStage: 'BUSINESS_DETAILS', postAssistedReviewHandler }, [
    'ReviewDetails',
  ]);
  await typeInto('Shop Name', 'New Name');

  // The first submit fails, and neither the store nor the handler may have heard of the new name.
  // The second tap, without any retyping, shows that the form kept what was entered.
  remote.fail(UPDATE);
  await tap('REVIEW AND SUBMIT');
  expect(currentMerchant().merchantDetails?.merchantName).toBe(name);
  expect(postAssistedReviewHandler).not.toHaveBeenCalled();

  remote.restore(UPDATE);
  await tap('REVIEW AND SUBMIT');
  expect(remote.lastRequest(UPDATE)?.body).toMatchObject({
    merchantName: 'New Name',
    email: 'owner@shop.example',
    subCategory: 'C111',
  });
  // After the saved edit all three follow together: the store has the new name, the handler is
  // told the stage, and the form is closed, leaving the review.
  expect(currentMerchant().merchantDetails?.merchantName).toBe('New Name');
  expect(postAssistedReviewHandler).toHaveBeenCalledWith(true, 'BUSINESS_DETAILS');
  expect(openRouteNames()).toEqual(['ReviewDetails']);
});

test('a new merchant takes nothing over from one that was open above the form', async () => {
  await open({ source: 'Task', id: 'T1', parentScreen: 'TaskList' });
  await fillIn();
  // Another merchant becomes the current one after the form was filled in. Proceeding must still
  // store an empty id, the form's own task as source and a stopped timer.
  await visitAnotherMerchant();
  await tap('PROCEED');
  expect(currentMerchant()).toMatchObject({ merchantId: '', editFlow: false, source: { id: 'T1' } });
  expect(currentMerchant().merchantDetails).not.toHaveProperty('merchantId');
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
});

test("an edit does not offer the last merchant's sub-categories", async () => {
  // Puts a sub-category into the shared store before the form opens, as an earlier merchant would
  // have left it. The picker must not appear because of it.
  AppStore.dispatch(
    updateSubCategoryDetailsAPI({ subCategory: [{ categoryNodeId: 'C111', value: 'KIRANA' }] }),
  );
  await openMerchantAt('ACCOUNT_LINKED');
  await open({ isAssistedReview: true });
  expect(screen.queryByText('Shop Sub Category')).toBeNull();
});
