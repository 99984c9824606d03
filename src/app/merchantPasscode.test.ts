/*
 * Checks that a passcode, and the session it opens, stay with the merchant they were asked for
 * when the agent moves on to another one. Most tests hold the send or verify request, change the
 * screen by a reset or a pushed notification, and only then let the answer arrive. They read the
 * result from the dialog, the token calls, the session timer and the requests the backend
 * received. Walks are built from moves, functions that are run one after the other, so one step
 * can stand in a table or be called within a test.
 */
import { screen } from '@testing-library/react-native';
import type { Stage } from '../../dev/backend/world/merchants';
import { remote } from '../../dev/host/remoteControl';
import { entersPasscode, findsStore, opensHubAt } from '../../test/badDays/merchantMoves';
import { opens, scans, taps, types } from '../../test/badDays/moves';
import type { Move } from '../../test/badDays/Road';
import { walk } from '../../test/badDays/walk';
import { sees } from '../../test/deviceFlow';
import { enterPasscode, FOS, merchantAt } from '../../test/onboarding';
import { letTimePass, pressBack, settle, topRouteName } from '../../test/steps';
import { sampleIds } from '../../test/storeSteps';
import { ROUTERS } from '../constants/ROUTERS';
import { resumeMerchant } from '../features/onboarding/shared/actions/currentMerchantSetters';
import { NetworkBridge } from '../net/NetworkBridge';
import { NavigationHelper } from '../routing/NavigationHelper';
import { TimerDataProvider } from '../session/TimerDataProvider';
import { AppStore } from '../store/AppStore';

const SEND = `POST ${FOS}/otp/send`;
const VERIFY = `POST ${FOS}/otp/verify`;
const DIALOG = 'Enter Passcode';
/**
 * The merchant who comes in between; a passcode or token that turns up under these ids has leaked
 * from the one before.
 */
const stranger = sampleIds('noor');

// Expiry and the pause after a passcode depend on the clock, so the tests move time by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = (steps: Move[], switches?: string[]) => walk({ steps, switches, success: '' }, steps.length);

/**
 * Gives back a move and sends nothing itself: the push goes out when the move is called, which is
 * why tests write notifies('dashboard')().
 */
const notifies =
  (key: string, params?: object): Move =>
  () =>
    settle(() => remote.push({ key, params }));

const showsStranger = notifies('store', stranger);
const showsStrangersMenu = notifies(ROUTERS.ServiceOptions, { merchantData: stranger });

/**
 * One flat list of the arguments of all calls, without the empty ones, so clearing a token does
 * not count as setting one: the calls [''] and ['abc'] give ['abc'].
 */
const tokensSet = () => remote.calls('SET_TOKEN.setToken').flat().filter(Boolean);

/**
 * Presses back three times at most, and not at all when the route is already on top. The check
 * after the loop fails the test if the route was not reached, so a wrong stack cannot make it run
 * on forever.
 */
const backTo = async (route?: string) => {
  for (let presses = 0; presses < 3 && topRouteName() !== route; presses += 1) await pressBack();
  expect(topRouteName()).toBe(route);
};

const opensLockedHubAt =
  (stage: Stage, params = {}): Move =>
  async () => {
    // The hub's parameters name no merchant here, so the merchant has to be in the store before
    // the screen opens.
    await settle(() => AppStore.dispatch(resumeMerchant(merchantAt(stage).merchantId)));
    await opens(ROUTERS.ReviewDetails, () => params)();
  };

const chaiPage = findsStore('9900034567', 'Chai Katta');
/**
 * Stops short of the submit button, so that a test can hold or fail requests before the passcode
 * is asked for.
 */
const newAddress = [
  taps('Onboard Merchant'),
  types('Shop Name', 'Ravi Tea'),
  types('Owner Name', 'Ravi Kumar'),
  types('Phone Number', '9845000001'),
  taps('Business Type', 'Food And Grocery', 'Shop Category', 'Tea Stall', 'PROCEED'),
  types('Building', '12'),
  types('Street', 'Main Road'),
];

/** The way to each screen that asks for a passcode, and the press that has it sent. */
const ASKERS: [string, Move[], Move][] = [
  ['the hub', [opensLockedHubAt('CREATED')], taps('GENERATE PASSCODE')],
  ['a new address', newAddress, taps('SUBMIT & REQUEST PASSCODE')],
  ['the store page', findsStore('9845012345', 'Lakshmi Provision Store'), taps('Add Store')],
  ['the service menu', [...chaiPage, taps('PROCEED')], taps('GENERATE PASSCODE')],
  [
    'the consent to do without a PAN',
    [
      opensHubAt('PENNY_INIT'),
      taps('PROCEED TO ADD ID PROOF', 'Individual', 'PROCEED', 'Merchant does not have PAN number?'),
    ],
    taps('PROCEED'),
  ],
  [
    'a sticker far from its store',
    [
      ...chaiPage,
      opens(ROUTERS.AddQRPOS),
      async () => remote.fail(`POST ${FOS}/QR_CODE/:code/assign`, 400, 'LOCATION_CHECK_FAILED_OTP_ENABLED'),
      taps('ADD ANOTHER QR CODE'),
      scans('Unused sticker'),
    ],
    taps('PROCEED'),
  ],
];

describe.each(ASKERS)('the passcode of %s', (_name, way, asks) => {
  test.each([
    ['hub', opensLockedHubAt('MAPPED')],
    ['menu', showsStrangersMenu],
  ])(
    "that is sent after the screen has closed opens no dialog on the next merchant's %s",
    async (_, next) => {
      await start(way);
      // Held before the press, or the answer could arrive while the asking screen is still open.
      const sending = remote.hold(SEND);
      await asks();
      // Shows that the passcode was really on its way; without this the missing dialog below would
      // prove nothing.
      expect(remote.requests(SEND)).toHaveLength(1);
      await settle(() => NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard));
      await next();
      await settle(() => sending.answer());
      expect(screen.queryByText(DIALOG)).toBeNull();
      // The next screen still offers to ask for a passcode, so the late answer has not changed its
      // state either.
      sees('GENERATE PASSCODE');
    },
  );

  test('has its dialog closed with the screen', async () => {
    await start([...way, asks]);
    sees(DIALOG);
    await notifies('dashboard')();
    await opensLockedHubAt('MAPPED')();
    expect(screen.queryByText(DIALOG)).toBeNull();
  });

  test('sets no token when it is verified after the screen has closed', async () => {
    await start([...way, asks]);
    const verifying = remote.hold(VERIFY);
    await entersPasscode();
    // The screen closes while the verification is still unanswered, and the answer comes only once
    // another merchant's hub is open.
    await notifies('dashboard')();
    await opensLockedHubAt('MAPPED')();
    await settle(() => verifying.answer());
    expect(remote.requests(VERIFY)).toHaveLength(1);
    // A session consists of a token and a running countdown, so both are checked: half a session
    // would be a leak too.
    expect([tokensSet(), new TimerDataProvider().isTimerRunning()]).toEqual([[], false]);
  });
});

test.each([
  ['store page', 'Add Store', showsStranger],
  ['menu', 'GENERATE PASSCODE', showsStrangersMenu],
])(
  'a passcode verified for the %s sets no token once it shows another merchant',
  async (page, button, turn) => {
    await start([
      notifies('store', sampleIds('lakshmi')),
      page === 'menu' ? taps('PROCEED', button) : taps(button),
    ]);
    const verifying = remote.hold(VERIFY);
    await entersPasscode();
    await turn();
    await settle(() => verifying.answer());
    expect(tokensSet()).toEqual([]);
    expect(screen.queryByText(DIALOG)).toBeNull();
  },
);

// The hub needs two notifications: the first brings up the other merchant, and the second opens
// the hub without naming one.
describe.each<[string, Move[]]>([
  ['store page', [showsStranger]],
  ['menu', [showsStrangersMenu]],
  ['hub', [showsStranger, notifies(ROUTERS.ReviewDetails)]],
])("under another merchant's %s", (_page, look) => {
  test.each(['open', 'still to be sent'])('a passcode that is %s waits for the return', async (when) => {
    await start(newAddress);
    const sending = remote.hold(SEND);
    // Answered before the press, the request lets the dialog open at once; otherwise it stays
    // unanswered until the other merchant's page is on top.
    if (when === 'open') sending.answer();
    await taps('SUBMIT & REQUEST PASSCODE')();
    for (const move of look) await move();
    await settle(() => sending.answer());
    expect(screen.queryByText(DIALOG)).toBeNull();

    await backTo(ROUTERS.AddAddress);
    sees('Passcode sent to 9845000001.');
    await entersPasscode();
    // The number typed before the interruption reaches the creation, so the form and its passcode
    // have outlived the visit to the other merchant.
    expect(remote.lastRequest(`POST ${FOS}/merchants`)?.body).toMatchObject({ phoneNumber: '9845000001' });
  });
});

test("a passcode can be asked for again after another merchant's was taken above it", async () => {
  // The first merchant's passcode is left unanswered beneath the menu, where a second one is asked
  // for.
  await start([opensLockedHubAt('CREATED'), taps('GENERATE PASSCODE'), showsStrangersMenu]);
  await taps('GENERATE PASSCODE')();
  await entersPasscode();
  const { phoneNumber } = remote.world().merchant(stranger.merchantId);
  // The verification must carry the number of the merchant on top, not that of the hub waiting
  // below.
  expect(remote.lastRequest(VERIFY)?.body).toMatchObject({ phoneNumber, profileType: 'SERVICER' });
  expect(new TimerDataProvider().isTimerRunning()).toBe(true);

  await backTo(ROUTERS.ReviewDetails);
  // The session just opened belongs to the other merchant, so going back has to drop it, and the
  // hub asks for its own passcode.
  expect(NetworkBridge.getSessionToken()).toBe('');
  await taps('GENERATE PASSCODE')();
  sees(`Passcode sent to ${merchantAt('CREATED').phoneNumber}.`);
  await entersPasscode();
  expect(new TimerDataProvider().isTimerRunning()).toBe(true);
});

test("an expired session is not offered for renewal over another merchant's menu", async () => {
  await start([opensHubAt('CREATED')]);
  // 900,000 ms are 15 minutes, the full length of a session by default; the return to the app then
  // makes it notice the expiry.
  remote.moveClock(900_000);
  await settle(remote.leaveAndReturn);
  await taps('REGENERATE PASSCODE')();
  sees(DIALOG);
  await showsStrangersMenu();
  expect(screen.queryByText(DIALOG)).toBeNull();
  expect(screen.queryByText('Session Expired')).toBeNull();
  await backTo(ROUTERS.ReviewDetails);
  sees('GENERATE PASSCODE');
});

test('a merchant is not created under a notification that comes in the second after its passcode', async () => {
  const CREATE = `POST ${FOS}/merchants`;
  await start([...newAddress, taps('SUBMIT & REQUEST PASSCODE')]);
  await enterPasscode();
  // The notification comes before any time is let pass, so the creation that follows the passcode
  // is still pending. The 2000 ms after it are more than that creation waits for.
  await showsStranger();
  await letTimePass(2000);
  expect(remote.requests(CREATE)).toEqual([]);

  await backTo(ROUTERS.AddAddress);
  // Going back does not make up for the creation: the other merchant's page has used up the
  // passcode, and a new one must be asked for.
  expect(remote.requests(CREATE)).toEqual([]);
  await taps('SUBMIT & REQUEST PASSCODE')();
  await entersPasscode();
  expect(remote.requests(CREATE)).toMatchObject([
    { body: { phoneNumber: '9845000001', address: { street: 'Main Road' } } },
  ]);
});

// The counterpart of the test above: the help page belongs to no merchant, so the passcode stays
// good and the creation is only put off until the page is left.
test('the creation that a page without a merchant has covered follows on the return', async () => {
  const CREATE = `POST ${FOS}/merchants`;
  await start([...newAddress, taps('SUBMIT & REQUEST PASSCODE')]);
  await enterPasscode();
  await notifies(ROUTERS.HelpOptions)();
  await letTimePass(2000);
  expect(remote.requests(CREATE)).toEqual([]);
  await pressBack();
  expect(remote.requests(CREATE)).toHaveLength(1);
  sees('QC');
});

test("the insurance note's OK over another merchant's page activates its own merchant, on the return", async () => {
  const activations = () => remote.requests().filter(({ path }) => path.includes('activate'));
  await start([opensHubAt('QR_DOC_ADDED')], ['Insurance reminder before activation']);
  const { merchantId } = merchantAt('QR_DOC_ADDED');
  await taps('Activate And Add Non-Zorvane QR')();
  await showsStranger();
  await taps(/^ok$/i)();
  expect(activations()).toEqual([]);
  await pressBack();
  expect(activations()).toHaveLength(1);
  // The request is searched as a whole, so the id may stand in its path or in its body.
  expect(JSON.stringify(activations())).toContain(merchantId);
});

test("after an address the next store's requests do not carry the last merchant's session", async () => {
  await start([
    opens(ROUTERS.ServiceOptions, () => ({ merchantData: sampleIds('chai') })),
    taps('GENERATE PASSCODE'),
    entersPasscode,
    taps('Manage Address'),
  ]);
  // Saved or left, the flow stops the countdown by itself.
  await settle(() => new TimerDataProvider().clearTimer());
  // A session must exist at this point, or the check for requests without a token would pass with
  // nothing to carry over.
  expect(NetworkBridge.getSessionToken()).not.toBe('');
  // Remembers how many requests came before, so that slice leaves only those sent from the other
  // store's page on.
  const earlier = remote.requests().length;
  await opens(ROUTERS.StoreDetail, () => ({ merchantInfo: stranger }))();
  await taps('PROCEED')();
  const sent = remote.requests().slice(earlier);
  // Makes sure that some requests did concern the other store, since an empty list would satisfy
  // the next check as well.
  expect(sent.filter(({ path }) => path.includes(stranger.merchantId))).not.toEqual([]);
  expect(sent.filter(({ merchantToken }) => merchantToken)).toEqual([]);
});

test.each<[string, Stage, Move[]]>([
  ['finished', 'QR_DOC_ADDED', [taps('Activate And Add Non-Zorvane QR'), pressBack, pressBack, pressBack]],
  [
    'left after its session has expired',
    'CREATED',
    [() => settle(() => new TimerDataProvider().clearTimer()), pressBack],
  ],
])(
  "an onboarding from the task list that is %s leaves no session to the next merchant's menu",
  async (_how, stage, leaves) => {
    // Sets up both halves of a session directly, without the passcode dialog, so the rows differ
    // only in how the onboarding is left.
    const startsSession = () => {
      new TimerDataProvider().startTimer();
      NetworkBridge.setSessionToken('merchant');
    };
    await start([
      opens(ROUTERS.TaskSearch),
      opensLockedHubAt(stage, { parentScreen: ROUTERS.TaskSearch }),
      () => settle(startsSession),
      ...leaves,
    ]);
    // The way out has to end on the task list it came from before the next merchant is shown.
    expect(topRouteName()).toBe(ROUTERS.TaskSearch);
    await showsStrangersMenu();
    sees('GENERATE PASSCODE');
    expect(NetworkBridge.getSessionToken()).toBe('');
  },
);
