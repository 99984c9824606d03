/*
 * Drives the app through device flows such as sales, deployments, replacements and pickups,
 * interrupts them with pushes, and checks what becomes of the covered flow. Moves are functions
 * that act only when called; a lead-in brings the app to a state, further moves interrupt it, and
 * the assertions read the open routes, the toasts, the events and the requests recorded by the
 * remote control. A look at another page must leave the covered flow's ids and token alone, while
 * starting another flow closes it, unless money or a device has changed hands. Stack, session
 * token and simulated backend are shared, so the order of moves matters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DEVICES } from '../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { happens, opens, scans, taps, types } from '../../test/badDays/moves';
import { inTurn, type Move, moveOf, type Step } from '../../test/badDays/Road';
import {
  choosesSim,
  DEPLOYMENT_CONSENT,
  DEPLOYMENT_DEVICE,
  FULFILMENT,
  REPLACEMENT_OLD_DEVICE,
  scansWith,
  typesCode,
  waits,
} from '../../test/badDays/speakerRoads';
import { dismissMessage, leaveForDashboard, walk } from '../../test/badDays/walk';
import { happen, lastEvent, sees } from '../../test/deviceFlow';
import { enterPasscode } from '../../test/onboarding';
import { openRouteNames } from '../../test/renderScreen';
import { pressBack, settle, topRoute, topRouteName } from '../../test/steps';
import { webPage } from '../../test/webPage';
import { ROUTERS } from '../constants/ROUTERS';
import { RssiWarningTexts } from '../devices/shared/login/RSSIWarningPopUp';
import { NO_PAYMENT_BTN } from '../devices/speaker/shared/constants/SbServiceTexts';
import { NetworkBridge } from '../net/NetworkBridge';
import { payloadBuilder } from '../routing/payloadBuilder';
import { getObjectValue } from '../utils/object';

jest.setTimeout(60_000);

// Some tests wait 120,000 ms, twice the time limit above, so they can only finish on a simulated
// clock.
beforeEach(() => jest.useFakeTimers());

/**
 * Passes an empty list of steps, so the walk consists of the lead-in alone and the test takes over
 * from there. Tests that need switches call walk directly.
 */
const start = (...leadIn: Move[]) => walk({ leadIn, steps: [], success: '' }, 0);
/**
 * Returns a move instead of pushing at once, so that a push can stand in a table or between other
 * moves and happens only when its turn comes.
 */
const pushes = (key: string, params?: object) => () => settle(() => remote.push({ key, params }));
/**
 * Drops the bottom route, so the expected lists name just the screens that the test has opened.
 */
const aboveDashboard = () => openRouteNames().slice(1);

/**
 * Searches for the task when the move runs, not when the table of cases is built, because the
 * simulated world is read at that moment. A description that matches no task leads to a push with
 * an undefined id.
 */
const pushesTask = (description: string) => () => {
  const task = remote.world().tasks.find((sample) => sample.description === description);
  return pushes(ROUTERS.TaskSteps, { taskInstanceId: task?.taskInstanceId })();
};

/**
 * Compared as a whole text. Where a test expects the toast list to equal this one entry, a second
 * notice or another toast fails it too.
 */
const ENDED = 'The unfinished device flow was closed, because another one has started';

/**
 * Parameters of a flow that was opened from a task. The made-up ids, such as OWN and OTHER, show
 * later in a request body whose task was used, and the shop shows whose store was used.
 */
const taskOf = (shop: 'chai' | 'lakshmi' | 'noor', taskInstanceId: string) => ({
  sourceScreen: ROUTERS.TaskSteps,
  merchantId: MERCHANTS[shop],
  storeId: STORES[shop],
  taskInstanceId,
});

/**
 * Joins steps and ready moves into one move that runs them in order, so shared roads can be
 * embedded in a longer sequence.
 */
const takes = (...steps: Step[]): Move => inTurn(...steps.map(moveOf));
/**
 * Gives the whole list of matching requests. Comparing it with an array of one entry therefore
 * also proves that the request went out just once.
 */
const sent = (path: RegExp) => remote.requests().filter((request) => path.test(request.path));
const scansPlacedSpeaker = scansWith('SCAN DEVICE QR', 'Speaker in a store, top');

/** Every payload that opens a device flow's first page or a landing page. */
const FIRST_PAGES = [
  ROUTERS.SbMapping,
  ROUTERS.SbBenefits,
  ROUTERS.SbScanStoreQR,
  ROUTERS.SbServiceScanQR,
  ROUTERS.SbReversePickup,
  ROUTERS.SbDuesCollection,
  ROUTERS.SbSimReplacement,
  ROUTERS.SbReplacement,
  ROUTERS.SbOrderDetails,
  ROUTERS.PosLanding,
  ROUTERS.PosCancelScanQR,
];

/**
 * Opens a page with the ids of another merchant, task and device, then goes back without starting
 * anything there. It checks by itself that the screens beneath survive both the push and the
 * return, so callers need only check ids, tokens and requests.
 */
const looksAt =
  (key: string): Move =>
  async () => {
    const before = aboveDashboard();
    await pushes(key, { ...taskOf('noor', 'OTHER'), deviceId: DEVICES.secondOfTwoSpeakers, SKU: 'TQ_2_0' })();
    // Compares only as many routes as were open before, since the push may add screens on top.
    // With two routes open before and three after, the first two must be unchanged. The key stands
    // on both sides merely to name the page when the comparison fails.
    expect([key, ...aboveDashboard().slice(0, before.length)]).toEqual([key, ...before]);
    // Goes back until the former depth is reached, at most three times. Checking the depth before
    // each press matters: one press too many would leave a step of the covered flow, and a push
    // that opened nothing needs no press.
    for (let left = 3; left > 0 && aboveDashboard().length > before.length; left--) await pressBack();
    expect([key, ...aboveDashboard()]).toEqual([key, ...before]);
  };

const sale = [taps(/^POS\s+Device$/, 'GET STARTED', 'SCAN'), scans('Store without a device')];
/**
 * Continues where the sale's store scan ends and runs through plan, address and code up to the
 * consent. The checkbox is found by its role, unlike the buttons, which are found by their text.
 */
const agreesToSale = [
  taps('Choose Rental Plan', '1 Month', 'SAVE PLAN', 'CONTINUE'),
  taps('Select District', 'Bengaluru Urban', 'DONE', 'Select City'),
  types('Search City', 'Ben'),
  taps('Bengaluru', 'Select Locality'),
  types('Search Locality', 'Kor'),
  taps('Koramangala', 'SAVE LOCATION', 'Display Name', 'CONTINUE'),
  typesCode,
  () => settle(() => fireEvent.press(screen.getByRole('checkbox'))),
  taps('CONTINUE'),
];

describe('a device flow that a push has covered', () => {
  const deployment = [taps('Tonquil', 'START NOW', 'CONTINUE', 'SCAN'), scans('Store without a device')];

  // The columns are the case name, the flow that gets covered, the moves that start another one,
  // and the routes that must remain. In the first case the deployment's landing page stays at the
  // bottom and its later steps are gone, while the SIM replacement stands directly above.
  it.each<[string, Move[], Move[], string[]]>([
    [
      'the pushed page',
      deployment,
      [pushes(ROUTERS.SbSimReplacement), scansPlacedSpeaker],
      [ROUTERS.SbMapping, ROUTERS.SbSimReplacement, ROUTERS.SbSimReplDetails],
    ],
    [
      'a step of the pushed task',
      deployment,
      [
        pushesTask('Offer the merchant a speaker'),
        taps('PLACE SPEAKER'),
        scansWith('SCAN', 'Store without a device'),
      ],
      [ROUTERS.SbMapping, ROUTERS.TaskSteps, ROUTERS.SbScanStoreQR, ROUTERS.SbPlanDetails],
    ],
    [
      'a second push, which spares the screen of the first',
      sale,
      [
        pushes(ROUTERS.HelpOptions),
        pushes(ROUTERS.PosCancelScanQR),
        scansWith('SCAN DEVICE QR', 'Card machine in a store'),
      ],
      [
        ROUTERS.PosLanding,
        ROUTERS.HelpOptions,
        ROUTERS.DevicesInitLanding,
        ROUTERS.PosCancelScanQR,
        ROUTERS.PosCancelPickupReason,
      ],
    ],
    [
      'the pushed landing page of the other device',
      sale,
      [pushes(ROUTERS.SbMapping), taps('Service'), scansWith('SCAN QR', 'Speaker in a store, top')],
      [ROUTERS.PosLanding, ROUTERS.SbMapping, ROUTERS.SbServiceScanQR, ROUTERS.DazezadiDetails],
    ],
  ])('closes, and says so, when another one is started from %s', async (_how, first, second, left) => {
    await start(...first);
    // Makes sure that the first flow is really under way, as there would otherwise be nothing to
    // close.
    sees(/Step 2: /);
    for (const move of second) await move();
    expect(aboveDashboard()).toEqual(left);
    expect(remote.toasts()).toEqual([ENDED]);
  });

  it.each([ROUTERS.HelpOptions, ROUTERS.PosLanding, 'NoSuchScreen'])(
    'goes on after a look at %s',
    async (key) => {
      await start(taps('Tonquil', 'START NOW', 'CONTINUE'));
      const before = aboveDashboard();
      await pushes(key)();
      // A push for an unknown screen opens nothing. Going back regardless would then leave a step
      // of the deployment instead of the pushed screen.
      if (aboveDashboard().includes(key)) await pressBack();
      await taps('SCAN')();
      await scans('Store without a device')();
      expect(aboveDashboard()).toEqual([...before, ROUTERS.SbPlanDetails]);
    },
  );

  // Runs once without switches and once with the journeys switched on. Each row wraps its list in
  // another array because the list itself is the single argument.
  it.each([[[]], [['Device journeys in place of the older flows']]])(
    'keeps its task, merchant and token through a look at every first page (%j)',
    async (switches) => {
      await walk({ switches, steps: [], success: '' }, 0);
      await opens(ROUTERS.SbMapping)();
      await opens(ROUTERS.SbSimReplacement, () => taskOf('lakshmi', 'OWN'))();
      await scansPlacedSpeaker();
      // The looks bring the ids of Noor's shop and the task OTHER eleven times before the request
      // is made. The init request must still name Lakshmi's store and the task OWN.
      for (const key of FIRST_PAGES) await looksAt(key)();
      await taps('REQUEST OTP')();
      expect(sent(/sim_replacement\/init/)).toMatchObject([
        { body: { storeId: STORES.lakshmi, entryPoint: { type: 'TASK', taskId: 'OWN' } } },
      ]);

      // The token is read after the code was requested, because the flow holds one from then on. A
      // second round of looks follows, and the verification must still carry that same token.
      const token = NetworkBridge.getSessionToken();
      for (const key of FIRST_PAGES) await looksAt(key)();
      await inTurn(typesCode, taps('CONTINUE'))();
      expect(sent(/consent\/verify/)).toMatchObject([{ merchantToken: token }]);
      sees('Choose SIM type');
      expect(remote.toasts()).toEqual([]);
    },
  );

  it('keeps the ids and the token that were answered during the look', async () => {
    await start(opens(ROUTERS.SbSimReplacement), scansPlacedSpeaker);
    // Holds back the answer to the init request, so that it can arrive while the flow is covered
    // by the service page.
    const init = remote.hold('POST apis/meridel/v1/device/sb/flow/sim_replacement/init');
    await taps('REQUEST OTP')();
    await pushes(ROUTERS.SbServiceScanQR)();
    await settle(init.answer);
    await taps('SCAN QR')();
    // Two presses are needed, one for the scan that was opened on the service page and one for the
    // page itself. Only then is the code entry on top again.
    await pressBack();
    await pressBack();
    await inTurn(typesCode, taps('CONTINUE'))();
    sees('Choose SIM type');
  });

  it('sends no request from beneath the other page when the risk context comes late', async () => {
    await start(
      opens(ROUTERS.SbReversePickup),
      scansPlacedSpeaker,
      taps('Device Status', 'Not working', 'SAVE', 'CONTINUE', 'SIM*', 'DEVICE*', 'CHARGER', 'CONTINUE'),
    );
    // Filled with the resolver once the app asks for the context. Until then the promise stays
    // pending, which keeps the flow waiting between the tap on PROCEED and its request.
    let giveContext = (_context: string) => {};
    remote.answerCall(
      'DeviceInfo.getKestrumContext',
      () => new Promise((resolve) => (giveContext = resolve)),
    );
    await inTurn(taps('PROCEED'), pushes(ROUTERS.SbReversePickup, taskOf('noor', 'OTHER')))();
    // The context arrives while the other pickup is on top. The request must wait until the agent
    // returns, and must then name the store of the flow that asked, not that of the page above.
    await settle(() => giveContext('{}'));
    expect(sent(/suggestions\/select/)).toEqual([]);
    await pressBack();
    expect(sent(/suggestions\/select/)).toMatchObject([{ body: { entity: { storeId: STORES.lakshmi } } }]);
  });

  it('asks for the payment code of a sale with its own token, when the pause ends during the look', async () => {
    await start(...sale, ...agreesToSale);
    const token = NetworkBridge.getSessionToken();
    // Advances in steps of 500 ms, for at most 10 seconds, and stops soon after the fees page
    // appears. A single long wait could use up the pause that has to end during the look.
    for (let left = 20; left > 0 && topRouteName() !== ROUTERS.PosSetupFeesInit; left--) await waits(500)();
    await inTurn(pushes(ROUTERS.SbOrderDetails, taskOf('noor', 'OTHER')), waits(3000), pressBack)();
    // Without this check, an empty token on both sides would satisfy the comparison below.
    expect(token).toBeTruthy();
    expect(sent(/payment\/init/)).toMatchObject([{ merchantToken: token }]);
  });

  it('shows the order that was paid during a long look, and reports it under its own merchant', async () => {
    await walk({ switches: ['Speaker by order'], steps: [], success: '' }, 0);
    await inTurn(
      opens(ROUTERS.SbScanStoreQR),
      scansWith('SCAN', 'Store without a device'),
      waits(7000),
      taps('Merchant does not have a smartphone?', 'OKAY, UNDERSTAND'),
      taps('Select Variant', /TONQUIL 1.0/, 'SELECT DEVICE TYPE'),
      taps('Choose Rental Plan', '1 MONTH', 'SAVE PLAN', 'PROCEED'),
      pushes(ROUTERS.StoreDetail, { merchantInfo: taskOf('noor', 'OTHER') }),
    )();
    // Counts the status events instead of expecting none, since the order page may have reported
    // some before it was covered.
    const checks = () => remote.events('SB_ORDER_STATUS_CHECK').length;
    const earlier = checks();
    // The payment comes at the start of two covered minutes. No check may be reported in that
    // time; the return alone brings the success page, with the event under the order's own
    // merchant and not the one looked at.
    await inTurn(happens('The merchant pays'), waits(120_000))();
    expect(checks()).toBe(earlier);
    await pressBack();
    expect(topRouteName()).toBe(ROUTERS.SbOCSuccess);
    expect(lastEvent('SB_ORDER_STATUS_CHECK')).toMatchObject({ MID: MERCHANTS.chai });
  });

  it('asks for the status of its own order when its time has run out during a look at another', async () => {
    await start(
      takes(...FULFILMENT),
      taps('YES'),
      happens('The device comes online'),
      pushes(ROUTERS.SbOrderDetails, {
        ...taskOf('noor', 'OTHER'),
        ORDER_ID: 'ORDER-B',
        FLOW_ID: 'ORDER-FLOW-B',
      }),
      waits(120_000),
    );
    // Takes the last part of the path, which is the flow id: a path ending in status/ORDER-FLOW-A
    // yields ORDER-FLOW-A. The list thus tells which order was asked about and how often.
    const askedOrders = () => sent(/FULFILLMENT\/status/).map(({ path }) => path.split('/').at(-1));
    expect(askedOrders()).toEqual(['ORDER-FLOW-A']);
    await pressBack();
    // The return adds one more request for the first order. An entry ending in B would mean that
    // the ids of the order on top had replaced its own.
    expect(askedOrders()).toEqual(['ORDER-FLOW-A', 'ORDER-FLOW-A']);
  });

  it('takes the scanned store that was looked up during the look', async () => {
    await start(taps('Tonquil', 'START NOW', 'CONTINUE'));
    // Keeps the store look-up open, so that the scan has happened but its result arrives only
    // beneath the pushed order page.
    const lookUp = remote.hold('GET apis/merchant-onboarding/v3/fos-app/qrcodes/:code');
    await inTurn(
      scansWith('SCAN', 'Store without a device'),
      pushes(ROUTERS.SbOrderDetails, taskOf('noor', 'OTHER')),
    )();
    await settle(lookUp.answer);
    // The result is held while the page is covered: neither the event nor the next step may come
    // until the agent is back.
    expect(remote.events('SB_STOREQR_SCANNED_SUCCESS')).toEqual([]);
    await pressBack();
    expect(topRouteName()).toBe(ROUTERS.SbPlanDetails);
    sees('Chai Katta');
  });

  it('is a journey that goes on after a look at another, and ends when that one goes on', async () => {
    await walk({ switches: ['Device journeys in place of the older flows'], steps: [], success: '' }, 0);
    const pickup = [pushes(ROUTERS.PosCancelScanQR), scansWith('SCAN DEVICE QR', 'Card machine in a store')];
    await inTurn(...pickup)();
    const journey = aboveDashboard();
    await looksAt(ROUTERS.SbReplacement)();
    // Repeats the same pickup above the first one. The stack must equal the earlier one instead of
    // holding the screens twice, which shows that the first journey was removed, and the notice
    // must appear once.
    await inTurn(...pickup)();
    expect([aboveDashboard(), remote.toasts()]).toEqual([journey, [ENDED]]);
  });

  it('leaves its task to the service flow that starts above it', async () => {
    // The service page is first opened by hand, without a task, and then a second time from a
    // pushed task. The task's id has to reach the init request at the end, through the scan, the
    // troubleshooting page and the link that the page sends.
    await start(taps('Tonquil', 'Service'), pushesTask('The speaker stays silent'), taps('SERVICE SPEAKER'));
    await scansWith('SCAN QR', 'Speaker in a store, top')();
    // The scanned speaker is not the one the task is about, so a message appears that must be
    // dismissed before the flow can continue.
    expect(remote.events('SB_DETAILS_WRONG_DEVICE_ATTEMPTED')).toHaveLength(1);
    await dismissMessage();
    await taps('Troubleshoot')();
    await webPage.load();
    await webPage.say(JSON.stringify({ eventName: 'RN_FAQ_DEEPLINK', screenName: ROUTERS.SbSimReplacement }));
    await settle();
    await taps('REQUEST OTP')();
    expect(sent(/sim_replacement\/init/)).toMatchObject([
      { body: { entryPoint: { type: 'TROUBLESHOOT_TASK', workFlowId: 'TROUBLE1' } } },
    ]);
  });
});

// The counterpart of the closing cases above: here even a completed flow on top must not close the
// one beneath, because the payment or the handed-over device would be left without its remaining
// steps.
describe('a flow in which money or a device has changed hands', () => {
  const journey = payloadBuilder(ROUTERS.SbReplacement, {
    ...taskOf('lakshmi', 'OWN'),
    deviceDetails: { deviceId: DEVICES.speaker },
  });

  // The columns are the case name, the switches, the moves up to the critical point, the moves
  // that finish the flow after the interruption, and the text that proves its success.
  it.each<[string, string[], Move[], Move[], string | RegExp]>([
    [
      'a sale that is being paid',
      [],
      [...sale, ...agreesToSale, waits(5000)],
      [happens('The merchant pays'), waits(2000)],
      'Your order is placed.',
    ],
    [
      'a deployment whose speaker is online',
      [],
      [...DEPLOYMENT_CONSENT, ...DEPLOYMENT_DEVICE].map(moveOf),
      [taps('CONTINUE'), happens('The merchant pays')],
      /Payment is successful/,
    ],
    [
      'a replacement whose old speaker is handed back',
      [],
      [...REPLACEMENT_OLD_DEVICE.map(moveOf), taps('CONFIRM')],
      [
        scansWith('SCAN QR', 'New speaker, top'),
        scansWith('SCAN QR', 'New speaker, bottom'),
        taps('Select a new SIM or an existing SIM', 'Replace with a new SIM card', 'CONFIRM', 'CONTINUE'),
        choosesSim,
        scansWith('SCAN QR', 'New SIM'),
        taps('LED IS BLUE'),
        happens('The device comes online'),
        happens('The replacement is recorded'),
      ],
      /successfully replaced/,
    ],
    [
      'a journey whose replacement is paid',
      ['Device journeys in place of the older flows'],
      [
        opens(ROUTERS.DevicesInitLanding, () => journey),
        taps('Reason for pickup', 'Not working', 'SAVE', 'CONTINUE', 'Continue'),
        happens('The merchant pays'),
        taps('CONFIRM', 'CONFIRM'),
      ],
      [
        scansWith('SCAN QR', 'New speaker, top'),
        scansWith('SCAN QR', 'New speaker, bottom'),
        taps(/^Select New or Existing SIM/, 'Use Existing SIM card', 'Confirm', 'CONTINUE'),
        waits(60_000),
        taps('LED IS BLUE'),
        happens('The device comes online'),
      ],
      /successfully replaced/,
    ],
  ])('goes on after another flow above it: %s', async (_which, switches, leadIn, end, success) => {
    await walk({ leadIn, switches, steps: [], success: '' }, 0);
    const before = aboveDashboard();
    // Collects the dues of another merchant to the very end, which is more than a look. Afterwards
    // the stack must be exactly as before.
    await pushes(ROUTERS.SbDuesCollection, taskOf('noor', 'OTHER'))();
    await inTurn(taps('Yes', 'CONFIRM PAYMENT', 'CONFIRM'), waits(2000))();
    // Looks only for the closing notice, so other toasts of the two flows do not matter here.
    expect([aboveDashboard(), remote.toasts().includes(ENDED)]).toEqual([before, false]);
    await inTurn(...end)();
    sees(success);
  });
});

describe('a deployment that has its order', () => {
  // Goes back until the payment page is on top, at most six times, so a page that has been closed
  // makes the test fail instead of looping without end.
  const backToPaymentQr = async () => {
    for (let left = 6; left > 0 && topRouteName() !== ROUTERS.SbSetupFeesInit; left--) await pressBack();
  };
  const toPaymentQr = takes(...DEPLOYMENT_CONSENT, ...DEPLOYMENT_DEVICE, taps('CONTINUE'));

  // Each interruption must end with the payment page on top again, because the payment and the
  // taps that follow are meant for the first deployment.
  it.each<[string, Move]>([
    ['a look at every first page', inTurn(...FIRST_PAGES.map(looksAt))],
    ['a link to one of its steps', looksAt(ROUTERS.SbVerifyNumber)],
    [
      'a whole SIM replacement',
      inTurn(
        pushes(ROUTERS.SbSimReplacement),
        scansPlacedSpeaker,
        taps('REQUEST OTP'),
        typesCode,
        taps('CONTINUE'),
        choosesSim,
        scansWith('CONTINUE', 'SIM with poor signal'),
        taps('LED IS BLUE'),
        happens('The device comes online'),
        taps(RssiWarningTexts.CONTINUE, 'DONE'),
      ),
    ],
    [
      'the beginning of another deployment',
      inTurn(pushes(ROUTERS.SbScanStoreQR), scansWith('SCAN', 'Store with a speaker'), backToPaymentQr),
    ],
  ])('is paid and finished as its own after %s', async (_what, interruption) => {
    await start(taps('Tonquil', 'START NOW', 'CONTINUE'), toPaymentQr);
    // Taken from the request that created the order, not from the current session, which an
    // interruption may change. The mandate must be set up with this token even after a SIM
    // replacement has obtained a consent of its own.
    const token = sent(/order\/create/)[0]?.merchantToken;
    await interruption();
    await happen('The merchant pays');
    await taps('SETUP UPI MANDATE')();
    expect(token).toBeTruthy();
    expect(sent(/mandate\/setup$/)).toMatchObject([
      { merchantToken: token, body: { merchantId: MERCHANTS.chai, productId: DEVICES.newSpeaker } },
    ]);
    await happen('The merchant pays');
    await taps('CONTINUE')();
    // Searches the whole route as text, so the store id may stand at any depth of the parameters.
    expect(JSON.stringify(topRoute())).toContain(STORES.chai);
    expect(remote.toasts()).not.toContain(ENDED);
  });

  it('keeps its survey beneath a whole second deployment, which gets its own', async () => {
    const toSurvey = inTurn(
      happens('The merchant pays'),
      taps('SETUP UPI MANDATE'),
      happens('The merchant pays'),
      taps('CONTINUE'),
    );
    // Reads the survey's merchant and store from the route's parameters. Both surveys are open at
    // once, one above the other, so this shows whose is on top.
    const survey = () => getObjectValue(topRoute(), 'params.context');
    // Calls the handler from the route's parameters directly, with true for a filled survey, and
    // so takes the place of filling it in.
    const closesSurvey = () =>
      settle(() => (getObjectValue(topRoute(), 'params.backHandler') as (isFilled: boolean) => void)(true));
    await start(taps('Tonquil'), toPaymentQr, toSurvey);
    const first = aboveDashboard();
    // The second deployment uses another store and another speaker model. Its scan and choice of
    // variant are written out here, and the shared consent road joins in from its fourth step.
    await inTurn(
      pushes(ROUTERS.SbScanStoreQR),
      scansWith('SCAN', 'Store with a speaker'),
      taps('Select Variant', 'Tonquil 2.0', 'SELECT DEVICE TYPE'),
      takes(...DEPLOYMENT_CONSENT.slice(3)),
      scansWith('SCAN', 'New speaker 2.0, top'),
      scansWith('SCAN', 'New speaker 2.0, bottom'),
      choosesSim,
      scansWith('SCAN', 'SIM with poor signal'),
      taps('PROCEED', 'LED IS BLUE', 'YES'),
      happens('The device comes online'),
      taps(RssiWarningTexts.CONTINUE, 'CONTINUE'),
      toSurvey,
    )();
    expect(survey()).toMatchObject({ merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi });
    // Finishing the second deployment must uncover the first survey with its own context. Closing
    // that one then adds the success page to the first stack, so neither survey has used up the
    // other's handler.
    await inTurn(closesSurvey, taps(/^PROCEED$/i))();
    expect(aboveDashboard()).toEqual(first);
    expect(survey()).toMatchObject({ merchantId: MERCHANTS.chai, storeId: STORES.chai });
    await closesSurvey();
    expect(aboveDashboard()).toEqual([...first, ROUTERS.SbSuccess]);
  });

  // Help is opened beneath the deployment and again from the pushed screen. It must be added on
  // top a second time; returning to the open one would remove the deployment between them.
  it('stays open when a pushed screen goes on to one that is open beneath it', async () => {
    await start(opens(ROUTERS.HelpOptions), toPaymentQr, pushes(ROUTERS.Sos), opens(ROUTERS.HelpOptions));
    expect(aboveDashboard().slice(-3)).toEqual([ROUTERS.SbSetupFeesInit, ROUTERS.Sos, ROUTERS.HelpOptions]);
  });

  it('shows the payment that came while the agent was in another flow', async () => {
    await start(
      toPaymentQr,
      pushes(ROUTERS.SbServiceScanQR),
      scansWith('SCAN QR', 'Speaker in a store, top'),
    );
    // The payment arrives two screens beneath the top. The two presses uncover the payment page,
    // which must then show the result.
    await happen('The merchant pays');
    await pressBack();
    await pressBack();
    sees(/Payment is successful/);
  });
});

describe('a first page that is open for a task', () => {
  // Covers the init requests of both replacements and registrations, so one check serves the SIM
  // and the deployment cases.
  const entryPoints = () => sent(/(replacement|registration)\/init/).map(({ body }) => body);
  const replacesSim = inTurn(scansPlacedSpeaker, taps('REQUEST OTP'));
  const plansSpeaker = takes(...DEPLOYMENT_CONSENT.slice(1, 5));

  // The page is open for the task OPEN of Noor's shop, and the push for the same page names
  // another store but no task. The job must be booked for the pushed store with the entry point
  // GLOBAL; keeping the old task would book it on the wrong one.
  it.each<[string, Parameters<typeof taskOf>[0], Move]>([
    [ROUTERS.SbSimReplacement, 'lakshmi', replacesSim],
    [ROUTERS.SbScanStoreQR, 'chai', plansSpeaker],
    [ROUTERS.SbMapping, 'chai', inTurn(taps('START NOW', 'CONTINUE'), plansSpeaker)],
  ])('books no job on it that a push for %s brings', async (route, shop, job) => {
    await start(opens(route, () => taskOf('noor', 'OPEN')));
    await pushes(route, { merchantId: MERCHANTS[shop], storeId: STORES[shop] })();
    await job();
    expect(entryPoints()).toMatchObject([{ storeId: STORES[shop], entryPoint: { type: 'GLOBAL' } }]);
  });

  it('is a landing page that lends its task to no deployment that a push begins above it', async () => {
    await start(opens(ROUTERS.SbMapping, () => taskOf('noor', 'OPEN')));
    await inTurn(pushes(ROUTERS.SbBenefits), taps('CONTINUE'), plansSpeaker)();
    expect(entryPoints()).toMatchObject([{ storeId: STORES.chai, entryPoint: { type: 'GLOBAL' } }]);
  });

  // A push for the landing page itself carries no task and so replaces OPEN by none. A push for a
  // later step leaves the landing page as it was, and the sale started there still belongs to
  // OPEN.
  it.each<[string, string | undefined]>([
    [ROUTERS.PosLanding, undefined],
    [ROUTERS.PosPlanDetails, 'OPEN'],
  ])('starts the sale after a push for %s under the task %s', async (key, taskInstanceId) => {
    await start(opens(ROUTERS.PosLanding, () => taskOf('noor', 'OPEN')));
    await pushes(key, { merchantId: MERCHANTS.chai })();
    await taps('GET STARTED')();
    expect(getObjectValue(lastEvent('POS_START_NEW_DEPLOYMENT'), 'taskInstanceId')).toBe(taskInstanceId);
  });

  it('asks anew about the dues of the merchant that a push brings', async () => {
    await start(opens(ROUTERS.SbDuesCollection, () => taskOf('noor', 'OPEN')));
    // Selects an answer for the first merchant. It must not stay selected after the push, or it
    // would count as the answer of the second one.
    await settle(() => fireEvent.press(screen.getAllByRole('radio')[0]));
    await pushes(ROUTERS.SbDuesCollection, taskOf('chai', 'OTHER'))();
    expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  });
});

describe('what a device flow leaves behind', () => {
  const consents = inTurn(scansPlacedSpeaker, taps('REQUEST OTP'));

  it('is not in the events of a service that begins on the landing page', async () => {
    await start(opens(ROUTERS.SbSimReplacement, () => taskOf('noor', 'LAST')));
    await pressBack();
    await taps('Tonquil', 'Service')();
    await scansWith('SCAN QR', 'Speaker in a store, top')();
    await taps('Troubleshoot')();
    // The event carries its extra data as text, so the empty object is compared as a string. The
    // task LAST of the flow that was left would show up in it.
    expect(lastEvent('SCREEN_ENTER')).toMatchObject({ screenName: ROUTERS.SbTroubleShoot, meta: '{}' });
  });

  it('is no token once the flow is left', async () => {
    await start(taps('Tonquil'), opens(ROUTERS.SbSimReplacement), consents);
    // Proves that the consent gave a token, without which the empty value at the end would say
    // nothing.
    expect(NetworkBridge.getSessionToken()).not.toBe('');
    await opens(ROUTERS.SbMapping)();
    expect(NetworkBridge.getSessionToken()).toBe('');
  });

  it('is no token on a screen that was pushed above it before another flow closed it', async () => {
    await start(opens(ROUTERS.SbSimReplacement), consents, pushes(ROUTERS.HelpOptions));
    await inTurn(pushes(ROUTERS.SbServiceScanQR), scansWith('SCAN QR', 'Speaker in a store, top'))();
    // The service flow has closed the SIM replacement beneath the help page. Two presses uncover
    // that page, and the token of the closed flow must not have come back with it.
    await inTurn(pressBack, pressBack)();
    expect([aboveDashboard(), NetworkBridge.getSessionToken()]).toEqual([[ROUTERS.HelpOptions], '']);
  });

  const troubleshot = { ...taskOf('noor', 'NEXT'), deviceId: DEVICES.cardMachine, isTroubleshoot: true };

  // These entries begin without a scan and so without a consent of their own, which is where a
  // token left by the earlier flow would go out with a request for another merchant.
  it.each<[string, Move]>([
    ['a pickup after troubleshooting', opens(ROUTERS.PosCancelScanQR, () => troubleshot)],
    ['a speaker’s pickup after troubleshooting', opens(ROUTERS.SbReversePickup, () => troubleshot)],
    ['an ordered speaker', pushes(ROUTERS.SbOrderDetails, taskOf('noor', 'NEXT'))],
    [
      'the dues',
      inTurn(
        pushes(ROUTERS.SbDuesCollection, taskOf('noor', 'NEXT')),
        () => settle(() => fireEvent.press(screen.getAllByRole('radio')[1])),
        taps(new RegExp(NO_PAYMENT_BTN, 'i')),
      ),
    ],
    ['the terminal list', opens(ROUTERS.EDCSetupContainer)],
  ])('is no token in the requests of %s, which begins without a scan', async (_what, entry) => {
    await start(opens(ROUTERS.SbSimReplacement), consents);
    // Marks the end of the requests made with consent, so that only those caused by the entry are
    // examined.
    const earlier = remote.requests().length;
    await entry();
    const tokens = remote
      .requests()
      .slice(earlier)
      .map(({ merchantToken }) => merchantToken);
    expect(NetworkBridge.getSessionToken()).toBe('');
    // Dropping falsy values treats a missing token and an empty one alike.
    expect(tokens.filter(Boolean)).toEqual([]);
  });
});

describe('the service menu', () => {
  const menuOf = (shop: 'chai' | 'noor') => ({
    merchantData: { merchantId: MERCHANTS[shop], storeId: STORES[shop] },
  });
  // Opens the menu for the first shop and enters its passcode. The closing settle lets the menu
  // finish before the next move.
  const unlocked = [
    opens(ROUTERS.ServiceOptions, () => menuOf('chai')),
    taps('GENERATE PASSCODE'),
    () => enterPasscode(),
    () => settle(),
  ];

  it.each<[string, Move]>([
    ['above the first', () => settle()],
    ['after the first was left for the dashboard', leaveForDashboard],
  ])('of a second merchant is locked when it is pushed %s', async (_when, leave) => {
    await start(...unlocked);
    // Confirms that the first menu is open, because a passcode that had failed would make the lock
    // of the second one prove nothing.
    expect(screen.queryByText('GENERATE PASSCODE')).toBeNull();
    await leave();
    await pushes(ROUTERS.ServiceOptions, menuOf('noor'))();
    sees('GENERATE PASSCODE');
    const sessions = remote
      .requests()
      .filter(({ path }) => path.includes(MERCHANTS.noor))
      .map(({ merchantToken }) => merchantToken);
    // Comparing sets demands two things at once: at least one request for the second merchant was
    // made, and each of them carried an empty token. With no request the set would be empty and
    // the test would fail.
    expect(new Set(sessions)).toEqual(new Set(['']));
  });

  // The order page starts without a scan and needs no token, so a mere look must give the menu its
  // passcode session back.
  it('keeps its passcode through a look at a device flow that begins without a scan', async () => {
    await start(...unlocked);
    const token = NetworkBridge.getSessionToken();
    await looksAt(ROUTERS.SbOrderDetails)();
    expect(NetworkBridge.getSessionToken()).toBe(token);
    expect(screen.queryByText('GENERATE PASSCODE')).toBeNull();
  });

  it('is locked again after a device flow has got its consent above it', async () => {
    await start(...unlocked, pushes(ROUTERS.SbSimReplacement), scansPlacedSpeaker, taps('REQUEST OTP'));
    // The consent obtained above has replaced the menu's session. Once the three presses have
    // uncovered the menu, it must ask for a passcode again and not go on with the token of the
    // other flow.
    await inTurn(pressBack, pressBack, pressBack)();
    sees('GENERATE PASSCODE');
    expect(NetworkBridge.getSessionToken()).toBe('');
  });

  it('renames its own store after another one was looked at above it', async () => {
    // The new name is typed but not yet sent, so the look falls between the input and the request.
    await start(...unlocked, taps('Manage Store Display Name'), types('Enter Store Name', 'Chai Corner'));
    await pushes(ROUTERS.StoreDetail, { merchantInfo: menuOf('noor').merchantData })();
    // Waits for the other store's details to be shown, since only then could its ids have taken
    // the place of the menu's own.
    sees('Noor Tailors and Textiles');
    await pressBack();
    await taps('PROCEED')();
    expect(remote.world().store(STORES.chai).name).toBe('Chai Corner');
    // Checks the second store as well, because a rename sent with the wrong id would have changed
    // that one.
    expect(remote.world().store(STORES.noor).name).toBe('Noor Tailors and Textiles');
  });
});
