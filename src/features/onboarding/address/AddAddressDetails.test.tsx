/*
 * Drives the address form through the rendered screen against a simulated service, for a new
 * merchant, an existing store and a further store. Most tests fill in the form, press its button,
 * and then compare the requests sent, the records in the simulated world and the open routes.
 * Answers are held, lost or refused on purpose, to show that one form creates one merchant or
 * store however often it is submitted, and that late answers do not disturb what the agent does
 * next. A running session timer decides whether the button reads PROCEED or asks for a passcode.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { HOME } from '../../../../dev/backend/world/places';
import { MERCHANTS } from '../../../../dev/backend/world/sampleMerchants';
import { currentHost } from '../../../../dev/host/currentHost';
import { remote } from '../../../../dev/host/remoteControl';
import {
  enterPasscode,
  FOS,
  openMerchantAt,
  startWithoutMerchant,
  typeInto,
  visitAnotherMerchant,
} from '../../../../test/onboarding';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRoute, topRouteName } from '../../../../test/steps';
import { enableLocation } from '../../../device/locationActions';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { withAddressForm } from '../addStore/addStoreSteps';
import {
  loadCurrentMerchantDetails,
  makeStoreCurrent,
  resumeMerchant,
  updateEditFlowType,
} from '../shared/actions/currentMerchantSetters';
import { getStoreDetails } from '../shared/actions/storeActions';
import { currentMerchant } from '../storeReaders';
import { AddAddressDetails } from './AddAddressDetails';

/**
 * Keys of this form, method and path, are what remote uses to hold, fail and count requests.
 */
const SEND = `POST ${FOS}/otp/send`;
const CREATE = `POST ${FOS}/merchants`;
/**
 * The button's text while no session is running; with one it reads PROCEED.
 */
const ASK = 'SUBMIT & REQUEST PASSCODE';

// Each test starts from a draft merchant that has no id yet, so that submitting the form has to
// create one.
beforeEach(() => {
  startWithoutMerchant();
  const draft = {
    merchantName: 'Ravi Tea',
    businessName: 'Ravi Kumar',
    phoneNumber: '9845000001',
    category: 'C13',
  };
  AppStore.dispatch(loadCurrentMerchantDetails(draft, {}));
});
// Fake timers that a test has turned on must not reach the next one.
afterEach(() => jest.useRealTimers());

/**
 * Waits after rendering, so that what the form looks up on opening has arrived before a test
 * types.
 */
const open = async (params?: object, beneath = ['ZubDashboard']) => {
  await renderScreen({ route: 'AddAddress', screen: AddAddressDetails, params, beneath });
  await settle();
};

/**
 * Only these two are typed; locality, city, state and PIN code come from the position.
 */
const fillIn = async () => {
  await typeInto('Building', '12/B');
  await typeInto('Street', 'Main Road');
};

/** Far from the market the service names no PIN code. */
const standFarAway = () => remote.moveTo(13.2, 77.9);

test('after the right passcode the merchant is created without a press, and only once', async () => {
  await open();
  await fillIn();
  expect(screen.getByText('Enter valid building name/number')).toBeOnTheScreen();
  await tap(ASK);
  // A wrong passcode first: even after time to settle it must have created nothing.
  await enterPasscode('54321');
  await settle();
  expect(remote.requests(CREATE)).toEqual([]);

  await enterPasscode();
  // Between the right passcode and the creation no button is on offer, so a press cannot start a
  // second one.
  expect(screen.queryByText(/PROCEED|PASSCODE/)).toBeNull();
  await settle();
  // The position goes out twice, inside the address and beside it.
  expect(remote.lastRequest(CREATE)?.body).toMatchObject({
    merchantName: 'Ravi Tea',
    address: {
      building: '12/B',
      locality: 'Koramangala',
      city: 'Bengaluru',
      state: 'Karnataka',
      pinCode: '560095',
      ...HOME,
    },
    ...HOME,
  });
  expect(remote.events('MERCHANT_CREATED')).toMatchObject([
    { data: { status: 'SUCCESS', merchantId: currentMerchant().merchantId } },
  ]);
  expect(topRouteName()).toBe('ImageUploadCategoryTypes');

  // The way back and a new press lead on to the photos without a second creation.
  await pressBack();
  await tap('PROCEED');
  expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  expect(remote.requests(CREATE)).toHaveLength(1);
});

test('a question about leaving does not outlast the creation that is under way', async () => {
  await open();
  await fillIn();
  // Holding the answer keeps the creation under way while the agent presses back.
  const creation = remote.hold(CREATE);
  await tap(ASK);
  await enterPasscode();
  await settle();
  await pressBack();
  expect(screen.getByText('EXIT')).toBeOnTheScreen();
  // The answer both moves on to the photos and takes away the open question, which would otherwise
  // lie over the next screen.
  await settle(() => creation.answer());
  expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  expect(screen.queryByText('EXIT')).toBeNull();
});

test('after another merchant was open above it, the new one is created, with a passcode of its own', async () => {
  await open();
  await fillIn();
  // This replaces the current merchant in the store, so the form must send the draft it was opened
  // with and not whatever is current at the press.
  await visitAnotherMerchant();
  await tap(ASK);
  await enterPasscode();
  await settle();
  expect(remote.lastRequest(CREATE)?.body).toMatchObject({
    merchantName: 'Ravi Tea',
    phoneNumber: '9845000001',
  });
});

test('a screen that is left in the second after the passcode creates nothing', async () => {
  await open();
  await fillIn();
  await tap(ASK);
  await enterPasscode();
  // Leaves before the creation has started; settling afterwards gives a leftover timer the chance
  // to fire, which would show up as a request.
  await act(async () => NavigationHelper.goBack());
  await settle();
  expect(remote.requests(CREATE)).toEqual([]);
});

// The first refusal leaves the session running, so the button stays PROCEED; the second ends it,
// so a new passcode has to be asked for.
test.each([
  ['FRAUD_MERCHANT_CREATION', 'PROCEED'],
  ['SMS_VERIFICATION_EXPIRED', ASK],
])('a creation refused with %s keeps the form and offers "%s"', async (code, button) => {
  // Started before the form opens, so that it offers PROCEED and the creation can be refused
  // without a passcode.
  new TimerDataProvider().startTimer();
  remote.fail(CREATE, 400, code);
  await open();
  await fillIn();
  await tap('PROCEED');
  expect(remote.toasts()).toEqual([getConfigErrorCodeMessage(code)]);
  expect(screen.getByDisplayValue('Main Road')).toBeOnTheScreen();
  expect(screen.getByText(button)).toBeEnabled();
});

test('an unknown PIN code stays editable; one on a border waits for the state, and is then locked', async () => {
  // Otherwise the position would fill in a PIN code before the agent types one.
  standFarAway();
  await open();
  await fillIn();
  await typeInto('Pincode', '999999');
  await settle();
  expect(remote.toasts()).toContain('Pincode is invalid');

  // This PIN code needs a state to be chosen: the field locks at once, but the button stays
  // disabled until the choice has filled in the city.
  await typeInto('Pincode', '635109');
  await settle();
  expect(screen.getByLabelText('Pincode')).toBeDisabled();
  expect(screen.getByText(ASK)).toBeDisabled();
  await tap('Select State...', 'Tamil Nadu');
  expect(screen.getByText('Hosur')).toBeOnTheScreen();
  expect(screen.getByText(ASK)).toBeEnabled();
});

test('the places of a PIN code that the agent has typed over are dropped', async () => {
  standFarAway();
  await open();
  const lookup = remote.hold(`GET ${FOS}/address/pin`);
  await typeInto('Pincode', '560095');
  // The held answer belongs to 560095 while the field now reads 5601, so its places must neither
  // lock the field nor select a locality.
  await typeInto('Pincode', '5601');
  lookup.answer();
  await settle();
  expect(screen.getByLabelText('Pincode')).toBeEnabled();
  expect(screen.getByText('Select Locality...')).toBeOnTheScreen();
});

test('a PIN code lookup that the ended session cuts short leaves no spinner', async () => {
  // Nothing is typed in this test, so the lookup that fails is the one made on opening. The
  // button's readable text shows that the loading is over.
  remote.fail(`GET ${FOS}/address/pin`, 400, 'SMS_VERIFICATION_EXPIRED');
  await open();
  expect(screen.getByText(ASK)).toBeOnTheScreen();
});

test('back without a session keeps what was typed for the way forward', async () => {
  await open();
  await fillIn();
  await pressBack();
  // Back leads to the previous step of the onboarding, opened over the dashboard, and the typed
  // address is kept in the current merchant.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'AddMerchant']);
  expect(currentMerchant().addressDetails).toMatchObject({ building: '12/B', street: 'Main Road' });
});

test("an active merchant's store gets the address, and the session ends with the return", async () => {
  const { merchantId } = await openMerchantAt('ACTIVE');
  const storeId = currentMerchant().currentStoreId;
  // The form starts from the loaded store, so this read has to be finished before it opens.
  void AppStore.dispatch(getStoreDetails(storeId, merchantId));
  await settle();
  new TimerDataProvider().startTimer();
  // The route to return to already lies beneath, and the test expects it to be reused and not
  // opened a second time.
  await open({ successNavigation: 'ServiceOptions' }, ['ServiceOptions']);
  await typeInto('Street', 'New Street');
  await tap('PROCEED');

  // Building 14 was never typed: it is the store's own, kept beside the changed street.
  expect(remote.world().store(storeId).address).toMatchObject({ building: '14', street: 'New Street' });
  expect(openRoutes()).toEqual([
    {
      name: 'ServiceOptions',
      params: { merchantInfo: { merchantId, storeId }, parentScreen: 'StoreDetail' },
    },
  ]);
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
});

// The form was first sent with Main Road, so typing that again is no change and sends nothing,
// while Hosur Road sends one correction.
test.each([
  ['Hosur Road', 1],
  ['Main Road', 0],
])(
  'back from the photos, the street "%s" sends %i corrections of the new merchant',
  async (street, count) => {
    await open();
    await fillIn();
    await tap(ASK);
    await enterPasscode();
    await settle();
    // Read before going back, to compare the correction's path with the merchant that was created.
    const { merchantId } = currentMerchant();
    await pressBack();
    await typeInto('Street', street);
    await tap('PROCEED');
    // One comparison covers number and target: a count of 1 expects this single path, a count of 0
    // an empty list.
    expect(remote.requests(`PUT ${FOS}/merchants/:id/address`).map(({ path }) => path)).toEqual(
      Array(count).fill(`${FOS}/merchants/${merchantId}/address`),
    );
    expect(remote.world().merchant(merchantId).address.street).toBe(street);
    expect(remote.requests(CREATE)).toHaveLength(1);
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  },
);

// With false the lookup by phone finds the merchant straight after the lost answer. With true that
// lookup fails as well, so the merchant is found at the next press, which also has to bring the
// street up to date.
test.each([false, true])(
  'a merchant whose answer was lost is found (by the next press, which corrects it: %s)',
  async (isLate) => {
    await open();
    await fillIn();
    // The service carries the creation out, and only its answer goes missing.
    remote.loseAnswer(CREATE);
    if (isLate) remote.failEmpty(`POST ${FOS}/merchants/phone`);
    await tap(ASK);
    await enterPasscode();
    await settle();
    if (isLate) {
      remote.restore(`POST ${FOS}/merchants/phone`);
      await typeInto('Street', 'Hosur Road');
      await tap('PROCEED');
    }
    // Finding the merchant must replace a second creation, in both cases.
    expect(remote.requests(CREATE)).toHaveLength(1);
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
    const created = remote.world().stores.find(({ name }) => name === 'Ravi Tea');
    expect(created?.address.street).toBe(isLate ? 'Hosur Road' : 'Main Road');
    // The form has to take over both ids from the merchant it found, as the lost answer would have
    // given them.
    expect(currentMerchant()).toMatchObject({
      merchantId: created?.merchantId,
      currentStoreId: created?.storeId,
    });
  },
);

test('its correction does not reach the merchant to whom the agent has turned meanwhile', async () => {
  await open();
  await fillIn();
  remote.loseAnswer(CREATE);
  // Without this the merchant would be found at once, and no lookup would be left to hold at the
  // second press.
  remote.failEmpty(`POST ${FOS}/merchants/phone`);
  await tap(ASK);
  await enterPasscode();
  await settle();
  const lookUp = remote.hold(`POST ${FOS}/merchants/phone`);
  await typeInto('Street', 'Hosur Road');
  await tap('PROCEED');
  // The agent leaves and opens another merchant while the lookup is still unanswered.
  await pressBack();
  await tap('EXIT');
  await openMerchantAt('ACTIVE');
  const { addressDetails } = currentMerchant();
  await settle(() => lookUp.answer());
  // The correction is still sent, once, but the address of the merchant who is open by now stays
  // as it was.
  expect(remote.requests(`PUT ${FOS}/merchants/:id/address`)).toHaveLength(1);
  expect(currentMerchant().addressDetails).toEqual(addressDetails);
});

test('a missing position interrupts no typing, but is asked for at the press', async () => {
  const notice = 'GPS turned off';
  await open();
  await fillIn();
  remote.failPosition(3);
  await settle(() => AppStore.dispatch(enableLocation()));
  // Closes the notice as the system's back button would; typing afterwards must not bring it up
  // again.
  await settle(() => fireEvent(screen.getByText(notice), 'requestClose'));
  await typeInto('Street', 'Hosur Road');
  await settle();
  expect(screen.queryByText(notice)).toBeNull();
  // The press cannot do without a position, so the notice returns and no passcode is requested.
  await tap(ASK);
  expect(screen.getByText(notice)).toBeOnTheScreen();
  expect(remote.requests(SEND)).toEqual([]);

  remote.failPosition(null);
  await tap('Refresh location');
  expect(screen.queryByText(notice)).toBeNull();
  await tap(ASK);
  expect(remote.requests(SEND)).toHaveLength(1);
});

test('a late position fills in no PIN code where the agent has typed one', async () => {
  // Held before the form opens, because opening is what asks for the address of the position.
  const address = remote.hold('GET apis/merchant-onboarding/v1/location/reverseGeocode');
  await open();
  await typeInto('Pincode', '635109');
  // The position's own PIN code arrives after the typed one and must not replace it.
  await settle(() => address.answer());
  expect(screen.getByLabelText('Pincode').props.value).toBe('635109');
});

test('what was entered is all there on the way forward, wherever the agent stands by then', async () => {
  standFarAway();
  await open();
  await typeInto('Pincode', '635109');
  await settle();
  await tap('Select State...', 'Tamil Nadu');
  await pressBack();
  // The agent now stands where the position would name another PIN code, 560095, so the kept
  // 635109 shows that the draft wins. Hosur is back without the state being chosen again.
  remote.moveTo(HOME.latitude, HOME.longitude);
  await open();
  expect(screen.getByLabelText('Pincode').props.value).toBe('635109');
  expect(screen.getByText('Hosur')).toBeOnTheScreen();
});

describe('a further store', () => {
  // READ fetches one store after its creation, while MERCHANT lists the merchant's stores, which
  // is how a creation without an answer is found again.
  const READ = 'GET apis/merchant-onboarding/v2/fos-app/service/merchants/:id/store/:storeId';
  const MERCHANT = 'POST apis/merchant-onboarding/v2/merchants/:id';
  const ADD = `POST ${FOS}/store`;
  const UPDATE = `PUT ${FOS}/merchants/:id/store/:storeId`;
  // A name of its own, by which created() finds this store among the others in the simulated
  // world.
  const PROOF = 'Second Shop';

  // Opens the form as the first step of a further store and fills it in. Without a session the
  // button asks for a passcode first.
  const openNewStore = async ({ hasSession = true } = {}) => {
    const { merchantId } = await openMerchantAt('ACTIVE');
    if (hasSession) new TimerDataProvider().startTimer();
    await renderScreen({
      route: 'AddStoreDetails',
      screen: withAddressForm(AddAddressDetails),
      params: { merchantId },
      beneath: ['ZubDashboard'],
    });
    await settle();
    await fillIn();
    await typeInto('Shop name', PROOF);
    return merchantId;
  };
  const created = () => remote.world().stores.filter(({ name }) => name === PROOF);

  test('is created once, though its first read fails', async () => {
    const merchantId = await openNewStore();
    // The first press creates the store but cannot read it, and the second only repeats the read.
    remote.fail(READ);
    await tap('PROCEED');
    await tap('PROCEED');
    remote.restore(READ);
    await tap('PROCEED');
    await act(async () => NavigationHelper.goBack());
    await tap('PROCEED');

    expect(created()).toMatchObject([{ merchantId, storeId: currentMerchant().currentStoreId }]);
    // Nothing was changed between the presses, so none of them may send a correction.
    expect(remote.requests(UPDATE)).toEqual([]);
    // Four presses, two events: the second failure repeats the first, and after a success nothing
    // more is reported.
    expect(remote.events('NEW_STORE_CREATED')).toMatchObject([
      { data: { status: 'FAILED' } },
      { data: { status: 'SUCCESS' } },
    ]);
    expect(topRoute()).toMatchObject({ name: 'ImageUploadCategoryTypes', params: { isAddNewStore: true } });
  });

  test('is created once, though its answer was lost', async () => {
    await openNewStore();
    // The store exists, but the form learns its id only by listing the merchant's stores again and
    // finding one more than before.
    remote.loseAnswer(ADD);
    await tap('PROCEED');
    expect(remote.toasts()).toEqual(['Store details has been successfully captured']);
    expect(created()).toMatchObject([{ storeId: currentMerchant().currentStoreId }]);
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  });

  test('that is found only later gets what was corrected since', async () => {
    await openNewStore();
    const creation = remote.hold(ADD);
    remote.loseAnswer(ADD);
    await tap('PROCEED');
    // Set only now, as the list from before the creation has to succeed: it is what the later one
    // is compared with. From here on the new store cannot be found.
    remote.failEmpty(MERCHANT);
    await settle(() => creation.answer());
    await tap('PROCEED');
    expect(topRouteName()).toBe('AddStoreDetails');
    remote.restore(MERCHANT);
    // The first request carried Main Road. Once the store is found, the form compares with that
    // and sends the new street as a correction.
    await typeInto('Street', 'Hosur Road');
    await tap('PROCEED');
    // One store with the building of the first request and the street of the last press.
    expect(created()).toMatchObject([
      { storeId: currentMerchant().currentStoreId, address: { building: '12/B', street: 'Hosur Road' } },
    ]);
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  });

  test('is found when it was created so slowly that its repeat is refused', async () => {
    await openNewStore();
    // The first request ends without a usable answer and, so far, without a store.
    remote.failEmpty(ADD, 504);
    await tap('PROCEED');
    const slow = remote.lastRequest(ADD);
    const { network } = currentHost();
    // Lets the service finish the first request just before it sees the repeat, so the repeat is
    // refused as a duplicate of a store that did not exist when the form looked.
    remote.answerWith(ADD, async (repeat) => {
      if (slow) await network.askServer(slow);
      return network.askServer(repeat);
    });
    await typeInto('Shop name', 'Corner Shop');
    await tap('PROCEED');
    const { currentStoreId } = currentMerchant();
    // The store was created under the first name, so the new one can only have come through a
    // correction after it was found.
    expect(remote.world().stores.at(-1)).toMatchObject({ storeId: currentStoreId, name: 'Corner Shop' });
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  });

  test('is not left without a question, which does not outlast its creation', async () => {
    await openNewStore();
    // The store is already created here, and only its first read is open.
    const read = remote.hold(READ);
    await tap('PROCEED');
    await pressBack();
    expect(screen.getByText('EXIT')).toBeOnTheScreen();
    await settle(() => read.answer());
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
    expect(screen.queryByText('EXIT')).toBeNull();
  });

  // The store exists whichever way the read ends, so the agent must hear of it in both cases, or
  // they might add it again.
  test.each([200, 500])(
    'is told to an agent who leaves while it is read, answered with %i',
    async (status) => {
      await openNewStore();
      const read = remote.hold(READ);
      await tap('PROCEED');
      await pressBack();
      await tap('EXIT');
      await settle(() => (status === 200 ? read.answer() : read.answer({ success: false }, status)));
      // Compares the last toast only, so anything a failed read has shown before it does not
      // count.
      expect(remote.toasts().at(-1)).toBe('Store has been successfully created');
    },
  );

  test('the question about leaving does not get past the creation', async () => {
    await openNewStore({ hasSession: false });
    await act(async () => AppStore.dispatch(updateEditFlowType(false)));
    const creation = remote.hold(ADD);
    await tap(ASK);
    await enterPasscode();
    await pressBack();
    // Agreeing to leave does not close the form while the creation is unanswered; the answer then
    // leads on to the photos.
    await tap('EXIT');
    expect(topRouteName()).toBe('AddStoreDetails');
    await settle(() => creation.answer());
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  });

  test('gets the name that was corrected after the way back, whichever store is current by then', async () => {
    const merchantId = await openNewStore();
    await tap('PROCEED');
    // Kept to compare the correction's path with it, since another store is made current next.
    const [store] = created();
    await act(async () => NavigationHelper.goBack());
    await act(async () => AppStore.dispatch(makeStoreCurrent('MS0')));
    await typeInto('Shop name', 'Corner Shop');
    // An unsaved correction must hold the agent on the form instead of going on to the photos with
    // the old name.
    remote.fail(UPDATE);
    await tap('PROCEED');
    expect(topRouteName()).toBe('AddStoreDetails');
    remote.restore(UPDATE);
    await tap('PROCEED');
    // Only the changed name is sent, and to the store this form created, not to the current one.
    expect(remote.lastRequest(UPDATE)).toMatchObject({
      path: `${FOS}/merchants/${merchantId}/store/${store?.storeId}`,
      body: { displayName: 'Corner Shop' },
    });
    expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  });

  test('lets the agent go after ten seconds, and tells them of it later', async () => {
    await openNewStore();
    const creation = remote.hold(ADD);
    await tap('PROCEED');
    await pressBack();
    // During the first ten seconds back does nothing to the route, because the creation may still
    // be answered.
    expect(topRouteName()).toBe('AddStoreDetails');
    await letTimePass(10_000);
    await pressBack();
    await tap('EXIT');
    expect(topRouteName()).toBe('ZubDashboard');
    // The late answer brings a toast and one event, but must not navigate, as the agent is on the
    // dashboard by now.
    await settle(() => creation.answer());
    expect(remote.toasts().slice(1)).toEqual(['Store has been successfully created']);
    expect(remote.events('NEW_STORE_CREATED')).toMatchObject([{ data: { status: 'SUCCESS' } }]);
    expect(topRouteName()).toBe('ZubDashboard');
  });

  test('is not created after the agent has given up', async () => {
    await openNewStore();
    // Holds the list that is read before the creation, so the store has not been requested yet
    // when the agent leaves.
    const reading = remote.hold(MERCHANT);
    await tap('PROCEED');
    await letTimePass(10_000);
    await pressBack();
    await tap('EXIT');
    await settle(() => reading.answer());
    // Once the form is closed the list's arrival must not start the creation, as the agent may be
    // adding the same store anew.
    expect(remote.requests(ADD)).toEqual([]);
    expect(remote.toasts()).toHaveLength(1);
  });

  test('keeps its form when the merchant cannot be read, and asks no passcode before that has succeeded', async () => {
    // Set before the form opens, so the merchant's phone number is unknown at the first press and
    // no passcode can be sent.
    remote.fail(MERCHANT);
    AppStore.dispatch(resumeMerchant(MERCHANTS.chai));
    AppStore.dispatch(updateEditFlowType(false));
    await renderScreen({
      route: 'AddStoreDetails',
      screen: withAddressForm(AddAddressDetails),
      params: { merchantId: MERCHANTS.chai },
      beneath: ['ZubDashboard'],
    });
    await settle();
    await fillIn();
    await typeInto('Shop name', PROOF);
    await tap(ASK);
    expect(remote.requests(SEND)).toEqual([]);
    remote.restore(MERCHANT);
    // This press reads the merchant again and goes straight on to the passcode, with the typed
    // street still in the form.
    await tap(ASK);
    expect(remote.lastRequest(SEND)?.body).toMatchObject({ phoneNumber: '9900034567' });
    expect(screen.getByDisplayValue('Main Road')).toBeOnTheScreen();
  });
});
