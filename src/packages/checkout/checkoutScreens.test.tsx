/*
 * Drives whole checkouts through rendered screens, with `remote` playing the server, the phone's
 * payment module and the back key. A test first arranges the answers it needs, then calls `start`,
 * presses its way through by the visible texts, and at the end checks the open routes, the
 * recorded requests or the host's callbacks. The order matters, because a checkout sends its first
 * requests while `start` is still running. The host callbacks are shared by the tests and cleared
 * before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { startSampleCheckout } from '../../../dev/web/sampleCheckout';
import { openRouteNames, renderScreen, START } from '../../../test/renderScreen';
import { letTimePass } from '../../../test/steps';
import { isIOS } from '../../host/platform';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { ROUTE_KEYS } from '../shared/ROUTE_KEYS';
import type { PaymentSupport } from './shared/checkoutHost';
import { getIOSMandateIntent } from './upiApps';

const ORDER = 'POST apis/cadra/v3/checkout/product/fulfilment/init';
const POLL = 'POST apis/cadra/v1/checkout/referenceId/:id/poll/init';
const STATUS_PATH = 'POST apis/cadra/v3/checkout/product/fulfilment/status/:id';

const host = {
  statusCallback: jest.fn(),
  paymentSuccessCallback: jest.fn(),
  paymentFailCallback: jest.fn(),
  logEvent: jest.fn(),
};
/**
 * A host that can't use the native bridge. It names its own return address instead, which the
 * order request has to carry as `redirectUrl`.
 */
const withoutBridge = {
  getPaymentRedirectUrls: () => ({ redirectUrl: 'back' }),
  isPaymentBridgeSupported: () => false,
};

/**
 * The `void` drops the event's result, so a promise it returns isn't awaited. A held or slow
 * request therefore can't block the test, while `act` still applies the state changes made so far.
 */
const happen = (event: () => unknown) => act(async () => void event());
/** Does not wait for the request that the press starts. */
const press = (text: string) => happen(() => fireEvent.press(screen.getByText(text)));

/**
 * With a single option the checkout goes straight to that option's step, so such tests press no
 * PROCEED TO PAY. The time that passes at the end lets the first screens open and their requests
 * be answered.
 */
const start = async (options: string[], paymentSupportHandler?: PaymentSupport) => {
  await renderScreen({ route: START });
  await act(() => startSampleCheckout(options, { ...host, paymentSupportHandler }));
  await letTimePass(200);
};

// The callbacks live as long as the file does, so without the clearing a count such as
// `toHaveBeenCalledTimes(0)` would include calls from earlier tests.
beforeEach(() => {
  jest.useFakeTimers();
  for (const callback of Object.values(host)) callback.mockClear();
});
afterEach(() => jest.useRealTimers());

it('orders with the chosen option, launches the chosen app once and reports the outcome', async () => {
  const apps = [
    { packageName: 'one', applicationName: 'One' },
    { packageName: 'two', applicationName: 'Two', version: 7 },
  ];
  // The module answers with JSON text, not with a list. Only the second app has a version, which
  // shows below that the chosen app's fields are passed on whole.
  remote.answerCall('PaymentModule.getAllSupportedUpiList', async () => JSON.stringify(apps));
  await start(['B2B_PG_SDK', 'UNHEARD_OF', 'MANDATE']);
  await press('PROCEED TO PAY');
  // Nothing is chosen yet, so the button is disabled and the press must not order.
  expect(remote.requests(ORDER)).toEqual([]);

  await press('Pay using UPI Autopay');
  await press('PROCEED TO PAY');
  await letTimePass(200);
  expect(remote.requests(ORDER).map(({ body }) => body)).toMatchObject([
    {
      vandrelReferenceId: 'PLAN_MONTHLY',
      instrumentType: 'MANDATE',
      paymentType: 'PRE_PAYMENT',
      entity: { type: 'MERCHANT' },
    },
  ]);
  expect(openRouteNames()).toEqual([START, ROUTE_KEYS.upiMandateWorkflow]);

  await press('Two');
  await press('Pay ₹1');
  // The sheet swallows the back key, so it must still be verifying after this press.
  await happen(remote.pressBack);
  expect(screen.getByText('Verifying Payment')).toBeTruthy();
  const launches = remote.calls('PaymentModule.onUpiPaymentClick').map(([json]) => JSON.parse(String(json)));
  // Comparing the whole list also proves that there was one launch, and that it went to the second
  // app although the first is preselected.
  expect(launches).toEqual([{ ...apps[1], mandateIntent: expect.stringMatching(/^upi:\/\/mandate/) }]);

  await happen(() => remote.happen('The payment fails'));
  expect(openRouteNames()).toEqual([START]);
  expect(host.statusCallback.mock.calls).toMatchObject([
    [{ fulfilmentStatus: 'FAILED', paymentStatus: 'FAILED' }],
  ]);
});

/**
 * The connection is back at once, so only the running wait is lost and the status screen can send
 * its own request.
 */
const breakOff = () => {
  remote.setOnline(false);
  remote.setOnline(true);
};

it.each([
  ['runs out', remote.endPolls],
  ['breaks off', breakOff],
])(
  'asks for the status when the wait %s, again on Retry, and calls an unpaid order pending',
  async (_end, end) => {
    await start(['MANDATE']);
    await press('Pay ₹1');
    // This has to be in place before the wait ends, because the status screen asks as soon as it
    // opens. The failure keeps that screen open for the Retry below.
    remote.fail(STATUS_PATH);
    await happen(end);
    expect(openRouteNames()).toEqual([START, ROUTE_KEYS.fulfilmentStatus]);

    remote.restore(STATUS_PATH);
    await press('Retry');
    expect(openRouteNames()).toEqual([START]);
    expect(host.statusCallback.mock.calls).toMatchObject([
      [{ fulfilmentStatus: 'PENDING', paymentStatus: 'PENDING' }],
    ]);
  },
);

it('shows the alert after a refused wait, and tells the host no status', async () => {
  // 400 lies below `INTERNAL_SERVER_ERROR`, so the sheet's `handleError` chooses the alert and not
  // the status screen.
  remote.fail(POLL, 400);
  await start(['MANDATE']);
  await press('Pay ₹1');
  expect(openRouteNames()).toEqual([START, ROUTE_KEYS.alert]);
  await press('GOT IT');
  expect(openRouteNames()).toEqual([START]);
  expect(host.statusCallback).not.toHaveBeenCalled();
});

it('waits for nothing once the sheet was closed during the launch', async () => {
  // Does nothing until the launch is called, which replaces it with the resolver. The test can
  // then end the launch after the sheet has closed.
  let launched = () => {};
  remote.answerCall(
    'PaymentModule.onUpiPaymentClick',
    () =>
      new Promise<void>((resolve) => {
        launched = resolve;
      }),
  );
  await start(['MANDATE']);
  await press('Pay ₹1');
  await happen(() => fireEvent.press(screen.getByLabelText('Close')));
  // The launch ends well but too late: `pay` finds its screen closed and returns before the poll
  // request.
  await happen(launched);
  expect(remote.requests(POLL)).toEqual([]);
  expect(openRouteNames()).toEqual([START]);
});

// Each row gives the result of the kit's flow, then how often the host should hear of a success
// and of a failure. A flow that resolves counts as paid, one that rejects as failed.
it.each([
  [async () => {}, 1, 0],
  [() => Promise.reject(new Error('declined')), 0, 1],
])("hands the payment kit's outcome to the host (%#)", async (checkoutFlow, paid, failed) => {
  remote.answerCall('PaymentModule.startCheckoutFlow', checkoutFlow);
  await start(['B2B_PG_SDK']);
  expect(openRouteNames()).toEqual([START]);
  expect(host.paymentSuccessCallback).toHaveBeenCalledTimes(paid);
  expect(host.paymentFailCallback).toHaveBeenCalledTimes(failed);
});

it('opens the web page through the bridge, also for a host that only names its instrument types', async () => {
  // The list stands where a handler object could be. It can't say whether the bridge is supported,
  // and the bridge is used all the same.
  await start(['B2B_PG_DIRECT'], ['DYNAMIC_QR']);
  expect(remote.calls('PaymentModule.startWebCheckoutFlow')).toEqual([
    [expect.stringContaining('https://pay.')],
  ]);
});

it('without the bridge opens the page by a link into the business app', async () => {
  remote.answer(ORDER, { data: { redirectUrl: 'https://p/?a=1' } });
  await start(['B2B_PG_DIRECT'], withoutBridge);
  // Off iOS the address is encoded twice: the colon becomes %3A, and then its percent sign becomes
  // %25, which gives %253A. On iOS it goes into the link as it is.
  const url = isIOS ? 'https://p/?a=1' : 'https%253A%252F%252Fp%252F%253Fa%253D1';
  expect(remote.openedUrls()).toEqual([`zorvane-business://web?url=${url}&isExternal=1&isCustomTab=1`]);
  expect(remote.lastRequest(ORDER)?.body).toMatchObject({ redirectUrl: 'back' });
  expect(host.logEvent).toHaveBeenLastCalledWith('COLLECTION_FRAMEWORK_B2B_PG_LOADED', {
    paymentOption: 'B2B_PG_DIRECT',
    paymentBridgeSupported: false,
    productType: 'sample',
  });
});

it.each<{ name: string; options: string[]; arrange?: () => void; support?: PaymentSupport }>([
  { name: 'no option', options: [] },
  { name: 'a settlement', options: ['SETTLEMENT'] },
  { name: 'a refused order', options: ['MANDATE'], arrange: () => remote.answer(ORDER, { success: false }) },
  {
    name: 'an amount of 0',
    options: ['MANDATE'],
    // The order does bring an intent link, so the amount of 0 alone has to lead to the error.
    arrange: () => remote.answer(ORDER, { data: { intentUrl: 'upi://x', pennyAuthAmount: 0 } }),
  },
  {
    name: 'no UPI app',
    options: ['MANDATE'],
    arrange: () => remote.answerCall('PaymentModule.getAllSupportedUpiList', async () => '[]'),
  },
  {
    name: 'a kit that does not start',
    options: ['B2B_PG_SDK'],
    // The start-up resolves with false and doesn't reject, so the answer itself has to be checked.
    arrange: () => remote.answerCall('PaymentModule.initSdk', async () => false),
  },
  { name: 'a kit without the bridge', options: ['B2B_PG_SDK'], support: withoutBridge },
])('$name ends in the error view', async ({ options, arrange, support }) => {
  // Must run before `start`, which already sends the order that most of these rows prepare for.
  arrange?.();
  await start(options, support);
  expect(screen.getByText('Something went wrong!')).toBeTruthy();
  expect(remote.calls('PaymentModule.startCheckoutFlow')).toEqual([]);
  await press('DISMISS');
  expect(openRouteNames()).toEqual([START]);
});

it('starts no payment and closes nothing when the order answers after the agent has left', async () => {
  const order = remote.hold(ORDER);
  await start(['B2B_PG_SDK']);
  await happen(NavigationHelper.goBack);
  // Puts another screen on top. A late `pop` would take that one, and the route list below would
  // be one START shorter.
  await happen(() => NavigationHelper.push(START));
  await happen(() => order.answer());
  await letTimePass(200);
  expect(openRouteNames()).toEqual([START, START]);
  expect(remote.calls('PaymentModule.initSdk')).toEqual([]);
});

it.each([
  ['GPAY', 'gpay://upi/m?u=upi://'],
  ['ZORVANE', 'zqe://m?u=upi://'],
  ['other', 'upi://m?u=upi://'],
])('on iOS %s gets %s', (app, intent) => {
  expect(getIOSMandateIntent('upi://m?u=upi://', app)).toBe(intent);
});
