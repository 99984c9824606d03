import { fireEvent, screen } from '@testing-library/react-native';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { goBack, letHappen, sees, walker } from '../../../../test/cardMachine';
import { deliverSettings } from '../../../../test/deliverSettings';
import {
  letTimePass,
  scanWith,
  settle,
  tap,
  topRouteName,
  typeMerchantCode,
} from '../../../../test/deviceFlow';
import { openRouteNames, openRoutes, renderScreen, START } from '../../../../test/renderScreen';
import { DateTimePickerModal } from '../../../components/pickers/DateTimePickerModal';
import { emptyAgentStores } from '../../../utils/agentStore';
import { PosDataStore } from '../shared/PosDataStore';

const API = 'apis/meridel/v2/device/edc/flow/registration';
const STATES = 'GET apis/tms/v1/address/:merchantId/:storeId';
const TASK = {
  sourceScreen: 'TaskSteps',
  merchantId: MERCHANTS.chai,
  storeId: STORES.chai,
  taskInstanceId: 'TI1',
};

async function search(field: string, name: string): Promise<void> {
  await tap(`Select ${field}`);
  await settle(() => fireEvent.changeText(screen.getByLabelText(`Search ${field}`), name.slice(0, 3)));
  await tap(name);
}

async function chooseLocation(): Promise<void> {
  await tap('Select District', 'Bengaluru Urban', 'DONE');
  await search('City', 'Bengaluru');
  await search('Locality', 'Koramangala');
}

const walkTo = walker({
  PosLanding: () => tap('GET STARTED'),
  PosScanStoreQR: () => scanWith('SCAN', 'Store without a device'),
  PosPlanDetails: () => tap('Choose Rental Plan', '1 Month', 'SAVE PLAN', 'CONTINUE'),
  PosAddressDetails: async () => {
    await chooseLocation();
    await tap('SAVE LOCATION');
  },
  PosChargeSlip: () => tap('Display Name', 'CONTINUE'),
  PosVerifyNumber: async () => {
    await typeMerchantCode('12345');
    fireEvent.press(screen.getByRole('checkbox'));
    await tap('CONTINUE');
  },
  PosOtpSuccess: async () => {
    await goBack();
    await settle();
  },
  PosCreateOrderLoader: () => settle(),
});

async function openAt(route: string, params?: object): Promise<void> {
  await renderScreen({ route: 'PosLanding', params, beneath: [START] });
  await walkTo(route);
}

async function openAtTheFee(params?: object): Promise<void> {
  await openAt('PosSetupFeesInit', params);
  await letTimePass(2000);
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

it('registers the choices under the task, takes the fee and leaves the flow', async () => {
  await openAtTheFee(TASK);
  expect(remote.lastRequest(`${API}/init`)?.body).toEqual({
    planId: 'POS_MONTHLY',
    merchantId: MERCHANTS.chai,
    storeId: STORES.chai,
    terminalId: expect.stringMatching(/./),
    entryPoint: { type: 'TASK', taskId: 'TI1' },
    planSuggestionId: 'POS_SUGGESTION',
    address: {
      pinCode: '560095',
      state: 'Karnataka',
      district: 'Bengaluru Urban',
      city: 'Bengaluru',
      locality: 'Koramangala',
    },
    storeDisplayTitleType: 'DISPLAY_NAME',
    vendor: 'COBREL',
  });
  sees('Requesting payment of ₹1499');
  await letHappen('The merchant pays');
  await goBack();
  sees('Payment Successful');
  await settle();
  sees('Your order is placed.');
  await letTimePass(3000);
  expect(topRouteName()).toBe('PosLanding');
  expect(remote.requests(`${API}/:id/service/request`)).toHaveLength(1);
});

it('keeps the landing page when sales are closed', async () => {
  await deliverSettings('Card machine sales are closed');
  await openAt('PosLanding');
  await tap('GET STARTED');
  sees(/We are discontinuing support/);
  expect(openRouteNames()).not.toContain('PosScanStoreQR');
});

it('refuses another store than the task’s, also after a look at the pickup', async () => {
  await deliverSettings();
  await openAt('PosLanding', TASK);
  await tap('Pick up');
  await goBack();
  await tap('GET STARTED');
  await scanWith('SCAN', 'Store with a speaker');
  sees(/not related to the task/);
});

it('asks for a missing date of birth until it is captured', async () => {
  await openAt('PosScanStoreQR');
  await scanWith('SCAN', 'Store with two speakers');
  await tap('Add PAN Details');
  await goBack();
  await tap('Add PAN Details');
  expect(screen.getByDisplayValue('ABCxxxxx4F')).toBeTruthy();
  await settle(() => screen.UNSAFE_getByType(DateTimePickerModal).props.onConfirm(new Date(5000)));
  await tap('PROCEED');
  expect(remote.lastRequest('apis/merchant-onboarding/v1/capture/pan/dob/:id')?.body).toMatchObject({
    dateOfBirth: '5000',
  });
  expect(openRouteNames().slice(-2)).toEqual(['PosScanStoreQR', 'PosPlanDetails']);
});

it('forgets the last merchant’s details at the next scan', async () => {
  await openAt('PosPlanDetails');
  expect(PosDataStore.getInstance().getPosMerchantDetails()).toMatchObject({ merchantId: MERCHANTS.chai });
  await goBack();
  await scanWith('SCAN', 'Unused sticker');
  expect(PosDataStore.getInstance().getPosMerchantDetails()).toEqual({});
});

it('edits this sale’s store, and starts the location anew under a new PIN code', async () => {
  await openAt('PosAddressDetails');
  await chooseLocation();
  expect(remote.requests(STATES)).toHaveLength(1);
  await tap('EDIT');
  expect(openRoutes().find(({ name }) => name === 'ServiceOptions')?.params).toMatchObject({
    merchantData: { merchantId: MERCHANTS.chai, storeId: STORES.chai },
  });
  remote.world().store(STORES.chai).address.pinCode = '560034';
  for (let presses = 0; presses < 3 && topRouteName() !== 'PosAddressDetails'; presses++) await goBack();
  sees('560034');
  expect(screen.queryByText('Koramangala')).toBeNull();
});

it('goes one step back when both address requests fail', async () => {
  remote.fail(STATES, 500);
  remote.fail('GET apis/merchant-onboarding/v2/fos-app/service/merchants/:id/store/:store', 500);
  await openAt('ErrorModal');
  await tap('OK');
  expect(topRouteName()).toBe('PosPlanDetails');
});

it('begins again at the store scan when the session has expired', async () => {
  await openAt('PosVerifyNumber');
  await letHappen('The device flow expires');
  await walkTo('ErrorModal');
  expect(openRouteNames().at(-2)).toBe('PosScanStoreQR');
});

it('offers a retry for a payment without a code', async () => {
  remote.answer(`POST ${API}/:id/payment/init`, { success: true, data: {} });
  await openAtTheFee();
  remote.restore(`POST ${API}/:id/payment/init`);
  await tap('RETRY');
  expect(screen.getByLabelText('Payment QR code')).toBeTruthy();
});

it('lets a failed payment be tried again, and shows nothing of a sale that was given up', async () => {
  await openAtTheFee();
  await letHappen('The payment fails');
  await tap('Try Payment Again');
  expect(remote.requests(`${API}/:id/payment/init`)).toHaveLength(2);
  await goBack();
  await tap('Yes, cancel');
  await letHappen('The merchant pays');
  expect(topRouteName()).toBe('PosScanStoreQR');
});

it.each([
  ['The merchant pays', ['CHECK STATUS'], 'PosPaymentSuccess'],
  ['The payment fails', ['CHECK STATUS', 'RETRY'], 'PosPlanDetails'],
])('after the wait has run out: %s', async (outcome, buttons, route) => {
  await openAtTheFee();
  await settle(remote.endPolls);
  await goBack();
  await tap('CHECK STATUS');
  sees(/00:\d\d min/);
  await letHappen(outcome);
  await tap(...buttons);
  expect(topRouteName()).toBe(route);
});
