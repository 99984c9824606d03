import { act, screen } from '@testing-library/react-native';
import { HOME } from '../../../../dev/backend/world/places';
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
import { pressBack, settle, tap, topRoute, topRouteName } from '../../../../test/steps';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { withAddressForm } from '../addStore/addStoreSteps';
import { loadCurrentMerchantDetails } from '../shared/actions/currentMerchantSetters';
import { getStoreDetails } from '../shared/actions/storeActions';
import { currentMerchant } from '../storeReaders';
import { AddAddressDetails } from './AddAddressDetails';

const CREATE = `POST ${FOS}/merchants`;
const ASK = 'SUBMIT & REQUEST PASSCODE';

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
afterEach(() => jest.useRealTimers());

const open = async (params?: object, beneath = ['ZubDashboard']) => {
  await renderScreen({ route: 'AddAddress', screen: AddAddressDetails, params, beneath });
  await settle();
};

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
  await enterPasscode('54321');
  await settle();
  expect(remote.requests(CREATE)).toEqual([]);

  await enterPasscode();
  expect(screen.queryByText(/PROCEED|PASSCODE/)).toBeNull();
  await settle();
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

  await pressBack();
  await tap('PROCEED');
  expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  expect(remote.requests(CREATE)).toHaveLength(1);
});

test('a question about leaving does not outlast the creation that is under way', async () => {
  await open();
  await fillIn();
  const creation = remote.hold(CREATE);
  await tap(ASK);
  await enterPasscode();
  await settle();
  await pressBack();
  expect(screen.getByText('EXIT')).toBeOnTheScreen();
  await settle(() => creation.answer());
  expect(topRouteName()).toBe('ImageUploadCategoryTypes');
  expect(screen.queryByText('EXIT')).toBeNull();
});

test('after another merchant was open above it, the new one is created, with a passcode of its own', async () => {
  await open();
  await fillIn();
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
  await act(async () => NavigationHelper.goBack());
  await settle();
  expect(remote.requests(CREATE)).toEqual([]);
});

test.each([
  ['FRAUD_MERCHANT_CREATION', 'PROCEED'],
  ['SMS_VERIFICATION_EXPIRED', ASK],
])('a creation refused with %s keeps the form and offers "%s"', async (code, button) => {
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
  standFarAway();
  await open();
  await fillIn();
  await typeInto('Pincode', '999999');
  await settle();
  expect(remote.toasts()).toContain('Pincode is invalid');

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
  await typeInto('Pincode', '5601');
  lookup.answer();
  await settle();
  expect(screen.getByLabelText('Pincode')).toBeEnabled();
  expect(screen.getByText('Select Locality...')).toBeOnTheScreen();
});

test('a PIN code lookup that the ended session cuts short leaves no spinner', async () => {
  remote.fail(`GET ${FOS}/address/pin`, 400, 'SMS_VERIFICATION_EXPIRED');
  await open();
  expect(screen.getByText(ASK)).toBeOnTheScreen();
});

test('back without a session keeps what was typed for the way forward', async () => {
  await open();
  await fillIn();
  await pressBack();
  expect(openRouteNames()).toEqual(['ZubDashboard', 'AddMerchant']);
  expect(currentMerchant().addressDetails).toMatchObject({ building: '12/B', street: 'Main Road' });
});

test("an active merchant's store gets the address, and the session ends with the return", async () => {
  const { merchantId } = await openMerchantAt('ACTIVE');
  const storeId = currentMerchant().currentStoreId;
  void AppStore.dispatch(getStoreDetails(storeId, merchantId));
  await settle();
  new TimerDataProvider().startTimer();
  await open({ successNavigation: 'ServiceOptions' }, ['ServiceOptions']);
  await typeInto('Street', 'New Street');
  await tap('PROCEED');

  expect(remote.world().store(storeId).address).toMatchObject({ building: '14', street: 'New Street' });
  expect(openRoutes()).toEqual([
    {
      name: 'ServiceOptions',
      params: { merchantInfo: { merchantId, storeId }, parentScreen: 'StoreDetail' },
    },
  ]);
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
});

test('a further store is created once, though its first read fails', async () => {
  const READ = 'GET apis/merchant-onboarding/v2/fos-app/service/merchants/:id/store/:storeId';
  const { merchantId } = await openMerchantAt('ACTIVE');
  await renderScreen({
    route: 'AddStoreDetails',
    screen: withAddressForm(AddAddressDetails),
    params: { merchantId },
  });
  await settle();
  await fillIn();
  expect(screen.getByText('PROCEED')).toBeDisabled();
  await typeInto('Shop name', 'Second Shop');

  remote.fail(READ);
  await tap('PROCEED');
  await tap('PROCEED');
  remote.restore(READ);
  await tap('PROCEED');
  await act(async () => NavigationHelper.goBack());
  await tap('PROCEED');

  const created = remote.world().stores.filter(({ name }) => name === 'Second Shop');
  expect(created).toMatchObject([{ merchantId, storeId: currentMerchant().currentStoreId }]);
  expect(remote.events('NEW_STORE_CREATED')).toMatchObject([
    { data: { status: 'FAILED' } },
    { data: { status: 'SUCCESS' } },
  ]);
  expect(topRoute()).toMatchObject({ name: 'ImageUploadCategoryTypes', params: { isAddNewStore: true } });
});
