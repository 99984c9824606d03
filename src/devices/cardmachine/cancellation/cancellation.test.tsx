/*
 * Walks the cancellation screen by screen against a simulated backend, whose requests can be
 * failed, held back or answered by hand. `road` knows how to get past a step, and `openAt` starts
 * at the scan and follows it to the wanted screen. The cases cover the whole way through, refusals
 * for tasks, leaving and returning, failed or late answers and the final status.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DAMAGE_PARAMS } from '../../../../dev/backend/topics/devices/pickupSteps';
import { DEVICES } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import {
  happen,
  lastEvent,
  pressBackTwice,
  scanWith,
  sees,
  takePhoto,
  typeMerchantCode,
  walkTo,
} from '../../../../test/deviceFlow';
import { expectErrorOver } from '../../../../test/deviceRoad';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, tapLabel, topRouteName } from '../../../../test/steps';
import { emptyAgentStores } from '../../../utils/agentStore';
import { PosDataStore } from '../core/PosDataStore';

/**
 * Must match the paths built in the request helper, or the failures and holds below would apply to
 * nothing.
 */
const API = 'apis/meridel/v1/device/edc/flow/reverse_pickup';
/**
 * Params as a task passes them. There is no `deviceId`, so a case adds one when the device itself
 * matters.
 */
const TASK = {
  sourceScreen: 'TaskSteps',
  merchantId: MERCHANTS.balaji,
  storeId: STORES.balaji,
  taskInstanceId: 'TI1',
};

/**
 * The action that leaves each screen, keyed by route name. `PosCancelActivationLoader` and
 * `ErrorModal` have no entry, so they can only be where a walk ends.
 */
const road = {
  PosCancelScanQR: () => scanWith('SCAN DEVICE QR', 'Card machine in a store'),
  PosCancelPickupReason: () => tap('Reasons for pickup', 'Shop closed', 'SAVE', 'CONTINUE'),
  PosCancelDamageDegree: async () => {
    // Picks the second option of each damage question, whatever the backend's list contains.
    for (const { title, options } of DAMAGE_PARAMS) await tapLabel(`${title}: ${options[1]?.title}`);
    await tap('CONTINUE');
    // The confirmation brings a second CONTINUE while the first is still rendered. `reduce` keeps
    // the last match, which is the one to press.
    await settle(() => fireEvent.press(screen.getAllByText('CONTINUE').reduce((_first, last) => last)));
  },
  PosCancelVerifyNumber: async () => {
    await typeMerchantCode('12345');
    await tap('CONTINUE');
  },
  PosCancelOtpSuccess: pressBack,
  PosCancelListItems: () => tap('DEVICE*', 'CHARGER', 'SIM*', 'CONTINUE'),
  PosCancelUploadImages: async () => {
    for (const slot of ['store front photo', 'device front photo']) await takePhoto(slot);
    await tap('CONTINUE');
  },
};

/**
 * Begins at the scan even for late screens, so the store is filled by the same steps as in use.
 */
async function openAt(route: string, params?: object): Promise<void> {
  // `START` lies beneath the flow, which lets a case tell whether leaving closed everything above
  // it.
  await renderScreen({ route: 'PosCancelScanQR', params, beneath: [START] });
  await settle();
  await walkTo(road, route);
}

// The first walk loads a dozen screens.
jest.setTimeout(120000);

// Countdowns and polls run on fake timers, and the stores are emptied so that no ids leak from one
// case into the next.
beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

it('takes the machine back and closes the whole flow', async () => {
  await openAt('PosCancelVerifyNumber', { ...TASK, deviceId: DEVICES.cardMachine });
  // The body is compared whole, so an additional or missing field fails the case. The task shows
  // up as the entry point.
  expect(remote.lastRequest(`${API}/init`)?.body).toEqual({
    merchantId: MERCHANTS.balaji,
    storeId: STORES.balaji,
    deviceId: DEVICES.cardMachine,
    reasonType: 'SHOP_CLOSED',
    entryPoint: { type: 'TASK', taskId: 'TI1' },
  });
  // 500 refunded minus 600 charged leaves 100 to pay.
  for (const line of ['Merchant will pay ₹100', 'Refund amount: ₹500', 'Cancellation amount: ₹600'])
    sees(line);
  // Back must not leave any of these three. On the first it opens a question, because no code has
  // been accepted yet, and that has to be dismissed before the walk goes on.
  for (const route of ['PosCancelVerifyNumber', 'PosCancelListItems', 'PosCancelActivationLoader']) {
    await walkTo(road, route);
    await pressBack();
    expect(topRouteName()).toBe(route);
    if (route === 'PosCancelVerifyNumber') await tap('No, stay');
  }
  await happen('The pickup is recorded');
  await tap('DONE');
  expect(openRouteNames()).toHaveLength(1);
  // The simulated backend agrees: the machine no longer belongs to a store.
  expect(remote.world().device(DEVICES.cardMachine).storeId).toBeNull();
});

// The first case fails the store check, the second passes it and fails on the device, since the
// task names `CM1`.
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
  // No scan takes place here: the flag sends the agent on, and the id on the screen is the one
  // from the params.
  await openAt('PosCancelPickupReason', { ...TASK, isTroubleshoot: true, deviceId: 'CM1' });
  sees('CM1');
  await pressBack();
  // The scan step beneath must be gone as well, so only one route is left.
  expect(openRouteNames()).toHaveLength(1);
});

// `as const` keeps the route names literal, so that `road[route]` type-checks.
it.each([
  ['PosCancelDamageDegree', `POST ${API}/:id/damage/params`],
  ['PosCancelVerifyNumber', `${API}/:id/consent/verify`],
  ['PosCancelListItems', `POST ${API}/:id/items`],
  ['PosCancelUploadImages', `${API}/:id/confirm`],
] as const)('begins again when the session has ended on %s', async (route, request) => {
  await openAt(route);
  // Set only after the walk, so the failure hits the step under test and not the way there.
  remote.fail(request, 400, 'SESSION_EXPIRED');
  await road[route]();
  expectErrorOver('PosCancelScanQR', /Please restart the process/);
});

it('lets the agent leave while the merchant has told no code', async () => {
  await openAt('PosCancelVerifyNumber');
  await pressBack();
  await tap('Yes, leave');
  expect(openRouteNames()).toEqual([START]);
});

it('counts down again only once a new code has been sent', async () => {
  await openAt('PosCancelVerifyNumber');
  // Lets the first countdown run down, so that resending is on offer.
  await letTimePass(59000);
  remote.fail(`POST ${API}/:id/consent/init`, 500);
  // This first try fails and OK closes its error. The second one, after the restore, has to start
  // the countdown afresh.
  await tap('Resend SMS', 'OK');
  remote.restore(`POST ${API}/:id/consent/init`);
  await tap('Resend SMS');
  sees(/Time Remaining: 00:5/);
});

it('does not go on without the list of items', async () => {
  remote.fail(`GET ${API}/fetch/items`, 500);
  // The failed list raises the error on opening, so the walk ends on the modal instead of the
  // items.
  await openAt('ErrorModal');
  await tap('OK', 'CONTINUE');
  // Pressing CONTINUE without a list must send nothing.
  expect(remote.requests(`POST ${API}/:id/items`)).toHaveLength(0);
  remote.restore(`GET ${API}/fetch/items`);
  await tap('RETRY');
  sees('CHARGER');
});

it('returns to the photos after a refused confirmation, and ends for a machine that is gone', async () => {
  await openAt('PosCancelActivationLoader');
  await happen('The pickup fails');
  await tap('OK');
  expect(topRouteName()).toBe('PosCancelUploadImages');
  // Takes the machine out of the store behind the flow's back, so the next confirmation concerns a
  // device that is gone.
  remote.world().device(DEVICES.cardMachine).storeId = null;
  await tap('CONTINUE');
  // A dead end closes the steps: only the landing and the error remain above the first route.
  expect(openRouteNames().slice(1)).toEqual(['PosLanding', 'ErrorModal']);
});

// Both start from the open countdown. After a failure the same button has become RETRY, hence the
// second press.
it.each([
  ['The pickup is recorded', ['CHECK STATUS'], 'PosCancelSuccess'],
  ['The pickup fails', ['CHECK STATUS', 'RETRY'], 'PosCancelPickupReason'],
])('after the wait has run out: %s', async (outcome, buttons, route) => {
  await openAt('PosCancelActivationLoader');
  // Ends the waiting confirmation without a result, which brings up the countdown screen.
  await settle(remote.endPolls);
  sees(/00:\d\d min/);
  await happen(outcome);
  await tap(...buttons);
  expect(topRouteName()).toBe(route);
});

// `before` is the screen that back leads to, where the agent must still be after the late answer.
it.each([
  ['PosCancelPickupReason', `POST ${API}/init`, 'PosCancelScanQR'],
  ['PosCancelDamageDegree', `POST ${API}/:id/damage/params`, 'PosCancelPickupReason'],
] as const)('drops the answer that comes after %s was left', async (route, request, before) => {
  await openAt(route);
  const flowId = PosDataStore.getInstance().getFlowId();
  const held = remote.hold(request);
  await road[route]();
  // Proves that the request was really on its way before back was pressed; otherwise the case
  // would show nothing.
  expect(remote.requests(request)).toHaveLength(1);
  await pressBack();
  await settle(() => held.answer());
  expect(topRouteName()).toBe(before);
  // The late answer must neither move the agent nor replace the stored flow id, and no code may be
  // sent to the merchant.
  expect(PosDataStore.getInstance().getFlowId()).toBe(flowId);
  expect(remote.requests(`${API}/:id/consent/init`)).toEqual([]);
});

it('takes no grades before their list has come, and stays put when that fails late', async () => {
  const held = remote.hold(`GET ${API}/damage/params`);
  await openAt('PosCancelDamageDegree');
  await tap('CONTINUE');
  expect(screen.queryByText('Damage details confirmation')).toBeNull();
  await pressBack();
  // The failure arrives after the screen was left, so it must not raise an error over the reasons.
  await settle(() => held.answer({ success: false }, 500));
  expect(topRouteName()).toBe('PosCancelPickupReason');
});

it('raises one service request, however often the code is submitted', async () => {
  await openAt('PosCancelVerifyNumber');
  const held = remote.hold(`POST ${API}/:id/service/request`);
  await typeMerchantCode('12345');
  // Submits twice while the service request is held, the moment at which a second press could
  // raise a duplicate.
  for (let presses = 0; presses < 2; presses++)
    await settle(() => fireEvent(screen.getByLabelText('OTP'), 'submitEditing'));
  await settle(() => held.answer());
  expect(remote.requests(`${API}/:id/consent/verify`)).toHaveLength(1);
  expect(remote.requests(`${API}/:id/service/request`)).toHaveLength(1);
});

it('confirms nothing without the photo categories', async () => {
  // Fails with status 200, so the step can't rely on the HTTP status to notice it.
  remote.fail(`GET ${API}/image/categories`, 200);
  await openAt('ErrorModal');
  await tap('OK', 'CONTINUE');
  expect(topRouteName()).toBe('PosCancelUploadImages');
  remote.restore(`GET ${API}/image/categories`);
  await tap('RETRY');
  await walkTo(road, 'PosCancelActivationLoader');
  // Checks only part of the body: other categories may be present, but the store front photo needs
  // a reference id that is not empty.
  expect(remote.lastRequest(`${API}/:id/confirm`)?.body).toMatchObject({
    merchantId: MERCHANTS.balaji,
    images: expect.arrayContaining([
      {
        imageCategory: 'STORE',
        images: [{ imageType: 'FRONT', imageReferenceId: expect.stringMatching(/./) }],
      },
    ]),
  });
});

it('scans again after the scanner was left without a code', async () => {
  await openAt('PosCancelScanQR');
  // Opens the scanner and leaves it without a code, which must not block the next scan.
  await tap('SCAN DEVICE QR');
  await pressBack();
  await walkTo(road, 'PosCancelPickupReason');
  expect(lastEvent('POS_DEVICE_QR_SCAN_RESOLUTION_SUCCESS')).toMatchObject({
    qrType: 'BOTTOM',
    posDeviceId: DEVICES.cardMachine,
  });
});

it('can be left when the status of the pickup stays open', async () => {
  await openAt('PosCancelActivationLoader');
  // `INITIATED` is neither completed nor failed, so the check leaves the countdown open.
  remote.answer(`POST ${API}/:id/status`, { success: true, data: { status: 'INITIATED' } });
  await settle(remote.endPolls);
  await tap('CHECK STATUS');
  await pressBackTwice();
  // The pickup may have gone through, so leaving comes with a warning and needs a confirmation.
  sees(/may already be done/);
  await tap('Yes, leave');
  expect(topRouteName()).not.toMatch(/PosCancel/);
});

it('keeps the first final status when two checks overlap', async () => {
  await openAt('PosCancelActivationLoader');
  // The first check is held and the second answers `ABORTED`. When the first then brings
  // `IN_PROGRESS`, which alone would lead to the success screen, the failure must stand.
  const first = remote.hold(`POST ${API}/:id/status`);
  await settle(remote.endPolls);
  remote.answer(`POST ${API}/:id/status`, { success: true, data: { status: 'ABORTED' } });
  await tap('CHECK STATUS');
  await settle(() => first.answer({ success: true, data: { status: 'IN_PROGRESS' } }));
  expect(topRouteName()).toBe('PosCancelStatusCheck');
  sees('Reverse Pickup could not be completed');
});
