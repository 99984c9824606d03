/*
 * Walks through the card machine sale on rendered screens against a simulated service, and checks
 * the requests, events and moves that result. The `road` table holds the steps that complete each
 * screen, and `walkTo` follows it to the screen where a test begins. From there a test bends the
 * service through `remote`, by failing, holding or losing answers, or lets something occur in the
 * simulated world with `happen`. Each test starts with fake timers and emptied stores, so waits
 * pass on demand and no sale carries over.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import {
  closeSheet,
  happen,
  lastEvent,
  scanWith,
  sees,
  typeMerchantCode,
  walkTo,
} from '../../../../test/deviceFlow';
import { expectSetupFee } from '../../../../test/deviceRoad';
import { lastMoves, refusedEvents, trackMoves } from '../../../../test/events';
import { enterPasscode } from '../../../../test/onboarding';
import { openRouteNames, openRoutes, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRouteName } from '../../../../test/steps';
import { DateTimePickerModal } from '../../../components/pickers/DateTimePickerModal';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AppStore } from '../../../store/AppStore';
import { emptyAgentStores } from '../../../utils/agentStore';
import { PosDataStore } from '../core/PosDataStore';

const API = 'apis/meridel/v2/device/edc/flow/registration';
const ORDER = `POST ${API}/:id/service/request`;
const STATES = 'GET apis/tms/v1/address/:merchantId/:storeId';
/**
 * Params of a sale opened from a task. The task instance id comes back in the init request as the
 * entry point's `taskId`.
 */
const TASK = {
  sourceScreen: 'TaskSteps',
  merchantId: MERCHANTS.chai,
  storeId: STORES.chai,
  taskInstanceId: 'TI1',
};

/**
 * Types the first three letters, such as "Ben" for "Bengaluru", and then taps the full name, so
 * the search has to list it.
 */
async function search(field: string, name: string): Promise<void> {
  await tap(`Select ${field}`);
  await settle(() => fireEvent.changeText(screen.getByLabelText(`Search ${field}`), name.slice(0, 3)));
  await tap(name);
}

/**
 * The state is not picked here, although the init request carries one.
 */
async function chooseLocation(): Promise<void> {
  await tap('Select District', 'Bengaluru Urban', 'DONE');
  await search('City', 'Bengaluru');
  await search('Locality', 'Koramangala');
}

/**
 * Keyed by route name. A new screen in the sale needs an entry here, or walks cannot get past it.
 */
const road = {
  PosLanding: () => tap('GET STARTED'),
  PosScanStoreQR: () => scanWith('SCAN', 'Store without a device'),
  PosPlanDetails: () => tap('Choose Rental Plan', '1 Month', 'SAVE PLAN', 'CONTINUE'),
  PosAddressDetails: async () => {
    await chooseLocation();
    await tap('SAVE LOCATION');
  },
  PosChargeSlip: () => tap('Display Name', 'CONTINUE'),
  // The checkbox accepts the terms; without it the code is not submitted.
  PosVerifyNumber: async () => {
    await typeMerchantCode('12345');
    fireEvent.press(screen.getByRole('checkbox'));
    await tap('CONTINUE');
  },
  // Presses back before time moves on, so each walk through this page also tries the back button
  // on it.
  PosOtpSuccess: async () => {
    await pressBack();
    await settle();
  },
  PosCreateOrderLoader: () => settle(),
};

/**
 * Params are given to the landing page alone; later screens get theirs from the flow itself.
 * `START` lies beneath, which gives the flow a screen to return to.
 */
async function openAt(route: string, params?: object): Promise<void> {
  await renderScreen({ route: 'PosLanding', params, beneath: [START] });
  await walkTo(road, route);
}

/**
 * Two seconds is the delay before the fee step's first payment request. Under fake timers that
 * request would not go out unless the time is moved on.
 */
async function walkToTheFee(): Promise<void> {
  await walkTo(road, 'PosSetupFeesInit');
  await letTimePass(2000);
  await settle();
}

async function openAtTheFee(params?: object): Promise<void> {
  await openAt('PosLanding', params);
  await walkToTheFee();
}

// The first walk loads a dozen screens.
jest.setTimeout(120000);

// The data stores are singletons, so a merchant or registration id from one test would otherwise
// show up in the next.
beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

it('registers the choices under the task, takes the fee and leaves the flow', async () => {
  await trackMoves();
  await openAtTheFee(TASK);
  // The terminal id may be any text that is not empty; the other values must match exactly. The
  // chosen "Display Name" appears as `DISPLAY_NAME`, and the plan's vendor and suggestion id have
  // come through all the steps between.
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
  await happen('The merchant pays');
  // Back must not leave the payment success page, which then moves on by itself.
  await pressBack();
  sees('Payment Successful');
  await settle();
  sees('Your order is placed.');
  expect(lastMoves(3)).toEqual([
    'routePush PosSetupFeesInit',
    'navigate PosPaymentSuccess',
    'navigate PosSuccess',
  ]);
  // The last page stays for three seconds before it returns to the landing page and reports the
  // completed order.
  await letTimePass(3000);
  expect(topRouteName()).toBe('PosLanding');
  expect(lastEvent('POS_ORDER_PLACEMENT_COMPLETED')).toMatchObject({ MID: MERCHANTS.chai, SID: STORES.chai });
  expect(remote.requests(`${API}/:id/service/request`)).toHaveLength(1);
});

// The first amount is the list price and the second the fee, the same ₹1499 that the payment step
// requests.
it('shows the setup fee that the merchant will pay beside the list price', async () => {
  await openAt('PosPlanDetails');
  await tap('Choose Rental Plan', '1 Month', 'SAVE PLAN');
  expectSetupFee('₹1999', '₹1499');
});

// `refresh` belongs to the routing. If it leaked into an event, the event would be refused, so the
// list of refused events has to stay empty.
it('keeps the routing’s own params out of the first events', async () => {
  await openAt('PosPlanDetails', { ...TASK, refresh: 'R1' });
  expect(lastEvent('POS_START_NEW_DEPLOYMENT')).toMatchObject(TASK);
  expect(lastEvent('POS_STOREQR_SCAN_CLICKED')).toMatchObject(TASK);
  expect(refusedEvents()).toEqual([]);
});

it('keeps the landing page when sales are closed', async () => {
  await deliverSettings('Card machine sales are closed');
  await openAt('PosLanding');
  await tap('GET STARTED');
  sees(/We are discontinuing support/);
  // The message must appear in place of the scan, so the scan route may not be open behind it
  // either.
  expect(openRouteNames()).not.toContain('PosScanStoreQR');
});

// Opening the pickup and coming back must not lose the task's params, since the check of the
// scanned store against the task depends on them.
it('refuses another store than the task’s, also after a look at the pickup', async () => {
  await deliverSettings();
  await openAt('PosLanding', TASK);
  await tap('Pick up');
  await pressBack();
  await tap('GET STARTED');
  await scanWith('SCAN', 'Store with a speaker');
  sees(/not related to the task/);
});

it('asks for a missing date of birth until it is captured', async () => {
  await trackMoves();
  await openAt('PosScanStoreQR');
  await scanWith('SCAN', 'Store with two speakers');
  await tap('Add PAN Details');
  // Looking at the PAN step and going back captures nothing, so the scan still asks for the
  // details.
  await pressBack();
  await tap('Add PAN Details');
  expect(screen.getByDisplayValue('ABCxxxxx4F')).toBeTruthy();
  // The picked date is sent as milliseconds in a string, here "5000".
  await settle(() => screen.UNSAFE_getByType(DateTimePickerModal).props.onConfirm(new Date(5000)));
  await tap('PROCEED');
  expect(remote.lastRequest('apis/merchant-onboarding/v1/capture/pan/dob/:id')?.body).toMatchObject({
    dateOfBirth: '5000',
  });
  // The PAN step has to be gone from the stack, so that back from the plan leads to the scan.
  expect(openRouteNames().slice(-2)).toEqual(['PosScanStoreQR', 'PosPlanDetails']);
  expect(lastMoves(2)).toEqual(['goNavBack', 'routePush PosPlanDetails']);
});

it('forgets the last merchant’s details at the next scan', async () => {
  await openAt('PosPlanDetails');
  expect(PosDataStore.getInstance().getPosMerchantDetails()).toMatchObject({ merchantId: MERCHANTS.chai });
  await pressBack();
  // This scan finds no merchant, so any details left in the store could only be those of the
  // previous one.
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
  await enterPasscode();
  // Changes the address in the simulated service, as the edit would, while the edit screens are
  // still open.
  remote.world().store(STORES.chai).address.pinCode = '560034';
  // Goes back until the address step is on top, with a limit of three presses so that a wrong
  // stack fails the test and does not loop forever.
  for (let presses = 0; presses < 3 && topRouteName() !== 'PosAddressDetails'; presses++) await pressBack();
  sees('560034');
  // The locality was chosen under the old PIN code and must not survive the new one.
  expect(screen.queryByText('Koramangala')).toBeNull();
});

// Both requests have to fail for this error; closing it must leave the address step, which has
// nothing to show.
it('goes one step back when both address requests fail', async () => {
  remote.fail(STATES, 500);
  remote.fail('GET apis/merchant-onboarding/v2/fos-app/service/merchants/:id/store/:store', 500);
  await openAt('ErrorModal');
  await tap('OK');
  expect(topRouteName()).toBe('PosPlanDetails');
});

it('begins again at the store scan when the session has expired', async () => {
  await trackMoves();
  await openAt('PosVerifyNumber');
  // The session ends after consent has been requested, so the expiry surfaces in a later request
  // on the walk.
  await happen('The device flow expires');
  await walkTo(road, 'ErrorModal');
  // The second route from the top is the one beneath the error, where the agent lands after
  // closing it.
  expect(openRouteNames().at(-2)).toBe('PosScanStoreQR');
  expect(lastMoves(2)).toEqual(['navigate PosScanStoreQR', 'routePush ErrorModal']);
});

it('offers a retry for a payment without a code', async () => {
  // The answer counts as successful but holds no intent, so `initPayment` resolves to an empty
  // string and the step shows its retry button.
  remote.answer(`POST ${API}/:id/payment/init`, { success: true, data: {} });
  await openAtTheFee();
  remote.restore(`POST ${API}/:id/payment/init`);
  await tap('RETRY');
  expect(screen.getByLabelText('Payment QR code')).toBeTruthy();
});

it('lets a failed payment be tried again, and tells of a sale that was paid after it was given up', async () => {
  await trackMoves();
  await openAtTheFee();
  await happen('The payment fails');
  expect(lastMoves(1)).toEqual(['navigate ErrorModal']);
  await tap('Try Payment Again');
  expect(remote.requests(`${API}/:id/payment/init`)).toHaveLength(2);
  await pressBack();
  await tap('Yes, cancel');
  // Taken before the next scan starts another sale; the late payment must be reported under this
  // id.
  const registrationId = PosDataStore.getInstance().getFlowId();
  await scanWith('SCAN', 'Store with a speaker');
  await happen('The merchant pays');
  // The agent is already in the next sale, so the late payment shows a toast and leaves the open
  // screen alone.
  expect(topRouteName()).toBe('PosPlanDetails');
  expect(remote.toasts()).toContain('Your order is placed.');
  expect(lastEvent('POS_SETUPFEES_PAYMENT_SUCCESSFUL')).toMatchObject({
    MID: MERCHANTS.chai,
    registrationId,
  });
});

// In the first case the order exists although its answer was lost, so the fee step gets a code at
// once and one order request is enough. In the second no order exists, the first payment request
// brings no code, and the retry sends the second order request.
it.each([
  ['reached the service', () => remote.loseAnswer(ORDER), 1],
  ['never reached it', () => remote.failEmpty(ORDER, 781), 2],
])('places one order after a request without an answer that %s', async (_case, breakOff, requests) => {
  await openAt('PosVerifyNumber');
  breakOff();
  await walkToTheFee();
  if (requests > 1) {
    remote.restore(ORDER);
    await tap('RETRY');
  }
  expect(screen.getByLabelText('Payment QR code')).toBeTruthy();
  expect(remote.requests(ORDER)).toHaveLength(requests);
  // Neither case may open another registration, since that could lead to a second order.
  expect(remote.requests(`POST ${API}/init`)).toHaveLength(1);
});

// A paid order needs one press to reach the success page. A failed one needs two: the first
// fetches the failed status, the second uses the button that now leads back to the plan.
it.each([
  ['The merchant pays', ['CHECK STATUS'], 'PosPaymentSuccess'],
  ['The payment fails', ['CHECK STATUS', 'RETRY'], 'PosPlanDetails'],
])('after the wait has run out: %s', async (outcome, buttons, route) => {
  await openAtTheFee();
  await settle(remote.endPolls);
  await pressBack();
  await tap('CHECK STATUS');
  sees(/00:\d\d min/);
  await happen(outcome);
  await tap(...buttons);
  expect(topRouteName()).toBe(route);
});

// In both cases the wait ends without telling whether the merchant has paid, so leaving must bring
// up the warning about a possible payment.
it.each([
  ['runs out', 779, ''],
  ['ends with the session', 400, 'SESSION_EXPIRED'],
])('tells nobody to start over whose merchant may have paid: the wait %s', async (_how, status, code) => {
  remote.fail(`POST ${API}/:id/fulfillment/poll/init`, status, code);
  await openAtTheFee();
  expect(topRouteName()).toBe('PosStatusCheck');
  await pressBack();
  await pressBack();
  sees(/may already have paid. If you leave/);
});

// No code has been shown, so nobody can have paid. The question on back therefore speaks of
// starting from the beginning, not of a possible payment, and declining it leaves the retry
// usable.
it('asks for a code as long as none has shown, and calls nothing paid', async () => {
  remote.fail(`POST ${API}/:id/payment/init`, 500);
  await openAtTheFee();
  await closeSheet();
  await tap('RETRY');
  await closeSheet();
  await pressBack();
  sees(/start the deployment from the beginning/);
  await tap("No, don't cancel");
  remote.restore(`POST ${API}/:id/payment/init`);
  await tap('RETRY');
  expect(screen.getByLabelText('Payment QR code')).toBeTruthy();
});

// Declining to cancel returns to the fee step with its code still shown, so the button there
// checks the status and finds the failed order.
it('lets the status be checked when a failed payment is neither repeated nor given up', async () => {
  await openAtTheFee();
  await happen('The payment fails');
  expect(lastEvent('POS_SETUPFEES_PAYMENT_FAILED')).toMatchObject({
    registrationId: PosDataStore.getInstance().getFlowId(),
    flowIdentifier: PosDataStore.getInstance().getMappingFlowIdentifier(),
    errorMsg: expect.stringMatching(/./),
  });
  await tap('Cancel deployment', "No, don't cancel", 'CHECK STATUS');
  sees('POS Device Activation could not be completed');
});

it('takes the code from the keyboard only with the terms ticked, and only once', async () => {
  const submit = () => settle(() => fireEvent(screen.getByLabelText('OTP'), 'submitEditing'));
  await openAt('PosVerifyNumber');
  // Holding the answer keeps the first request open while the code is submitted again. Were it
  // answered at once, the screen would have moved on and the second submit would prove nothing.
  remote.hold(`POST ${API}/:id/consent/verify`);
  await typeMerchantCode('12345');
  await submit();
  expect(remote.requests(`${API}/:id/consent/verify`)).toHaveLength(0);
  fireEvent.press(screen.getByRole('checkbox'));
  await submit();
  await submit();
  expect(remote.requests(`${API}/:id/consent/verify`)).toHaveLength(1);
});

// The answer is released only after the agent has gone back. It must then store no registration id
// and request no consent.
it('sends the merchant no code for a registration that opens after its step was left', async () => {
  await openAt('PosChargeSlip');
  const held = remote.hold(`POST ${API}/init`);
  await tap('CONTINUE');
  await pressBack();
  await settle(() => held.answer());
  expect(topRouteName()).toBe('PosAddressDetails');
  expect(PosDataStore.getInstance().getFlowId()).toBe('');
  expect(remote.requests(`${API}/:id/consent/init`)).toEqual([]);
});

it('reports a refused PAN capture without its data, and wants the date again', async () => {
  const CAPTURE = 'POST apis/merchant-onboarding/v1/capture/pan/dob/:id';
  remote.fail(CAPTURE, 400);
  await openAt('PosScanStoreQR');
  await scanWith('SCAN', 'Store with two speakers');
  await tap('Add PAN Details');
  const pickDate = () =>
    settle(() => screen.UNSAFE_getByType(DateTimePickerModal).props.onConfirm(new Date(5000)));
  await pickDate();
  // The second press on PROCEED sends nothing, because the refusal has discarded the date; the
  // count of one request below shows it.
  await tap('PROCEED', 'RETRY', 'PROCEED');
  expect(remote.requests(CAPTURE)).toHaveLength(1);
  expect(remote.events('API_FAILURE_ERROR')).toHaveLength(1);
  // Searches all events as text, so the PAN or the personal field names would be found at any
  // depth.
  expect(JSON.stringify(remote.events())).not.toMatch(/ABCDE1234F|merchantPanName|dateOfBirth/);
  await pickDate();
  await tap('PROCEED', 'CLOSE');
  expect(topRouteName()).toBe('PosLanding');
});

// The position goes out in the validating request, and the vendor it returns is the one used for
// the plans. The plain vendor lookup must not be called as well.
it('has the vendor validate the agent’s position, where the settings ask for that', async () => {
  await deliverSettings('A card machine’s vendor checks the position');
  remote.moveTo(12.9, 77.6);
  await openAt('PosAddressDetails');
  expect(remote.lastRequest('apis/tms/v2/onboarding/zub/merchant/:id/:store/validate')?.body).toEqual({
    integrationMode: 'STANDALONE',
    agentSaleCoordinate: { latitude: 12.9, longitude: 77.6 },
    merchantId: MERCHANTS.chai,
    storeId: STORES.chai,
    sourceType: 'AGENT_ASSISTED',
  });
  expect(remote.lastRequest(`${API}/plans`)?.query).toMatchObject({ vendor: 'COBREL' });
  expect(remote.requests('apis/tms/v1/selection/onboarding/:id/:store')).toEqual([]);
});

// The question opened by back would be out of date once the payment has failed, so the error sheet
// has to replace it and its retry must work.
it('takes back the question whether to cancel once the payment has failed', async () => {
  await openAtTheFee();
  await pressBack();
  sees('Yes, cancel');
  await happen('The payment fails');
  expect(screen.queryByText('Yes, cancel')).toBeNull();
  await tap('Try Payment Again');
  expect(topRouteName()).toBe('PosSetupFeesInit');
});

it('edits the second sale’s merchant after an edit in the first', async () => {
  await openAt('PosAddressDetails');
  await tap('EDIT');
  // Jumps to the scan with the edit of the first sale still open, so that its data is there to be
  // mixed up.
  await settle(() => NavigationHelper.navigate('PosScanStoreQR'));
  await scanWith('SCAN', 'Store with a speaker');
  await walkTo(road, 'PosAddressDetails');
  // Marks where the second edit begins; only requests after this point are searched for the first
  // merchant's id.
  const before = remote.requests().length;
  await tap('EDIT');
  const sent = JSON.stringify(remote.requests().slice(before));
  expect(sent).toContain(STORES.lakshmi);
  expect(sent).not.toContain(MERCHANTS.chai);
  expect(AppStore.getState().currentMerchantDetails.merchantId).toBe(MERCHANTS.lakshmi);
});
