import { fireEvent, screen } from '@testing-library/react-native';
import { DAMAGE_PARAMS } from '../../../../dev/backend/topics/devices/pickupSteps';
import { DEVICES } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { goBack, letHappen, sees, walker } from '../../../../test/cardMachine';
import {
  letTimePass,
  scanWith,
  settle,
  tap,
  topRouteName,
  typeMerchantCode,
} from '../../../../test/deviceFlow';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { emptyAgentStores } from '../../../utils/agentStore';

const API = 'apis/meridel/v1/device/edc/flow/reverse_pickup';
const TASK = {
  sourceScreen: 'TaskSteps',
  merchantId: MERCHANTS.balaji,
  storeId: STORES.balaji,
  taskInstanceId: 'TI1',
};

const pressLabel = (label: string | RegExp) => settle(() => fireEvent.press(screen.getByLabelText(label)));

const walkTo = walker({
  PosCancelScanQR: () => scanWith('SCAN DEVICE QR', 'Card machine in a store'),
  PosCancelPickupReason: () => tap('Reasons for pickup', 'Shop closed', 'SAVE', 'CONTINUE'),
  PosCancelDamageDegree: async () => {
    for (const { title, options } of DAMAGE_PARAMS) await pressLabel(`${title}: ${options[1]?.title}`);
    await tap('CONTINUE');
    await settle(() => fireEvent.press(screen.getAllByText('CONTINUE').reduce((_first, last) => last)));
  },
  PosCancelVerifyNumber: async () => {
    await typeMerchantCode('12345');
    await tap('CONTINUE');
  },
  PosCancelOtpSuccess: goBack,
  PosCancelListItems: () => tap('DEVICE*', 'CHARGER', 'SIM*', 'CONTINUE'),
  PosCancelUploadImages: async () => {
    for (const slot of ['store front', 'device front']) {
      await pressLabel(`Add ${slot} photo`);
      await settle(remote.takePicture);
    }
    await tap('CONTINUE');
  },
});

async function openAt(route: string, params?: object): Promise<void> {
  await renderScreen({ route: 'PosCancelScanQR', params, beneath: [START] });
  await settle();
  await walkTo(route);
}

beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

it('takes the machine back and closes the whole flow', async () => {
  await openAt('PosCancelVerifyNumber', { ...TASK, deviceId: DEVICES.cardMachine });
  expect(remote.lastRequest(`${API}/init`)?.body).toEqual({
    merchantId: MERCHANTS.balaji,
    storeId: STORES.balaji,
    deviceId: DEVICES.cardMachine,
    reasonType: 'SHOP_CLOSED',
    entryPoint: { type: 'TASK', taskId: 'TI1' },
  });
  for (const line of ['Merchant will pay ₹100', 'Refund amount: ₹500', 'Cancellation amount: ₹600'])
    sees(line);
  for (const route of ['PosCancelVerifyNumber', 'PosCancelListItems', 'PosCancelActivationLoader']) {
    await walkTo(route);
    await goBack();
    expect(topRouteName()).toBe(route);
  }
  await letHappen('The pickup is recorded');
  await tap('DONE');
  expect(openRouteNames()).toHaveLength(1);
  expect(remote.world().device(DEVICES.cardMachine).storeId).toBeNull();
});

it.each([
  ['Card machine of another store', TASK, /not related to the task/],
  ['Card machine in a store', { ...TASK, deviceId: 'CM1' }, /does not match with the device/],
])('refuses for a task: %s', async (code, params, message) => {
  await openAt('PosCancelScanQR', params);
  await scanWith('SCAN DEVICE QR', code);
  sees(message);
  expect(openRouteNames()).not.toContain('PosCancelPickupReason');
});

it('skips the scan after troubleshooting, on the way back too', async () => {
  await openAt('PosCancelPickupReason', { ...TASK, isTroubleshoot: true, deviceId: 'CM1' });
  sees('CM1');
  await goBack();
  expect(openRouteNames()).toHaveLength(1);
});

it('counts down again only once a new code has been sent', async () => {
  await openAt('PosCancelVerifyNumber');
  await letTimePass(59000);
  remote.fail(`POST ${API}/:id/consent/init`, 500);
  await tap('Resend SMS', 'OK');
  remote.restore(`POST ${API}/:id/consent/init`);
  await tap('Resend SMS');
  sees(/Time Remaining: 00:5/);
});

it('does not go on without the list of items', async () => {
  remote.fail(`GET ${API}/fetch/items`, 500);
  await openAt('ErrorModal');
  await tap('OK', 'CONTINUE');
  expect(remote.requests(`POST ${API}/:id/items`)).toHaveLength(0);
  remote.restore(`GET ${API}/fetch/items`);
  await tap('RETRY');
  sees('CHARGER');
});

it('returns to the photos after a refused confirmation, and ends for a machine that is gone', async () => {
  await openAt('PosCancelActivationLoader');
  await letHappen('The pickup fails');
  await tap('OK');
  expect(topRouteName()).toBe('PosCancelUploadImages');
  remote.world().device(DEVICES.cardMachine).storeId = null;
  await tap('CONTINUE');
  expect(openRouteNames().slice(1)).toEqual(['PosLanding', 'ErrorModal']);
});

it.each([
  ['The pickup is recorded', ['CHECK STATUS'], 'PosCancelSuccess'],
  ['The pickup fails', ['CHECK STATUS', 'RETRY'], 'PosCancelPickupReason'],
])('after the wait has run out: %s', async (outcome, buttons, route) => {
  await openAt('PosCancelActivationLoader');
  await settle(remote.endPolls);
  sees(/00:\d\d min/);
  await letHappen(outcome);
  await tap(...buttons);
  expect(topRouteName()).toBe(route);
});
